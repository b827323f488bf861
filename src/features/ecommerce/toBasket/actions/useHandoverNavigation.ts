import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import type { ShopNameType } from '@/api/schema/enums';

/** Where the customer chooses another point or time slot, when that is what keeps a product out. */
export function useHandoverNavigation() {
  const navigation = useNavigation();
  return useMemo(
    () => ({
      onNavigateToSelectHOPScreen: (sellingPartnerFilter: ShopNameType[]) =>
        navigation.navigate('SHOPS_NAVIGATOR', {
          screen: 'PEKTO_NAVIGATOR',
          params: {
            screen: 'PEKTO_SELECT_HANDOVER_POINT_SCREEN',
            params: { sellingPartnerFilter },
          },
        }),
      onNavigateToSelectHOWScreen: () =>
        navigation.navigate('SHOPS_NAVIGATOR', {
          screen: 'PEKTO_NAVIGATOR',
          params: {
            screen: 'PEKTO_SELECT_HANDOVER_WINDOW_SCREEN',
            params: { scrollToTimeSlots: true },
          },
        }),
    }),
    [navigation],
  );
}
