/*
 * Offers switches for bpost and UPS under the name of the given kind of shop. What is on comes
 * from the filter passed in, and a press reports the service with its new value, so nothing
 * changes until the parent stores it.
 */
import type { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import type { PlaceFilter } from '../domain/placeFilter';
import { FilterCheckbox } from './FilterCheckbox';
import { getCardTitle } from './getCardTitle';

type Props = {
  storeType: StoreType;
  /**
   * Without it both boxes are off.
   */
  filter?: PlaceFilter;
  /**
   * The first argument is a key of the filter's postalService part, which lets the parent update
   * that field and keep the other.
   */
  onPress: (service: keyof PlaceFilter['postalService'], isOn: boolean) => void;
};

export function PostalServiceFilter({ storeType, filter, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <SectionHeader title={t(getCardTitle(storeType))} />
      <FilterCheckbox
        title={t('StoreAndStationFinder.Filter.MenuCardTitle.Nordo.bpost')}
        testID="filterPostalServiceBpostItemCheckbox"
        isOn={Boolean(filter?.postalService?.bpost)}
        onChange={(isOn) => onPress('bpost', isOn)}
      />
      <FilterCheckbox
        title={t('StoreAndStationFinder.Filter.MenuCardTitle.Nordo.UPS')}
        testID="filterPostalServiceUPSItemCheckbox"
        isOn={Boolean(filter?.postalService?.UPS)}
        onChange={(isOn) => onPress('UPS', isOn)}
      />
    </>
  );
}
