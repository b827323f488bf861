import { isObject } from '../helpers/values';

/** What the server says about one mistake, in the `extensions` of a GraphQL error. */
export type ErrorExtensions = {
  type?: string;
  title?: string;
  status?: number;
  message?: string;
  detail?: string;
  [name: string]: unknown;
};

export type GraphQLErrorAnswer = {
  message?: string;
  path?: (string | number)[];
  extensions?: ErrorExtensions;
};

export type ErrorResponse = { status: number; errors?: GraphQLErrorAnswer[] };

/** What was asked. Without the variables: they hold PINs, account numbers and addresses. */
export type FailedRequest = { query: string; operationName?: string; transactionId?: string };

/** The server answered, but not with what was asked for. A dropped connection is no `ClientError`. */
export class ClientError extends Error {
  override readonly name = 'ClientError';
  readonly response: ErrorResponse;
  readonly request: FailedRequest;

  constructor(response: ErrorResponse, request: FailedRequest) {
    super(response.errors?.[0]?.message ?? `The server answered with status ${response.status}`);
    this.response = response;
    this.request = request;
  }
}

/** Knows the errors of restored queries too, which have lost their class. */
export const isClientError = (error: unknown): error is ClientError =>
  error instanceof ClientError ||
  (isObject(error) && isObject(error.response) && typeof error.response.status === 'number');

export const hasStatus = (error: unknown, status: number): error is ClientError =>
  isClientError(error) && error.response.status === status;

export const isNotFoundClientError = (error: unknown): error is ClientError =>
  hasStatus(error, 404);

/** Ready to be a query's `shouldIgnoreError`. */
export const isBadRequestClientError = (error: unknown): error is ClientError =>
  hasStatus(error, 400);

/** The server's own words for the first thing that went wrong. */
export const getFirstErrorExtensions = (error: unknown): ErrorExtensions | undefined =>
  isClientError(error) ? error.response.errors?.[0]?.extensions : undefined;
