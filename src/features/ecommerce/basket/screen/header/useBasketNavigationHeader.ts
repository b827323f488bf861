/*
 * Sets the title and the buttons of the navigation bar for the basket. The hook returns nothing
 * and works through useNavTitle and useNavHeader: the title is a plain string, the rest one
 * memoised object that is rebuilt when something it depends on changes. The menu comes from
 * useBasketMenu, and a feature flag decides whether the promotion button stands before it.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import { brandThemes } from '@/theme/colorSets';
import { useThemedStyles } from '@/theme/themedStyles';
import type { HeaderNavButton } from '@/ui/headers/HeaderNavButtons';
import type { PektoBasket } from '../../domain/basketLine';
import { useBasketMenu } from './useBasketMenu';

type BasketHeader = {
  lineCount: number;
  isAmendingOrder: boolean;
  isHomeDelivery: boolean;
  /**
   * May be missing while amending; the title then gets an empty string in its place.
   */
  orderId: string | undefined;
  cancelOrder: () => void;
  promotionCode: PektoBasket['promotionCode'] | undefined;
};

/** The bar above the basket: whose it is, the promotion code, and what can be done to it as a whole. */
export function useBasketNavigationHeader({
  lineCount,
  isAmendingOrder,
  isHomeDelivery,
  orderId,
  cancelOrder,
  promotionCode,
}: BasketHeader): void {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { colorSuccess500, errorForeground } = useThemedStyles().theme.colors;
  const hasPromotionCodes = useFeatureFlag('pektoPromotionCodes');

  // Three lines give " (3)", and none gives an empty string, so no zero is shown. The count is
  // part of the ordinary title, not of the one for an order being amended.
  const count = lineCount > 0 ? ` (${lineCount})` : '';
  const orderTitle = isHomeDelivery
    ? 'pekto:Basket.Amendable.HomeDelivery.Title'
    : 'pekto:Basket.Amendable.Title';
  useNavTitle(
    isAmendingOrder ? t(orderTitle, { orderId: orderId ?? '' }) : t('pekto:ShoppingCart') + count,
  );

  // useBasketMenu gives a new function on each render. Without this wrapper showMenu would change
  // as often, and the memo below would be of no use.
  const showMenu = useLatestCallback(
    useBasketMenu({ hasBasketItems: lineCount > 0, isAmendingOrder, isHomeDelivery, cancelOrder }),
  );
  // Brought down to two booleans, so that a new promotionCode object with the same outcome doesn't
  // rebuild the header.
  const hasCode = Boolean(promotionCode?.code);
  const isValid = Boolean(promotionCode?.isValid);
  const header = useMemo(() => {
    // Without a code the spread adds nothing and the button has no badge. With one, a valid code
    // gives a tick on the success colour, and a code that isn't valid an exclamation mark on the
    // error colour.
    const promotionButton: HeaderNavButton = {
      icon: 'FunctionalPromoCouponDefault',
      iconColor: WHITE,
      accessibilityLabel: t('accessibility:Shops.Pekto.Basket.PromoCodeButton.AccessibilityLabel'),
      testID: makeTestID('optionsPromoCodeNavButton'),
      hitSlop: { bottom: 20, left: 20, top: 10, right: 20 },
      action: () =>
        navigation.navigate('MODAL_NAVIGATOR', { screen: 'MODAL_PEKTO_PROMOTION_CODE' }),
      ...(hasCode && {
        badgeValue: isValid ? '✓' : '!',
        badgeStyle: { backgroundColor: isValid ? colorSuccess500 : errorForeground },
      }),
    };
    const menuButton: HeaderNavButton = {
      icon: 'FunctionalOtherMenu',
      iconColor: WHITE,
      accessibilityLabel: t('accessibility:Shops.Pekto.Basket.NavButton.AccessibilityLabel'),
      testID: makeTestID('optionsNavButton'),
      hitSlop: { bottom: 20, left: 0, top: 10, right: 20 },
      action: showMenu,
    };
    return {
      divider: false,
      style: { backgroundColor: brandThemes.pekto.colorPrimary500 },
      titleStyle: { color: WHITE },
      backButtonColor: WHITE,
      navButtons: hasPromotionCodes ? [promotionButton, menuButton] : [menuButton],
    };
  }, [
    colorSuccess500,
    errorForeground,
    hasCode,
    hasPromotionCodes,
    isValid,
    navigation,
    showMenu,
    t,
  ]);
  useNavHeader(header);
}

/** The bar has the brand's colour in the dark as well. */
const WHITE = brandThemes.yelto.white;
