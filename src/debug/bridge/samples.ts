/*
 * Describes the test pages of the web bridge: which messages a page offers, which data goes with
 * them and which yup schema judges that data. Samples are looked up by the name of the message, so
 * the keys have to match those names exactly. The first three pages share one set of samples,
 * while the last pairs the same schemas with data that they refuse.
 */
import type { AnyObjectSchema } from 'yup';
import {
  BaseBridgeEventsMessageEnum,
  BridgeAnalyticsEventSchema,
  BridgeOpenExternalUrlEventSchema,
  BridgeSetStatusBarEventSchema,
  BridgeShowToastEventSchema,
  PartnerWebViewBridgeEventsMessageEnum,
  WebViewAppBridgeEventsMessageEnum,
} from '@/navigation/webviews/bridgeSchemas';

/** What a test page sends with a message, and what that is checked against. */
export type Sample = { data: object; schema: AnyObjectSchema };

export type TestPage = {
  title: string;
  /**
   * Also sets the height of the page's web view, by its length.
   */
  messages: readonly string[];
  /** Messages without one carry nothing. */
  samples: Readonly<Record<string, Sample | undefined>>;
};

const WEBSITE = 'https://www.w3.org/';

const VALID: TestPage['samples'] = {
  ANALYTICS_EVENT: {
    data: { event_name: 'page navigation', page_language: 'NL' },
    schema: BridgeAnalyticsEventSchema,
  },
  SET_STATUS_BAR: {
    data: { color: 'default', backgroundColor: 'white' },
    schema: BridgeSetStatusBarEventSchema,
  },
  SHOW_TOAST: { data: { text: 'Test', severity: 'ERROR' }, schema: BridgeShowToastEventSchema },
  OPEN_EXTERNAL_URL: { data: { url: WEBSITE }, schema: BridgeOpenExternalUrlEventSchema },
};

/**
 * The toast lacks its severity, and the address stands under uri where the schema looks for url.
 */
const INVALID: TestPage['samples'] = {
  SHOW_TOAST: { data: { text: 'Test' }, schema: BridgeShowToastEventSchema },
  OPEN_EXTERNAL_URL: { data: { uri: WEBSITE }, schema: BridgeOpenExternalUrlEventSchema },
};

/**
 * UNDEFINED_EVENT needs no sample, as it already fails on its name.
 */
export const TEST_PAGES: readonly TestPage[] = [
  { title: 'Base events', messages: BaseBridgeEventsMessageEnum, samples: VALID },
  { title: 'Webview App events', messages: WebViewAppBridgeEventsMessageEnum, samples: VALID },
  { title: 'Partner events', messages: PartnerWebViewBridgeEventsMessageEnum, samples: VALID },
  {
    title: 'Invalid events',
    messages: ['UNDEFINED_EVENT', 'SHOW_TOAST', 'OPEN_EXTERNAL_URL'],
    samples: INVALID,
  },
];
