import type { ComponentProps } from 'react';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens, Frame } from '@/navigation/registry';

export const screens: FeatureScreens = {
  screens: {
    PROFILE_DIGITAL_PREFERENCES: lazyScreen(() =>
      import('./digitalPreferences/DigitalPreferenceScreen').then(
        (file) => file.GuardedDigitalPreferencesScreen,
      ),
    ),
    PURCHASE_STATISTICS: lazyScreen(() =>
      import('./statistics/PurchaseStatisticsScreen').then((file) => file.PurchaseStatisticsScreen),
    ),
    PURCHASE_STATISTICS_CATEGORY: lazyScreen(() =>
      import('./statistics/PurchaseStatisticsCategoryScreen').then(
        (file) => file.PurchaseStatisticsCategoryScreen,
      ),
    ),
  },
  frames: {
    PurchaseStatisticsNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./statistics/PurchaseStatisticsFrame').then((file) => file.PurchaseStatisticsFrame),
    ),
  },
};
