/*
 * Trades a code or a refresh token for a set of signed tokens, and ends sign-ins on request. Both
 * grants pass the same failure switches and client check, then meet in one function that signs the
 * tokens. The refresh token itself carries the claims for the next set, while the session store
 * keeps which refresh number is current and whether the sign-in has ended. A code opens a session
 * at number 0; a refresh asks the store for the next number before anything is signed.
 */
import { randomUUID } from 'node:crypto';
import { controlState } from '../control/state.ts';
import type { HttpAnswer, HttpRequest } from '../http/router.ts';
import { findCustomer, type Customer } from '../world/customers.ts';
import { fitsChallenge, takeGrant } from './codes.ts';
import { CLIENTS, givesTokens, isPolicyName, type PolicyName } from './policies.ts';
import { beginSession, endSession, rotateSession } from './sessions.ts';
import { lifetimes } from './lifetimes.ts';
import { sign, signAccessToken, verify, type AccessClaims } from './tokens.ts';

/** What a refresh token carries besides its session: enough to issue the next pair without a look-up. */
type RefreshClaims = {
  sub: string;
  sid: string;
  /**
   * Matched against the session's number on refresh: 0 in the first token, 1 in its successor.
   */
  number: number;
  policy: PolicyName;
  clientId: string;
  scope: string;
  deviceId?: string;
  /** Until when the second factor counts; absent without one. */
  secondFactorUntil?: number;
};

/** The wording by which the app tells a refused token from every other failure. */
const REFUSED =
  'AADB2C90080: The provided grant has expired. Please re-authenticate and try again.';

export async function answerToken(request: HttpRequest): Promise<HttpAnswer> {
  const { identityFailure, refuseRefresh } = controlState();
  // Zero is falsy, so it needs its own test before the next one; otherwise it would pass as no
  // failure at all.
  if (identityFailure === 0) return { drop: true };
  if (identityFailure) {
    return { status: identityFailure, body: 'The sign-in service is out of order.' };
  }

  const { policy = '', tenantId = '' } = request.parameters;
  const form = await request.readForm();
  const clientId = form.get('client_id') ?? '';
  // The name check comes first because it narrows `policy` for `givesTokens`. An unknown tenant
  // yields undefined, which never equals the client id, not even the empty one of a form without
  // it.
  if (!isPolicyName(policy) || !givesTokens(policy) || CLIENTS[tenantId] !== clientId) {
    return refuse('invalid_client', 'The client is not known to this tenant and policy.', 401);
  }
  switch (form.get('grant_type')) {
    case 'authorization_code':
      return exchangeCode(form, policy, clientId);
    case 'refresh_token':
      // Refuses before the token is looked at, so its number isn't used up and it can still work
      // once the switch is off.
      return refuseRefresh
        ? refuse('invalid_grant', REFUSED)
        : refresh(form.get('refresh_token') ?? '', policy, clientId);
    default:
      return refuse('unsupported_grant_type', 'Only codes and refresh tokens are exchanged here.');
  }
}

async function exchangeCode(
  form: URLSearchParams,
  policy: PolicyName,
  clientId: string,
): Promise<HttpAnswer> {
  const grant = takeGrant(form.get('code') ?? '');
  const customer = grant && findCustomer(grant.sub);
  // A missing customer stands for two cases, no grant for the code or no customer for the grant,
  // and lets the later checks read `grant` without a null test.
  if (
    !customer ||
    grant.policy !== policy ||
    grant.clientId !== clientId ||
    grant.returnAddress !== form.get('redirect_uri') ||
    !fitsChallenge(form.get('code_verifier') ?? '', grant.challenge)
  ) {
    return refuse('invalid_grant', 'AADB2C90088: The code is unknown, used, or not from this app.');
  }
  const sid = randomUUID();
  // Stores number 0, which has to match the `number` signed below: any other start would make the
  // first refresh look like a reused token and end the sign-in.
  beginSession(sid);
  // A fixed moment, not a duration: refreshes copy it unchanged, so they don't prolong the second
  // factor.
  const secondFactorUntil = grant.hasSecondFactor ? now() + lifetimes().secondFactor : undefined;
  return answerTokens(customer, {
    sub: customer.sub,
    sid,
    number: 0,
    policy,
    clientId,
    scope: grant.scope,
    ...(grant.deviceId && { deviceId: grant.deviceId }),
    ...(secondFactorUntil && { secondFactorUntil }),
  });
}

async function refresh(token: string, policy: PolicyName, clientId: string): Promise<HttpAnswer> {
  const claims = await verify<RefreshClaims>('refresh', token);
  const customer = claims && findCustomer(claims.sub);
  if (!customer || claims.policy !== policy || claims.clientId !== clientId) {
    return refuse('invalid_grant', REFUSED);
  }
  // Comes after the checks because it writes: a token sent with the wrong client must not use up a
  // number. With 3 stored, token 3 gives 4; token 3 again within 30 seconds gives 4 once more, and
  // later it ends the session.
  const number = rotateSession(claims.sid, claims.number);
  if (number === null) return refuse('invalid_grant', REFUSED);
  // The spread brings along the old token's issue and expiry times, but `sign` sets both anew, so
  // the successor gets a full lifetime.
  return answerTokens(customer, { ...claims, number });
}

async function answerTokens(customer: Customer, refreshClaims: RefreshClaims): Promise<HttpAnswer> {
  const { sid, policy, clientId, scope, deviceId, secondFactorUntil } = refreshClaims;
  const { accessToken: accessSeconds, refreshToken: refreshSeconds } = lifetimes();
  const accessClaims: AccessClaims = {
    sub: customer.sub,
    ecoid: customer.ecoid,
    'mfa.enabled': customer.mfaEnabled,
    amr: secondFactorUntil ? 'mfa' : customer.registered ? 'pwd' : null,
    ...(secondFactorUntil && { amr_exp: secondFactorUntil }),
    tfp: policy,
    ...(deviceId && { my_deviceid: deviceId }),
    sid,
  };
  // The refresh token is signed in any case, but handed out only if `offline_access` is a whole
  // word of the scope.
  const [accessToken, idToken, refreshToken] = await Promise.all([
    signAccessToken(accessClaims),
    sign('id', { sub: customer.sub, aud: clientId }, accessSeconds),
    sign('refresh', refreshClaims, refreshSeconds),
  ]);
  return {
    headers: { 'cache-control': 'no-store' },
    body: {
      access_token: accessToken,
      token_type: 'Bearer',
      expires_in: accessSeconds,
      id_token: idToken,
      scope,
      ...(scope.split(' ').includes('offline_access') && { refresh_token: refreshToken }),
    },
  };
}

/** Either token of a sign-in ends it whole. Unknown ones are fine: there is nothing left to end. */
export async function answerRevocation(request: HttpRequest): Promise<HttpAnswer> {
  const token = (await request.readForm()).get('token') ?? '';
  const claims =
    (await verify<{ sid: string }>('access', token)) ??
    (await verify<{ sid: string }>('refresh', token));
  // Ending the session makes `rotateSession` refuse its refresh tokens and `verifyAccessToken` its
  // access tokens, though their signatures still hold.
  if (claims) endSession(claims.sid);
  return { headers: { 'cache-control': 'no-store' }, body: {} };
}

const refuse = (error: string, description: string, status = 400): HttpAnswer => ({
  status,
  headers: { 'cache-control': 'no-store' },
  body: { error, error_description: description },
});

const now = () => Math.floor(Date.now() / 1000);
