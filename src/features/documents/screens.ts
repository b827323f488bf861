/*
 * Maps the route names of the documents feature to their screens, and two navigator names to the
 * frames for gift cards and purchase statistics. Each entry is a function around a dynamic import,
 * so building this map loads none of the screens. The keys are the names other code navigates to:
 * the filter button in `DocumentsOverview` asks for `DIGITAL_FILTER` by string.
 */
import type { ComponentProps } from 'react';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens, Frame } from '@/navigation/registry';

/**
 * The modules have named exports, so each loader picks its component in `then`, and a renamed
 * export has to be renamed here too. The edit screens and the digital preferences register their
 * guarded component, so navigating to those routes goes through the guard. The import paths stay
 * literal strings because the bundler has to resolve them at build time. Both frames come from one
 * module and take the props of `Frame`, hence the explicit type argument.
 */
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
    MODAL_MANUAL_RECEIPT_DETAIL_EDIT_SCREEN: lazyScreen(() =>
      import('./manual/receipts/ReceiptEditScreen').then(
        (file) => file.GuardedManualReceiptDetailEditScreen,
      ),
    ),
    MODAL_MANUAL_WARRANTY_DETAIL_EDIT_SCREEN: lazyScreen(() =>
      import('./manual/warranties/WarrantyEditScreen').then(
        (file) => file.GuardedManualWarrantyDetailEditScreen,
      ),
    ),
    DIGITAL_FILTER: lazyScreen(() =>
      import('./filters/FilterScreen').then((file) => file.FilterScreen),
    ),
    DIGITAL_FILTER_SHOPS: lazyScreen(() =>
      import('./filters/FilterShopScreen').then((file) => file.FilterShopScreen),
    ),
    PROFILE_DIGITAL_PREFERENCES: lazyScreen(() =>
      import('./digitalPreferences/DigitalPreferenceScreen').then(
        (file) => file.GuardedDigitalPreferencesScreen,
      ),
    ),
    GIFT_CARDS: lazyScreen(() =>
      import('./giftCards/GiftCardsScreen').then((file) => file.GiftCardsScreen),
    ),
    GIFT_CARD_DETAILS: lazyScreen(() =>
      import('./giftCards/GiftCardDetailsScreen').then((file) => file.GiftCardDetailsScreen),
    ),
    ADD_GIFT_CARD: lazyScreen(() =>
      import('./giftCards/adding/AddGiftCardScreen').then((file) => file.AddGiftCardScreen),
    ),
    ADD_GIFT_CARD_BY_BARCODE_SCAN: lazyScreen(() =>
      import('./giftCards/adding/AddGiftCardByBarcodeScanScreen').then(
        (file) => file.AddGiftCardByBarcodeScanScreen,
      ),
    ),
    GIFT_CARD_NOTIFICATION: lazyScreen(() =>
      import('./giftCards/adding/AddGiftCardNotificationScreen').then(
        (file) => file.AddGiftCardNotificationScreen,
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
    GiftCardsNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./accountFrame').then((file) => file.GiftCardsFrame),
    ),
    PurchaseStatisticsNavigator: lazyScreen<ComponentProps<Frame>>(() =>
      import('./accountFrame').then((file) => file.PurchaseStatisticsFrame),
    ),
  },
};
