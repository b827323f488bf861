import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import type { GoBackHandler } from '@/navigation/header/useGoBackEffect';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';

/** Whoever came for a gift card goes back to that card, from whichever tab. */
export function useGiftCardBackHandlerEffect() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParameters, 'HOME_YELTO_CODE_SCREEN'>>();
  const giftCardId = params?.giftCardId;
  const header = useMemo(() => {
    if (!giftCardId) return { divider: false };
    const onBackHandler: GoBackHandler = (leave) => {
      const tabs = navigation.getParent();
      // This screen goes first: below the gift card it would catch the way back again.
      leave();
      tabs?.navigate('HOME_NAVIGATOR', {
        screen: 'HOME_PROFILE_NAVIGATOR',
        params: {
          screen: 'GIFT_CARDS_NAVIGATOR',
          params: { screen: 'GIFT_CARD_DETAILS', params: { giftCardId } },
        },
      });
    };
    return { divider: false, onBackHandler };
  }, [giftCardId, navigation]);
  useNavHeader(header);
}
