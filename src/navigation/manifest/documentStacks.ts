/*
 * Describes the stacks for receipts, warranties, gift cards and purchase statistics as plain data.
 * None names an initial screen, so the first entry is where each begins and moving it changes the
 * start. Details without a title name themselves, and those most likely to follow are listed under
 * `soon`.
 */
import { defineStack } from './definitions';

export const ReceiptsNavigator = defineStack({
  screens: [
    { route: 'RECEIPTS_OVERVIEW', title: 'Profile.Receipts.FeatureTitle' },
    { route: 'MANUAL_RECEIPT_DETAIL' },
    {
      route: 'PROFILE_DIGITAL_PREFERENCES',
      title: 'Profile.ManageProfile.DigitalPreferences.FeatureTitle',
    },
  ],
  soon: ['MANUAL_RECEIPT_DETAIL'],
});

export const WarrantiesNavigator = defineStack({
  screens: [
    { route: 'WARRANTIES_OVERVIEW', title: 'Profile.Warranties.FeatureTitle' },
    { route: 'MANUAL_WARRANTY_DETAIL' },
    {
      route: 'PROFILE_DIGITAL_PREFERENCES',
      title: 'Profile.ManageProfile.DigitalPreferences.FeatureTitle',
    },
  ],
  soon: ['MANUAL_WARRANTY_DETAIL'],
});

export const FilterNavigator = defineStack({
  screens: [
    { route: 'DIGITAL_FILTER', title: 'Profile.Receipts.Overview.Digital.Filter.NavHeader' },
    {
      route: 'DIGITAL_FILTER_SHOPS',
      title: 'Profile.DigitalReceiptsAndWarranties.Filter.Shop.ScreenTitle',
    },
  ],
  soon: ['DIGITAL_FILTER_SHOPS'],
});

/**
 * Brings the code and contact screens into this stack, so going back from them returns to the gift
 * cards.
 */
export const GiftCardsNavigator = defineStack({
  screens: [
    { route: 'GIFT_CARDS', title: 'Profile.MenuCardTitle.GiftCards' },
    { route: 'GIFT_CARD_DETAILS' },
    { route: 'HOME_YELTO_CODE_SCREEN' },
    {
      route: 'PROFILE_SERVICES_CONTACTUS',
      title: 'Profile.CustomerServices.ContactUs.FeatureTitle',
    },
  ],
  soon: ['GIFT_CARD_DETAILS'],
});

/**
 * Only the first screen closes like a modal; the two after it have no header at all.
 */
export const AddGiftCardsNavigator = defineStack({
  screens: [
    {
      route: 'ADD_GIFT_CARD',
      title: 'Profile.GiftCards.Add.FeatureTitle',
      presentation: 'modal',
    },
    { route: 'ADD_GIFT_CARD_BY_BARCODE_SCAN', header: 'hidden' },
    { route: 'GIFT_CARD_NOTIFICATION', header: 'hidden' },
  ],
});

/**
 * A category opened without a parent gets null for `parentId`; a caller that passes one replaces
 * it.
 */
export const PurchaseStatisticsNavigator = defineStack({
  screens: [
    { route: 'PURCHASE_STATISTICS', title: 'Profile.PurchaseStatistics.Overview.FeatureTitle' },
    { route: 'PURCHASE_STATISTICS_CATEGORY', parameters: { parentId: null } },
  ],
  soon: ['PURCHASE_STATISTICS_CATEGORY'],
});
