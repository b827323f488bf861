/** @jest-environment node */
import { connect } from 'node:net';
import { runForTests } from './http/testServer.ts';
import { SEED_CUSTOMERS } from './world/customers.ts';
import { signAccessToken } from './identity/tokens.ts';
import { createBackend } from './server.ts';

/**
 * One server serves all the tests below, so its state would pass from one to the next without the
 * reset before each.
 */
const running = runForTests(createBackend());

// May name post before its declaration, because the callback runs only after the whole module has
// been evaluated.
beforeEach(() => post('/control/reset', '{}'));

/**
 * Sets no content type: fetch labels a string as plain text, and gives a form its multipart type
 * with the boundary, which a header written by hand would lack.
 */
const post = (path: string, body: string | FormData, headers: Record<string, string> = {}) =>
  fetch(running.origin + path, { method: 'POST', body, headers });

/**
 * A refusal comes either as a list of GraphQL errors or as a single error with a detail, so the
 * tests on bad input accept both.
 */
type Answer = {
  data?: any;
  errors?: { message: string; extensions: Record<string, unknown> }[];
  error?: { detail: string };
};

/**
 * Gives the HTTP status beside the body, because failures are expected to show in both. Rejects
 * when the connection breaks or the answer is not JSON.
 */
async function ask(query: string, variables: object = {}, headers: Record<string, string> = {}) {
  const answer = await post('/graphql', JSON.stringify({ query, variables }), headers);
  return { status: answer.status, body: (await answer.json()) as Answer };
}

/**
 * Signs a new token at every call for the seed customer at that index. Two indexes give two
 * customers, and a second call after an expiry gives a token that works again.
 */
async function bearer(index: number) {
  const { sub, ecoid } = SEED_CUSTOMERS[index]!;
  const token = await signAccessToken({
    sub,
    ecoid,
    'mfa.enabled': false,
    amr: 'pwd',
    tfp: 'B2C_1A_signin',
    sid: `test-${sub}`,
  });
  return { authorization: `Bearer ${token}` };
}

/** Sends bytes that no client library would. */
const raw = (text: string) =>
  new Promise<string>((done) => {
    // Ending the socket closes only the sending side, so the answer can still arrive.
    const socket = connect(Number(new URL(running.origin).port), '127.0.0.1', () =>
      socket.end(text),
    );
    let answer = '';
    socket.on('data', (part) => (answer += String(part)));
    socket.on('close', () => done(answer));
    // An error also resolves, with whatever has arrived by then, so a connection that breaks off
    // after the answer does not fail the test. The close that follows calls done again without
    // effect.
    socket.on('error', () => done(answer));
  });

describe('bad input is refused with a reason, and the server keeps running', () => {
  // The endless text is a query of 60,002 characters: small enough to be read as a body, yet
  // refused with 400. The last body is over two million characters and is refused for its size
  // with 413.
  test.each([
    ['no JSON', '{{{', 400],
    ['no operation', '{}', 400],
    ['an unknown field', '{"query":"{ secrets }"}', 400],
    ['a wrong type', '{"query":"{ recipeDetail(id: 12) { id } }"}', 400],
    ['variables that are no record', '{"query":"{ mfaStatus }","variables":7}', 400],
    ['an endless text', JSON.stringify({ query: `{${' a '.repeat(20_000)}}` }), 400],
    ['an oversized body', `"${'x'.repeat(2_000_000)}"`, 413],
  ])('%s', async (_, body, status) => {
    const answer = await post('/graphql', body);
    expect(answer.status).toBe(status);
    const { error, errors } = (await answer.json()) as Answer;
    expect(error?.detail ?? errors?.[0]?.message).toEqual(expect.any(String));
    // A second request shows that the refusal did not take the server down.
    expect((await fetch(`${running.origin}/control`)).status).toBe(200);
  });

  // Sent raw so that no client tidies the address first. The kind __proto__ has a well-formed file
  // name and must fail at the lookup of the artist, hence 404 and not 400.
  test.each([
    ['/pictures/..%2f..%2fpackage.json/x.svg', 400],
    ['/pages/assets/%2e%2e%2fhtml.ts', 400],
    ['/pictures/__proto__/x.svg', 404],
    ['/%zz', 400],
    ['//elsewhere.example/graphql', 404],
  ])('the address %s', async (path, status) => {
    // The closing connection is what lets raw resolve, and the host has to be an accepted one, or
    // the answer would be 403 as in the test on foreign pages below.
    const answer = await raw(
      `GET ${path} HTTP/1.1\r\nhost: localhost\r\nconnection: close\r\n\r\n`,
    );
    expect(answer).toMatch(new RegExp(`^HTTP/1.1 ${status}`));
  });

  // With an accept header for HTML, a malformed address leads to a redirect instead of an error.
  // Following it by hand keeps the 302 visible, where fetch would otherwise return the page behind
  // it.
  test('an address that a visitor has typed', async () => {
    const headers = { accept: 'text/html' };
    const answer = await fetch(`${running.origin}/home/recipe/%zz`, {
      headers,
      redirect: 'manual',
    });
    expect(answer.status).toBe(302);
  });

  test('no HTTP at all', async () => {
    expect(await raw('hello\r\n\r\n')).toMatch(/^HTTP\/1.1 400/);
    expect((await fetch(`${running.origin}/control`)).status).toBe(200);
  });
});

test('a browser may send the headers of the app', async () => {
  const answer = await fetch(`${running.origin}/yelto/graphql`, {
    method: 'OPTIONS',
    headers: {
      origin: 'http://localhost:8081',
      'access-control-request-headers': 'x-d-token,app-country',
    },
  });
  expect(answer.headers.get('access-control-allow-origin')).toBe('http://localhost:8081');
  expect(answer.headers.get('access-control-allow-headers')).toBe('x-d-token,app-country');
});

// The first value carries a line break, so the template below turns it into two headers: an
// accepted host and a foreign origin. The second is a foreign host without any origin. Either
// alone has to be enough for a 403.
test.each(['localhost\r\norigin: https://elsewhere.example', 'elsewhere.example'])(
  'a page from elsewhere may not (host: %j)',
  async (host) => {
    const answer = await raw(`GET /control HTTP/1.1\r\nhost: ${host}\r\nconnection: close\r\n\r\n`);
    expect(answer).toMatch(/^HTTP\/1.1 403/);
  },
);

describe('who asks', () => {
  test.each([
    ['nobody', { authorization: 'Bearer null' }, 401],
    ['a made-up token', { authorization: 'Bearer abc.def.ghi' }, 401],
  ])('%s gets no profile', async (_, headers, status) => {
    const { status: given, body } = await ask('{ profile { firstName } }', {}, headers);
    expect(given).toBe(status);
    expect(body.errors![0]!.extensions).toMatchObject({ status, type: '/problem/unauthorized' });
  });

  // Expiry concerns the tokens handed out so far: the old one is refused with 401, while one
  // signed afterwards is accepted.
  test('a customer gets their own, until the tokens expire', async () => {
    const headers = await bearer(0);
    const query = '{ profile { firstName } }';
    expect((await ask(query, {}, headers)).body.data.profile.firstName).toBe('Emma');
    await post('/control', '{"expireTokens":true}');
    expect((await ask(query, {}, headers)).status).toBe(401);
    expect((await ask(query, {}, await bearer(0))).status).toBe(200);
  });

  test('answers come in the language asked for', async () => {
    const query = '{ recipeDetail(id: "R1018") { name } }';
    const { body } = await ask(query, {}, { 'accept-language': 'fr' });
    expect(body.data.recipeDetail.name).toBe('Crêpes aux fraises');
  });
});

/**
 * Faults are filed under the operation's name, so only requests named getThings are hit.
 */
const force = (fault: object) => post('/control', JSON.stringify({ faults: { getThings: fault } }));

describe('forced failures', () => {
  // The name after query has to match the one in force, or no fault would apply.
  const query = 'query getThings { whitelistedExternalHosts }';

  // Protection and forbidden share the status 403 and can be told apart only by the type.
  test.each([
    ['unauthorized', 401, '/problem/unauthorized'],
    ['protection', 403, expect.stringContaining('protection')],
    ['forbidden', 403, expect.not.stringContaining('protection')],
    ['failure', 500, expect.any(String)],
  ])('%s', async (kind, status, type) => {
    await force({ kind });
    const answer = await ask(query);
    expect(answer.status).toBe(status);
    expect(answer.body.errors![0]!.extensions).toMatchObject({ status, type });
  });

  test('a dropped connection, once', async () => {
    await force({ kind: 'drop', times: 1 });
    // A drop sends no answer at all, so fetch itself rejects. With times at 1 the next request
    // goes through.
    await expect(ask(query)).rejects.toThrow();
    expect((await ask(query)).status).toBe(200);
  });

  test('every third request', async () => {
    await force({ kind: 'failure', every: 3 });
    const statuses = [];
    for (let turn = 0; turn < 6; turn++) statuses.push((await ask(query)).status);
    // Counting starts at the first request after the setting: the third and the sixth fail.
    expect(statuses).toEqual([200, 200, 500, 200, 200, 500]);
  });

  test('the error that a feature reads, late', async () => {
    await force({
      kind: 'error',
      delay: 60,
      extensions: { status: 422, type: 'FULL', orderItems: ['1'] },
    });
    const started = performance.now();
    const { body } = await ask(query);
    // Leaves 5 ms of slack under the delay of 60, so small differences between timer and clock do
    // not fail the test.
    expect(performance.now() - started).toBeGreaterThanOrEqual(55);
    expect(body.errors![0]!.extensions).toMatchObject({
      status: 422,
      type: 'FULL',
      orderItems: ['1'],
    });
  });

  // Each setting is wrong in one respect. The query afterwards must still succeed, which shows
  // that no part of a refused setting was applied.
  test.each([
    { faults: { getThings: { kind: 'odd' } } },
    { faults: { getThings: { kind: 'none', delay: 'long' } } },
    { faults: { getThings: { kind: 'error', extensions: { status: 7 } } } },
    { identityFailure: 200 },
    { unknown: true },
  ])('%j is refused and changes nothing', async (setting) => {
    expect((await post('/control', JSON.stringify(setting))).status).toBe(400);
    expect((await ask(query)).status).toBe(200);
  });

  test('tests read what was sent', async () => {
    await ask(query, {}, { 'app-country': 'FR' });
    const sent = (await (
      await fetch(`${running.origin}/control/requests?operation=getThings`)
    ).json()) as any[];
    // Matches in part: the entry may hold further headers and fields. The status is in it too, so
    // it describes the answer as well as the request.
    expect(sent[0]).toMatchObject({
      operation: 'getThings',
      headers: { 'app-country': 'FR' },
      status: 200,
    });
  });
});

test('a receipt keeps its photo, and nobody else gets it', async () => {
  const query = `mutation createReceipt($file: Upload, $price: MoneyInput!, $at: DateTime!) {
    createReceiptV2(storeName: "Rilo", receiptDate: $at, file: $file, totalPrice: $price, createdAt: $at) {
      isFileUploadSuccessful receipt { id fileInfo { url name type } }
    }
  }`;
  const variables = {
    file: null,
    price: { amount: 12.5, currency: 'EUR' },
    at: '2026-03-02T10:15:30.900Z',
  };
  // The form follows the GraphQL multipart convention: operations, then map, then the files. The
  // map puts part 0 at variables.file, which is null in the JSON until then.
  const form = new FormData();
  form.append('operations', JSON.stringify({ query, variables }));
  form.append('map', '{"0":["variables.file"]}');
  form.append('0', new Blob(['a photo'], { type: 'image/jpeg' }), 'ticket.jpg');
  const answer = (await (await post('/graphql', form, await bearer(0))).json()) as Answer;
  const { fileInfo } = answer.data.createReceiptV2.receipt;
  expect(fileInfo).toMatchObject({ name: 'ticket.jpg', type: 'image/jpeg' });
  expect(await (await fetch(fileInfo.url, { headers: await bearer(0) })).text()).toBe('a photo');
  // Another customer gets 404, as if the photo did not exist, while a request without a token gets
  // 401.
  expect((await fetch(fileInfo.url, { headers: await bearer(1) })).status).toBe(404);
  expect((await fetch(fileInfo.url)).status).toBe(401);
});

test('starting afresh brings the seeds back', async () => {
  const headers = await bearer(0);
  const count = async () =>
    (await ask('{ lists { pageInfo { total } } }', {}, headers)).body.data.lists.pageInfo.total;
  // Counted instead of written down, so the test holds when the number of seeded lists changes.
  // The count after the deletion proves that there was something to bring back. The same token is
  // used throughout, so it has to outlive the reset.
  const before = await count();
  await ask('mutation { deleteList(id: "list-week") { id } }', {}, headers);
  expect(await count()).toBe(before - 1);
  await post('/control/reset', '{}');
  expect(await count()).toBe(before);
});
