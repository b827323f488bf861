import { basketResolvers } from './basket.ts';
import { cookieResolvers } from './cookies.ts';
import { deviceResolvers } from './devices.ts';
import { documentResolvers } from './documents.ts';
import { favoriteResolvers } from './favorites.ts';
import { giftCardResolvers } from './giftCards.ts';
import { handoverResolvers } from './handover.ts';
import { homeResolvers } from './home.ts';
import { listResolvers } from './lists.ts';
import { mealResolvers } from './meals.ts';
import { messageResolvers } from './messages.ts';
import { mobilityResolvers } from './mobility.ts';
import { mobilityHistoryResolvers } from './mobilityHistory.ts';
import { orderResolvers } from './orders.ts';
import { paymentResolvers } from './payments.ts';
import { personalDataResolvers } from './personalData.ts';
import { placeResolvers } from './places.ts';
import { preferenceResolvers } from './preferences.ts';
import { productResolvers } from './products.ts';
import { profileResolvers } from './profile.ts';
import { promotionResolvers } from './promotions.ts';
import { recipeResolvers } from './recipes.ts';
import { storefrontResolvers } from './storefront.ts';
import { storefrontPageResolvers } from './storefrontPages.ts';
import { termsResolvers } from './terms.ts';
import type { Resolvers } from './context.ts';

/** The fields of Query and Mutation that the back end answers, by area. */
export const resolvers: Resolvers = {
  ...basketResolvers,
  ...cookieResolvers,
  ...deviceResolvers,
  ...documentResolvers,
  ...favoriteResolvers,
  ...giftCardResolvers,
  ...handoverResolvers,
  ...homeResolvers,
  ...listResolvers,
  ...mealResolvers,
  ...messageResolvers,
  ...mobilityResolvers,
  ...mobilityHistoryResolvers,
  ...orderResolvers,
  ...paymentResolvers,
  ...personalDataResolvers,
  ...placeResolvers,
  ...preferenceResolvers,
  ...productResolvers,
  ...profileResolvers,
  ...promotionResolvers,
  ...recipeResolvers,
  ...storefrontResolvers,
  ...storefrontPageResolvers,
  ...termsResolvers,
};
