import type { LinkScreens } from './linkScreens';
import { DKM_PRODUCTS_BY_AD_LINK, PEKTO_PRODUCTS_BY_AD_LINK } from './paths/adLinks';
import {
  DIGITAL_RECEIPTS_LINK,
  GIFT_CARDS_LINK,
  PURCHASE_STATS_LINK,
  WARRANTIES_LINK,
} from './paths/documentLinks';
import { PEKTO_MODAL_LINKS, PEKTO_SHOPS_LINKS } from './paths/ecommerceLinks';
import { HOME_SCREEN_LINK, YELTO_QR_CODE_LINK } from './paths/homeLinks';
import { FAVORITES_LINK, PEKTO_BASKET_LINK, SHOPPING_LISTS_LINK } from './paths/listLinks';
import {
  DKM_ALL_ACTIONS_LINK,
  DKM_HOME_LINK,
  DKM_PRODUCT_SEARCH_LINK,
  DKM_RECIPES_LINK,
  SHOPS_LINK,
} from './paths/mainBrandLinks';
import { SHARE_LIST_ONBOARDING } from './paths/overlayLinks';
import { DIGITAL_SAVINGS_LINK, PARTNER_RETURN_LINK, PASS_ALONG_LINK } from './paths/partnerLinks';
import { MOBILITY_LINK, PAYMENT_DIGITEAL_RETURN_LINK, PAYMENT_LINK } from './paths/paymentLinks';
import {
  CUSTOMER_SERVICES_LINK,
  FOOD_PREFERENCES_LINK,
  MANAGE_PROFILE_LINK,
  NOTIFICATION_INBOX_LINK,
  NOTIFICATIONS_LINK,
} from './paths/profileLinks';
import type { Route } from '../route';

export type LinkingConfig = {
  readonly initialRouteName: Route;
  readonly screens: LinkScreens;
};

export const authenticatedConfig = {
  initialRouteName: 'LOGGED_IN_APP_NAVIGATOR',
  screens: {
    LOGGED_IN_APP_NAVIGATOR: {
      screens: {
        HOME_NAVIGATOR: {
          initialRouteName: 'HOME_SCREEN',
          screens: {
            ...HOME_SCREEN_LINK,
            ...YELTO_QR_CODE_LINK,
            ...DKM_PRODUCTS_BY_AD_LINK,
            ...PEKTO_PRODUCTS_BY_AD_LINK,
          },
        },
        SHOPPING_LIST_NAVIGATOR: {
          initialRouteName: 'SHOPPING_LIST_OVERVIEW',
          screens: { ...SHOPPING_LISTS_LINK, PEKTO_NAVIGATOR: { screens: PEKTO_BASKET_LINK } },
        },
        PROFILE_NAVIGATOR: {
          initialRouteName: 'PROFILE_DETAIL',
          screens: {
            ...DIGITAL_RECEIPTS_LINK,
            ...FAVORITES_LINK,
            ...FOOD_PREFERENCES_LINK,
            ...GIFT_CARDS_LINK,
            ...PASS_ALONG_LINK,
            ...DIGITAL_SAVINGS_LINK,
            ...MANAGE_PROFILE_LINK,
            ...MOBILITY_LINK,
            ...NOTIFICATION_INBOX_LINK,
            ...PAYMENT_LINK,
            ...PURCHASE_STATS_LINK,
            ...WARRANTIES_LINK,
            ...CUSTOMER_SERVICES_LINK,
            ...NOTIFICATIONS_LINK,
          },
        },
        SHOPS_NAVIGATOR: {
          initialRouteName: 'SHOPS_SCREEN',
          screens: {
            ...SHOPS_LINK,
            ...PEKTO_SHOPS_LINKS,
            DKM_NAVIGATOR: {
              initialRouteName: 'DKM_HOME_SCREEN',
              screens: {
                ...DKM_HOME_LINK,
                ...DKM_PRODUCT_SEARCH_LINK,
                ...DKM_ALL_ACTIONS_LINK,
                ...DKM_RECIPES_LINK,
              },
            },
          },
        },
      },
    },
    MODAL_NAVIGATOR: {
      screens: {
        ...PAYMENT_DIGITEAL_RETURN_LINK,
        ...PEKTO_MODAL_LINKS,
        ...PARTNER_RETURN_LINK,
        ...SHARE_LIST_ONBOARDING,
      },
    },
  },
} as const satisfies LinkingConfig;

export const unauthenticatedConfig: LinkingConfig = {
  initialRouteName: 'LOGIN',
  screens: CUSTOMER_SERVICES_LINK,
};
