/*
 * Warns above the times when the basket holds products of both shops, and draws nothing otherwise.
 * It takes no props: the shops are read from the basket context.
 */
import { PektoShopInBasket } from '@/api/schema/enums';
import { usePektoBasketContextShopsInBasket } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';

/** Products of both shops cost the service twice. */
export function PektoMixedBasketInfo() {
  const { t } = useTranslation();
  const { theme } = useThemedStyles();
  // The hook runs in the condition itself, before any return, so it is called on each render.
  if (usePektoBasketContextShopsInBasket() !== PektoShopInBasket.Mixed) return null;
  return (
    <ListItem topDivider accessible>
      <ListItem.Icon source="FunctionalWarningCircleFilled" color={theme.colors.errorForeground} />
      <ListItem.Content>
        <Text.Body>{t('pekto:HandoverWindows.TimeSlots.MixedBasket')}</Text.Body>
      </ListItem.Content>
    </ListItem>
  );
}
