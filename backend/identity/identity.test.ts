/** @jest-environment node */
import { createHash, randomBytes } from 'node:crypto';
import { changeControl, resetControl } from '../control/state.ts';
import { createHttpServer } from '../http/router.ts';
import { runForTests } from '../http/testServer.ts';
import { findCustomer, SEED_CUSTOMERS } from '../world/customers.ts';
import { routes } from './routes.ts';
import { issueTokenHint, verifyAccessToken } from './tokens.ts';

const TENANT = 'b7d4a1e9-2c6f-4d8b-a3e0-7f1c9b5d2e46';
const CLIENT = 'e1a7c5b3-9d2f-4e6a-8b4c-0d3f7a9e1c52';
/**
 * The return address that addressOf and exchange use by default. The two must agree, or the code
 * is refused.
 */
const APP = 'yeltomxsauth://oauth/redirect';
const emma = SEED_CUSTOMERS[0]!;

/**
 * The origin is read from this object inside the helpers, at the moment of each request, and not
 * while the file loads.
 */
const running = runForTests(createHttpServer(routes));

// The tests change the control state and freeze the clock; without this, a short token lifetime or
// a shifted time would leak into the next test.
afterEach(() => {
  resetControl();
  jest.restoreAllMocks();
});
/**
 * In base64url, 32 random bytes give 43 characters, the shortest verifier that PKCE allows.
 */
const verifier = randomBytes(32).toString('base64url');
/**
 * The sign-in sends this hash, and the exchange later sends the verifier itself, so the server can
 * compare the two.
 */
const challenge = createHash('sha256').update(verifier).digest('base64url');

/**
 * The changes are spread last, so a test can replace a default such as redirect_uri or add a
 * parameter such as my_email.
 */
const addressOf = (policy: string, changes: Record<string, string> = {}) =>
  `${running.origin}/${TENANT}/${policy}/oauth2/v2.0/authorize?${new URLSearchParams({
    client_id: CLIENT,
    response_type: 'code',
    redirect_uri: APP,
    code_challenge_method: 'S256',
    code_challenge: challenge,
    scope: 'openid offline_access',
    state: 'a state',
    ui_locales: 'en',
    ...changes,
  })}`;

/**
 * Redirects aren't followed, because the tests read the location header and the app's own scheme
 * is nothing fetch could open. With a form the request becomes a URL-encoded POST to the same
 * address.
 */
const open = (address: string, form?: Record<string, string>) =>
  fetch(address, {
    redirect: 'manual',
    ...(form && { method: 'POST', body: new URLSearchParams(form) }),
  });

/**
 * Without a location header the URL constructor throws, so a test that expected a return to the
 * app fails here when it gets a page.
 */
const returned = (response: Response) =>
  new URL(response.headers.get('location') ?? '').searchParams;

/**
 * Posts to an endpoint of the policy and parses the answer as JSON, whatever its status, so the
 * tests can look at errors in the same way as at tokens.
 */
const send = async (policy: string, endpoint: string, form: Record<string, string>) => {
  const response = await open(`${running.origin}/${TENANT}/${policy}/oauth2/v2.0/${endpoint}`, {
    client_id: CLIENT,
    ...form,
  });
  return {
    status: response.status,
    body: JSON.parse(await response.text()) as Record<string, string>,
  };
};

/**
 * The defaults fit what addressOf asked for; the changes let a test break one of them.
 */
const exchange = (policy: string, code: string, changes: Record<string, string> = {}) =>
  send(policy, 'token', {
    grant_type: 'authorization_code',
    redirect_uri: APP,
    code,
    code_verifier: verifier,
    ...changes,
  });

const refresh = (token: string, policy = 'B2C_1A_signin') =>
  send(policy, 'token', { grant_type: 'refresh_token', refresh_token: token });

/**
 * Posts the credentials straight to the authorize address, without opening the page first, and
 * returns the code for the exchange.
 */
async function signIn(parameters?: Record<string, string>): Promise<string> {
  const form = { email: emma.email!, password: emma.password! };
  const answer = await open(addressOf('B2C_1A_signin', parameters), form);
  // The state has to come back unchanged, since the app uses it to match the answer to its
  // request.
  expect(returned(answer).get('state')).toBe('a state');
  return returned(answer).get('code')!;
}

/** The code in the message that the page shows. */
const readCode = async (page: Response) => /data-code="(\d{6})"/.exec(await page.text())![1]!;

/**
 * An absent token becomes an empty one, which lets a test pass on a field that the answer may
 * lack.
 */
const claimsOf = (token = '') => verifyAccessToken(`Bearer ${token}`);

/**
 * Needs no form: opening the address already redirects with a code.
 */
async function tryTheApp(parameters: Record<string, string>) {
  const policy = 'B2C_1A_signup_unregistered';
  const code = returned(await open(addressOf(policy, parameters))).get('code')!;
  return claimsOf((await exchange(policy, code)).body.access_token);
}

describe('a sign-in', () => {
  it('ends in tokens that name the customer, and ends for good with the sign-out', async () => {
    const { body } = await exchange('B2C_1A_signin', await signIn());
    expect(await claimsOf(body.access_token)).toMatchObject({
      sub: emma.sub,
      ecoid: emma.ecoid,
      'mfa.enabled': false,
    });
    // A refresh token must not pass for an access token.
    expect(await claimsOf(body.refresh_token)).toBeNull();

    // The sign-out gets the access token only, yet the refresh token of the same sign-in has to
    // stop working too.
    await send('B2C_1A_signin', 'logout', { token: body.access_token! });
    expect(await claimsOf(body.access_token)).toBeNull();
    expect((await refresh(body.refresh_token!)).body.error).toBe('invalid_grant');
  });

  it('names the device it was given to, also after a refresh', async () => {
    const { body } = await exchange('B2C_1A_signin', await signIn({ my_deviceid: 'a phone' }));
    const renewed = await refresh(body.refresh_token!);
    // Checks the first token and the renewed one, because the refresh request doesn't mention the
    // device: the server must have kept it from the sign-in.
    for (const token of [body.access_token, renewed.body.access_token]) {
      expect(await claimsOf(token)).toMatchObject({ my_deviceid: 'a phone' });
    }
  });

  it('keeps the customer on the page after a wrong password', async () => {
    const answer = await open(addressOf('B2C_1A_signin'), { email: emma.email!, password: 'x' });
    // Status 200 means that the page is shown again; a successful sign-in answers with a redirect.
    expect(answer.status).toBe(200);
    expect(await answer.text()).toContain('role="alert"');
  });

  it.each([
    ['another verifier', { code_verifier: 'x'.repeat(43) }],
    ['another return address', { redirect_uri: 'http://localhost/sign-in-return.html' }],
  ])('gives no tokens for %s, nor for the same code afterwards', async (_, changes) => {
    const code = await signIn();
    // The failed attempt must use the code up, so the second exchange is refused although its
    // values are right.
    expect((await exchange('B2C_1A_signin', code, changes)).body.error).toBe('invalid_grant');
    expect((await exchange('B2C_1A_signin', code)).body.error).toBe('invalid_grant');
  });
});

describe('a refresh', () => {
  it('replaces the refresh token: the old one is for a lost answer, and ends the sign-in when it comes later', async () => {
    const first = (await exchange('B2C_1A_signin', await signIn())).body;
    const second = (await refresh(first.refresh_token!)).body;
    expect(await claimsOf(second.access_token)).not.toBeNull();
    // A second use right away still succeeds, for an app that lost the first answer.
    expect((await refresh(first.refresh_token!)).status).toBe(200);

    // At 31 seconds the old token has to be past its period of grace. The server runs in this
    // process, so the mocked clock applies to it as well.
    const later = Date.now() + 31_000;
    jest.spyOn(Date, 'now').mockReturnValue(later);
    const again = await refresh(first.refresh_token!);
    expect(again).toMatchObject({ status: 400, body: { error: 'invalid_grant' } });
    expect(again.body.error_description).toContain('AADB2C90080');
    // The late use of the old token ends the whole sign-in, so even the newer refresh token is
    // refused.
    expect((await refresh(second.refresh_token!)).body.error).toBe('invalid_grant');
  });

  it('can be made to fail, and its tokens to last a second', async () => {
    changeControl({ tokenLifetime: 1 });
    const { body } = await exchange('B2C_1A_signin', await signIn());
    expect(body.expires_in).toBe(1);
    // Waits in real time, 100 milliseconds longer than the token's lifetime of one second.
    await new Promise((resolve) => setTimeout(resolve, 1100));
    expect(await claimsOf(body.access_token)).toBeNull();

    changeControl({ identityFailure: 503 });
    const form = new URLSearchParams({ grant_type: 'refresh_token' });
    const address = `${running.origin}/${TENANT}/B2C_1A_signin/oauth2/v2.0/token`;
    // Uses fetch directly and looks at the status alone, as send would try to parse the body. The
    // form can do without a token, because the failure is forced.
    expect((await fetch(address, { method: 'POST', body: form })).status).toBe(503);
    changeControl({ identityFailure: null });
    // A failure of the server must not cost the app its refresh token.
    expect((await refresh(body.refresh_token!)).status).toBe(200);
  });
});

describe('the return address', () => {
  // The refused addresses each differ from an allowed one in a way that a loose comparison could
  // miss: another policy's address, an extra path, localhost as the start of a longer host name or
  // as the user name before the @, and an added query.
  it.each([
    ['B2C_1A_signin', APP, 200],
    ['B2C_1A_signin', 'http://localhost:8081/sign-in-return.html', 200],
    ['B2C_1A_password_change', 'yeltomxs://oauth/password_edit_success', 200],
    ['B2C_1A_signin', 'yeltomxs://oauth/password_edit_success', 400],
    ['B2C_1A_signin', `${APP}/more`, 400],
    ['B2C_1A_signin', 'https://example.com/sign-in-return.html', 400],
    ['B2C_1A_signin', 'http://localhost.example.com/sign-in-return.html', 400],
    ['B2C_1A_signin', 'http://localhost@example.com/sign-in-return.html', 400],
    ['B2C_1A_signin', 'http://localhost:8081/sign-in-return.html?next=//example.com', 400],
    ['B2C_1A_signin', 'javascript:alert(1)', 400],
  ])('%s → %s: %i', async (policy, address, status) => {
    const answer = await open(addressOf(policy, { redirect_uri: address }));
    expect(answer.status).toBe(status);
  });
});

describe('trying the app', () => {
  it('makes the same person again when the app names them, but never a registered customer', async () => {
    const first = await tryTheApp({});
    expect(first).toMatchObject({ ecoid: null, amr: null });
    // The identity of an unregistered customer is enough to return as the same person.
    expect((await tryTheApp({ my_platformid: first!.sub }))?.sub).toBe(first!.sub);
    // Naming a registered customer gives a new person instead, because this flow never asks for a
    // password.
    expect((await tryTheApp({ my_platformid: emma.sub }))?.sub).not.toBe(emma.sub);
  });
});

describe('the second factor', () => {
  const renard = SEED_CUSTOMERS.find((customer) => customer.mfaEnabled)!;

  it('is confirmed with the code that was sent, for the customer whom the back end names', async () => {
    const policy = 'B2C_1A_stepup_hinted';
    const address = addressOf(policy, { id_token_hint: await issueTokenHint(renard) });
    const code = await readCode(await open(address));
    // Picks a code that is certain to differ from the right one, which could itself be 000000.
    const wrong = code === '000000' ? '111111' : '000000';
    expect((await open(address, { step: 'code', code: wrong })).status).toBe(200);
    // Somebody else's phone can't be slipped in.
    await open(address, { step: 'phone', phone: '+32470999999' });

    // The first code still works after one wrong attempt and after the posted number, so neither
    // has replaced the message.
    const grant = returned(await open(address, { step: 'code', code })).get('code')!;
    const claims = await claimsOf((await exchange(policy, grant)).body.access_token);
    expect(claims).toMatchObject({ sub: renard.sub, amr: 'mfa', 'mfa.enabled': true });
    // The claim is in seconds and Date.now in milliseconds, hence the factor of 1000.
    expect(claims!.amr_exp! * 1000).toBeGreaterThan(Date.now());
    expect(findCustomer(renard.sub)?.phone).toBe(renard.phone);
  });

  it('asks for a new code after five wrong ones', async () => {
    const address = addressOf('B2C_1A_stepup_hinted', {
      id_token_hint: await issueTokenHint(renard),
    });
    const code = await readCode(await open(address));
    const wrong = { step: 'code', code: code === '000000' ? '111111' : '000000' };
    let page = await open(address, wrong);
    // With the attempt above this makes five wrong codes; the page that answers the fifth must
    // already show a new one.
    for (let attempt = 2; attempt <= 5; attempt += 1) page = await open(address, wrong);
    expect(await readCode(page)).not.toBe(code);
    // A page instead of a redirect shows that the replaced code no longer counts.
    expect((await open(address, { step: 'code', code })).status).toBe(200);
  });

  it.each(['', 'made up'])(
    'is refused to the app without a true hint (%p)',
    async (id_token_hint) => {
      const answer = await open(addressOf('B2C_1A_stepup_hinted', { id_token_hint }));
      // The refusal goes back to the app as an error in the return address, not as a page.
      expect(returned(answer).get('error')).toBe('invalid_request');
    },
  );

  it('is set up after the password, and returns to the app', async () => {
    const address = addressOf('B2C_1A_profileEdit_phoneNumber', {
      redirect_uri: 'yeltomxs://oauth/setup_mfa_success',
      code_challenge: createHash('sha256').update('thrown away').digest('base64'),
      my_email: emma.email!,
    });
    const asked = await open(address, { email: emma.email!, password: emma.password! });
    // The proof is read from the hidden field, as a browser would post it, and has to go along
    // with both following steps.
    const proof = /name="proof" value="([^"]+)"/.exec(await asked.text())![1]!;
    const sent = await open(address, { step: 'phone', proof, phone: '0470 55 66 77' });
    const answer = await open(address, { step: 'code', proof, code: await readCode(sent) });
    expect(answer.headers.get('location')).toMatch(/^yeltomxs:\/\/oauth\/setup_mfa_success\?code=/);
    // The number was typed in its Belgian form and is stored in the international one.
    expect(findCustomer(emma.sub)).toMatchObject({ phone: '+32470556677', mfaEnabled: true });
  });
});

it('registers a customer once, who can then change the password', async () => {
  // The card number has the 12 digits that the registration requires and must end up with the new
  // customer.
  const signUp = addressOf('B2C_1A_signin', { userFlow: 'signup', cardNumber: '250099990001' });
  const filled = {
    firstName: 'Ine',
    lastName: '<b>',
    email: 'ine@example.com',
    password: 'Zomer2026',
  };
  const { body } = await exchange(
    'B2C_1A_signin',
    returned(await open(signUp, filled)).get('code')!,
  );
  const customer = findCustomer((await claimsOf(body.access_token))!.sub)!;
  expect(customer).toMatchObject({ registered: true, cardNumber: '250099990001' });
  // The stored password must not contain the typed one.
  expect(customer.password).not.toContain(filled.password);

  // The same form a second time finds the address taken and shows the page again. That page
  // repeats the last name, which shows whether the markup in it was escaped.
  const again = await (await open(signUp, filled)).text();
  expect(again).toContain('email-mistake');
  expect(again).not.toContain('<b>');

  const change = addressOf('B2C_1A_password_change', {
    redirect_uri: 'yeltomxs://oauth/password_edit_success',
    my_email: filled.email,
  });
  const passwords = { newPassword: 'Winter2027', repeatedPassword: 'Winter2027' };
  // A wrong current password keeps the customer on the page with status 200; the right one on the
  // next line redirects with 303.
  expect((await open(change, { ...passwords, password: 'wrong' })).status).toBe(200);
  expect((await open(change, { ...passwords, password: filled.password })).status).toBe(303);
  const signInAgain = { email: filled.email, password: 'Winter2027' };
  expect((await open(addressOf('B2C_1A_signin'), signInAgain)).status).toBe(303);
});
