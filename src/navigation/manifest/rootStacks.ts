/*
 * Describes the outer frame of the app: the stacks for signing in, registering, the signed-in app,
 * the home tab and the tasks shown over it. AuthNavigator applies before sign-in, so it lists the
 * customer service screens itself; ENVIRONMENT_SELECTION has literal text in fixedTitle where
 * others use a translation key. ModalNavigator makes 'modal' its default, and its last eleven
 * entries go back to 'card', since they are pages a task leads on to. A new page of that kind must
 * state 'card' too, or it takes the modal default.
 */
import { defineStack } from './definitions';

/** Shown until someone is signed in and has chosen about cookies. */
export const AuthNavigator = defineStack({
  screens: [
    { route: 'LOGIN', header: 'hidden', background: 'white' },
    { route: 'REGISTER_NAVIGATOR', header: 'hidden' },
    { route: 'ENVIRONMENT_SELECTION', fixedTitle: 'Change environment' },
    { route: 'COOKIE_SETTINGS', title: 'Onboarding.CookieSettings.FeatureTitle' },
    {
      route: 'PROFILE_CUSTOMERSERVICES',
      title: 'Profile.CustomerServices.FeatureTitle',
      presentation: 'modal',
      transition: 'vertical',
    },
    {
      route: 'PROFILE_SERVICES_CONTACTUS_OVERVIEW',
      title: 'Profile.CustomerServices.ContactUsOverview.FeatureTitle',
    },
    {
      route: 'PROFILE_SERVICES_CONTACTUS',
      title: 'Profile.CustomerServices.ContactUs.FeatureTitle',
    },
  ],
  soon: ['REGISTER_NAVIGATOR', 'COOKIE_SETTINGS'],
});

/**
 * Registration is listed in three places: the auth stack, the profile stack and the modal stack.
 * None of them gives it a header, the first two by hiding it on the entry and the modal stack by
 * its default, and this stack hides its own as well. So no bar appears at either level, and a way
 * back has to come from the screens themselves. The four routes cover registering, the card steps
 * and a barcode scanner; soon holds the two card routes. A screen added here is open to all three
 * callers, signed in or not, so it can't count on a signed-in user.
 */
export const RegisterNavigator = defineStack({
  catchesErrors: true,
  header: 'hidden',
  screens: [
    { route: 'REGISTER' },
    { route: 'REGISTER_CARD' },
    { route: 'REGISTER_CARD_INFO' },
    { route: 'REGISTER_WITH_BARCODE_SCANNER' },
  ],
  soon: ['REGISTER_CARD', 'REGISTER_CARD_INFO'],
});

/**
 * MODAL_NAVIGATOR is a sibling of LOGGED_IN_APP_NAVIGATOR and not a screen inside it, which lets a
 * task cover the whole app with its tabs and leaves the app in place underneath. Moving it into
 * the app navigator would lose that. The modal presentation and vertical transition here concern
 * the step from the app to the modal stack as a whole; the settings inside ModalNavigator concern
 * its own screens. The header is hidden at this level because the navigators below bring theirs.
 * The id 'LoggedInStack' is written differently from the route strings, so don't look it up as a
 * route.
 */
export const LoggedInNavigator = defineStack({
  id: 'LoggedInStack',
  header: 'hidden',
  screens: [
    { route: 'LOGGED_IN_BOOT_SCREEN' },
    { route: 'LOGGED_IN_APP_NAVIGATOR' },
    { route: 'MODAL_NAVIGATOR', presentation: 'modal', transition: 'vertical' },
    { route: 'LOGGED_IN_FEATURE_SPLASH_SCREEN', presentation: 'modal', transition: 'vertical' },
  ],
});

/**
 * The 'plain' header and white background are defaults for the tab. HOME_SCREEN and the navigator
 * entries hide the header, and a few screens choose 'divided'. A flag belongs to an entry and not
 * to a route: PEKTO_PRODUCT_DETAIL_SCREEN has the flag 'pekto' here but none in the modal stack,
 * so switching a feature off means looking at each stack that lists it. HOME_PASS_ALONG and
 * HOME_DIGITAL_SAVINGS have routes separate from their PROFILE_ counterparts yet share the title
 * keys, which keeps the user in the home tab under the same heading.
 */
export const HomeNavigator = defineStack({
  catchesErrors: true,
  header: 'plain',
  background: 'white',
  screens: [
    { route: 'HOME_SCREEN', header: 'hidden' },
    { route: 'TRANSVERSAL_BARCODE_NAVIGATOR', header: 'hidden' },
    { route: 'TRANSVERSAL_SEARCH_NAVIGATOR', header: 'hidden' },
    { route: 'PAYMENTS_NAVIGATOR', header: 'hidden', flag: 'paymentYPF' },
    { route: 'SHOPPING_LIST_NAVIGATOR', header: 'hidden' },
    { route: 'FUELLING_NAVIGATOR', header: 'hidden', flag: 'fueling' },
    { route: 'PURCHASE_STATISTICS_NAVIGATOR', header: 'hidden' },
    { route: 'HOME_PROFILE_NAVIGATOR', header: 'hidden' },
    { route: 'RECEIPTS_NAVIGATOR', header: 'hidden' },
    { route: 'RECIPES_NAVIGATOR', header: 'hidden' },
    { route: 'WARRANTIES_NAVIGATOR', header: 'hidden' },
    { route: 'HOME_YELTO_CODE_SCREEN' },
    { route: 'HOME_STORE_AND_STATION_FINDER' },
    { route: 'HOME_STORE_AND_STATION_FINDER_DETAIL', header: 'divided' },
    { route: 'WEBVIEW_SCREEN' },
    { route: 'ECO_SCORE_DETAIL_SCREEN' },
    { route: 'HOME_PASS_ALONG', title: 'Profile.MenuCardTitle.PassAlong' },
    { route: 'HOME_DIGITAL_SAVINGS', title: 'Profile.MenuCardTitle.DigitalSavings' },
    { route: 'PEKTO_PRODUCT_DETAIL_SCREEN', flag: 'pekto' },
    { route: 'HOME_PEKTO_PRODUCTS_BY_AD_SCREEN', header: 'divided', flag: 'pekto' },
    { route: 'PEKTO_PRODUCT_SWAP_SCREEN', header: 'divided', flag: 'pekto' },
    { route: 'HOME_DKM_PRODUCTS_BY_AD_SCREEN', header: 'divided', flag: 'dkm' },
    { route: 'HOME_DKM_PRODUCTS_ALTERNATIVES_SCREEN', header: 'divided', flag: 'dkm' },
    { route: 'DKM_PRODUCT_DETAIL_SCREEN', flag: 'dkm' },
    { route: 'DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN', flag: 'dkm' },
    // Opened from e-commerce products only, so it follows their flag.
    { route: 'PEKTO_COMBINE_PROMOTIONS_SCREEN', flag: 'pekto' },
    { route: 'PEKTO_COST_ACTION_SCREEN', flag: 'pekto' },
  ],
  soon: ['HOME_YELTO_CODE_SCREEN', 'TRANSVERSAL_SEARCH_NAVIGATOR', 'RECIPES_NAVIGATOR'],
});

/** Every task that runs over the current tab. Its caller names the screen to open. */
export const ModalNavigator = defineStack({
  catchesErrors: true,
  header: 'hidden',
  presentation: 'modal',
  screens: [
    { route: 'MODAL_STORE_AND_STATION_FINDER_FILTER_NAVIGATOR' },
    { route: 'MODAL_MANUAL_RECEIPT_DETAIL_EDIT_SCREEN', header: 'divided' },
    { route: 'MODAL_MANUAL_WARRANTY_DETAIL_EDIT_SCREEN', header: 'divided' },
    { route: 'MODAL_ADD_GIFT_CARD_NAVIGATOR' },
    { route: 'MODAL_DKM_BARCODE_NAVIGATOR', transition: 'vertical' },
    { route: 'MODAL_TRANSVERSAL_BARCODE_NAVIGATOR' },
    { route: 'MODAL_TRANSVERSAL_SEARCH_NAVIGATOR' },
    {
      route: 'MODAL_NAME_CHANGE_REASON_NAVIGATOR',
      header: 'divided',
      title: 'Profile.ManageProfile.UserInfo.PersonalData.NameChangeMotivation.FeatureTitle',
    },
    { route: 'MODAL_LOGGED_IN_MANDATORY_PERSONAL_DATA_SCREEN' },
    { route: 'MODAL_LOGGED_IN_PREFERRED_PHONE_SCREEN', transition: 'vertical' },
    { route: 'MODAL_LOGGED_IN_MANDATORY_ADDRESS_SCREEN', transition: 'vertical' },
    { route: 'REGISTER_NAVIGATOR' },
    { route: 'MODAL_SEAMLESS_PAY_NOTIFICATION_SCREEN' },
    { route: 'MODAL_SEAMLESS_PAY_FROM_SCRATCH_NOTIFICATION_SCREEN' },
    { route: 'MODAL_FILTER_NAVIGATOR' },
    { route: 'MODAL_SEAMLESS_PAY_ONBOARDING_SCREEN' },
    { route: 'MODAL_SEAMLESS_PAY_ONBOARDING_CAROUSEL_SCREEN' },
    { route: 'MODAL_PAYMENTS_ACCELERATED_DIGITEAL_RESULT_SCREEN' },
    { route: 'MODAL_SHARE_TRANSVERSAL_LIST_ONBOARDING_SCREEN' },
    { route: 'MODAL_SHARE_DKM_LIST_ONBOARDING_SCREEN' },
    { route: 'MODAL_ENERGY_STATION_NAVIGATOR' },
    { route: 'MODAL_PRODUCT_IMAGE_SCREEN', header: 'divided' },
    { route: 'MODAL_FAVORITES_NAVIGATOR' },
    // Main brand
    { route: 'MODAL_DKM_ASSORTMENT_NAVIGATOR', parameters: { showBanner: true } },
    { route: 'MODAL_DKM_STORE_NAVIGATOR', transition: 'vertical' },
    { route: 'MODAL_DKM_PRODUCT_FILTER_NAVIGATOR' },
    { route: 'MODAL_DKM_PROMOTIONS_FILTER_NAVIGATOR' },
    { route: 'MODAL_DKM_TRANSVERSAL_LIST_TO_DKM_LIST_NAVIGATOR' },
    { route: 'MODAL_DKM_AEM_ONBOARDING_SCREEN' },
    // Second brand
    { route: 'MODAL_RILO_BARCODE_NAVIGATOR', transition: 'vertical' },
    { route: 'MODAL_RILO_STORE_NAVIGATOR', transition: 'vertical' },
    { route: 'MODAL_RILO_AEM_ONBOARDING_SCREEN', transition: 'vertical' },
    // E-commerce
    { route: 'MODAL_PEKTO_BARCODE_NAVIGATOR', transition: 'vertical' },
    { route: 'MODAL_PEKTO_PRODUCT_FILTER_NAVIGATOR' },
    { route: 'MODAL_PEKTO_CHECKOUT_NAVIGATOR' },
    { route: 'MODAL_PEKTO_ASSORTMENT_NAVIGATOR', parameters: { showBanner: true } },
    {
      route: 'MODAL_PEKTO_PRODUCT_COMMENT_SCREEN',
      header: 'divided',
      title: 'pekto:ProductDetail.Comment.Title',
    },
    { route: 'MODAL_PEKTO_ONBOARDING_NAVIGATOR', transition: 'vertical' },
    { route: 'MODAL_PEKTO_UNAVAILABLE_PRODUCTS_NAVIGATOR' },
    { route: 'PEKTO_ORDER_DETAIL_SCREEN', header: 'divided' },
    { route: 'MODAL_PEKTO_PRODUCT_NOT_FOUND', header: 'plain' },
    { route: 'MODAL_SHOPPING_LIST_TO_BASKET_NAVIGATOR' },
    {
      route: 'MODAL_PEKTO_REORDER_SCREEN',
      header: 'divided',
      title: 'pekto:Reorder.FeatureTitle',
      transition: 'vertical',
    },
    { route: 'MODAL_PEKTO_PROMOTION_CODE', header: 'divided' },
    // Profile
    { route: 'MODAL_PROFILE_ENABLE_MULTI_FACTOR_AUTHENTICATION' },
    { route: 'MODAL_PROFILE_STEP_UP' },
    // Recipes
    { route: 'MODAL_INGREDIENTS_TO_BASKET_NAVIGATOR' },
    { route: 'MODAL_INGREDIENTS_TO_SHOPPING_LIST_NAVIGATOR' },
    // Web pages
    { route: 'MODAL_PARTNER_WEBVIEW', header: 'divided' },
    { route: 'MODAL_NEWS_WEBVIEW', header: 'divided' },
    // Products show in many of these tasks, and lead on to all of this.
    { route: 'DKM_PRODUCT_DETAIL_SCREEN', header: 'plain', presentation: 'card' },
    { route: 'DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN', header: 'plain', presentation: 'card' },
    { route: 'RILO_PRODUCT_DETAIL_SCREEN', header: 'plain', presentation: 'card' },
    { route: 'PEKTO_PRODUCT_DETAIL_SCREEN', header: 'plain', presentation: 'card' },
    { route: 'PEKTO_PRODUCT_SWAP_SCREEN', header: 'plain', presentation: 'card' },
    { route: 'PEKTO_COMBINE_PROMOTIONS_SCREEN', header: 'plain', presentation: 'card' },
    { route: 'PEKTO_COST_ACTION_SCREEN', header: 'plain', presentation: 'card' },
    { route: 'PEKTO_LANDING_PAGE_SCREEN', header: 'plain', presentation: 'card' },
    { route: 'PEKTO_RECIPES_NAVIGATOR', presentation: 'card' },
    { route: 'ECO_SCORE_DETAIL_SCREEN', header: 'divided', presentation: 'card' },
    { route: 'WEBVIEW_SCREEN', header: 'divided', presentation: 'card' },
  ],
});
