import { BUILD_VALUES } from '@/platform/buildValues';
import { getApplicationId } from '@/platform/deviceInfo';
import { env } from '../buildSettings';
import { isPhone } from '../device/windowSize';
import { TERMS_HOST, WEBSITES } from '../hosts';

type PerLanguage = Record<'en' | 'fr' | 'nl', string>;

export const APP_SCHEME = 'yeltomxs://';

const originsOf = (...domains: string[]) =>
  domains.flatMap((domain) => [`https://${domain}`, `https://*.${domain}`]);

export const APP_UNIVERSAL_URLS_NL = originsOf(WEBSITES.nl, WEBSITES.shop);
export const APP_UNIVERSAL_URLS_FR = originsOf(WEBSITES.fr, WEBSITES.shop);

export const APPS_FLYER_IOS_APP_ID = '1500000001';
export const PLAY_STORE_URL = `https://play.google.com/store/apps/details?id=${getApplicationId()}`;
export const APP_STORE_URL = `https://apps.apple.com/be/app/id${APPS_FLYER_IOS_APP_ID}`;

/** Names the app to the websites and picture servers it talks to. */
export const APP_USER_AGENT = `Yelto-App (${env.versionNumber}, ${env.buildType})`;

const isLocal = env.API === 'Local';
const TERMS = isLocal ? env.localBackend : TERMS_HOST;
const WEBSITE_NL = isLocal ? env.localBackend : `https://www.${WEBSITES.nl}`;
const WEBSITE_FR = isLocal ? env.localBackend : `https://www.${WEBSITES.fr}`;

/** There is no English edition of any document: those readers get the Dutch one. */
const inLanguages = (nl: string, fr: string): PerLanguage => ({ nl, fr, en: nl });

const termsIn = (code: string) =>
  inLanguages(`${TERMS}/gdpr/tc/${code}_NL.pdf`, `${TERMS}/gdpr/tc/${code}_FR.pdf`);

export const AppTermsAndConditions = {
  tcCode: 'X_TC_YELTO',
  versionNumber: 'V0201811300',
  termsAndConditionsUrl: termsIn('X_TC_YELTODIGITAL'),
};
export const YeltoPaymentFunctionTermsAndConditions = {
  tcCode: 'X_TC_YELTOPAY',
  url: termsIn('X_TC_YELTOPAY'),
};
export const PektoCheckoutTermsAndConditions = {
  tcCode: 'X_TC_PIKWELL',
  url: termsIn('X_TC_PIKWELL'),
};
export const YeltoFAQBlockedPaymentFunction = inLanguages(
  `${WEBSITE_NL}/vragen/betalen-en-tanken-met-yelto/hoe-deblokkeer-ik-mijn-betaalfunctie`,
  `${WEBSITE_FR}/questions/payer-et-faire-le-plein-avec-yelto/comment-debloquer-ma-fonction-de-paiement`,
);

/** The hidden list that the app keeps for each brand carries these names at the server. */
export const DKM_LIST_NAME = 'DKM_TECHNICAL_LIST_NAME';
export const RILO_LIST_NAME = 'RILO_TECHNICAL_LIST_NAME';

export const TIME_ONE_MINUTE = 60_000;
export const TIME_ONE_HOUR = 60 * TIME_ONE_MINUTE;
export const TIME_ONE_DAY = 24 * TIME_ONE_HOUR;
export const TIME_TWO_WEEKS = 14 * TIME_ONE_DAY;
export const TIME_ONE_MONTH = 31 * TIME_ONE_DAY;
/** The longest a cached answer may live: timers can't wait much longer than 24 days. */
export const MAX_GCTIME = 24 * TIME_ONE_DAY;

export const DEFAULT_PAGE_SIZE = 25;
export const FAVORITES_PAGE_SIZE = 50;
export const MAX_NUMBER_OF_PREVIEW_IMAGES = isPhone ? 5 : 10;
export const DEFAULT_TOAST_DURATION = 3_500;

export const USABILLA_APP_IDS = {
  debug: '4b8e2c1a-7d3f-4e9a-8c6b-1f0d2a5e7c39',
  client: '9c1d7e4b-2a6f-4b8c-9e3d-5a7f1c0b8d42',
  release: '7e3a9c2d-5b1f-4c6e-8a0d-3f9b2e6c1a75',
  production: '2d6f0b9e-8c4a-4f1d-9b7e-6c2a5d8f3e10',
};
export const usabillaFeedBackForm = inLanguages(
  '5f3c9a1e7b2d4086c1e5a9d3',
  '60a8d2f47e1b3c95d0f6b842',
);
export const APPS_FLYER_DEV_KEY = BUILD_VALUES.attributionKey ?? 'Kq7mWz2pLx9RbT4nHc6yJd';
