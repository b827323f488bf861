import logger from '@/app/logging/logger';
import { createTraceContext, type RequestContext } from '@/app/server/traceRequestError';
import { Tracing } from '@/identity/tracing/tracing';
import type { SliceCreator } from '../slice';

/** A failure that the customer is told about. */
export type UserError = {
  error: unknown;
  retryAction?: () => void;
  /** Translated already: it is shown as it stands. */
  message?: string;
  tracking?: { topic: string };
  skipTracing?: boolean;
  /** Runs when it stands on the screen, which an app that is being closed doesn't live to see. */
  onSeen?: () => void;
};

export type ErrorSlice = {
  currentError: UserError | null;
  setUserError(userError: UserError, requestContext?: RequestContext): void;
  clearErrors(): void;
};

export const errorSlice: SliceCreator<ErrorSlice> = (set) => ({
  currentError: null,
  setUserError(userError, requestContext) {
    const traceContext = createTraceContext(userError.error, requestContext);
    logger.warn('Stack error:', userError.error, traceContext);
    set({ currentError: userError });
    if (userError.skipTracing !== true) void Tracing.traceException(userError.error, traceContext);
  },
  clearErrors: () => set({ currentError: null }),
});
