import { type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { env } from '@/app/buildSettings';
import { APP_USER_AGENT } from '@/app/configuration/appConstants';
import { openUrl } from '@/app/links/openUrl';
import type { PageValues } from '@/platform/pageScript';
import { WebView, type WebViewHandle, type WebViewProps } from '@/platform/webView';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { useBackButton } from '@/ui/useBackButton';
import { getOrigin, isAllowedOrigin } from '../links/origins';
import type { MessageEvent } from './useBridge';
import { useWebview } from './useWebview';

export type InAppWebviewProps = Omit<WebViewProps, 'source' | 'onMessage' | 'ref'> & {
  url: string;
  /** Go with the request for `url`. */
  headers?: Record<string, string>;
  /** Whole origins, also in the form "https://*.host", that may load here and send messages. Absent: that of `url`. */
  originWhitelist?: readonly string[];
  /** Whether the page may send messages to the app. */
  allowBridge?: boolean;
  /** For pages that ask to be closed, or that can't be loaded. */
  onClose?: () => void;
  /** Hears every message that isn't the same for all pages. */
  onMessage?: (event: MessageEvent) => void;
  /** Global variables for the pages of `url`'s own origin, and no others. They may hold secrets. */
  pageValues?: PageValues;
  /** Runs after each load. Phones only. */
  initialJavascriptContent?: string;
  /** Runs at once, and whenever it changes. Phones only. */
  javascriptContent?: string;
  edges?: readonly Edge[];
  ref?: Ref<WebViewHandle | null>;
};

/** A page of the web inside a screen. */
export function InAppWebview({
  url,
  headers,
  originWhitelist,
  allowBridge = true,
  onClose,
  onMessage,
  pageValues,
  initialJavascriptContent = '',
  javascriptContent,
  onNavigationStateChange,
  onLoadEnd,
  edges = ['top'],
  ref,
  ...settings
}: InAppWebviewProps) {
  const { styles } = useThemedStyles(themedStyles);
  const view = useRef<WebViewHandle>(null);
  useImperativeHandle<WebViewHandle | null, WebViewHandle | null>(ref, () => view.current);
  const origin = getOrigin(url);
  const allowedOrigins = originWhitelist ?? (origin ? [origin] : []);
  const { source, handleMessage, handleHttpError } = useWebview({
    url,
    headers,
    allowBridge,
    allowedOrigins,
    onClose,
    onMessage,
    view,
  });

  // Fixed from the first moment, as the page that it prepares.
  const [startScript] = useState(initialJavascriptContent);
  useEffect(() => {
    if (javascriptContent) view.current?.injectJavaScript(javascriptContent);
  }, [javascriptContent]);

  const [isLoaded, setIsLoaded] = useState(false);
  const givePageValues = useCallback(() => {
    if (pageValues && origin) view.current?.giveValues(pageValues, origin);
  }, [pageValues, origin]);
  useEffect(() => {
    if (isLoaded) givePageValues();
  }, [isLoaded, givePageValues]);

  const canGoBack = useRef(false);
  useBackButton(url !== '', () => {
    if (canGoBack.current) view.current?.goBack();
    return canGoBack.current;
  });

  return (
    <SafeAreaView edges={edges} style={styles.view}>
      <WebView
        bounces={false}
        showsVerticalScrollIndicator={false}
        textInteractionEnabled={false}
        decelerationRate="normal"
        webviewDebuggingEnabled={env.canDebug}
        applicationNameForUserAgent={APP_USER_AGENT}
        startValues={{ isYeltoApp: true, yeltoAppBuildType: env.buildType }}
        injectedJavaScript={startScript}
        renderError={() => (
          <View style={StyleSheet.absoluteFill}>
            <FailureState onRetry={() => view.current?.reload()} />
          </View>
        )}
        {...settings}
        ref={view}
        source={source}
        onMessage={handleMessage}
        onHttpError={handleHttpError}
        onLoadEnd={(event) => {
          setIsLoaded(true);
          givePageValues();
          onLoadEnd?.(event);
        }}
        onNavigationStateChange={(state) => {
          canGoBack.current = state.canGoBack;
          onNavigationStateChange?.(state);
        }}
        onShouldStartLoadWithRequest={({ url: next, isTopFrame }) => {
          const isInside =
            isTopFrame === false ||
            next.startsWith('about:') ||
            isAllowedOrigin(getOrigin(next), allowedOrigins);
          if (!isInside) void openUrl(next, {});
          return isInside;
        }}
      />
      {!isLoaded && (
        <View style={styles.loading}>
          <ActivityIndicator />
        </View>
      )}
    </SafeAreaView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  // As most pages are: nothing flashes when they appear.
  view: { flex: 1, backgroundColor: colors.colorNeutral000 },
  // A page can be used before the last of its pictures is there.
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
}));
