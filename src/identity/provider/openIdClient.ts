/*
 * Carries out the OpenID Connect code flow with PKCE, and refreshes and revokes tokens. authorize
 * gets an answer from the provider's page, checks it and exchanges its code; refresh goes straight
 * to the token endpoint. Both end in requestTokens, which sorts refusals from outages, and all
 * posts go through ask. Failures that are recognised here are thrown as OpenIdError, and callers
 * tell them apart by its code.
 */
import { createUUID } from '@/app/helpers/createUUID';
import { post } from '@/app/server/post';
import { openSignInPage } from '@/platform/signInBrowser';
import type { PolicyConfig } from './B2CService';
import { createCodeVerifier } from './codeChallenge';
import {
  type Answered,
  forgetQuestion,
  keepQuestion,
  type Question,
  takeAnswered,
} from './pendingSignIn';

/** What the provider gives for a code or a refresh token. */
export type Tokens = {
  accessToken: string;
  /**
   * An ISO date in UTC, worked out from the device's clock when the answer arrives.
   */
  accessTokenExpirationDate: string;
  /** Null when the provider keeps the old one valid, or gives none. */
  refreshToken: string | null;
};

export class OpenIdError extends Error {
  /** `invalid_grant`, `token_refresh_failed`, `browser_not_found` or another code of the provider. */
  readonly code: string;
  constructor(code: string, message: string) {
    super(message);
    this.name = 'OpenIdError';
    this.code = code;
  }
}

const LONGEST_WAIT = 30_000;

type Flow = {
  /** What to go on with when the app was loaded anew in between. */
  name: string;
  /** The provider answers without showing a page. */
  isSilent?: boolean;
};

/** Signs in at the provider's page. Fails with "User cancelled flow" when the customer closes it. */
export async function authorize(config: PolicyConfig, flow: Flow): Promise<Tokens> {
  // An answer left from before the app was loaded anew is used first, and no page opens then. It
  // brings its own state and verifier, since those of a new question wouldn't match its code.
  const asked = takeAnswered() ?? (await askAtPage(config, flow));
  const answer = new URL(asked.returned).searchParams;
  // Checked before anything else in the answer is believed. A missing state is null and fails too.
  if (answer.get('state') !== asked.state) {
    throw new OpenIdError('state_mismatch', 'The answer belongs to another request.');
  }
  // Refusing on the page and closing it give the same error, so callers need to handle only one.
  if (answer.get('error') === 'access_denied') throw userCancelled();
  const code = answer.get('code');
  // The provider's own error code is passed on when it names one, for example 'login_required'; an
  // answer with neither code nor error becomes 'no_code'.
  if (!code) {
    const reason = answer.get('error_description') ?? 'The answer holds no code.';
    throw new OpenIdError(answer.get('error') ?? 'no_code', reason);
  }
  // The provider compares redirect_uri with the one sent to the page and hashes the verifier to
  // compare it with the challenge, so both must belong to the request that produced this code.
  return requestTokens(config, {
    grant_type: 'authorization_code',
    code,
    redirect_uri: config.redirectUrl,
    code_verifier: asked.verifier,
  });
}

export const refresh = (config: PolicyConfig, refreshToken: string): Promise<Tokens> =>
  requestTokens(config, {
    grant_type: 'refresh_token',
    refresh_token: refreshToken,
    scope: config.scopes.join(' '),
  });

export async function revoke(config: PolicyConfig, token: string): Promise<void> {
  const { revocationEndpoint } = config.serviceConfiguration;
  // A status that isn't ok ends as 'revocation_failed'; when no answer comes, the
  // 'token_refresh_failed' from ask passes through.
  const { isOk, status } = await ask(revocationEndpoint, { client_id: config.clientId, token });
  if (!isOk) throw new OpenIdError('revocation_failed', `Status ${status}`);
}

const userCancelled = () => new OpenIdError('access_denied', 'User cancelled flow');

async function askAtPage(config: PolicyConfig, { name, isSilent }: Flow): Promise<Answered> {
  const { verifier, challenge } = await createCodeVerifier();
  const question: Question = { flow: name, state: createUUID(), verifier };
  // The additional parameters come first here, so they can't replace state, challenge or the other
  // protocol fields.
  const query = new URLSearchParams({
    ...config.additionalParameters,
    client_id: config.clientId,
    redirect_uri: config.redirectUrl,
    response_type: 'code',
    scope: config.scopes.join(' '),
    state: question.state,
    code_challenge: challenge,
    code_challenge_method: 'S256',
  });
  const returned = await openSignInPage({
    address: `${config.serviceConfiguration.authorizationEndpoint}?${query}`,
    returnAddress: config.redirectUrl,
    isSilent,
    // The question is kept when the page opens, so that an answer can still be matched if the app
    // is loaded anew meanwhile.
    onOpen: () => keepQuestion(question),
  });
  // Comes before the check for null, so a closed page leaves no question behind. A silent flow
  // doesn't touch what is kept.
  if (!isSilent) forgetQuestion();
  if (returned === null) throw userCancelled();
  return { ...question, returned };
}

type TokenAnswer = {
  access_token: string;
  refresh_token: string;
  expires_in: number;
  error: string;
  error_description: string;
};

async function requestTokens(
  config: PolicyConfig,
  parameters: Record<string, string>,
): Promise<Tokens> {
  const { tokenEndpoint } = config.serviceConfiguration;
  const { isOk, status, answer } = await ask(tokenEndpoint, {
    client_id: config.clientId,
    ...parameters,
  });
  // A 400 with 'invalid_grant' is a refusal and keeps that code. A 503 isn't taken as one even if
  // its body names an error, and falls through to 'token_refresh_failed'.
  if (status < 500 && answer.error) {
    throw new OpenIdError(answer.error, answer.error_description ?? answer.error);
  }
  if (!isOk || !answer.access_token) {
    // Out of order rather than refusing: the session may well be good.
    throw new OpenIdError('token_refresh_failed', `Status ${status}`);
  }
  // Number also accepts a lifetime sent as text: '3600' gives an expiry one hour from now. A
  // missing or unreadable one counts as 0, so the token is due at once.
  return {
    accessToken: answer.access_token,
    accessTokenExpirationDate: new Date(
      Date.now() + (Number(answer.expires_in) || 0) * 1000,
    ).toISOString(),
    refreshToken: answer.refresh_token ?? null,
  };
}

/** No answer at all is no refusal either. */
async function ask(address: string, parameters: Record<string, string>) {
  try {
    return await post<TokenAnswer>(address, {
      headers: { 'content-type': 'application/x-www-form-urlencoded' },
      body: new URLSearchParams(parameters).toString(),
      longestWait: LONGEST_WAIT,
    });
  } catch (error) {
    throw new OpenIdError('token_refresh_failed', `No answer: ${String(error)}`);
  }
}
