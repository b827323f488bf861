/*
 * Offers the choice between no preference, open now and open on Sunday as one radio group. The
 * mark follows the filter passed in, and a press hands the chosen value to the parent, which has
 * to store it.
 */
import { PlaceOpenFilter } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import type { PlaceFilter } from '../domain/placeFilter';
import { FilterRadio } from './FilterRadio';

type Props = { filter: PlaceFilter; onPress: (open?: PlaceOpenFilter) => void };

/**
 * The first entry has undefined as its value, which equals the missing field of a filter without a
 * preference, so that row is on at the start. The test ID also serves as the key, so it must be
 * unique.
 */
const CHOICES = [
  {
    open: undefined,
    title: 'StoreAndStationFinder.Filter.MenuCardTitle.Open.NoPreference',
    testID: 'filterOpenNoPreferenceItemSelected',
  },
  {
    open: PlaceOpenFilter.IsOpenNow,
    title: 'StoreAndStationFinder.Filter.MenuCardTitle.Open.OpenNow',
    testID: 'filterOpenIsOpenNowItemSelected',
  },
  {
    open: PlaceOpenFilter.IsOpenSunday,
    title: 'StoreAndStationFinder.Filter.MenuCardTitle.Open.OpenOnSunday',
    testID: 'filterIsOpenSundayItemSelected',
  },
] as const;

export function OpeningHoursFilter({ filter, onPress }: Props) {
  const { t } = useTranslation();
  // Needed twice: as the visible header and as the label of the group.
  const header = t('StoreAndStationFinder.Filter.SectionBreak.Open');
  return (
    <>
      <SectionHeader title={header} />
      <RadioGroup label={header}>
        {CHOICES.map(({ open, title, testID }) => (
          <FilterRadio
            key={testID}
            title={t(title)}
            testID={testID}
            isOn={filter.open === open}
            onPress={() => onPress(open)}
          />
        ))}
      </RadioGroup>
    </>
  );
}
