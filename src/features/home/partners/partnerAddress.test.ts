/*
 * Pins down the links that pass between the app and a partner: the sign-on URL, the pages that a
 * link may return to, and the links that a partner may open.
 */
import { getPartnerB2CUrl, getReturnPage, mayPartnerOpen } from './partnerAddress';

test('a partner’s start page goes to our back end without its query and last slash', () => {
  const url = getPartnerB2CUrl(
    'https://api.example/token',
    'medivo',
    'https://medivo.example/?a=1',
  );
  expect(Object.fromEntries(new URL(url).searchParams)).toEqual({
    partnerManifestSlug: 'medivo',
    redirectUrl: 'https://medivo.example',
  });
});

// The second row has lost a slash and gets it back before the check. Hosts are compared as a
// whole, so one that merely begins with an allowed name gives undefined.
test.each([
  ['https://medivo.example/basket', 'https://medivo.example/basket'],
  ['https:/medivo.example/basket', 'https://medivo.example/basket'],
  ['https://shop.medivo.example/', 'https://shop.medivo.example/'],
  ['https://medivo.example.evil.com/', undefined],
  ['https://evil.com/https://medivo.example', undefined],
  ['http://medivo.example/', undefined],
  ['javascript:alert(1)', undefined],
  ['', undefined],
])('a link back to %j opens %s', (link, expected) => {
  const partner = { originWhitelist: ['https://medivo.example', 'https://*.medivo.example'] };
  expect(getReturnPage(partner, link)).toBe(expected);
});

// No whitelist applies here: closed schemes are shut out by name, and other links may open if
// URL.hasScheme accepts them.
test.each([
  ['https://www.example.com', true],
  ['tel:+3221234567', true],
  ['yeltomxs://mobile-payment', false],
  ['bepbcmc://pay', false],
  ['javascript:alert(1)', false],
])('a partner may lead to %s: %s', (link, expected) => {
  expect(mayPartnerOpen(link)).toBe(expected);
});
