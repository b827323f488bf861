import { appLinks } from '../appLinks';
import type { LinkScreens } from '../linkScreens';

export const MOBILITY_PATH = appLinks.register('mobility', {
  documentAs: 'deeplink',
  description: 'Fuel & charging overview screen',
  supportedVersionSince: '2.37.0',
  featureFlags: ['mobilityTransactionsHistory'],
});

export const MOBILITY_LINK = {
  MOBILITY_OVERVIEW_NAVIGATOR: MOBILITY_PATH,
} as const satisfies LinkScreens;

export const MOBILE_PAYMENT_PATH = appLinks.register('mobile-payment', {
  documentAs: 'universalLink',
  description: 'Start of the mobile payments flow',
  supportedVersionSince: '2.37.0',
  featureFlags: ['paymentYPF', 'seamlessPay'],
});

// Whoever sets up the payment function comes back from the bank also where tills don't know the phone.
appLinks.register('mobile-payment/com.zozuraruruvaza/yeltopay.twikeyreturn', {
  documentAs: 'internal',
  description: 'Signed mandate of the payment function',
  supportedVersionSince: '2.37.0',
  featureFlags: ['paymentYPF'],
});

/**
 * What `PAYMENTS_LINK_ACCOUNT_OWNER_PATH` reads like. The way back from the mandate's provider ends in "://", which
 * can't stand in a fixed path, so it is taken for the value of a parameter that nobody reads.
 */
const MANDATE_RETURN_PATH = String.raw`com.zozuraruruvaza/:provider(yeltopay\.twikeyreturn:?)`;

/** "OK-true-false-AB-12": the outcome, two facts about the customer, and the mandate. */
export function readMandateReturn(type: string) {
  const [outcome, isRecentAppUser, hasYeltoCard, ...mandate] = type.split('-');
  return {
    status: outcome === 'OK' ? 'OK' : 'NOT_OK',
    isRecentAppUser: isRecentAppUser === 'true',
    hasYeltoCard: hasYeltoCard === 'true',
    eMandateId: mandate.join('-'),
  } as const;
}

export const PAYMENT_LINK = {
  PAYMENTS_NAVIGATOR: {
    path: MOBILE_PAYMENT_PATH,
    screens: {
      PAYMENTS_LINK_ACCOUNT_OWNER: {
        path: MANDATE_RETURN_PATH,
        parse: { type: readMandateReturn },
      },
    },
  },
} as const satisfies LinkScreens;

const MANDATE_REGISTRATION_PATH = appLinks.register('digiteal/mandateRegistrationCallback', {
  documentAs: 'internal',
  description: 'Accelerated payment setup result',
  supportedVersionSince: '2.37.0',
  featureFlags: ['paymentYPF'],
});

const OUTCOMES = ['cancelledByUser', 'mandateApproved', 'mandateRejected', 'technicalError'];

const readOutcome = (status: string) => (OUTCOMES.includes(status) ? status : 'technicalError');

export const PAYMENT_DIGITEAL_RETURN_LINK = {
  MODAL_PAYMENTS_ACCELERATED_DIGITEAL_RESULT_SCREEN: {
    path: MANDATE_REGISTRATION_PATH,
    parse: { registrationStatus: readOutcome, ibanChangeStatus: readOutcome },
  },
} as const satisfies LinkScreens;
