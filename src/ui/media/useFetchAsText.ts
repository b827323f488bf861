import { useEffect, useEffectEvent, useState } from 'react';
import { createLogger } from '@/app/logging/logger';

const logger = createLogger('useFetchAsText');

/** The service in front of some partners' web servers answers this when the server itself can't be reached. */
const STATUS_ORIGIN_UNREACHABLE = 520;

type TextState = { value?: string; error?: unknown };

/**
 * The text at an address, once it is there; a changed address is fetched anew.
 * `handleError` hears only of a server that can't be reached behind its gateway.
 */
export function useFetchAsText(
  uri: string | undefined,
  options?: RequestInit,
  handleError?: () => void,
): TextState {
  const [answer, setAnswer] = useState<TextState & { uri?: string }>({});

  const load = useEffectEvent(async (address: string, signal: AbortSignal) => {
    const response = await fetch(address, { ...options, signal });
    if (response.ok) return response.text();
    logger.error(`${address} answered ${response.status}`);
    if (response.status === STATUS_ORIGIN_UNREACHABLE && !signal.aborted) handleError?.();
    return undefined;
  });

  useEffect(() => {
    if (!uri) return;
    const request = new AbortController();
    const keep = (state: TextState) => !request.signal.aborted && setAnswer({ ...state, uri });
    load(uri, request.signal).then(
      (value) => keep({ value }),
      (error: unknown) => keep({ error }),
    );
    return () => request.abort();
  }, [uri]);

  return answer.uri === uri ? answer : {};
}
