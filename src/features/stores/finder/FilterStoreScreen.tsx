/*
 * Lists the kinds of shops as radio rows with logo and name, and reports the one pressed. It
 * remembers nothing: the mark follows the selected prop, so the caller has to act on onPress.
 */
import { ScrollView } from 'react-native';
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { useThemedStyles } from '@/theme/themedStyles';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { ListItem } from '@/ui/lists/ListItem';
import { getStoreLogoIcon } from '../domain/storeLogos';
import { FilterRadio } from './FilterRadio';
import { getCardTitle } from './getCardTitle';

/**
 * Read from the enum itself, so a kind added there appears here, in the enum's order, unless the
 * caller excludes it. The member's name serves as the row's key, its value as the choice.
 */
const STORE_TYPES = Object.entries(StoreType).map(([storeTypeKey, value]) => ({
  storeTypeKey,
  value,
}));

type Props = {
  /**
   * Marks the row with the same value; undefined leaves them all unmarked.
   */
  selected?: StoreType;
  onPress: (storeType: StoreType) => void;
  /**
   * Left out, it hides nothing.
   */
  excludedStoreTypes?: readonly StoreType[];
};

/** Kinds of shops to choose one from. */
export function FilterStoreScreen({ selected, onPress, excludedStoreTypes = [] }: Props) {
  const { t } = useTranslation();
  const { appLanguage } = useAppLanguage();
  const { colorNeutral900 } = useThemedStyles().theme.colors;
  return (
    <ScrollView contentContainerStyle={COLUMN}>
      <RadioGroup actsAtOnce>
        {STORE_TYPES.filter(({ value }) => !excludedStoreTypes.includes(value)).map(
          ({ storeTypeKey, value }) => (
            <FilterRadio
              key={storeTypeKey}
              title={t(getCardTitle(value))}
              isOn={value === selected}
              onPress={() => onPress(value)}
            >
              <ListItem.Icon
                source={getStoreLogoIcon(value, 'freeform', appLanguage)}
                color={colorNeutral900}
              />
            </FilterRadio>
          ),
        )}
      </RadioGroup>
    </ScrollView>
  );
}
