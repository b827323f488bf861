/*
 * Runs a web application inside a screen, giving it the customer's language, the request headers
 * and the access token. WebViewApp checks the address and decides whether the navigation header
 * shows; Application builds the full address and answers the page's messages. Load failures travel
 * back up through `onFailure`, because the header depends on them. A renewed token reaches the
 * page as a page value, without a message in return.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useMemo, useState } from 'react';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { DEFAULT_APP_LANGUAGE, isProductionLanguage } from '@/app/language/supportedLanguages';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { URL } from '@/app/links/URL';
import { useBaseRequestHeaders } from '@/app/server/requestHeaders';
import { useAppStorageBoolean } from '@/app/storage/useAppStorage';
import { useAccessToken } from '@/identity/session/authAccessors';
import { useRefreshAccessToken } from '@/identity/session/useRefreshAccessToken';
import { Offline } from '@/ui/states/Offline';
import { WebViewAppBridgeEventSchema } from './bridgeSchemas';
import { InAppWebview } from './InAppWebview';
import { NoPage } from './NoPage';
import { toPageAddress } from './pageAddress';
import { handleBridgeError, safeParse } from './readBridgeEvent';
import type { MessageEvent } from './useBridge';

export type WebViewAppProps = {
  /** Names what the device remembers of this application. */
  appName: string;
  /** The application's base address. */
  url: string;
  supportsOnboarding: boolean;
  /** Names the page for screen readers. */
  title: string;
};

/** A web application of ours that stands as a screen of the app, with the customer already signed in. */
export function WebViewApp({ url, ...props }: WebViewAppProps) {
  const address = toPageAddress(url);
  // Set when the page reports an error and cleared when it loads, so the header comes back during
  // a failure and goes again after a successful retry.
  const [hasFailed, setHasFailed] = useState(false);
  useHeaderWithoutPage(address !== undefined && !hasFailed);
  return (
    <Offline.State>
      {address ? <Application url={address} onFailure={setHasFailed} {...props} /> : <NoPage />}
    </Offline.State>
  );
}

/** The application has the whole screen and closes itself. Without it nothing else leads away. */
function useHeaderWithoutPage(hasPage: boolean) {
  // The header is hidden only with both internet and a working page. The layout effect sets this
  // before the screen is painted, so the header doesn't flicker.
  const navigation = useNavigation();
  const { isInternetReachable } = useInternetStatus();
  useLayoutEffect(
    () => navigation.setOptions({ headerShown: !(isInternetReachable && hasPage) }),
    [navigation, isInternetReachable, hasPage],
  );
}

type ApplicationProps = WebViewAppProps & { onFailure: (hasFailed: boolean) => void };

function Application({ appName, url, supportsOnboarding, title, onFailure }: ApplicationProps) {
  const navigation = useNavigation();
  const { appLanguage } = useAppLanguage();
  // The same language goes into the headers and the address, so the two can't disagree.
  const language = isProductionLanguage(appLanguage) ? appLanguage : DEFAULT_APP_LANGUAGE;
  const headers = useBaseRequestHeaders(language);
  // Wrapped in a memoized object below: InAppWebview hands over the values again whenever that
  // object is a new one, which would otherwise be at each render.
  const yeltoAppAccessToken = useAccessToken();
  const { refreshAccessToken } = useRefreshAccessToken();
  // The key contains `appName`, so changing that name makes the device forget that onboarding was
  // done.
  const [isOnboarded, setIsOnboarded] = useAppStorageBoolean(`${appName}_ONBOARDING_DONE`, false);
  // Completing onboarding removes the query, which also changes the address passed to InAppWebview
  // while the page is open.
  const query = supportsOnboarding && !isOnboarded ? '?onboarding' : '';

  const handleMessage = ({ nativeEvent: { data: payload } }: MessageEvent) => {
    const [isValid, event] = safeParse({ schema: WebViewAppBridgeEventSchema, payload, url });
    if (!isValid) return;
    // Any other valid message counts as the end of onboarding, so a message added to the schema
    // needs a branch of its own before that one.
    if (event.message === 'PA_REAUTHENTICATE') {
      refreshAccessToken().catch((error) => handleBridgeError(error, { url, payload }));
    } else if (supportsOnboarding) setIsOnboarded(true);
  };

  return (
    <InAppWebview
      url={URL.join(url, language) + query}
      title={title}
      headers={headers}
      pageValues={useMemo(() => ({ yeltoAppAccessToken }), [yeltoAppAccessToken])}
      onMessage={handleMessage}
      onError={() => onFailure(true)}
      onLoad={() => onFailure(false)}
      onClose={navigation.goBack}
      onAccessibilityEscape={navigation.goBack}
    />
  );
}
