import { type NavigationState, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { openUrl } from '@/app/links/openUrl';
import { isObject } from '@/app/helpers/values';
import { useTranslation } from '@/i18n/useTranslation';
import { appLinks } from '@/navigation/links/appLinks';
import { linkTo } from '@/navigation/links/linkTo';
import { PEKTO_BASKET_PATH } from '@/navigation/links/paths/listLinks';
import { getParentNavigator } from '@/navigation/navigationState';
import { useToast } from '@/ui/toasts/useToast';

/** The panel that was opened from the basket leads back to it by itself. */
const isPanelOfBasket = ({ routes }: NavigationState) =>
  routes.some(({ params }) => isObject(params) && 'isAddToBasketPanel' in params);

/** Tells that a product is in the basket, with the way there. */
export function useAddProductToast() {
  const { t } = useTranslation();
  const { showToast, hideToast } = useToast();
  const navigation = useNavigation();

  const openBasket = useCallback(() => {
    const stack = getParentNavigator(navigation.getParent()?.getState());
    if (stack === 'FAVORITES_NAVIGATOR') void openUrl(appLinks.deep(PEKTO_BASKET_PATH), { linkTo });
    else if (stack === 'PEKTO_NAVIGATOR')
      navigation.navigate('SHOPS_NAVIGATOR', {
        screen: 'PEKTO_NAVIGATOR',
        params: { screen: 'PEKTO_BASKET_SCREEN' },
      });
    else
      navigation.navigate('SHOPPING_LIST_NAVIGATOR', {
        state: {
          index: 0,
          routes: [
            { name: 'SHOPPING_LIST_OVERVIEW' },
            { name: 'PEKTO_NAVIGATOR', params: { screen: 'PEKTO_BASKET_SCREEN' } },
          ],
        },
      });
  }, [navigation]);

  /** For any toast that tells it. */
  const getWayToBasket = useCallback(() => {
    const state = navigation.getState();
    if (state && isPanelOfBasket(state)) return undefined;
    return {
      actionText: t('pekto:Global.ToastActionTextMessage.ProductAddedToBasket'),
      onPress: openBasket,
    };
  }, [navigation, openBasket, t]);

  const showAddProductToast = useCallback(() => {
    const wayToBasket = getWayToBasket();
    if (!wayToBasket) return;
    showToast({
      text: t('pekto:Global.ToastSuccessMessage.ProductAddedToBasket'),
      ...wayToBasket,
      withHapticFeedback: false,
      tracking: { topic: 'Product added to basket' },
    });
  }, [getWayToBasket, showToast, t]);

  const hideAddProductToast = useCallback(() => hideToast({ delayFinished: true }), [hideToast]);
  return { getWayToBasket, showAddProductToast, hideAddProductToast };
}
