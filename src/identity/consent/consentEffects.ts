/*
 * Carries a choice from the store to the services around it: it switches the measuring services,
 * puts the consent into the analytics context and reports the submit. The functions work only on
 * the map they are given and never read the store themselves.
 */
import { CookieConsentCategories } from '@/api/schema/enums';
import { Analytics } from '../analytics/analytics';
import { AppsFlyer } from '../attribution/AppsFlyer';
import { Usabilla } from '../feedback/Usabilla';
import { getAppInstanceID } from '../provider/appInstanceId';
import { Tracing } from '../tracing/tracing';
import { type CookieMap, generateConsentSubmitData } from './cookieMap';

/** Only the Performance category governs the measuring services; without it they stay as they are. */
export function toggleSDKsForCookies(cookies: CookieMap): void {
  const isAllowed = cookies[CookieConsentCategories.Performance];
  if (isAllowed === undefined) return;
  void Tracing.enabled(isAllowed, { appInstanceID: getAppInstanceID() });
  Usabilla.enabled = isAllowed;
  AppsFlyer.enabled = isAllowed;
}

/** Every event carries the choice. */
export const setGlobalConsentContext = (cookies: CookieMap): void =>
  Analytics.setGlobalContext({ consent: generateConsentSubmitData(cookies) });

export function trackConsentSubmitEvent(cookies: CookieMap): void {
  // The context goes first, so that the submit event already carries the new choice and not the
  // previous one.
  setGlobalConsentContext(cookies);
  Analytics.trackEvent({ event_name: 'consent submit' });
}
