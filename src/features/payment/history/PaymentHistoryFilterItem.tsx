/*
 * Draws one row in a list of choices: an icon, a title and a round checkbox. The row keeps no
 * state; the parent tells it whether it is checked and hears of each press through onToggle.
 * Without a filterId the same row stands for the choice of all brands.
 */
import type { CommerceIdV2 } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { getStoreLogoIcon } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { RoundedCheckbox } from '@/ui/choices/RoundedCheckbox';
import { ListItem } from '@/ui/lists/ListItem';
import { COMMERCE_ID_TO_STORE_TYPE } from '../domain/commerceStores';

type Props = {
  /** Absent: all brands. */
  filterId?: CommerceIdV2;
  isChecked: boolean;
  onToggle: () => void;
};

/** A brand of which the customer wants to see the payments. */
export function PaymentHistoryFilterItem({ filterId, isChecked, onToggle }: Props) {
  const { t } = useTranslation();
  const { colorNeutral999 } = useThemedStyles().theme.colors;
  // Undefined without a filterId, and then the title falls back to the translated text and the
  // icon to 'FunctionalShops'.
  const storeType = filterId && COMMERCE_ID_TO_STORE_TYPE[filterId];
  const title = storeType ?? t('Profile.Payments.History.Filters.All').trim();
  return (
    <ListItem
      bottomDivider
      accessibilityRole="checkbox"
      accessibilityLabel={title}
      accessibilityState={{ checked: isChecked }}
      onPress={onToggle}
      testID={makeTestID(`filterOption_${filterId ?? null}`)}
    >
      <ListItem.Icon
        source={storeType ? getStoreLogoIcon(storeType, 'freeform') : 'FunctionalShops'}
        color={colorNeutral999}
      />
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
      </ListItem.Content>
      <RoundedCheckbox
        checked={isChecked}
        testID={makeTestID('filterCheckbox')}
        containerStyle={CENTRED}
      />
    </ListItem>
  );
}

/**
 * Kept outside the component so that each render passes the same object.
 */
const CENTRED = { alignSelf: 'center' } as const;
