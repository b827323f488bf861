import { type ReactNode, useEffect, useRef, useState } from 'react';
import { crashReporter } from '@/platform/crashReporter';

type Props = {
  name: string;
  /** The part of the screen can be used. The time until then is reported. */
  interactive?: boolean;
  /** Values whose changes count as work of this part. */
  updateProps?: Record<string, unknown>;
  children?: ReactNode;
};

/** Draws its children unchanged and tells crash reporting how long they took. */
export function Profiler({ name, interactive = true, updateProps = {}, children }: Props) {
  const [timing] = useState(() => crashReporter.startTiming(name));
  const changes = useRef(-1);
  const values = Object.values(updateProps);

  useEffect(() => {
    changes.current += 1;
    // oxlint-disable-next-line react-hooks/exhaustive-deps, react/exhaustive-effect-dependencies -- the caller's own list
  }, values);

  useEffect(() => {
    if (interactive) timing.end({ changes: changes.current });
  }, [interactive, timing]);

  return children;
}
