import { useMemo } from 'react';
import { dropToken, getToken } from '@/platform/antiBot';
import { createLogger } from '../logging/logger';
import { isClientError } from './clientError';
import { traceRequestError } from './traceRequestError';

const LONGEST_WAIT = 3_000;

const logger = createLogger('🚥 Imperva');

type SetReachable = (isReachable: boolean) => void;

/** Gives the anti-bot token, or an empty text when none came in time. Never fails. */
export type FetchImpervaToken = (options?: { isRefused: boolean }) => Promise<string>;

/**
 * Notes as well whether the service answers in time. An answer that comes too late for its own request
 * still tells the next ones that waiting is worth it.
 */
export const createImpervaTokenFetcher =
  (setIsImpervaReachable: SetReachable): FetchImpervaToken =>
  ({ isRefused } = { isRefused: false }) =>
    new Promise((resolve) => {
      if (isRefused) dropToken();
      const timer = setTimeout(() => {
        setIsImpervaReachable(false);
        resolve('');
      }, LONGEST_WAIT);
      getToken().then(
        (token) => {
          clearTimeout(timer);
          setIsImpervaReachable(true);
          resolve(token);
        },
        (error: unknown) => {
          setIsImpervaReachable(false);
          logger.warn('📵 failed fetching the Imperva token:', error);
          if (isClientError(error)) traceRequestError(error);
          resolve('');
        },
      );
    });

export const useImperva = ({ setIsImpervaReachable }: { setIsImpervaReachable: SetReachable }) =>
  useMemo(() => createImpervaTokenFetcher(setIsImpervaReachable), [setIsImpervaReachable]);
