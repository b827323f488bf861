/** @jest-environment node */
import { changeControl, resetControl } from '../../../backend/control/state';
import { createHttpServer } from '../../../backend/http/router';
import { runForTests } from '../../../backend/http/testServer';
import { routes } from '../../../backend/identity/routes';
import { SEED_CUSTOMERS } from '../../../backend/world/customers';
import { openSignInPage } from '@/platform/signInBrowser';
import { B2CService } from './B2CService';
import { authorize, refresh, revoke } from './openIdClient';
import { B2CPolicy } from './policies';

jest.mock('@/platform/signInBrowser', () => ({
  getReturnAddress: (phoneAddress: string) => phoneAddress,
  takeReturn: () => null,
  openSignInPage: jest.fn(),
}));
jest.mock('@/app/buildSettings', () => {
  const { env } = jest.requireActual('@/app/buildSettings');
  return { env: { ...env } };
});

const running = runForTests(createHttpServer(routes));

beforeAll(() => {
  const { createBuildSettings } = jest.requireActual('@/app/buildSettings');
  const settings = createBuildSettings({ localBackend: running.origin });
  Object.assign(jest.requireMock('@/app/buildSettings').env, settings);
});
afterEach(() => void resetControl());

/** What the customer does at the page; gives where the provider sends them. */
async function fillIn(address: string, fields: Record<string, string>) {
  const answer = await fetch(address, {
    method: 'POST',
    redirect: 'manual',
    body: new URLSearchParams(fields),
  });
  return answer.headers.get('location');
}

const { email, password } = SEED_CUSTOMERS[0]!;
const credentials = { email: email!, password: password! };
const config = () => B2CService.getPolicyConfig(B2CPolicy.SignIn);

describe('the client and the provider understand each other', () => {
  beforeEach(() => {
    jest.mocked(openSignInPage).mockImplementation(({ address }) => fillIn(address, credentials));
  });

  it('from the sign-in to the end of the session', async () => {
    const first = await authorize(config(), { name: 'login' });
    const second = await refresh(config(), first.refreshToken!);
    expect(Date.parse(second.accessTokenExpirationDate)).toBeGreaterThan(Date.now());
    await revoke(config(), second.accessToken);
    await expect(refresh(config(), second.refreshToken!)).rejects.toMatchObject({
      code: 'invalid_grant',
    });
  });

  it.each([
    ['an outage', 503],
    ['a dropped connection', 0],
  ])('%s is no refusal', async (_, identityFailure) => {
    const { refreshToken } = await authorize(config(), { name: 'login' });
    changeControl({ identityFailure });
    await expect(refresh(config(), refreshToken!)).rejects.toMatchObject({
      code: 'token_refresh_failed',
    });
  });

  it('an answer that breaks off is no refusal either, and nobody waits for its end', async () => {
    const { refreshToken } = await authorize(config(), { name: 'login' });
    jest.useFakeTimers();
    const stall = jest.spyOn(globalThis, 'fetch').mockImplementation(async (_address, request) => {
      const { signal } = request!;
      const body = new ReadableStream({
        start: (stream) => signal!.addEventListener('abort', () => stream.error(signal!.reason)),
      });
      return new Response(body);
    });
    const refreshing = refresh(config(), refreshToken!);
    const failure = expect(refreshing).rejects.toMatchObject({ code: 'token_refresh_failed' });
    await jest.advanceTimersByTimeAsync(30_000);
    await failure;
    stall.mockRestore();
    jest.useRealTimers();
  });

  it('the answer to another request is not taken', async () => {
    jest.mocked(openSignInPage).mockImplementation(async ({ address }) => {
      const returned = await fillIn(address, credentials);
      return returned!.replace(/state=[^&]+/, 'state=another');
    });
    await expect(authorize(config(), { name: 'login' })).rejects.toMatchObject({
      code: 'state_mismatch',
    });
  });
});

const parametersOf = (policy: B2CPolicy, parameters?: Record<string, string>) =>
  B2CService.getPolicyConfig(policy, parameters).additionalParameters;

describe('the requests', () => {
  it('carry what the policy needs, and the caller has the last word', () => {
    const trial = parametersOf(B2CPolicy.SignUpUnregistered);
    expect(trial.my_email).toMatch(/^[\da-f-]{36}@./);
    expect(trial).not.toHaveProperty('prompt');

    const signIn = parametersOf(B2CPolicy.SignIn);
    expect(signIn).toMatchObject({ prompt: 'login', my_regioncode: 'BE' });
    expect(signIn).not.toHaveProperty('my_email');
    expect(signIn).not.toHaveProperty('recaptcha_magic_token');
    expect(signIn.transactionId).not.toBe(trial.transactionId);
    expect(signIn.context).toBe(trial.context);

    expect(parametersOf(B2CPolicy.SignIn, { prompt: 'none' }).prompt).toBe('none');
  });

  it('follow the environment', () => {
    B2CService.rehydrate('SYST', 'fr');
    const { clientId, issuer, scopes, additionalParameters } = config();
    B2CService.rehydrate('Local', 'nl');
    expect(clientId).not.toBe(config().clientId);
    expect(issuer).toMatch(/B2C_1A_signin\/v2\.0$/);
    expect(scopes.at(-1)).toMatch(/^https:\/\/zedevodazavu\..*\/registered$/);
    expect(additionalParameters.ui_locales).toBe('fr');
  });

  it('for the password end at a link of the app', async () => {
    const { searchParams } = new URL(await B2CService.getEditPasswordURL('a+b@example.com'));
    expect(searchParams.get('redirect_uri')).toBe('yeltomxs://oauth/password_edit_success');
    expect(searchParams.get('my_email')).toBe('a+b@example.com');
    expect(searchParams.get('code_challenge')).toHaveLength(44);
  });
});
