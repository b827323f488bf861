/*
 * Presents the feature found in the mbox and leads on from it. "Later" goes to the tabs; the
 * action button opens the link, or the tabs if an invitation is refused; content that is missing
 * or can't be drawn leads to the tabs by itself. `useNotificationsFeatureSplashScreen` adds the
 * badges and the permission request for invitations and lets other features pass unchanged.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useMemo } from 'react';
import { ErrorBoundary } from '@/app/errors/ErrorBoundary';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { openUrl } from '@/app/links/openUrl';
import { getAemResourceUrl } from '@/app/server/contentResources';
import { useLastSeenHighlightedFeature } from '@/app/store/useUi';
import { isValidString } from '@/app/text/isString';
import { makeTestID } from '@/app/testing/testId';
import { HighlightedFeatures } from '@/features/home';
import { Analytics } from '@/identity/analytics/analytics';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useFeatureSplashContent } from './useFeatureSplashContent';
import { useNotificationsFeatureSplashScreen } from './useNotificationsFeatureSplashScreen';

/** Presents a feature before the tabs. It counts as seen from the start, whatever the customer does. */
export function FeatureSplashScreen() {
  const enterApp = useEnterApp();
  const showOutcome = useShowOutcome();
  const content = useFeatureSplashContent();
  // The empty object lets the hooks below run without content. They can't wait for the `return
  // null` further down, as their order must not change between renders.
  const { id, image, cancelButtonLabel = '', actionButtonLabel, actionButtonLink } = content ?? {};
  const { setLastSeenHighlightedFeature } = useLastSeenHighlightedFeature();
  const { handleNotificationFeatureCancel, handleNotificationFeatureAction } =
    useNotificationsFeatureSplashScreen(id);

  // Runs again when the id changes, so content that disappears while the screen is open also leads
  // to the tabs.
  useEffect(() => {
    if (id) setLastSeenHighlightedFeature(id);
    // Nobody could leave an empty page.
    else enterApp();
  }, [id, setLastSeenHighlightedFeature, enterApp]);

  // The badges are set before the reset, which takes this screen away.
  const cancel = () => {
    handleNotificationFeatureCancel();
    Analytics.trackEvent({
      event_name: 'interaction',
      interaction_name: 'click: general onboarding close',
      interaction_details1: cancelButtonLabel,
    });
    enterApp();
  };
  const act = useOneAtATime(async (link: string) => {
    // "Recipes-1" gives true at once and opens its link. "Notifications-1" asks for the permission
    // first: granted opens the link, refused gives false and leads to the tabs.
    const mayOpen = await handleNotificationFeatureAction();
    showOutcome(mayOpen ? () => void openUrl(link) : enterApp);
  });

  // Keeps the source the same object for the same path, so a new render alone doesn't hand the
  // image a new one.
  const source = useMemo(
    () => (isValidString(image) ? { uri: getAemResourceUrl(image) } : undefined),
    [image],
  );
  if (!content) return null;
  return (
    <ErrorBoundary FallBack={WayIntoApp}>
      <HighlightedFeatures
        testID={makeTestID('featureSplashScreen')}
        title={content.title}
        image={source}
        features={content.features ?? EMPTY_ARRAY}
        cancelButtonProps={{
          label: cancelButtonLabel,
          testID: makeTestID('featureSplashScreenCancelButton'),
          onPress: cancel,
        }}
        actionButtonProps={
          actionButtonLabel && actionButtonLink
            ? {
                label: actionButtonLabel,
                testID: makeTestID('featureSplashScreenActionButton'),
                // The button exists only with both a label and a link, and that check is what
                // makes the link a plain string here.
                onPress: () => void act(actionButtonLink),
              }
            : undefined
        }
      />
    </ErrorBoundary>
  );
}

/**
 * Resets the whole stack instead of pushing a route, so going back can't return to the splash. The
 * callback has to stay stable, because the effects of the screen and of `WayIntoApp` depend on it.
 */
function useEnterApp() {
  const navigation = useNavigation();
  return useCallback(
    () =>
      navigation.dispatch(
        CommonActions.reset({ index: 0, routes: [{ name: 'LOGGED_IN_APP_NAVIGATOR' }] }),
      ),
    [navigation],
  );
}

/** Nobody checks what is in a box: one that can't be drawn would stand before the app at each start. */
function WayIntoApp() {
  const enterApp = useEnterApp();
  // Navigates in an effect, since a component must not dispatch while it renders.
  useEffect(enterApp, [enterApp]);
  return null;
}
