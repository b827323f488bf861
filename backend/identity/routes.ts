/*
 * Ties the provider's addresses to their handlers, with one handler for both ways of calling
 * authorize.
 */
import type { Route } from '../http/router.ts';
import { answerAuthorize, listRequests } from './authorizeEndpoint.ts';
import { answerRevocation, answerToken } from './tokenEndpoint.ts';

/**
 * The token handler reads `tenantId` and `policy` by these names, so they must change together.
 */
const BASE = '/:tenantId/:policy/oauth2/v2.0';

/** The identity provider: its three endpoints for each policy. */
export const routes: Route[] = [
  { method: 'GET', path: `${BASE}/authorize`, handle: answerAuthorize },
  { method: 'POST', path: `${BASE}/authorize`, handle: answerAuthorize },
  { method: 'POST', path: `${BASE}/token`, handle: answerToken },
  { method: 'POST', path: `${BASE}/logout`, handle: answerRevocation },
  { method: 'GET', path: '/control/sign-ins', handle: () => ({ body: listRequests() }) },
];
