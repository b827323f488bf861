/*
 * Builds the page event for a navigation state. The hooks supply language, consent, customer and
 * accessibility on each render, and the returned handler combines them with what the state tells
 * of the screen. Before sending, it may wait for the customer's number, so the event can leave
 * later than the screen was reached.
 */
import type { NavigationState } from '@react-navigation/native';
import { CookieConsentCategories } from '@/api/schema/enums';
import { type A11yState, useA11yStore } from '@/app/device/useA11yStore';
import { endWithin } from '@/app/helpers/endWithin';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { getBreadcrumb, getCurrentRoute, getSection } from '@/navigation/navigationState';
import { getModel } from '@/platform/deviceInfo';
import { readFontScale } from '@/theme/fontScale';
import { useCookieConsentParams } from '../../consent/useCookies';
import { Analytics } from '../analytics';
import { getEnvBrand } from '../envBrand';
import { useAccountDetailsParams } from './useAccountDetailsParams';
import { readCustomerId, useExternalCustomerId } from './useExternalCustomerId';
import { useLoggedInParams } from './useLoggedInParams';

/** Any screen may be opened with these, to be reported under other names. */
type TrackedParameters = {
  trackingName?: string;
  envBrand?: string;
  trackingPartnerName?: string;
};

/** Offline the customer's number doesn't come, and the event goes without it. */
const LONGEST_WAIT = 3000;

/** Gives what reports a screen that the customer has reached. */
export function useNavigationTracking() {
  const { appLanguage } = useAppLanguage();
  const { consent, cookies } = useCookieConsentParams();
  const loggedInParams = useLoggedInParams();
  const getAccountDetailsParams = useAccountDetailsParams();
  const { externalCustomerId, refetch } = useExternalCustomerId();
  const accessibility = useA11yStore();

  const findCustomerId = async () => {
    // Asks only for a signed-in customer whose number isn't in the cache yet; otherwise the event
    // needn't wait.
    if (externalCustomerId || !loggedInParams.user_id_eco) return externalCustomerId;
    // When the wait ends without an answer, readCustomerId gets undefined and gives null.
    const answer = await endWithin(LONGEST_WAIT, refetch());
    return readCustomerId(answer?.data);
  };

  return async function handleTrackScreen(state: NavigationState): Promise<void> {
    const page_category = getBreadcrumb(state);
    const screen = page_category.at(-1);
    // Comes before the request, so the splash screen neither asks for a number nor sends an event.
    if (screen === 'SplashScreen') return;
    const user_id = await findCustomerId();
    // Both names are applied with ??, so an empty trackingName is reported as '' and doesn't fall
    // back to the route. Without envBrand the route decides: PEKTO_HOME_SCREEN gives 'pikwell'.
    const { trackingName, envBrand, trackingPartnerName }: TrackedParameters =
      getCurrentRoute(state)?.params ?? {};
    Analytics.trackEvent({
      event_name: 'page navigation',
      env_brand: envBrand ?? getEnvBrand(screen, trackingPartnerName),
      env_country: 'BE',
      env_platform: 'app',
      env_make_model: getModel(),
      env_section: getSection(state),
      page_language: appLanguage,
      page_name: trackingName ?? screen,
      page_category,
      consent,
      ...loggedInParams,
      ...(user_id ? { user_id } : {}),
      user_account_details: getAccountDetailsParams(),
      ...(cookies[CookieConsentCategories.Functional]
        ? { env_accessibility: describeAccessibility(accessibility) }
        : {}),
    });
  };
}

/**
 * The font scale is read when the event is built, not on render. A scale of 1.2 adds 'bigger text
 * size', a scale of 1 doesn't; with nothing switched on the list is empty.
 */
const describeAccessibility = ({ screenReaderEnabled, reduceMotionEnabled }: A11yState) => [
  ...(screenReaderEnabled ? ['screen reader'] : []),
  ...(reduceMotionEnabled ? ['reduced motion'] : []),
  ...(readFontScale() > 1 ? ['bigger text size'] : []),
];
