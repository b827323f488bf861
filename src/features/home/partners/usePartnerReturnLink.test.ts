/*
 * Pins down which start address usePartnerReturnLink picks: a link to the partner's own page wins,
 * while a foreign link or one to the token endpoint gives way to the sign-on address built for
 * that partner. The partner list and the endpoint are mocked, so the params alone make the
 * difference.
 */
import { renderHook } from '@testing-library/react';
import type { Partner } from './partner';
import { usePartnerReturnLink } from './usePartnerReturnLink';

/**
 * The whitelist holds the endpoint's origin too, so an origin check by itself wouldn't turn away
 * the link in the last test.
 */
const medivo = {
  slug: 'medivo',
  mainURL: 'https://medivo.example',
  originWhitelist: ['https://medivo.example', 'https://api.example'],
} as Partner;

jest.mock('./usePartners', () => ({
  usePartners: () => ({ isLoading: false, partners: [medivo] }),
}));
jest.mock('@/app/server/useApi', () => ({
  useApiEndpointToGenerateTokenForPartner: () => 'https://api.example/token',
}));

const open = (params: object) =>
  renderHook(() => usePartnerReturnLink(params as Parameters<typeof usePartnerReturnLink>[0]))
    .result.current.url;

test('a link leads to its page, also once the partner’s welcome page was confirmed', () => {
  const link = { slug: 'medivo', url: 'https://medivo.example/basket' };
  expect(open(link)).toBe('https://medivo.example/basket');
  expect(open({ ...link, partner: medivo })).toBe('https://medivo.example/basket');
  expect(open({ partner: medivo })).toContain('https://api.example/token?');
  expect(open({ partner: medivo, url: 'https://evil.example' })).toContain('api.example/token?');
});

test('no link leads to our own sign-on, which gets the customer’s token', () => {
  const url =
    'https://api.example/token?partnerManifestSlug=other&redirectUrl=https://evil.example';
  expect(open({ slug: 'medivo', url })).toContain('redirectUrl=https%3A%2F%2Fmedivo.example');
});
