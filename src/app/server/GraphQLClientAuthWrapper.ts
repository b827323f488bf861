import { Tracing } from '@/identity/tracing/tracing';
import { env } from '../buildSettings';
import { createLogger } from '../logging/logger';
import { getFirstErrorExtensions, isClientError, type ClientError } from './clientError';
import {
  getOperationName,
  GraphQLClient,
  type Document,
  type Headers,
  type RequestOptions,
} from './graphQLClient';
import type { FetchImpervaToken } from './useImperva';

/** What the client has to know of the customer's session. All of it is asked anew for each send. */
export type Session = {
  getAccessToken(): string | null;
  /** Whose session it is. */
  getCustomer(): string | null;
  isLoggedIn(): boolean;
  /** The access token has expired, or the second factor that it stands for. */
  needsRefresh(): boolean;
  /** A session from before a step-up is left to fall back to. */
  hasPreviousPolicy(): boolean;
  /** Callers during a refresh share its outcome. */
  refresh(options?: { usePreviousPolicy: boolean }): Promise<unknown>;
  logout(): unknown;
};

type Attempt = {
  /** Who was signed in when the request was made. */
  customer: string | null;
  /** So many were refused before. */
  count: number;
  isTokenFresh: boolean;
};

type Refusal = {
  error: ClientError;
  /** With which the request was sent. */
  accessToken: string | null;
};

const RETRIES = 3;
const SHORTEST_PAUSE = 500;

const logger = createLogger('🕸 GraphQL');

/**
 * The one way to the server. A refused access or anti-bot token is renewed and the request sent again,
 * at most three times; after that once more with the session from before a step-up, or the customer is
 * signed out. While the identity provider is down nobody is: only a fresh token's refusal says that the session
 * is over. Everything else that fails is the caller's to handle.
 */
export class GraphQLClientAuthWrapper extends GraphQLClient {
  private readonly session: Session;
  private readonly refreshImpervaToken: FetchImpervaToken;
  private isImpervaReachable: boolean;

  constructor(options: {
    endpoint: string;
    headers: Headers;
    session: Session;
    refreshImpervaToken: FetchImpervaToken;
    isImpervaReachable: boolean;
  }) {
    super(options.endpoint, options.headers);
    this.session = options.session;
    this.refreshImpervaToken = options.refreshImpervaToken;
    this.isImpervaReachable = options.isImpervaReachable;
  }

  setIsImpervaReachable(isReachable: boolean) {
    this.isImpervaReachable = isReachable;
  }

  request<Result, Variables extends object>(
    options: RequestOptions<Result, Variables>,
  ): Promise<Result>;
  request<Result, Variables extends object>(
    document: Document<Result, Variables>,
    variables?: Variables,
    requestHeaders?: Headers,
  ): Promise<Result>;
  request<Result, Variables extends object>(
    given: RequestOptions<Result, Variables> | Document<Result, Variables>,
    variables?: Variables,
    requestHeaders?: Headers,
  ): Promise<Result> {
    const isOptions = typeof given === 'object' && 'document' in given;
    return this.attempt(isOptions ? given : { document: given, variables, requestHeaders }, {
      customer: this.session.getCustomer(),
      count: 0,
      isTokenFresh: false,
    });
  }

  /** While the service is out of reach a request doesn't wait for it, but still tries it for the next one. */
  async getImpervaToken(): Promise<string> {
    const { isImpervaReachable } = this;
    const token = this.refreshImpervaToken();
    return isImpervaReachable ? token : '';
  }

  isImpervaError(error: ClientError): boolean {
    const type = getFirstErrorExtensions(error)?.type;
    return error.response.status === 403 && String(type ?? '').includes('protection');
  }

  shouldRefresh(error: ClientError): boolean {
    return error.response.status === 401 && this.session.isLoggedIn();
  }

  shouldRetry(error: ClientError): boolean {
    return this.shouldRefresh(error) || this.isImpervaError(error);
  }

  private async attempt<Result, Variables extends object>(
    request: RequestOptions<Result, Variables>,
    attempt: Attempt,
  ): Promise<Result> {
    if (env.isDebugBuild) logger.verbose(getOperationName(String(request.document)));
    const impervaToken = await this.getImpervaToken();
    // Without a new token the request goes with the old one, and the server decides.
    if (this.session.needsRefresh()) await this.session.refresh().catch(() => {});
    const customer = this.session.getCustomer();
    // Waiting for a token can take longer than signing in as somebody else, who must not change what isn't theirs.
    if (attempt.customer && customer && customer !== attempt.customer)
      throw new TypeError('Network request failed');
    const accessToken = this.session.getAccessToken();
    this.setHeader('authorization', `Bearer ${accessToken}`);
    this.setHeader('X-D-Token', impervaToken);
    try {
      return await this.send(request);
    } catch (error) {
      if (!isClientError(error) || !this.shouldRetry(error)) throw error;
      return this.handleRetries({ error, accessToken }, request, attempt);
    }
  }

  private async handleRetries<Result, Variables extends object>(
    refusal: Refusal,
    request: RequestOptions<Result, Variables>,
    attempt: Attempt,
  ): Promise<Result> {
    const { error } = refusal;
    const { count, isTokenFresh } = attempt;
    if (count < RETRIES) {
      const isRenewed = await this.handleBeforeRetry(refusal, count === RETRIES - 1);
      return this.attempt(request, {
        ...attempt,
        count: count + 1,
        isTokenFresh: isTokenFresh || isRenewed,
      });
    }
    if (this.session.hasPreviousPolicy()) {
      await this.session.refresh({ usePreviousPolicy: true });
      return this.attempt(request, { ...attempt, count: 0, isTokenFresh: true });
    }
    if (isTokenFresh) this.handleMaxRetries(error);
    throw error;
  }

  /** Tells whether the customer's token is a new one. */
  private async handleBeforeRetry(
    { error, accessToken }: Refusal,
    isLastRetry: boolean,
  ): Promise<boolean> {
    // Another request may have been refused with the same token, and had it renewed.
    let isRenewed = accessToken !== this.session.getAccessToken();
    const pause = new Promise((resolve) => setTimeout(resolve, SHORTEST_PAUSE));
    if (!isRenewed && this.shouldRefresh(error)) {
      try {
        await this.session.refresh();
        isRenewed = true;
      } catch (failure) {
        if (isLastRetry) void Tracing.traceException(failure);
      }
    }
    if (this.isImpervaError(error)) await this.refreshImpervaToken({ isRefused: true });
    await pause;
    return isRenewed;
  }

  private handleMaxRetries(error: ClientError) {
    if (error.response.status !== 401) return;
    void Tracing.traceException(new Error('Received an Unauthorized Error 3 times'));
    this.session.logout();
  }
}
