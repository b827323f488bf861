import type { HttpRequest } from '../http/router.ts';
import {
  CLIENTS,
  givesTokens,
  isPolicyName,
  isReturnAllowed,
  type PolicyName,
} from './policies.ts';

/** A request to sign somebody in, checked: its answer may be sent to the return address. */
export type AuthorizeRequest = {
  policy: PolicyName;
  clientId: string;
  returnAddress: string;
  parameters: URLSearchParams;
};

/** Base64 of 32 bytes: of the address-safe kind for tokens; the browser pages send the padded kind. */
const CHALLENGE = /^[\w-]{43}$/;
const PAGE_CHALLENGE = /^[\w+/-]{43}=?$/;

/** A text names why nothing may be sent back to the asker, who could be anybody. */
export function readAuthorizeRequest({
  parameters: path,
  url,
}: HttpRequest): AuthorizeRequest | string {
  const parameters = url.searchParams;
  const policy = path.policy ?? '';
  const clientId = parameters.get('client_id') ?? '';
  const returnAddress = parameters.get('redirect_uri') ?? '';
  if (!isPolicyName(policy)) return `There is no policy "${policy}".`;
  if (CLIENTS[path.tenantId ?? ''] !== clientId) return 'The client is not known to this tenant.';
  if (!isReturnAllowed(policy, returnAddress)) return 'The return address is not one of the app.';
  return { policy, clientId, returnAddress, parameters };
}

/** What is wrong with the rest, for the app itself to read. */
export function findMistake({ policy, parameters }: AuthorizeRequest): string | null {
  const challenge = parameters.get('code_challenge') ?? '';
  if (parameters.get('response_type') !== 'code') return 'response_type must be "code".';
  if (parameters.get('code_challenge_method') !== 'S256') return 'PKCE with S256 is required.';
  if (!(givesTokens(policy) ? CHALLENGE : PAGE_CHALLENGE).test(challenge)) {
    return 'The code challenge has the wrong form.';
  }
  if (!parameters.get('scope')?.split(' ').includes('openid'))
    return 'The scope must hold "openid".';
  return null;
}

/** Where the browser goes next: back to the app with a code or an error. */
export function makeReturn(
  { returnAddress, parameters }: AuthorizeRequest,
  result: { code: string } | { error: string; error_description: string },
): string {
  const query = new URLSearchParams(result);
  const state = parameters.get('state');
  if (state) query.set('state', state);
  return `${returnAddress}?${query}`;
}
