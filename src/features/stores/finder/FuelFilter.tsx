/*
 * Offers switches for CNG and hydrogen under the name of the given kind of shop. It has no state:
 * the boxes follow the filter passed in, and a press reports a field with its new value for the
 * parent to store.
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
   * The first argument is a key of the filter's fuel part, so the parent can write the value
   * straight back under it.
   */
  onPress: (fuel: keyof PlaceFilter['fuel'], isOn: boolean) => void;
};

export function FuelFilter({ storeType, filter, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <SectionHeader title={t(getCardTitle(storeType))} />
      <FilterCheckbox
        title={t('StoreAndStationFinder.Filter.MenuCardTitle.PETRAVA24.CNG')}
        testID="filterFuelCNGItemCheckbox"
        isOn={Boolean(filter?.fuel?.hasCNG)}
        onChange={(isOn) => onPress('hasCNG', isOn)}
      />
      <FilterCheckbox
        title={t('StoreAndStationFinder.Filter.MenuCardTitle.PETRAVA24.Hydrogen')}
        testID="filterFuelHydrogenItemCheckbox"
        isOn={Boolean(filter?.fuel?.hasHydrogen)}
        onChange={(isOn) => onPress('hasHydrogen', isOn)}
      />
    </>
  );
}
