import { type RefObject, useEffect, useRef, useState } from 'react';
import type { WebViewProps as SystemProps } from 'react-native-webview';
import { useSetUserError } from '@/app/store/useUserError';
import { Analytics, type AnalyticsEvent } from '@/identity/analytics/analytics';
import { useRefreshAccessToken } from '@/identity/session/useRefreshAccessToken';
import type { WebViewHandle } from '@/platform/webView';
import { useStatusBar } from '@/theme/statusBar';
import { useToast } from '@/ui/toasts/useToast';
import { getOrigin, isAllowedOrigin } from '../links/origins';
import {
  BridgeAnalyticsEventSchema,
  BridgeSetStatusBarEventSchema,
  BridgeShowToastEventSchema,
  WebBridgeEventSchema,
} from './bridgeSchemas';
import { handleBridgeError, safeParse } from './readBridgeEvent';

export type MessageEvent = Parameters<NonNullable<SystemProps['onMessage']>>[0];
type HttpErrorEvent = Parameters<NonNullable<SystemProps['onHttpError']>>[0];

const MOST_RELOADS = 3;

type Headers = Record<string, string> | undefined;
type View = RefObject<WebViewHandle | null>;

type Options = {
  url: string;
  headers: Headers;
  allowBridge: boolean;
  allowedOrigins: readonly string[];
  onClose?: () => void;
  onMessage?: (event: MessageEvent) => void;
  view: View;
};

/** What a web view does about the messages and the failures of its page. */
export function useWebview({
  url,
  headers,
  allowBridge,
  allowedOrigins,
  onClose,
  onMessage,
  view,
}: Options) {
  const { showToast } = useToast();
  const { setStatusBarToCustom } = useStatusBar();
  const setUserError = useSetUserError();
  const { refreshAccessToken } = useRefreshAccessToken();
  const reloads = useRef(0);
  // A renewed token doesn't disturb the page that is shown; another address loads it again.
  const [source, setSource] = useState({ uri: url, headers });
  if (source.uri !== url) setSource({ uri: url, headers });
  const newestHeaders = useRef(headers);
  useEffect(() => {
    newestHeaders.current = headers;
  }, [headers]);

  const handleMessage = (event: MessageEvent) => {
    const { data: payload, url: sender } = event.nativeEvent;
    const refuse = (reason: string) => handleBridgeError(new Error(reason), { url, payload });
    if (!allowBridge) {
      refuse('Tried to access bridge but URL is prohibited from doing so!');
      return;
    }
    if (!isAllowedOrigin(getOrigin(sender), allowedOrigins)) {
      refuse('The message comes from a page that may not send any');
      return;
    }
    try {
      dispatch(event, payload);
    } catch (error) {
      handleBridgeError(error, { url, payload });
    }
  };

  function dispatch(event: MessageEvent, payload: string) {
    const [isKnown, known] = safeParse({ schema: WebBridgeEventSchema, payload, url });
    if (!isKnown) return;
    switch (known.message) {
      case 'CLOSE':
        onClose?.();
        break;
      case 'REFRESH':
        view.current?.reload();
        break;
      case 'SET_STATUS_BAR': {
        const [isValid, bar] = safeParse({ schema: BridgeSetStatusBarEventSchema, payload, url });
        if (!isValid) break;
        const { color, backgroundColor } = bar.data;
        setStatusBarToCustom({ style: color, backgroundColorAndroid: backgroundColor });
        break;
      }
      case 'SHOW_TOAST': {
        const [isValid, toast] = safeParse({ schema: BridgeShowToastEventSchema, payload, url });
        if (!isValid) break;
        const isError = toast.data.severity === 'ERROR';
        showToast({
          text: toast.data.text,
          variant: isError ? 'error' : 'default',
          tracking: { topic: isError ? 'webview error toast' : 'webview message toast' },
        });
        break;
      }
      case 'ANALYTICS_EVENT': {
        const [isValid, tracked] = safeParse({ schema: BridgeAnalyticsEventSchema, payload, url });
        if (isValid) Analytics.trackEvent(tracked.data as AnalyticsEvent);
        break;
      }
      default:
        onMessage?.(event);
    }
  }

  const handleHttpError = async ({ nativeEvent: { statusCode } }: HttpErrorEvent) => {
    if (reloads.current >= MOST_RELOADS) {
      onClose?.();
      setUserError({ error: {}, tracking: { topic: 'failed to load webview' } });
      return;
    }
    if (statusCode === 401) {
      await refreshAccessToken();
      await untilDrawn();
    }
    reloads.current += 1;
    // A server that reads the headers would refuse the old token once more.
    const { current: newest } = newestHeaders;
    if (newest === source.headers) view.current?.reload();
    else setSource({ uri: url, headers: newest });
  };

  return { source, handleMessage, handleHttpError };
}

/** The screen hands over what has changed in the store when it is next drawn. */
const untilDrawn = () => new Promise((resolve) => setTimeout(resolve, 0));
