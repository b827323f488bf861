import type { FeatureScreens } from '@/navigation/registry';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    PEKTO_LANDING_PAGE_SCREEN: { landingPageId: string };
  }
}

export const screens: FeatureScreens = { screens: {} };
