import { lazy, mixed, object, string } from 'yup';

/** What pages can say to the app, as JSON texts: `{ message, data }`. */
export const BaseBridgeEventsMessageEnum = [
  'ANALYTICS_EVENT',
  'CLEAR_CACHE',
  'CLOSE',
  'REFRESH',
  'SET_STATUS_BAR',
  'SHOW_TOAST',
] as const;

export const PartnerWebViewBridgeEventsMessageEnum = [
  'ACCEPTED_ACCOUNT_MERGE',
  'CONSENT_CANCELLED',
  'CONSENT_GIVEN',
  'OPEN_EXTERNAL_URL',
  'REJECTED_ACCOUNT_MERGE',
] as const;

export const WebViewAppBridgeEventsMessageEnum = [
  'PA_ONBOARDING_DONE',
  'PA_REAUTHENTICATE',
] as const;

const named = <Name extends string>(...names: readonly Name[]) =>
  object({ message: string<Name>().oneOf(names).required() });

export const BaseBridgeEventSchema = named(...BaseBridgeEventsMessageEnum);

export const BridgeAnalyticsEventSchema = named('ANALYTICS_EVENT').shape({
  data: mixed<object>().nullable(),
});

export const BridgeSetStatusBarEventSchema = named('SET_STATUS_BAR').shape({
  data: object({
    color: string<'default' | 'light-content' | 'dark-content'>()
      .oneOf(['default', 'light-content', 'dark-content'])
      .required(),
    backgroundColor: string().defined(),
  }).required(),
});

export const BridgeShowToastEventSchema = named('SHOW_TOAST').shape({
  data: object({
    severity: string<'ERROR' | 'MESSAGE'>().oneOf(['ERROR', 'MESSAGE']).required(),
    text: string().defined(),
  }).required(),
});

export const BasePartnerWebViewBridgeEventSchema = named(...PartnerWebViewBridgeEventsMessageEnum);

export const BridgeOpenExternalUrlEventSchema = named('OPEN_EXTERNAL_URL').shape({
  data: object({ url: string().defined() }).required(),
});

const PartnerEventWithoutData = named(
  'ACCEPTED_ACCOUNT_MERGE',
  'CONSENT_CANCELLED',
  'CONSENT_GIVEN',
  'REJECTED_ACCOUNT_MERGE',
);

export const PartnerWebViewBridgeEventSchema = lazy((event) =>
  event?.message === 'OPEN_EXTERNAL_URL'
    ? BridgeOpenExternalUrlEventSchema
    : PartnerEventWithoutData,
);

export const WebViewAppBridgeEventSchema = named(...WebViewAppBridgeEventsMessageEnum);

/** The first look at every message: its name is known. Its data is for whoever handles it. */
export const WebBridgeEventSchema = named(
  ...BaseBridgeEventsMessageEnum,
  ...PartnerWebViewBridgeEventsMessageEnum,
  ...WebViewAppBridgeEventsMessageEnum,
);
