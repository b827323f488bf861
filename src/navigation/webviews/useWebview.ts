import { type RefObject, useEffect, useRef, useState } from 'react';
import type { WebViewProps as SystemProps } from 'react-native-webview';
import { useSetUserError } from '@/app/store/useUserError';
import { useRefreshAccessToken } from '@/identity/session/useRefreshAccessToken';
import type { WebViewHandle } from '@/platform/webView';
import { type BridgeOptions, useBridge } from './useBridge';

type HttpErrorEvent = Parameters<NonNullable<SystemProps['onHttpError']>>[0];

const MOST_RELOADS = 3;

type Options = Omit<BridgeOptions, 'onRefresh'> & {
  headers: Record<string, string> | undefined;
  view: RefObject<WebViewHandle | null>;
};

/** What a web view does about the messages and the failures of its page. */
export function useWebview({ url, headers, view, ...bridge }: Options) {
  const setUserError = useSetUserError();
  const { refreshAccessToken } = useRefreshAccessToken();
  const reload = () => view.current?.reload();
  const handleMessage = useBridge({ url, onRefresh: reload, ...bridge });
  const reloads = useRef(0);
  // A renewed token doesn't disturb the page that is shown; another address loads it again.
  const [source, setSource] = useState({ uri: url, headers });
  if (source.uri !== url) setSource({ uri: url, headers });
  const newestHeaders = useRef(headers);
  useEffect(() => {
    newestHeaders.current = headers;
  }, [headers]);

  const handleHttpError = async ({ nativeEvent: { statusCode } }: HttpErrorEvent) => {
    if (reloads.current >= MOST_RELOADS) {
      bridge.onClose?.();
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
    if (newest === source.headers) reload();
    else setSource({ uri: url, headers: newest });
  };

  return { source, handleMessage, handleHttpError };
}

/** The screen hands over what has changed in the store when it is next drawn. */
const untilDrawn = () => new Promise((resolve) => setTimeout(resolve, 0));
