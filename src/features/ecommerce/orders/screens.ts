import type { ShopNameType } from '@/api/schema/enums';
import type { FeatureScreens } from '@/navigation/registry';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /** Points that hand over for these shops only. */
    PEKTO_SELECT_HANDOVER_POINT_SCREEN: { sellingPartnerFilter?: ShopNameType[] } | undefined;
    PEKTO_SELECT_HANDOVER_WINDOW_SCREEN:
      | { scrollToTimeSlots?: boolean; isCheckoutFlowActive?: boolean }
      | undefined;
  }
}

export const screens: FeatureScreens = { screens: {} };
