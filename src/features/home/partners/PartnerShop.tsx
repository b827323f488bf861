/*
 * Shows a partner's site in a web view, with a progress bar above and navigation buttons below.
 * useStartPage first supplies the page and headers for the given URL; until then, or when that
 * fails, the web view isn't mounted. After that the web view's events feed the rest: navigation
 * state goes to the buttons, load progress to the bar, and messages to the partner bridge, which
 * is handed refetch so that consents can be renewed while the shop is open.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { InAppWebview } from '@/navigation/webviews/InAppWebview';
import type { WebViewHandle } from '@/platform/webView';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { leadFocusTo } from '@/ui/accessibility/leadFocusTo';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { ProgressBar } from '@/ui/steps/ProgressBar';
import { useProgressBarAnimation } from '@/ui/steps/useProgressBarAnimation';
import { isConsentGivenToPartnerCheck, type Partner } from './partner';
import { getPartnersWhiteListOrigins } from './partnerAddress';
import { PartnerNavButtons, type PartnerNavState } from './PartnerNavButtons';
import { useGetPartnerConsents } from './useGetPartnerConsents';
import { usePartnerBridge } from './usePartnerBridge';
import { useStartPage } from './useStartPage';

/** The shop itself. Its bar and buttons come once the customer has agreed to be known there. */
export function PartnerShop({ partner, url }: { partner: Partner; url: string }) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const view = useRef<WebViewHandle>(null);
  const [navState, setNavState] = useState<Partial<PartnerNavState>>({});
  // Set by the first finished load and never reset, so later page loads don't take the bar and
  // buttons away.
  const [isLoaded, setIsLoaded] = useState(false);
  // A shared value rather than state, so progress events don't render the whole shop again.
  const loaded = useSharedValue(0);
  const progress = useProgressBarAnimation(loaded, 30);
  const { partnerConsents, refetch } = useGetPartnerConsents();
  const handleMessage = usePartnerBridge(url, refetch);
  const { page, headers, hasFailed, retry } = useStartPage(url);
  // For the slug "medivo" a given consent named "Medivo" makes this true, but only after the first
  // load has ended.
  const isKnown = isLoaded && isConsentGivenToPartnerCheck(partner.slug, partnerConsents);

  // The button that led here went with the partner's welcome.
  useEffect(() => leadFocusTo(null), []);

  // This comes before the check for a page, or a failed start without a page would show the
  // spinner for good.
  if (hasFailed) return <FailureState onRetry={retry} />;
  if (!page) return <ActivityIndicator />;
  return (
    <View style={styles.shop}>
      {isKnown && (
        <ProgressBar
          width={Metrics.width}
          height={4}
          progressPercentage={progress}
          fillColor={partner.primaryColor ?? undefined}
          backgroundColor={theme.colors.colorNeutral000}
        />
      )}
      <InAppWebview
        ref={view}
        url={page}
        title={partner.name ?? undefined}
        headers={headers}
        originWhitelist={getPartnersWhiteListOrigins(partner)}
        edges={isKnown ? NONE : BOTTOM}
        cacheEnabled={false}
        textInteractionEnabled
        pullToRefreshEnabled
        allowsBackForwardNavigationGestures
        onMessage={handleMessage}
        onAccessibilityEscape={navigation.goBack}
        onNavigationStateChange={setNavState}
        onLoadEnd={() => setIsLoaded(true)}
        onLoadProgress={({ nativeEvent }) => {
          // A finished load empties the bar: 0.6 is passed on as it is, while 1 becomes 0.
          loaded.set(nativeEvent.progress === 1 ? 0 : nativeEvent.progress);
        }}
      />
      {isKnown && (
        <PartnerNavButtons
          partnerNavState={navState}
          goBack={() => view.current?.goBack()}
          goForward={() => view.current?.goForward()}
        />
      )}
    </View>
  );
}

const BOTTOM = ['bottom'] as const;
const NONE = [] as const;

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  shop: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
