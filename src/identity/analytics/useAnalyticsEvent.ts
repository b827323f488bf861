import { useEffect, useRef } from 'react';
import { Analytics, type AnalyticsEvent } from './analytics';

const DELAY = 500;

/** Sends one event for a screen that stays: half a second after it opened, or once the event is known. */
export function useAnalyticsEvent(event: AnalyticsEvent | null | undefined, enabled = true): void {
  const wanted = useRef<AnalyticsEvent | null>(null);
  const phase = useRef<'early' | 'due' | 'done'>('early');

  const sendWhenDue = () => {
    if (phase.current !== 'due' || !wanted.current) return;
    phase.current = 'done';
    Analytics.trackEvent(wanted.current);
  };

  useEffect(() => {
    wanted.current = enabled && event ? event : null;
    sendWhenDue();
  });

  useEffect(() => {
    const timer = setTimeout(() => {
      phase.current = 'due';
      sendWhenDue();
    }, DELAY);
    return () => clearTimeout(timer);
    // oxlint-disable-next-line react-hooks/exhaustive-deps, react/exhaustive-effect-dependencies -- once for each component
  }, []);
}
