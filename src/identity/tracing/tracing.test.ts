/*
 * Drives `Tracing` and `redact` from outside and checks what would leave the device. Reports pass
 * through the real preparation and end in the shared `sent` list, because sending is replaced once
 * for the whole run. Before each test the list is emptied, the customer is taken out of the
 * context and consent is given again. The later tests call `redact` directly, to check its
 * patterns, its length limit and its depth limit.
 */
import { ClientError } from '@/app/server/clientError';
import { Sink } from '@/platform/sink';
import { providePersonalWords } from './personalWords';
import { redact } from './redact';
import { routingInstrumentation } from './routingInstrumentation';
import { Tracing } from './tracing';

type Report = Record<string, any>;

const sent: Report[] = [];
const installation = { appInstanceID: 'installation' };

beforeAll(() => {
  jest.spyOn(Sink.prototype, 'send').mockImplementation((record) => void sent.push(record));
});
beforeEach(async () => {
  sent.length = 0;
  // The setter merges, so `ecoID` has to be set to null to forget the customer of an earlier test.
  // Fields not named here, such as `apiEnv`, keep their last value.
  Tracing.context = { ecoID: null, unregistered: true };
  // This also runs `init`, without which reports would be dropped, and it undoes the refusal of
  // consent that one test leaves behind.
  await Tracing.enabled(true, installation);
});

test('a refusal of the server is told in its own words, with who was hit', async () => {
  Tracing.context = { apiEnv: 'TEST', ecoID: 'eco', platformID: 'sub', unregistered: false };
  // The status 422 in the reason goes into the title, not the 200 of the response around it. Its
  // `type` ends the fingerprint, and the path becomes "payment > confirm".
  const reason = { type: 'pin-refused', title: 'Refused', status: 422, detail: 'Wrong PIN' };
  const error = new ClientError(
    { status: 200, errors: [{ path: ['payment', 'confirm'], extensions: reason }] },
    { query: 'mutation confirm', transactionId: 't-1' },
  );
  await Tracing.traceException(error, { transactionId: 't-1', key: 'k' }, 'warning');
  expect(sent).toMatchObject([
    {
      exception: { values: [{ type: 'ClientError', value: 'Refused - 422 : Wrong PIN' }] },
      level: 'warning',
      transaction: 'payment > confirm',
      fingerprint: ['{{ default }}', 'mutation confirm', 'pin-refused'],
      tags: { api_env: 'TEST', app_transaction_id: 't-1', eco_id: 'eco', try_the_app: false },
      user: { id: 'eco', platformID: 'sub' },
      extra: { key: 'k' },
    },
  ]);
  // The new wording belongs to a copy: the caller's own error keeps its message.
  expect(error.message).not.toContain('Refused');
});

test('nobody is named after sign-out, and an empty transaction number is none', async () => {
  // `transactionId` is taken out of the extra data even when it is empty, but only a valid one
  // becomes a tag.
  await Tracing.traceException(new Error('x'), { transactionId: '', key: 'k' });
  expect(sent[0]).toMatchObject({ extra: { key: 'k' }, tags: { try_the_app: true } });
  expect(sent[0]!.extra).not.toHaveProperty('transactionId');
  expect(sent[0]!.tags).not.toHaveProperty('app_transaction_id');
  expect(sent[0]).not.toHaveProperty('user');
});

test.each([
  ['MODAL_PARTNER_WEBVIEW', 'medivo'],
  ['DKM_HOME_SCREEN', 'harvel'],
  ['HOME_SCREEN', ''],
])('a report from %s belongs to the store "%s"', async (name, store) => {
  // The route name is read from the container registered last, and only while `isReady` says true.
  routingInstrumentation.registerNavigationContainer({
    isReady: () => true,
    getCurrentRoute: () => ({ name }),
  });
  await Tracing.traceException(new Error('x'));
  expect(sent[0]!.tags).toMatchObject({ store, 'routing.route.name': name });
});

test('lost connections are not reported, and nothing is without consent', async () => {
  // Consent still holds here, so it is the message of the TypeError that drops this report. The
  // calls after the refusal test the other reason.
  await Tracing.traceException(new TypeError('Network request failed'));
  await Tracing.enabled(false, installation);
  await Tracing.traceException(new Error('x'));
  await Tracing.supportRequest();
  dispatchEvent(new ErrorEvent('error', { error: new Error('uncaught') }));
  expect(sent).toEqual([]);
});

test('uncaught errors are reported, without what the customer typed', () => {
  // The iban is hidden for its field's name and the address below for its look, while `step` has a
  // harmless name and stays.
  Tracing.breadcrumb('scan', undefined, { iban: 'BE68539007547034', step: 2 });
  const error = new Error('No account for jan.peeters@example.be');
  dispatchEvent(new ErrorEvent('error', { error }));
  expect(sent).toHaveLength(1);
  expect(sent[0]!.breadcrumbs.at(-1)).toMatchObject({
    category: 'generic',
    data: { iban: '[hidden]', step: 2 },
  });
  expect(JSON.stringify(sent)).not.toMatch(/peeters|BE68/);
});

test.each<[string, unknown, unknown]>([
  ['a PIN by its name', { pinCode: 1234, pin: '0000' }, { pinCode: '[hidden]', pin: '[hidden]' }],
  [
    'what a phone proves itself with',
    { signedOTP: 'x', twoFACode: '1', sign: 'x', encryptedDeviceUniqueId: 'x', postalCode: '9000' },
    {
      signedOTP: '[hidden]',
      twoFACode: '[hidden]',
      sign: '[hidden]',
      encryptedDeviceUniqueId: '[hidden]',
      postalCode: '9000',
    },
  ],
  [
    'harmless names',
    { shopping: 3, mapping: 'x', hasPin: true },
    { shopping: 3, mapping: 'x', hasPin: true },
  ],
  ['an account number', 'to BE68 5390 0754 7034 now', 'to [hidden] now'],
  ['a signed token', 'got eyJhbGciOi.eyJzdWIi.c2lnbmVk!', 'got [hidden]!'],
  ['a header', ['Bearer abc.def'], ['[hidden]']],
  [
    'an address',
    'https://a.be/shop?ticket=1&code=abc&id_token_hint=xyz#end',
    'https://a.be/shop?ticket=[hidden]&code=[hidden]&id_token_hint=[hidden]#end',
  ],
  ['JSON in a text', 'event {"pin": "12\\"34","id":7}', 'event {"pin":"[hidden]","id":7}'],
  ['a card', 'card 250012345678, 6703 4444 4444 4449', 'card [hidden], [hidden]'],
  ['phone numbers', 'call +32 470 12 34 56 or 02/345.67.89', 'call [hidden] or [hidden]'],
  [
    'moments and places in the code',
    '2026-03-02 10:15:30 at a.js:1204:56789',
    expect.stringMatching(/^2026.*789$/),
  ],
  ['identifiers', '8F12C3D4-AB12-4C7A-B5D0-AB12CDEF0123', '8F12C3D4-AB12-4C7A-B5D0-AB12CDEF0123'],
])('hides %s', (_what, value, expected) => {
  // Names are split into words before they are compared: `hasPin` contains "pin", but its value is
  // a boolean and may stay. "shopping" is a single word and matches nothing.
  expect(redact(value)).toEqual(expected);
});

test('the customer is not named in running text', () => {
  providePersonalWords(() => ['Peeters', 'Zoë', 'Kerkstraat (Noord)', null, '1990-04-12']);
  // Case is ignored and the brackets of the street are taken literally. "Zoëlla" stays because a
  // letter follows "Zoë", and the null in the list is skipped.
  expect(redact('PEETERS zoë, Kerkstraat (Noord) 5, 1990-04-12: Zoëlla')).toBe(
    '[hidden] [hidden], [hidden] 5, [hidden]: Zoëlla',
  );
  expect(redact('to jan.peeters@ourfamily.example')).toBe('to [hidden]');
  // The list is held by the module, so it is emptied for the tests that follow.
  providePersonalWords(() => []);
});

test.each([
  ['letters', 'a'],
  ['marks', '?'],
  ['quotes', '"'],
  ['beginnings of tokens', 'eyJ-'],
  ['beginnings of addresses', 'a@a.'],
  ['digits', '0 '],
])('an endless run of %s is cut instead of searched', (_what, part) => {
  // The longest of these texts has two million letters. The limit lies above the 8,000 that are
  // kept, since a replacement can be longer than what it hides.
  expect((redact(part.repeat(500_000)) as string).length).toBeLessThan(10_000);
});

test('a secret that the cut goes through stays one', () => {
  // 7,990 letters come before the brace, so the cut at 8,000 falls right behind "password" and no
  // x is kept.
  const text = `${'word '.repeat(1_598)}{"password":"${'x'.repeat(500)}"}`;
  expect(redact(text)).not.toContain('xx');
  // Here 7,985 letters come first and the cut leaves "jan.peeters@exa", which has no dot after the
  // @ and wouldn't match as an address. It goes because the word at the cut is dropped.
  expect(redact(`${'word '.repeat(1_597)}jan.peeters@example.be`)).not.toContain('jan');
});

test('what points to itself can still be sent', () => {
  // The copy holds twelve objects, one inside the other, and then "…" in place of the thirteenth,
  // so it has an end.
  const circle: Record<string, unknown> = { name: 'x' };
  circle.self = circle;
  expect(() => JSON.stringify(redact(circle))).not.toThrow();
});
