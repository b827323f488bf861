import { Tracing } from '@/identity/tracing/tracing';
import { isClientError } from './clientError';

/** What was being asked of the server, for the crash report. */
export type RequestContext = Record<string, unknown>;

/** What a crash report of a failure tells besides the failure itself. */
export function createTraceContext(error: unknown, context?: RequestContext): RequestContext {
  if (!isClientError(error)) return { ...context };
  const { transactionId, operationName } = error.request ?? {};
  return { transactionId, operationName, ...context };
}

/** Reports a failed request. Shows nothing and never fails, so that nobody has to wait for it. */
export function traceRequestError(error: unknown, context?: RequestContext): void {
  void Tracing.traceException(error, createTraceContext(error, context)).catch(() => {});
}
