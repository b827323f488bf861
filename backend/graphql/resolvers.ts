import { basketResolvers } from './basket.ts';
import { contactResolvers } from './contactDetails.ts';
import { cookieResolvers } from './cookies.ts';
import { deliveryAddressResolvers } from './deliveryAddresses.ts';
import { deviceResolvers } from './devices.ts';
import { documentResolvers } from './documents.ts';
import { energyStationResolvers } from './energyStations.ts';
import { favoriteResolvers } from './favorites.ts';
import { giftCardResolvers } from './giftCards.ts';
import { handoverResolvers } from './handover.ts';
import { homeResolvers } from './home.ts';
import { listItemResolvers } from './listItems.ts';
import { listResolvers } from './lists.ts';
import { listSharingResolvers } from './listSharing.ts';
import { mealResolvers } from './meals.ts';
import { messageResolvers } from './messages.ts';
import { mobilityResolvers } from './mobility.ts';
import { mobilityHistoryResolvers } from './mobilityHistory.ts';
import { newsletterResolvers } from './newsletters.ts';
import { orderResolvers } from './orders.ts';
import { partnerResolvers } from './partners.ts';
import { paymentResolvers } from './payments.ts';
import { personalDataResolvers } from './personalData.ts';
import { placeResolvers } from './places.ts';
import { preferenceResolvers } from './preferences.ts';
import { productResolvers } from './products.ts';
import { profileResolvers } from './profile.ts';
import { promotionPageResolvers } from './promotionPages.ts';
import { promotionResolvers } from './promotions.ts';
import { purchaseStatisticsResolvers } from './purchaseStatistics.ts';
import { pushDeviceResolvers } from './pushDevices.ts';
import { recipeResolvers } from './recipes.ts';
import { storefrontResolvers } from './storefront.ts';
import { storefrontPageResolvers } from './storefrontPages.ts';
import { storefrontPromotionResolvers } from './storefrontPromotions.ts';
import { termsResolvers } from './terms.ts';
import type { Resolvers } from './context.ts';

/** The fields of Query and Mutation that the back end answers, by area. */
export const resolvers: Resolvers = {
  ...basketResolvers,
  ...contactResolvers,
  ...cookieResolvers,
  ...deliveryAddressResolvers,
  ...deviceResolvers,
  ...documentResolvers,
  ...energyStationResolvers,
  ...favoriteResolvers,
  ...giftCardResolvers,
  ...handoverResolvers,
  ...homeResolvers,
  ...listItemResolvers,
  ...listResolvers,
  ...listSharingResolvers,
  ...mealResolvers,
  ...messageResolvers,
  ...mobilityResolvers,
  ...mobilityHistoryResolvers,
  ...newsletterResolvers,
  ...orderResolvers,
  ...partnerResolvers,
  ...paymentResolvers,
  ...personalDataResolvers,
  ...placeResolvers,
  ...preferenceResolvers,
  ...productResolvers,
  ...profileResolvers,
  ...promotionPageResolvers,
  ...promotionResolvers,
  ...purchaseStatisticsResolvers,
  ...pushDeviceResolvers,
  ...recipeResolvers,
  ...storefrontResolvers,
  ...storefrontPageResolvers,
  ...storefrontPromotionResolvers,
  ...termsResolvers,
};
