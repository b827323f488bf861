/*
 * Checks for which addresses useStartPage sends the authorization header along. The mocked
 * findPageStart resolves to the address it was given, so the page settles on the url itself, and
 * the headers are compared both in that call and in the hook's result.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { findPageStart } from '@/platform/pageStart';
import { useStartPage } from './useStartPage';

const SIGN_ON = 'http://localhost:4000/id-management/v1/generateTokenForPartner';

jest.mock('@/app/server/useApi', () => ({
  useApiEndpointToGenerateTokenForPartner: () => SIGN_ON,
}));
jest.mock('@/app/server/requestHeaders', () => ({
  useBaseRequestHeaders: () => ({ authorization: 'Bearer secret', language: 'nl' }),
}));
jest.mock('@/identity/session/useRefreshAccessToken', () => ({
  useRefreshAccessToken: () => ({ refreshAccessToken: jest.fn() }),
}));
jest.mock('@/platform/pageStart', () => ({
  findPageStart: jest.fn((address: string) => Promise.resolve(address)),
}));

// The token goes along only if the address begins with the sign-on address and a question mark.
// The last two rows merely contain it, in a query or as the start of a longer path.
test.each([
  [`${SIGN_ON}?partnerManifestSlug=medivo`, true],
  ['http://localhost:4000/pages/partners/medivo/care', false],
  ['https://medivo.example/care', false],
  [`https://medivo.example/?${SIGN_ON}?`, false],
  [`${SIGN_ON}.medivo.example/?`, false],
])('opening %s, the customer’s token goes along: %s', async (url, isSent) => {
  const { result } = renderHook(() => useStartPage(url));
  await waitFor(() => expect(result.current.page).toBe(url));
  const headers = { language: 'nl', ...(isSent && { authorization: 'Bearer secret' }) };
  expect(findPageStart).toHaveBeenLastCalledWith(url, headers);
  expect(result.current.headers).toEqual(headers);
});
