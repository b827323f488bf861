import { StackActions, useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { usePektoBasket, usePektoBasketContextHasShopSelected } from '@/features/ecommerce/basket';
import { getStoreLogoIcon } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import { useThemedStyles } from '@/theme/themedStyles';

/** The web shop's home has its logo for a title, and the basket once a shop is chosen. */
export function usePektoHomeHeader() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { spacing } = useThemedStyles().theme;
  const hasLists = useFeatureFlag('lists');
  const hasBasket = Boolean(usePektoBasketContextHasShopSelected()) && hasLists;
  const lines = usePektoBasket().basketItems.length;
  useNavHeader(
    useMemo(
      () => ({
        divider: false,
        iconSource: getStoreLogoIcon(StoreType.Pikwell, 'freeform'),
        navHeaderIconSize: spacing.xl,
        navButtons: hasBasket
          ? [
              {
                icon: 'FunctionalShoppingcartEmpty' as const,
                badgeValue: lines,
                accessibilityLabel: t(
                  'accessibility:Shops.Pekto.NavButtons.Basket.AccessibilityLabel',
                ),
                action: () => navigation.dispatch(StackActions.push('PEKTO_BASKET_SCREEN')),
              },
            ]
          : undefined,
      }),
      [hasBasket, lines, navigation, spacing, t],
    ),
  );
}
