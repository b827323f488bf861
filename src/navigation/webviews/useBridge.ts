import type { WebViewProps as SystemProps } from 'react-native-webview';
import { Analytics, type AnalyticsEvent } from '@/identity/analytics/analytics';
import { setStatusBarToCustom } from '@/theme/statusBar';
import { useToast } from '@/ui/toasts/useToast';
import { getOrigin, isAllowedOrigin } from '../links/origins';
import {
  BridgeAnalyticsEventSchema,
  BridgeSetStatusBarEventSchema,
  BridgeShowToastEventSchema,
  WebBridgeEventSchema,
} from './bridgeSchemas';
import { type BridgeSchema, handleBridgeError, safeParse } from './readBridgeEvent';

export type MessageEvent = Parameters<NonNullable<SystemProps['onMessage']>>[0];

export type BridgeOptions = {
  url: string;
  allowBridge: boolean;
  allowedOrigins: readonly string[];
  onClose?: () => void;
  onMessage?: (event: MessageEvent) => void;
  onRefresh: () => void;
};

/** Does what any page may ask for, and hands every other message on. */
export function useBridge({
  url,
  allowBridge,
  allowedOrigins,
  onClose,
  onMessage,
  onRefresh,
}: BridgeOptions) {
  const { showToast } = useToast();

  function answer(event: MessageEvent, payload: string) {
    const read = <Event>(schema: BridgeSchema<Event>) => safeParse({ schema, payload, url })[1];
    switch (read(WebBridgeEventSchema)?.message) {
      case undefined:
        break;
      case 'CLOSE':
        onClose?.();
        break;
      case 'REFRESH':
        onRefresh();
        break;
      case 'SET_STATUS_BAR': {
        const bar = read(BridgeSetStatusBarEventSchema)?.data;
        if (!bar) break;
        setStatusBarToCustom({ style: bar.color, backgroundColorAndroid: bar.backgroundColor });
        break;
      }
      case 'SHOW_TOAST': {
        const toast = read(BridgeShowToastEventSchema)?.data;
        if (!toast) break;
        const isError = toast.severity === 'ERROR';
        showToast({
          text: toast.text,
          variant: isError ? 'error' : 'default',
          tracking: { topic: isError ? 'webview error toast' : 'webview message toast' },
        });
        break;
      }
      case 'ANALYTICS_EVENT': {
        const tracked = read(BridgeAnalyticsEventSchema);
        if (tracked) Analytics.trackEvent(tracked.data as AnalyticsEvent);
        break;
      }
      default:
        onMessage?.(event);
    }
  }

  return (event: MessageEvent) => {
    const { data: payload, url: sender } = event.nativeEvent;
    try {
      if (!allowBridge) {
        throw new Error('Tried to access bridge but URL is prohibited from doing so!');
      }
      if (!isAllowedOrigin(getOrigin(sender), allowedOrigins)) {
        throw new Error('The message comes from a page that may not send any');
      }
      answer(event, payload);
    } catch (error) {
      handleBridgeError(error, { url, payload });
    }
  };
}
