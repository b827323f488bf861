/**
 * Every address of the group that the app knows. The projects for phones are made with them as well, in Node: this
 * file imports nothing.
 */

/** Origins: scheme, host and port, without a path. */
export type EnvironmentHosts = { api: string; content: string; gateway: string; signIn: string };

/** Their links open in the app. */
export const WEBSITES = {
  nl: 'yelto.example',
  fr: 'yelto-fr.example',
  shop: 'pikwell.example',
};

export const ENVIRONMENTS = {
  TEST: {
    api: 'https://api.test.yelto.example',
    content: 'https://content.test.yelto.example',
    gateway: 'https://gateway.syst.yelto-gateway.example',
    signIn: 'https://login.test.yelto.example',
  },
  SYST: {
    api: 'https://api.syst.yelto.example',
    content: 'https://content.syst.yelto.example',
    gateway: 'https://gateway.syst.yelto-gateway.example',
    signIn: 'https://login.syst.yelto.example',
  },
  PROD: {
    api: 'https://api.yelto.example',
    content: 'https://content.yelto.example',
    gateway: 'https://gateway.yelto-gateway.example',
    signIn: 'https://login.yelto.example',
  },
} satisfies Record<string, EnvironmentHosts>;

/** Names what a sign-in is for; nobody visits it. */
export const DIRECTORY_DOMAIN = 'yelto-id.example';

export const TERMS_HOST = 'https://terms.yelto.example';

/** Where the codes of loyalty cards lead. The tills know this address, in every environment. */
export const CARD_ADDRESS = 'https://card.yelto.example';

/** Our own sites in a partner's shop. */
export const SITES_AT_PARTNERS = ['https://*.yelto.example', 'https://*.yelto-gateway.example'];

/** Its key only allows sending. */
export const CRASH_REPORTS =
  'https://5f1c0ad94e7b2c6f8a3d9e0b4c7a1f2e@crash-reports.yelto.example/1';

export const SUPPORT_MAILBOX = 'support@yelto.example';
