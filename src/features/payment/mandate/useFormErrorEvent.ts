import { useEffect, useRef } from 'react';
import { Analytics } from '@/identity/analytics/analytics';

/** So long a mistake has to stand before it counts, in milliseconds. */
const PAUSE = 120;

/** Reports each mistake that the customer gets to read, once for as long as the form stands. */
export function useFormErrorEvent(message: string | undefined, formData: object): void {
  const told = useRef(new Set<string>());
  const data = useRef(formData);
  useEffect(() => {
    data.current = formData;
  });
  useEffect(() => {
    if (!message || told.current.has(message)) return;
    const timer = setTimeout(() => {
      told.current.add(message);
      Analytics.trackEvent({
        ...data.current,
        event_name: 'form error',
        form_error_message: message,
      });
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [message]);
}
