import { HttpError, type Route } from '../http/router.ts';
import { answerAuthorize, listRequests } from './authorizeEndpoint.ts';
import { changeIdentitySettings, identitySettings, resetIdentitySettings } from './settings.ts';
import { answerRevocation, answerToken } from './tokenEndpoint.ts';

const BASE = '/:tenantId/:policy/oauth2/v2.0';

/** The identity provider: its three endpoints for each policy, and the switches for tests. */
export const identityRoutes: Route[] = [
  { method: 'GET', path: `${BASE}/authorize`, handle: answerAuthorize },
  { method: 'POST', path: `${BASE}/authorize`, handle: answerAuthorize },
  { method: 'POST', path: `${BASE}/token`, handle: answerToken },
  { method: 'POST', path: `${BASE}/logout`, handle: answerRevocation },
  {
    method: 'GET',
    path: '/control/identity',
    handle: () => ({ body: { settings: identitySettings, requests: listRequests() } }),
  },
  {
    method: 'POST',
    path: '/control/identity',
    handle: async (request) => {
      const changes = await request.readJson();
      if (typeof changes !== 'object' || changes === null || Array.isArray(changes)) {
        throw new HttpError(400, 'Send an object with the settings to change.');
      }
      const refused = changeIdentitySettings(changes as Record<string, unknown>);
      if (refused.length > 0) throw new HttpError(400, `Can't be set: ${refused.join(', ')}.`);
      return { body: { settings: identitySettings } };
    },
  },
  {
    method: 'DELETE',
    path: '/control/identity',
    handle: () => {
      resetIdentitySettings();
      return { body: { settings: identitySettings } };
    },
  },
];
