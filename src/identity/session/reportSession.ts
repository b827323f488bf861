import { Analytics } from '../analytics/analytics';
import { Tracing } from '../tracing/tracing';

/** What the measuring services learn of a session. */

type Who = { ecoID: string | null; platformID: string | null };

export function reportLogin({ ecoID, platformID }: Who) {
  Tracing.breadcrumb('login', 'auth', { ecoID, platformID });
  Tracing.context = { ecoID, platformID, unregistered: false };
  Analytics.trackEvent({ event_name: 'user login' });
}

export function reportFailedLogin() {
  Tracing.breadcrumb('login failed (no access token)', 'auth');
  Analytics.trackEvent({ event_name: 'user login failure' });
}

export function reportRegistration({ platformID }: Who) {
  Tracing.breadcrumb('register', 'auth', { platformID });
}

export const reportTryTheApp = () => Tracing.breadcrumb('login (unregistered)', 'auth');

export function reportRefresh({ ecoID, platformID }: Who, unregistered: boolean) {
  Tracing.breadcrumb('token refresh', 'auth', { ecoID, platformID });
  Tracing.context = { ecoID, platformID, unregistered };
}

export function reportLogout() {
  Analytics.trackEvent({ event_name: 'user logout' });
  Analytics.resetGlobalContext();
  Tracing.breadcrumb('logout', 'auth');
  Tracing.context = { ecoID: null, unregistered: true };
}
