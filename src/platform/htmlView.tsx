import { useState } from 'react';
import { WebView } from 'react-native-webview';

export type HtmlViewProps = {
  /** A whole page, which forbids its own scripts. */
  html: string;
  /** Until the page has told its own height. */
  initialHeight: number;
  /** Gets the links that ask for a window of their own. */
  onOpenLink: (link: string) => void;
  userAgent?: string;
  /** Names the page for screen readers. */
  title?: string;
};

/** A page of text from the server, as high as it needs. */
export function HtmlView({ html, initialHeight, onOpenLink, userAgent }: HtmlViewProps) {
  const [height, setHeight] = useState(initialHeight);
  return (
    <WebView
      source={{ html }}
      originWhitelist={ALL}
      applicationNameForUserAgent={userAgent}
      injectedJavaScript={TELL_HEIGHT}
      onMessage={({ nativeEvent }) => {
        const told = Number(nativeEvent.data);
        if (Number.isFinite(told) && told > 0) setHeight(told);
      }}
      onOpenWindow={({ nativeEvent }) => onOpenLink(nativeEvent.targetUrl)}
      bounces={false}
      scrollEnabled={false}
      showsVerticalScrollIndicator={false}
      webviewDebuggingEnabled={__DEV__}
      style={{ height, backgroundColor: 'transparent' }}
    />
  );
}

const ALL = ['*'];

/** The height of a long page isn't final at once. */
const TELL_HEIGHT = `
  (() => {
    const tell = () => window.ReactNativeWebView.postMessage(
      String(Math.ceil(document.documentElement.getBoundingClientRect().height)));
    if (document.documentElement.scrollHeight <= 2000) tell();
    else setTimeout(tell, 666);
  })();
  true;
`;
