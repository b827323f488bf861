import { useNavigation } from '@react-navigation/native';
import type { RouteParameters } from '@/navigation/routeParameters';
import type { UnavailableForPoint } from '../refusals';

/** To the screens that ask whether products or promotions may go for another point or time. */
export function useUnavailableProductsNavigation() {
  const navigation = useNavigation();
  return {
    openUnavailableForPoint: (params: UnavailableForPoint) =>
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_PEKTO_UNAVAILABLE_PRODUCTS_NAVIGATOR',
        params: { screen: 'PEKTO_UNAVAILABLE_PRODUCTS_FOR_HOP_SCREEN', params },
      }),
    openExpiredPromotions: (params: RouteParameters['PEKTO_UNAVAILABLE_PRODUCTS_FOR_HOW_SCREEN']) =>
      navigation.navigate('MODAL_NAVIGATOR', {
        screen: 'MODAL_PEKTO_UNAVAILABLE_PRODUCTS_NAVIGATOR',
        params: { screen: 'PEKTO_UNAVAILABLE_PRODUCTS_FOR_HOW_SCREEN', params },
      }),
  };
}
