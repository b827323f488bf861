import { storage } from '@/app/cache/cacheCopy';
import { atOnce } from '@/platform/steps';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { useStore } from '@/app/store/useStore';
import { B2CPolicy } from '../provider/policies';
import { AuthError } from './AuthError';
import { AuthService, type RefreshResult, type SignInResult } from './AuthService';
import { type AuthState, INITIAL_AUTH_STATE } from './authState';
import { isAccessTokenExpired, isStepUpAuthActive, shouldRefreshAccessToken } from './predicates';
import { useEncryptedStore } from './useEncryptedStore';

jest.mock('./AuthService', () => ({
  AuthService: Object.fromEntries(
    ['login', 'register', 'tryTheApp', 'stepUpAuth', 'refresh', 'revoke'].map((name) => [
      name,
      jest.fn(),
    ]),
  ),
}));

const service = jest.mocked(AuthService);
const session = () => useEncryptedStore.getState();

const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();
const soon = inSeconds(3600);

const tokenOf = (claims: object) => `e30.${btoa(JSON.stringify(claims))}.signature`;

const result = (name: string, claims: object = {}) => ({
  accessToken: tokenOf({ sub: 'emma', ecoid: 'ECO-1', name, ...claims }),
  accessTokenExpirationDate: soon,
  refreshToken: `${name}-refresh`,
});

const signIn = (name: string, claims?: object): SignInResult => ({
  ...result(name, claims),
  policy: B2CPolicy.SignIn,
});

const refreshed = (name: string, claims?: object): RefreshResult => ({
  ...result(name, claims),
  unregistered: false,
});

const stepUp = (name: string, claims?: object): SignInResult => ({
  ...result(name, { amr: 'mfa', amr_exp: Date.parse(soon) / 1000, ...claims }),
  policy: B2CPolicy.StepUpAuthentication,
});

/** A promise that the test settles when it likes. */
function later<Value>() {
  let give!: (value: Value) => void;
  let fail!: (error: unknown) => void;
  const promise = new Promise<Value>((resolve, reject) => {
    give = resolve;
    fail = reject;
  });
  return { promise, give, fail };
}

beforeEach(async () => {
  jest.resetAllMocks();
  service.revoke.mockResolvedValue();
  useEncryptedStore.setState(INITIAL_AUTH_STATE);
  service.login.mockResolvedValue(signIn('first'));
  await session().login();
});

describe('refresh', () => {
  it('happens once for ten callers, who all get its outcome', async () => {
    const answer = later<RefreshResult>();
    service.refresh.mockReturnValue(answer.promise);
    const callers = Array.from({ length: 10 }, () => session().refresh());
    answer.give(refreshed('second'));
    expect(new Set(await Promise.all(callers)).size).toBe(1);
    expect(service.refresh.mock.calls).toEqual([[B2CPolicy.SignIn, 'first-refresh']]);
    expect(session()).toMatchObject({ refreshToken: 'second-refresh', platformID: 'emma' });
  });

  it('does not bring back who has signed out meanwhile, and ends what it got', async () => {
    const answer = later<RefreshResult>();
    service.refresh.mockReturnValue(answer.promise);
    const running = session().refresh();
    session().logout();
    answer.give(refreshed('second'));
    await running;
    expect(session()).toMatchObject({ accessToken: null, refreshToken: null });
    expect(service.revoke).toHaveBeenLastCalledWith(
      B2CPolicy.SignIn,
      refreshed('second').accessToken,
      'second-refresh',
    );
  });

  it('keeps the session that a step-up has put aside meanwhile working', async () => {
    const answer = later<RefreshResult>();
    service.refresh.mockReturnValue(answer.promise);
    service.stepUpAuth.mockResolvedValue(stepUp('strong'));
    const running = session().refresh();
    await session().stepUpAuth();
    answer.give(refreshed('second'));
    await running;
    expect(session()).toMatchObject({
      refreshToken: 'strong-refresh',
      previousRefreshToken: 'second-refresh',
    });
  });

  it('keeps the old refresh token when the provider gives no new one', async () => {
    service.refresh.mockResolvedValue({ ...refreshed('second'), refreshToken: null });
    await session().refresh();
    expect(session().refreshToken).toBe('first-refresh');
  });

  it.each([
    [AuthError.REFRESH_ERROR_NO_INTERNET, true],
    [AuthError.REFRESH_ERROR_UNABLE_TO_REFRESH, true],
    [AuthError.REFRESH_ERROR_INVALID_GRANT, false],
  ])('after "%s" the customer stays signed in: %s', async (message, staysSignedIn) => {
    service.refresh.mockRejectedValue(new Error(message));
    await expect(session().refresh()).rejects.toThrow(message);
    expect(Boolean(session().accessToken)).toBe(staysSignedIn);
  });
});

describe('step-up', () => {
  beforeEach(async () => {
    service.stepUpAuth.mockResolvedValue(stepUp('strong'));
    await session().stepUpAuth();
  });

  it('counts until its second factor expires, then the session from before comes back', async () => {
    expect(isStepUpAuthActive(session())).toBe(true);
    useEncryptedStore.setState({ stepUpAmrExpirationDate: inSeconds(-1) });
    expect(isStepUpAuthActive(session())).toBe(false);

    service.refresh.mockResolvedValue(refreshed('second'));
    await session().refresh();
    expect(service.refresh.mock.calls).toEqual([[B2CPolicy.SignIn, 'first-refresh']]);
    expect(session()).toMatchObject({
      policy: B2CPolicy.SignIn,
      previousPolicy: null,
      previousRefreshToken: null,
      stepUpAmr: null,
    });
  });

  it('signs out when the session from before is refused too, with one refresh for all', async () => {
    service.refresh.mockRejectedValue(new Error(AuthError.REFRESH_ERROR_INVALID_GRANT));
    const callers = [session().refresh(), session().refresh()];
    await Promise.allSettled(callers);
    expect(service.refresh).toHaveBeenCalledTimes(2);
    expect(session().accessToken).toBeNull();
  });

  it('of somebody else changes nothing', async () => {
    service.stepUpAuth.mockResolvedValue(stepUp('foreign', { sub: 'hugo' }));
    expect(await session().stepUpAuth()).toBeNull();
    expect(session().refreshToken).toBe('strong-refresh');
  });

  it('leaves nothing behind for the next customer', async () => {
    service.login.mockResolvedValue(signIn('hugo', { sub: 'hugo' }));
    await session().login();
    expect(session()).toMatchObject({
      previousPolicy: null,
      previousAccessToken: null,
      previousRefreshToken: null,
      stepUpAmr: null,
    });
  });

  it('ends with the sign-out, together with the session from before', () => {
    session().logout();
    expect(service.revoke.mock.calls.map(([policy, , token]) => [policy, token])).toEqual([
      [B2CPolicy.StepUpAuthentication, 'strong-refresh'],
      [B2CPolicy.SignIn, 'first-refresh'],
    ]);
  });
});

it.each([
  ['a new customer', 'hugo', false],
  ['a new account of somebody who tried the app', 'emma', true],
])('%s finds nothing that was fetched before', async (_, sub, isTrial) => {
  useEncryptedStore.setState({ unregistered: isTrial });
  UNSAFE_QUERY_CLIENT_REF.setQueryData(['profile'], { name: 'Emma' });
  service.register.mockResolvedValue(signIn('new', { sub }));
  await session().register();
  expect(UNSAFE_QUERY_CLIENT_REF.getQueryData(['profile'])).toBeUndefined();
});

describe('sign-out', () => {
  it('leaves nothing of the customer’s payment on the device', () => {
    const { showSeamlessPayDeactivation } = useStore.getState();
    showSeamlessPayDeactivation('security removed');
    session().logout();
    expect(useStore.getState()).toMatchObject({
      isSeamlessPayDeactivated: false,
      seamlessPayDeactivatedReason: null,
    });
  });

  it('forgets the customer on the device', () => {
    UNSAFE_QUERY_CLIENT_REF.setQueryData(['profile'], { name: 'Emma' });
    atOnce(storage.setItem('REACT_QUERY_OFFLINE_CACHE', 'Emma'));
    useStore.getState().setAppLinkUrl('yeltomxs://sharedlist/yelto?code=7');
    const linksAtSignOut: unknown[] = [];
    const stop = useEncryptedStore.subscribe(() =>
      linksAtSignOut.push(useStore.getState().appLinkUrl),
    );
    session().logout();
    stop();
    // Another tab that hears of the sign-out first would write the link back.
    expect(linksAtSignOut[0]).toBeNull();
    expect(UNSAFE_QUERY_CLIENT_REF.getQueryData(['profile'])).toBeUndefined();
    expect(storage.getItem('REACT_QUERY_OFFLINE_CACHE')).toBeNull();
    expect(session()).toMatchObject(INITIAL_AUTH_STATE);
  });

  it.each([
    ['access', { refreshToken: null }],
    ['refresh', { accessToken: null }],
  ])('ends a session that has only its %s token left', (_, loss) => {
    useEncryptedStore.setState(loss);
    const { accessToken, refreshToken } = session();
    session().logout();
    expect(session()).toMatchObject(INITIAL_AUTH_STATE);
    expect(service.revoke.mock.calls).toEqual([[B2CPolicy.SignIn, accessToken, refreshToken]]);
  });

  it('keeps the identity of who tries the app, until the reset', async () => {
    const guest = { ...result('guest', { sub: 'guest' }), policy: B2CPolicy.SignUpUnregistered };
    service.tryTheApp.mockResolvedValue(guest);
    await session().tryTheApp();
    session().logout();
    await session().tryTheApp();
    expect(service.tryTheApp).toHaveBeenLastCalledWith('guest', undefined);
    session().reset();
    expect(session().platformID).toBeNull();
  });

  it('hides what the server told nobody from who tries the app again', async () => {
    const guest = { ...result('guest', { sub: 'guest' }), policy: B2CPolicy.SignUpUnregistered };
    service.tryTheApp.mockResolvedValue(guest);
    await session().tryTheApp();
    session().logout();
    UNSAFE_QUERY_CLIENT_REF.setQueryData(['offers'], 'for nobody');
    await session().tryTheApp();
    expect(UNSAFE_QUERY_CLIENT_REF.getQueryData(['offers'])).toBeUndefined();
  });
});

it('a sign-in that fails ends a customer’s session, but not a trial', async () => {
  service.login.mockResolvedValue(null);
  useEncryptedStore.setState({ unregistered: true });
  await session().login();
  expect(session().accessToken).not.toBeNull();
  useEncryptedStore.setState({ unregistered: false });
  await session().login();
  expect(session().accessToken).toBeNull();
});

it.each(['login', 'register', 'tryTheApp'] as const)(
  'an earlier %s that comes to nothing leaves alone who has signed in since',
  async (flow) => {
    session().logout();
    const answer = later<SignInResult | null>();
    service[flow].mockReturnValueOnce(answer.promise);
    const earlier = session()[flow]();
    await session().login();
    answer.give(null);
    await earlier;
    expect(session()).toMatchObject({ refreshToken: 'first-refresh', unregistered: false });
  },
);

it.each<[string, Partial<AuthState>, boolean, boolean]>([
  ['ends in 30 seconds', { accessTokenExpirationDate: inSeconds(30) }, false, true],
  ['ends in 90 seconds', { accessTokenExpirationDate: inSeconds(90) }, false, false],
  ['has no known end', { accessTokenExpirationDate: null }, true, true],
  ['has an unreadable end', { accessTokenExpirationDate: 'x' }, true, true],
  [
    'has ended, but cannot be renewed',
    { accessTokenExpirationDate: inSeconds(-9), refreshToken: null },
    false,
    false,
  ],
])('a token that %s', (_, change, isExpired, isDue) => {
  const state = { ...session(), ...change };
  expect([isAccessTokenExpired(state), shouldRefreshAccessToken(state)]).toEqual([
    isExpired,
    isDue,
  ]);
});
