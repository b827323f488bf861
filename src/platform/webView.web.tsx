import { useEffect, useImperativeHandle, useRef } from 'react';
import type { WebViewProps } from './webView';

export type * from './webView';

/**
 * A page in a frame. It may run and open windows, but can't take the app's place. A browser keeps to itself what
 * happens in the frame: its addresses, its history, failed answers. Nor does it send headers, or run our code there.
 */
export function WebView({ ref, source: { uri }, startValues, ...props }: WebViewProps) {
  const { title, testID, onMessage, onLoadEnd } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    reload: () => frame.current?.contentWindow?.location.replace(uri),
    goBack: () => undefined,
    goForward: () => undefined,
    injectJavaScript: () => undefined,
    giveValues: (values, origin = '*') => frame.current?.contentWindow?.postMessage(values, origin),
  }));
  useEffect(() => {
    const hear = ({ source, origin, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow || typeof data !== 'string') return;
      onMessage?.({ nativeEvent: { data, url: origin } } as Parameters<typeof onMessage>[0]);
    };
    addEventListener('message', hear);
    return () => removeEventListener('message', hear);
  }, [onMessage]);
  return (
    <iframe
      // A new one for each address: a changed one would add a step to the browser's history.
      key={uri}
      ref={frame}
      src={uri}
      title={title}
      data-testid={testID}
      sandbox={PERMISSIONS}
      style={FILLING}
      onLoad={() => {
        frame.current?.contentWindow?.postMessage(startValues, '*');
        onLoadEnd?.({ nativeEvent: { url: uri } } as Parameters<typeof onLoadEnd>[0]);
      }}
    />
  );
}

/** Pages from elsewhere keep their own cookies. What isn't named here is forbidden, leading the app away above all. */
const PERMISSIONS =
  'allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox allow-downloads';

const FILLING = { flex: 1, border: 0, width: '100%', outline: 'none' };
