/*
 * Returns a callback that opens the favourites overview through two nested navigators as a modal,
 * with the brand serving both as shop and as theme name.
 */
import { useNavigation } from '@react-navigation/native';
import type { Brand } from '../brand';

/** The customer's favourites of a brand, in its colours. */
export function useOpenFavorites(brand: Brand['name']) {
  const navigation = useNavigation();
  return () =>
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_FAVORITES_NAVIGATOR',
      params: {
        screen: 'FAVORITES_OVERVIEW_SCREEN',
        params: { shop: brand, presentation: 'modal', themeName: brand },
      },
    });
}
