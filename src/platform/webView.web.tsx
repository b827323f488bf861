import { useEffect, useImperativeHandle, useRef } from 'react';
import { writePageScript } from './pageScript';
import type { WebViewProps } from './webView';

export type * from './webView';

/**
 * A page in a frame. It may run and open windows, but can't take the app's place. A browser keeps to itself what
 * happens in the frame: its addresses, its history, failed answers. Nor does it send headers, or run our code there,
 * unless the page is a text of our own.
 */
export function WebView({ ref, source, startValues = {}, ...props }: WebViewProps) {
  const { title, testID, injectedJavaScript = '', onMessage, onLoadEnd } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const { uri = 'about:srcdoc' } = source;
  const html =
    source.html === undefined
      ? undefined
      : withScripts(source.html, `${writePageScript(startValues)} ${injectedJavaScript}`);
  useImperativeHandle(ref, () => ({
    reload: () => {
      if (html === undefined) frame.current?.contentWindow?.location.replace(uri);
      else frame.current!.srcdoc = html;
    },
    goBack: () => undefined,
    goForward: () => undefined,
    injectJavaScript: () => undefined,
    giveValues: (values, origin = '*') => frame.current?.contentWindow?.postMessage(values, origin),
  }));
  useEffect(() => {
    const hear = ({ source: sender, origin, data }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow || typeof data !== 'string') return;
      onMessage?.({ nativeEvent: { data, url: origin } } as Parameters<typeof onMessage>[0]);
    };
    addEventListener('message', hear);
    return () => removeEventListener('message', hear);
  }, [onMessage]);
  return (
    <iframe
      // A new one for each address: a changed one would add a step to the browser's history.
      key={html ?? uri}
      ref={frame}
      {...(html === undefined ? { src: uri } : { srcDoc: html })}
      title={title}
      data-testid={testID}
      sandbox={html === undefined ? PERMISSIONS : 'allow-scripts'}
      style={FILLING}
      onLoad={() => {
        frame.current?.contentWindow?.postMessage(startValues, '*');
        onLoadEnd?.({ nativeEvent: { url: uri } } as Parameters<typeof onLoadEnd>[0]);
      }}
    />
  );
}

/** What phones give every page: a way to post, from its first line, and our code at its end. */
function withScripts(html: string, script: string): string {
  const [beginning = ''] = /^\s*(<!doctype[^>]*>)?/i.exec(html) ?? [];
  // The first end tag would end our script, also within a text.
  const last = script.replaceAll('</', '<\\/');
  return `${beginning}<script>${BRIDGE}</script>${html.slice(beginning.length)}<script>${last}</script>`;
}

const BRIDGE = "ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') };";

/** Pages from elsewhere keep their own cookies. What isn't named here is forbidden, leading the app away above all. */
const PERMISSIONS =
  'allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox allow-downloads';

const FILLING = { flex: 1, border: 0, width: '100%', outline: 'none' };
