import { ClientError, isClientError } from '@/app/server/clientError';
import { isValidString } from '@/app/text/isString';
import type { ReportScope } from '@/platform/crashReport';

/** A refusal of the server in the server's own words, so that reports can be told apart by their titles. */
export function describeError(error: unknown): unknown {
  const reason = isClientError(error) ? error.response.errors?.[0]?.extensions : undefined;
  if (!isClientError(error) || !reason) return error;
  const described = new ClientError(error.response, error.request);
  described.message = `${reason.title} - ${reason.status} : ${reason.detail}`;
  described.stack = error.stack;
  return described;
}

/** What the server said about the failed request. */
export function describeRequest(error: unknown): Pick<ReportScope, 'contexts' | 'transactionName'> {
  if (!isClientError(error)) return {};
  const { request, response } = error;
  return {
    contexts: { GraphQL: { request, response } },
    transactionName: response.errors?.[0]?.path?.join(' > '),
  };
}

/** The number by which both ends find a request becomes a tag; the rest is told beside the error. */
export function describeData(
  data: Record<string, unknown> = {},
): Pick<ReportScope, 'tags' | 'extra'> {
  const { transactionId, ...extra } = data;
  return {
    tags: isValidString(transactionId) ? { app_transaction_id: transactionId } : undefined,
    extra,
  };
}
