import { controlState, onControlChange } from '../control/state.ts';
import type { HttpRequest, Route } from '../http/router.ts';
import { EventStream } from './eventStream.ts';

type Values = Record<string, string | number | boolean>;

const LANGUAGES = ['nl', 'fr', 'en'];

/** Links whose pages this back end serves, by the key of the configuration. */
const PAGES: Record<string, string> = {
  terraviPartnerUrl: 'partners/terravi',
  kbaPartnerUrl: 'partners/kba',
  pektoDealsPartner: 'partners/pekto-deals',
  zovinPartnerUrl: 'partners/zovin',
  cradloPartnerUrl: 'partners/cradlo',
  wondrixPartnerUrl: 'partners/wondrix',
  vinoteqPartnerUrl: 'partners/vinoteq',
  riloPartnerUrl: 'partners/rilo',
  nordoPartnerUrl: 'partners/nordo',
  cookiePolicyUrl: 'cookies',
  privacyPolicyUrl: 'privacy',
  seamlessPayChangeEmailBlockLink: 'help',
  yeltoFaqUrl: 'help',
  yeltoFaqUrl_france: 'help',
  yeltoNewsUrl: 'news',
};

/** Features that are off by default, and that this app can show. */
const SWITCHED_ON = [
  'digitalReceipts',
  'digitalReceiptsPreferences',
  'digitalSavings',
  'digitalWarranties',
  'dkmAemOnboarding',
  'dkmPromotionsOverviewWithSearchbar',
  'feedbackCard',
  'fueling',
  'fuellingV1',
  'getfeedback_button',
  'mealplanner',
  'mobileCharging',
  'mobileSessionCharging',
  'mobilityOnboarding',
  'mobilityTransactionsHistory',
  'multiFactorAuthentication',
  'newNotificationsScreen',
  'notificare',
  'payLimit',
  'paymentActivationAcceleration',
  'paymentChangeIbanAcceleration',
  'paymentYPF',
  'pektoDeliveryCarrierType',
  'pektoHomeDelivery',
  'pektoPromotionCodes',
  'pektoStories',
  'recipesProductize',
  'rilo',
  'riloAemOnboarding',
  'seamlessPay',
  'transversalRecipeToText',
  'usabilla',
  'yeltoFrance',
];

/** What is configured beside the app's own defaults; values set by hand win. */
function remoteValues(origin: string): Values {
  const values: Values = {
    ...Object.fromEntries(SWITCHED_ON.map((flag) => [flag, true])),
    qztHarvelUrl_france: `${origin}/pages/partners/harvel?language=fr`,
    qztPektoUrl_france: `${origin}/pages/partners/pekto?language=fr`,
    // The app adds the language itself.
    passAlongURL: `${origin}/pages/points-for-good`,
    digitalSavingsUrl: `${origin}/pages/digital-savings`,
  };
  for (const [key, page] of Object.entries(PAGES)) {
    for (const language of LANGUAGES) {
      values[`${key}_${language}`] = `${origin}/pages/${page}?language=${language}`;
    }
  }
  return { ...values, ...controlState().remoteValues };
}

const originOf = ({ headers }: HttpRequest) => `http://${headers.host ?? 'localhost:4000'}`;

/** By the origin that the links in their values lead to. */
const readers = new Map<string, EventStream>();

/** The new values travel along, so that the app need not fetch them before its hour is over. */
onControlChange(() => {
  for (const [origin, stream] of readers) stream.send(remoteValues(origin));
});

export const remoteConfigurationRoutes: Route[] = [
  {
    method: 'GET',
    path: '/remote-configuration',
    handle: (request) => ({
      headers: { 'cache-control': 'no-store' },
      body: remoteValues(originOf(request)),
    }),
  },
  {
    method: 'GET',
    path: '/remote-configuration/live',
    handle: (request) => {
      const origin = originOf(request);
      const stream = readers.get(origin) ?? new EventStream();
      readers.set(origin, stream);
      return stream.open(() => remoteValues(origin));
    },
  },
];
