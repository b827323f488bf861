/*
 * Turns the steps of a store choice into navigation for one brand. The openers name the whole
 * path, from the modal navigator through the brand's own navigator to the screen, so they don't
 * depend on where they are called. The other functions are relative to the screen that uses the
 * hook.
 */
import { useNavigation } from '@react-navigation/native';
import type { Brand } from '../brand';

type Place = { placeId: string; commercialName?: string | null };

/** Leads through the choice of a brand's store, from wherever the customer is. */
export function useStoreNavigation({ name }: Pick<Brand, 'name'>) {
  const navigation = useNavigation();
  // This object is new on each render, so it doesn't suit a dependency list. isInFront is a
  // function and not a value: StoreResult asks it after the held action, when the answer may have
  // changed.
  return {
    // Any name other than 'dkm' leads to the rilo route, here and in the two openers below.
    openFinder: () =>
      name === 'dkm'
        ? navigation.navigate('MODAL_NAVIGATOR', {
            screen: 'MODAL_DKM_STORE_NAVIGATOR',
            params: { screen: 'DKM_STORE_FINDER_SCREEN' },
          })
        : navigation.navigate('MODAL_NAVIGATOR', {
            screen: 'MODAL_RILO_STORE_NAVIGATOR',
            params: { screen: 'RILO_STORE_FINDER_SCREEN' },
          }),
    openInfo: () =>
      name === 'dkm'
        ? navigation.navigate('MODAL_NAVIGATOR', {
            screen: 'MODAL_DKM_STORE_NAVIGATOR',
            params: { screen: 'DKM_STORE_INFO_SCREEN' },
          })
        : navigation.navigate('MODAL_NAVIGATOR', {
            screen: 'MODAL_RILO_STORE_NAVIGATOR',
            params: { screen: 'RILO_STORE_INFO_SCREEN' },
          }),
    // The name may be null, in which case the detail screen sets an empty title.
    openDetail: ({ placeId, commercialName }: Place) =>
      name === 'dkm'
        ? navigation.navigate('MODAL_NAVIGATOR', {
            screen: 'MODAL_DKM_STORE_NAVIGATOR',
            params: { screen: 'DKM_STORE_DETAIL_SCREEN', params: { placeId, commercialName } },
          })
        : navigation.navigate('MODAL_NAVIGATOR', {
            screen: 'MODAL_RILO_STORE_NAVIGATOR',
            params: { screen: 'RILO_STORE_DETAIL_SCREEN', params: { placeId, commercialName } },
          }),
    /** Away from the whole choice, not only from its last screen. */
    leave: () => (navigation.getParent() ?? navigation).goBack(),
    goBack: navigation.goBack,
    isInFront: navigation.isFocused,
  };
}
