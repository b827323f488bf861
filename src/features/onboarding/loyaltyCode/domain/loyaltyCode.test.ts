/** @jest-environment node */
import { getQRNumberFromURL } from './cardNumber';
import { createScanSuffix } from './scanSuffix';
import { getOfferEnd, hasOfferEnded } from './temporaryOffer';
import { isValidQRCode, type QRCodeRecord } from './validity';

/**
 * Behind 9611 come the card number, 250012345678, and eight more digits, 00000042.
 */
const ADDRESS = 'https://card.yelto.example/yelto/qr/961125001234567800000042';
const INSTALLATION = '3f2b8c1d-9e4a-4c6b-8d7e-0a1b2c3d4e5f';

test('behind the address a till reads the phone, the time and whether it can pay', () => {
  const suffix = createScanSuffix({
    installationId: INSTALLATION,
    unixTime: 1772446530,
    canPay: false,
  });
  // Three pieces: tag 9742 with the id stripped of its hyphens, 9740 with the time and four zeros,
  // and 9741 with 0 because this phone can't pay.
  expect(suffix).toBe('"97423f2b8c1d9e4a4c6b8d7e0a1b2c3d4e5f"974017724465300000"97410');
  // The pattern isn't anchored at its end, so the suffix does no harm.
  expect(getQRNumberFromURL(ADDRESS + suffix)).toBe('250012345678');
});

// The address may be absent but not altered: twenty bare digits pass, while nineteen, or a leading
// space, do not. The X in place of a dot proves that the dot is matched literally.
test.each([
  [ADDRESS, '250012345678'],
  ['25001234567800000042', '250012345678'],
  ['2500123456780000004', null],
  [' 25001234567800000042', null],
  ['https://cardXyelto.example/yelto/qr/961125001234567800000042', null],
  ['', null],
  [undefined, null],
])('the card number in %j is %j', (text, number) => {
  expect(getQRNumberFromURL(text)).toBe(number);
});

const now = new Date('2026-03-02T10:15:00Z');
const record: QRCodeRecord = {
  qrCodeNumber: '250012345678',
  qrCodeUrl: ADDRESS,
  isBlocked: false,
  validUntil: null,
  createdAt: null,
  updatedAt: null,
};

// Each row changes one field of a valid record. An unreadable or undefined end parses to NaN,
// which is never later than `now`, so it counts as ended.
test.each([
  ['without an end', {}, true],
  ['until later', { validUntil: '2026-03-02T10:16:00Z' }, true],
  ['until a minute ago', { validUntil: '2026-03-02T10:14:00Z' }, false],
  ['with an unreadable end', { validUntil: 'soon' }, false],
  ['with a missing end', { validUntil: undefined as never }, false],
  ['that is blocked', { isBlocked: true }, false],
  ['without a number', { qrCodeNumber: '' }, false],
  ['too long to be drawn', { qrCodeUrl: 'x'.repeat(3000) }, false],
])('a code %s: valid is %s', (_case, change, expected) => {
  expect(isValidQRCode({ ...record, ...change }, now)).toBe(expected);
});

test('the code for everybody is offered for a day on the clock, also when the clock changes', () => {
  // Months count from 0, so this is 28 March. Where European summer time begins that night, only
  // 23 hours lie before the expected end: adding 24 hours would miss it.
  const firstUse = new Date(2026, 2, 28, 14);
  const end = getOfferEnd(firstUse);
  expect(end).toEqual(new Date(2026, 2, 29, 14));
  const stored = end.toISOString();
  expect(hasOfferEnded(stored, new Date(2026, 2, 29, 13, 59))).toBe(false);
  expect(hasOfferEnded(stored, new Date(2026, 2, 29, 14, 1))).toBe(true);
  expect(hasOfferEnded('never', new Date(2030, 1, 1))).toBe(false);
});
