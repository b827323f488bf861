import { type Ref, useImperativeHandle, useRef } from 'react';
import { WebView as SystemWebView, type WebViewProps as SystemProps } from 'react-native-webview';
import { type PageValues, writePageScript } from './pageScript';

/** What a screen can do with the page it shows. */
export type WebViewHandle = {
  reload(): void;
  goBack(): void;
  goForward(): void;
  /** Phones only: no browser lets a page run code in a page from elsewhere. */
  injectJavaScript(script: string): void;
  /** Sets global variables in the page; with an origin, only if the page comes from there. */
  giveValues(values: PageValues, origin?: string): void;
};

export type WebViewProps = Omit<SystemProps, 'source' | 'originWhitelist'> & {
  ref?: Ref<WebViewHandle>;
  /** An address, or a whole page as text. Its scripts run, and may post through `ReactNativeWebView` as on any page. */
  source:
    | { uri: string; headers?: Record<string, string>; html?: undefined }
    | { html: string; uri?: undefined; headers?: undefined };
  /** Global variables of every page that is shown, before `injectedJavaScript` runs. */
  startValues?: PageValues;
  /** Names the page for screen readers. */
  title?: string;
};

/** A page of the web. `onShouldStartLoadWithRequest` decides where it may lead. */
export function WebView({
  ref,
  startValues = {},
  injectedJavaScript = '',
  ...props
}: WebViewProps) {
  const view = useRef<SystemWebView<object>>(null);
  useImperativeHandle(ref, () => ({
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
    giveValues: (values, origin) => view.current?.injectJavaScript(writePageScript(values, origin)),
  }));
  // The library compares only the beginnings of addresses, so it lets all pass and leaves the choice to us.
  return (
    <SystemWebView<object>
      setSupportMultipleWindows={false}
      {...props}
      ref={view}
      originWhitelist={ALL}
      injectedJavaScript={`${writePageScript(startValues)} ${injectedJavaScript}; true;`}
    />
  );
}

const ALL = ['*'];
