import type { FeatureScreens } from '@/navigation/registry';

export const screens: FeatureScreens = { screens: {} };
