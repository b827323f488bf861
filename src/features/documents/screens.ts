import type { ComponentProps } from 'react';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens, Frame } from '@/navigation/registry';

export const screens: FeatureScreens = {
  screens: {
    RECEIPTS_OVERVIEW: lazyScreen(() =>
      import('./overviews/ReceiptsOverviewScreen').then((file) => file.ReceiptsOverviewScreen),
    ),
    WARRANTIES_OVERVIEW: lazyScreen(() =>
      import('./overviews/WarrantiesOverviewScreen').then((file) => file.WarrantiesOverviewScreen),
    ),
    MANUAL_RECEIPT_DETAIL: lazyScreen(() =>
      import('./manual/receipts/ManualReceiptDetailScreen').then(
        (file) => file.ManualReceiptDetailScreen,
      ),
    ),
    MANUAL_WARRANTY_DETAIL: lazyScreen(() =>
      import('./manual/warranties/ManualWarrantyDetailScreen').then(
        (file) => file.ManualWarrantyDetailScreen,
      ),
    ),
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
