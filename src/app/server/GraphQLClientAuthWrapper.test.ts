/** @jest-environment node */
import { Tracing } from '@/identity/tracing/tracing';
import { GraphQLClientAuthWrapper, type Session } from './GraphQLClientAuthWrapper';
import { UploadFile } from './uploadFile';

const QUERY = 'query getLists($id: String) {\n  lists(id: $id)\n}';

/**
 * A request as the server would see it, with the time on the faked clock at which it left.
 */
type Sent = { at: number; headers: Record<string, string>; body: unknown };

let sent: Sent[];
/**
 * Decides the reply to each request. A test replaces it to refuse by token, to change the session
 * while a request is under way, or to throw as a dropped connection does.
 */
let answer: (request: Sent) => { status: number; body?: unknown };
let traced: jest.SpyInstance;

const data = { status: 200, body: { data: { lists: 1 } } };
/**
 * The type ends up where the client looks for it to tell a bot protection error from a plain 403.
 */
const refusal = (status: number, type?: string) => ({
  status,
  body: { errors: [{ message: 'No', extensions: { type } }] },
});

beforeEach(() => {
  jest.useFakeTimers();
  sent = [];
  answer = () => data;
  traced = jest.spyOn(Tracing, 'traceException').mockResolvedValue(undefined);
  // Kept from before the spy takes its place, because picked files are read from data: addresses
  // with the real fetch. Taken afterwards, it would call the spy again without end.
  const readFile = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    if (String(url).startsWith('data:')) return readFile(url);
    // The headers are copied, so that what a later attempt sets can't alter the record of this
    // one.
    const request = {
      at: Date.now(),
      headers: { ...(options?.headers as Record<string, string>) },
      body: options?.body,
    };
    // Recorded before the answer is made, so that a request whose answer throws counts as sent
    // too.
    sent.push(request);
    const { status, body } = answer(request);
    return new Response(typeof body === 'string' ? body : JSON.stringify(body), { status });
  });
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** A customer whose n-th refresh gives the token "token n", every caller sharing the one under way. */
function createCustomer({ isExpired = false, hasPrevious = false } = {}) {
  // The session below reads this object at each call, so a test can change the token or the
  // customer halfway through a request.
  const state = { token: 'token 0' as string | null, customer: 'Emma', isExpired, hasPrevious };
  let inFlight: Promise<void> | undefined;
  // The mock counts a call before it runs this, so the first refresh gives "token 1". Clearing
  // inFlight at the end lets the next refused token start a refresh of its own.
  const finish = async (usePreviousPolicy?: boolean) => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    state.token = `token ${identityProvider.mock.calls.length}`;
    state.isExpired = false;
    // The earlier session can be used once; if this stayed true, a client that is refused each
    // time would begin a new series without end.
    if (usePreviousPolicy) state.hasPrevious = false;
    inFlight = undefined;
  };
  const identityProvider = jest.fn(finish);
  // With the token gone isLoggedIn turns false, and a later 401 is no longer a reason to refresh.
  const logout = jest.fn(() => void (state.token = null));
  const session: Session = {
    getAccessToken: () => state.token,
    getCustomer: () => state.customer,
    isLoggedIn: () => state.token !== null,
    needsRefresh: () => state.isExpired,
    hasPreviousPolicy: () => state.hasPrevious,
    refresh: (options) => (inFlight ??= identityProvider(options?.usePreviousPolicy)),
    logout,
  };
  return { state, session, identityProvider, logout };
}

function createClient(session: Session, { isImpervaReachable = true } = {}) {
  const refreshImpervaToken = jest.fn(async () => 'not a bot');
  const client = new GraphQLClientAuthWrapper({
    endpoint: 'https://server/graphql',
    headers: { accept: 'application/json' },
    session,
    refreshImpervaToken,
    isImpervaReachable,
  });
  const request = () => client.request(QUERY, {}, { 'x-transaction-id': 'one' });
  return { client, request, refreshImpervaToken };
}

/**
 * allSettled takes hold of the requests before the clock moves, so a rejection on the way isn't
 * reported as unhandled. The timers then run until none are left, including those that retries
 * add.
 */
const settle = async <Result>(requests: Promise<Result>[]) => {
  const settled = Promise.allSettled(requests);
  await jest.runAllTimersAsync();
  return settled;
};

/**
 * After slice(1) the index points at the request before: the first pause is the second request's
 * time less the first's.
 */
const pausesBetween = (requests: Sent[]) =>
  requests.slice(1).map(({ at }, index) => at - requests[index]!.at);

// Each request sees the expired token before it is sent and asks for a refresh. The calls join the
// one under way, so nothing leaves with "token 0".
test('ten requests with an expired token cause one refresh, and all go with the new one', async () => {
  const { session, identityProvider } = createCustomer({ isExpired: true });
  const { request } = createClient(session);
  const answers = await settle(Array.from({ length: 10 }, request));
  expect(answers.every(({ status }) => status === 'fulfilled')).toBe(true);
  expect(identityProvider).toHaveBeenCalledTimes(1);
  expect(sent.map(({ headers }) => headers.authorization)).toEqual(
    Array.from({ length: 10 }, () => 'Bearer token 1'),
  );
  expect(sent[0]?.headers['X-D-Token']).toBe('not a bot');
});

test('ten requests that are refused one after the other renew their token once', async () => {
  const { session, identityProvider } = createCustomer();
  const { client } = createClient(session);
  // Taken before it is replaced below, so that the slower version can wrap the one that records
  // and answers.
  const answerAtOnce = jest.mocked(globalThis.fetch).getMockImplementation()!;
  answer = ({ headers }) => (headers.authorization === 'Bearer token 0' ? refusal(401) : data);
  jest.mocked(globalThis.fetch).mockImplementation(async (url, options) => {
    // Read before the request is recorded: the first answer comes at once, the second after 150
    // ms, the third after 300. The refresh takes 100 ms, so the later refusals come in when the
    // token is already new. They must notice that it differs from the one they were sent with, or
    // each would refresh again.
    const pause = 150 * sent.length;
    const response = await answerAtOnce(url, options);
    await new Promise((resolve) => setTimeout(resolve, pause));
    return response;
  });
  const answers = await settle(Array.from({ length: 10 }, () => client.request(QUERY)));
  expect(answers.every(({ status }) => status === 'fulfilled')).toBe(true);
  expect(identityProvider).toHaveBeenCalledTimes(1);
});

test('what one customer has asked for is never sent as another, who signs in before it is repeated', async () => {
  const { session, state } = createCustomer();
  answer = () => {
    // Jonas signs in while Emma's request is under way. The changed token looks renewed, so the
    // client goes on to repeat the request, and the comparison of customers stops it before it is
    // sent.
    Object.assign(state, { token: 'of Jonas', customer: 'Jonas' });
    return refusal(401);
  };
  const [result] = await settle([createClient(session).request()]);
  expect(result).toMatchObject({ reason: new TypeError('Network request failed') });
  expect(sent.map(({ headers }) => headers.authorization)).toEqual(['Bearer token 0']);
});

// "token 0" and "token 1" are refused and "token 2" is accepted, which makes three sends. The
// refresh runs within the pause of 500 ms and doesn't lengthen it.
test('a refused token is renewed and the request sent again as the same transaction', async () => {
  const { session } = createCustomer();
  answer = ({ headers }) => (headers.authorization === 'Bearer token 2' ? data : refusal(401));
  const { request } = createClient(session);
  expect(await settle([request()])).toMatchObject([{ value: { lists: 1 } }]);
  expect(sent.map(({ headers }) => headers['x-transaction-id'])).toEqual(['one', 'one', 'one']);
  expect(Math.min(...pausesBetween(sent))).toBeGreaterThanOrEqual(500);
});

// One send and three retries, with a refresh before each retry. The customer is signed out because
// tokens fresh from the identity provider were refused as well.
test('the fourth refusal signs the customer out and leaves the error to the caller', async () => {
  const { session, identityProvider, logout } = createCustomer();
  answer = () => refusal(401);
  const { request } = createClient(session);
  expect(await settle([request()])).toMatchObject([{ reason: { response: { status: 401 } } }]);
  expect(sent).toHaveLength(4);
  expect(identityProvider).toHaveBeenCalledTimes(3);
  expect(Math.min(...pausesBetween(sent))).toBeGreaterThanOrEqual(500);
  expect(logout).toHaveBeenCalledTimes(1);
  expect(traced.mock.calls).toEqual([[new Error('Received an Unauthorized Error 3 times')]]);
});

test('the session from before a step-up gets a second series, once', async () => {
  const { session, identityProvider, logout } = createCustomer({ hasPrevious: true });
  answer = () => refusal(401);
  const { request } = createClient(session);
  await settle([request()]);
  // Two series of four. The refresh with the earlier session sets the count back to zero, and as
  // that session is then used up, the second series ends in the logout.
  expect(sent).toHaveLength(8);
  expect(identityProvider.mock.calls.filter(([usePrevious]) => usePrevious)).toHaveLength(1);
  expect(logout).toHaveBeenCalledTimes(1);
});

test('a protection error renews the anti-bot token and signs nobody out', async () => {
  const { session, identityProvider, logout } = createCustomer();
  answer = () => refusal(403, '/problem/bot-protection/challenge');
  const { request, refreshImpervaToken } = createClient(session);
  expect(await settle([request()])).toMatchObject([{ reason: { response: { status: 403 } } }]);
  expect(sent).toHaveLength(4);
  // Each of the four sends asks for a token, and each of the three retries renews it once more
  // beforehand.
  expect(refreshImpervaToken).toHaveBeenCalledTimes(4 + 3);
  expect([identityProvider, logout].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
});

test('while the identity provider is away nobody is signed out, and one failed refresh is reported', async () => {
  const { session, logout } = createCustomer();
  const failure = new Error('The identity provider is away');
  // Each of the three retries fails to refresh and goes out with the old token. Only the last
  // failure is reported, and as no fresh token was ever refused, the session stays.
  session.refresh = () => Promise.reject(failure);
  answer = () => refusal(401);
  await settle([createClient(session).request()]);
  expect(traced.mock.calls).toEqual([[failure]]);
  expect(logout).not.toHaveBeenCalled();
});

// Four failures that a new token wouldn't mend: nobody is signed in, the 403 has no protection
// type, or the status is neither 401 nor 403. The page shows that an answer that isn't JSON still
// reaches the caller with its status.
test.each([
  ['a 401 while signed out', refusal(401), true],
  ['a plain 403', refusal(403, '/problem/forbidden'), false],
  ['a 500 with a page in place of an answer', { status: 500, body: '<html>' }, false],
  ['an error inside a good answer', refusal(200), false],
])('%s is sent once', async (_name, given, isSignedOut) => {
  const { session, state } = createCustomer();
  if (isSignedOut) state.token = null;
  answer = () => given;
  const [result] = await settle([createClient(session).request()]);
  expect(result).toMatchObject({ reason: { response: { status: given.status } } });
  expect(sent).toHaveLength(1);
  if (isSignedOut) expect(sent[0]?.headers.authorization).toBe('Bearer null');
});

// An error thrown by fetch holds no answer of the server, so the client can't know whether the
// request was carried out, and passes the error on.
test('a dropped connection is never retried and reaches the caller as it is', async () => {
  const dropped = new TypeError('Network request failed');
  answer = () => {
    throw dropped;
  };
  const { session } = createCustomer();
  expect(await settle([createClient(session).request()])).toEqual([
    { status: 'rejected', reason: dropped },
  ]);
  expect(sent).toHaveLength(1);
});

test('a connection that has died counts as dropped after a minute', async () => {
  // This connection gives no answer and ends only when the client aborts it through the signal.
  jest.mocked(globalThis.fetch).mockImplementation(
    (_url, options) =>
      new Promise((_resolve, reject) => {
        const { signal } = options!;
        signal!.addEventListener('abort', () => reject(signal!.reason));
      }),
  );
  const request = createClient(createCustomer().session).request();
  // The expectation is attached before the clock moves, or the rejection would come while nobody
  // handles it.
  const failure = expect(request).rejects.toThrow(new TypeError('Network request failed'));
  await jest.advanceTimersByTimeAsync(60_000);
  await failure;
});

test('nobody waits for an anti-bot service that is out of reach, but it is asked', async () => {
  const { session } = createCustomer();
  const { request, refreshImpervaToken } = createClient(session, { isImpervaReachable: false });
  // A promise that stays open: if the client waited for the token, the request below would not
  // finish and the test would time out.
  refreshImpervaToken.mockReturnValue(new Promise(() => {}));
  await request();
  expect(refreshImpervaToken).toHaveBeenCalledTimes(1);
  expect(sent[0]?.headers['X-D-Token']).toBe('');
});

test('what the customer typed stays out of the error', async () => {
  answer = () => refusal(400);
  const { client } = createClient(createCustomer().session);
  // The 400 isn't retried, so no timers have to run. The catch turns the rejection into a value
  // that can be searched.
  const failure: unknown = await client.request(QUERY, { id: 'secret' }).catch((error) => error);
  // Both forms are searched, because the message and the fields of an error can each end up in a
  // log.
  expect(`${String(failure)}${JSON.stringify(failure)}`).not.toContain('secret');
});

test('a picked file travels as a part of its own', async () => {
  const { client } = createClient(createCustomer().session);
  // The data: address lets the real fetch supply the content, with no file on disk.
  const file = new UploadFile({ uri: 'data:text/plain,hello', name: 'a.txt', type: 'text/plain' });
  await client.request({ document: QUERY, variables: { input: { files: [file], id: '5' } } });
  const form = sent[0]?.body as FormData & { get(name: string): File };
  // In the operations the file's place holds null; the map below says that part 0 belongs there.
  expect(JSON.parse(String(form.get('operations')))).toEqual({
    query: QUERY,
    operationName: 'getLists',
    variables: { input: { files: [null], id: '5' } },
  });
  expect(JSON.parse(String(form.get('map')))).toEqual({ 0: ['variables.input.files.0'] });
  expect(form.get('0')).toMatchObject({ name: 'a.txt', type: 'text/plain' });
  // fetch has to set this header itself, since it adds the boundary between the parts. One set by
  // hand would lack it, and the server couldn't split the body.
  expect(sent[0]?.headers).not.toHaveProperty('content-type');
});

test('an operation without a prepared document is refused', async () => {
  const { client } = createClient(createCustomer().session);
  // An object without a document counts as the document itself. It is refused before anything is
  // sent, with the command that prepares it in the message.
  await expect(client.request({} as string)).rejects.toThrow(/npm run generate/);
  expect(sent).toHaveLength(0);
});
