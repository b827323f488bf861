import { crashReporter } from '@/platform/crashReporter';
import { Analytics } from '../analytics/analytics';
import { AppsFlyer } from '../attribution/AppsFlyer';
import { UsabillaCampaignEventType } from '../feedback/campaignEvents';
import { Usabilla } from '../feedback/Usabilla';
import { Tracing } from '../tracing/tracing';

/** What the measuring services learn of a session. */

type Who = { ecoID: string | null; platformID: string | null };

export function reportLogin({
  ecoID,
  platformID,
  isMfaTokenEnabled,
}: Who & { isMfaTokenEnabled: boolean }) {
  Tracing.breadcrumb('login', 'auth', { ecoID, platformID });
  Tracing.context = { ecoID, platformID, unregistered: false };
  Analytics.trackEvent({ event_name: 'user login' });
  void AppsFlyer.logEvent('af_login', {});
  if (isMfaTokenEnabled) Usabilla.sendEvent(UsabillaCampaignEventType.MFALogin);
}

export function reportFailedLogin() {
  Tracing.breadcrumb('login failed (no access token)', 'auth');
  Analytics.trackEvent({ event_name: 'user login failure' });
}

export function reportRegistration({ platformID }: Who) {
  Tracing.breadcrumb('register', 'auth', { platformID });
  void AppsFlyer.logEvent('af_complete_registration', {});
}

export const reportTryTheApp = () => Tracing.breadcrumb('login (unregistered)', 'auth');

export function reportRefresh({ ecoID, platformID }: Who, unregistered: boolean) {
  Tracing.breadcrumb('token refresh', 'auth', { ecoID, platformID });
  Tracing.context = { ecoID, platformID, unregistered };
}

export function reportLogout() {
  void crashReporter.flush().catch(() => null);
  Usabilla.forgetCustomer();
  Analytics.trackEvent({ event_name: 'user logout' });
  Analytics.resetGlobalContext();
  Tracing.breadcrumb('logout', 'auth');
  Tracing.context = { ecoID: null, unregistered: true };
}
