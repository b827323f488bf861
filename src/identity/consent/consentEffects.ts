import { CookieConsentCategories } from '@/api/schema/enums';
import { Analytics } from '../analytics/analytics';
import { type CookieMap, generateConsentSubmitData } from './cookieMap';

/** A service that may only measure with the customer's consent. */
type MeasuringService = (isAllowed: boolean) => void;

const measuringServices = new Set<MeasuringService>();
let isMeasuringAllowed: boolean | undefined;

/** Whoever starts a measuring service says here how to switch it, and learns of the choice that stands. */
export function followPerformanceConsent(service: MeasuringService): void {
  measuringServices.add(service);
  if (isMeasuringAllowed !== undefined) service(isMeasuringAllowed);
}

/** Only the Performance category governs the measuring services; without it they stay as they are. */
export function toggleSDKsForCookies(cookies: CookieMap): void {
  const isAllowed = cookies[CookieConsentCategories.Performance];
  if (isAllowed === undefined) return;
  isMeasuringAllowed = isAllowed;
  for (const switchService of measuringServices) switchService(isAllowed);
}

/** Every event carries the choice. */
export const setGlobalConsentContext = (cookies: CookieMap): void =>
  Analytics.setGlobalContext({ consent: generateConsentSubmitData(cookies) });

export function trackConsentSubmitEvent(cookies: CookieMap): void {
  setGlobalConsentContext(cookies);
  Analytics.trackEvent({ event_name: 'consent submit' });
}
