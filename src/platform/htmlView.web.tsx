import { useState } from 'react';
import type { HtmlViewProps } from './htmlView';

export type * from './htmlView';

/** The frame may run no script at all. That is why it can share our origin, which lets us measure it from outside. */
export function HtmlView({ html, initialHeight, title }: HtmlViewProps) {
  const [height, setHeight] = useState(initialHeight);
  return (
    <iframe
      srcDoc={html}
      title={title}
      sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
      style={{ border: 0, width: '100%', height }}
      onLoad={({ currentTarget }) => {
        const page = currentTarget.contentDocument?.documentElement;
        const needed = Math.ceil(page?.getBoundingClientRect().height ?? 0);
        if (needed > 0) setHeight(needed);
      }}
    />
  );
}
