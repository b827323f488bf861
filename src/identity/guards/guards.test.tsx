/*
 * Renders the real guards inside a real stack navigator and checks whether the content, the
 * restriction or another screen can be seen. State comes in through the stores, the replaced
 * customer hooks and a copy of env, which beforeEach puts back to a registered customer without
 * any restriction. A test changes that state first, then calls open, which renders, navigates and
 * lets the timers run. Only after that do the expectations hold.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  useNavigation,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentType, PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { env } from '@/app/buildSettings';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { useStore } from '@/app/store/useStore';
import { HOME_NAVIGATOR } from '@/navigation/routes';
import { B2CPolicy } from '../provider/policies';
import { type AuthState, INITIAL_AUTH_STATE } from '../session/authState';
import { type CustomerHooks, provideCustomerHooks } from '../session/customerHooks';
import { useEncryptedStore } from '../session/useEncryptedStore';
import type { GuardProps } from './CustomGuard';
import { LimitedUserGuard } from './LimitedUserGuard';
import { StepUpGuard } from './StepUpGuard';
import { UnauthorizedGuard } from './UnauthorizedGuard';
import { UnconfirmedGuard } from './UnconfirmedGuard';

// The settings are copied so that a test can change canDebug on an ordinary object; beforeEach
// sets it back to false.
jest.mock('@/app/buildSettings', () => {
  const { env: built } = jest.requireActual('@/app/buildSettings');
  return { env: { ...built } };
});
// No request leaves the test: each one resolves to an empty object. Object, called as a function,
// hands a given object back unchanged, so withDefaultHeaders adds nothing.
jest.mock('@/app/server/useGraphQLClient', () => ({
  useGraphQLClient: () => ({
    graphQLClient: { request: async () => ({}) },
    withDefaultHeaders: Object,
  }),
}));

const REGISTERED: Partial<AuthState> = {
  policy: B2CPolicy.SignIn,
  unregistered: false,
  accessToken: 'access',
  refreshToken: 'refresh',
};

const emailStatus = (isVerificationPending: boolean): Partial<CustomerHooks> => ({
  useEmailStatus: () => ({ isVerificationPending, refetch: async () => undefined }),
});
/**
 * Derived from the hook itself, so a state that the hook can't answer with doesn't compile here.
 */
type Code = ReturnType<CustomerHooks['useYeltoQRCodeData']>['answer'];
const loyaltyCode = (answer: Code) => ({ useYeltoQRCodeData: () => ({ answer }) });
/**
 * LimitedUserGuard only asks whether there is a date: null lets the customer in, while '2027' is a
 * non-empty text and restricts. It is not compared with today.
 */
const validUntil = (date: string | null): Code => ({
  is: 'some',
  value: { qrCode: { validUntil: date } },
});

const Stack = createStackNavigator();
/**
 * Lets a test navigate from outside the component tree, as a notification would.
 */
const container = createNavigationContainerRef<Record<string, undefined>>();

function Previous() {
  const navigation = useNavigation<{ navigate: (name: string) => void }>();
  return <Text onPress={() => navigation.navigate('guarded')}>previous screen</Text>;
}

type Guard = ComponentType<PropsWithChildren<Pick<GuardProps, 'title' | 'description'>>>;

/** Shows a guarded screen, after another one or as the first of its stack. */
async function open(Guard: Guard, isFirst = false, props: Partial<GuardProps> = {}) {
  // The extra props come last, so a test can add onClose or replace the title.
  const Guarded = () => (
    <Guard title="Restricted" description="Why" {...props}>
      <Text>secret</Text>
    </Guard>
  );
  render(
    <QueryClientProvider client={UNSAFE_QUERY_CLIENT_REF}>
      <NavigationContainer ref={container}>
        <Stack.Navigator initialRouteName={isFirst ? 'guarded' : 'previous'}>
          <Stack.Screen name="previous" component={Previous} />
          <Stack.Screen name="guarded" component={Guarded} />
          <Stack.Screen name={HOME_NAVIGATOR}>{() => <Text>home</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  // Pressing the text puts 'guarded' on top of 'previous', which gives the guard a way back. With
  // isFirst this step is left out and the stack holds one screen.
  if (!isFirst) fireEvent.click(screen.getByText('previous screen'));
  await settle();
}

/**
 * The async form also lets promises settle between timers, and act applies the resulting renders
 * before the next expectation.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const isOpen = () => screen.queryByText('secret') !== null;

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(env, { canDebug: false });
  // REGISTERED is spread last and wins over the initial state. Tests that need somebody signed out
  // set INITIAL_AUTH_STATE again afterwards.
  useEncryptedStore.setState({ ...INITIAL_AUTH_STATE, ...REGISTERED });
  useStore.setState({ modalQueue: [] });
  provideCustomerHooks({ ...emailStatus(false), ...loyaltyCode({ is: 'none' }) });
});
afterEach(() => jest.useRealTimers());

type Case = [string, Guard, () => void, boolean];

// The last column says whether the content may be seen. The function before it changes the state
// that beforeEach has set up. The second factor in the last row expires 60 seconds ahead, so the
// one second that settle lets pass leaves it fresh.
it.each<Case>([
  ['a customer', UnauthorizedGuard, () => {}, true],
  [
    'somebody who is signed out',
    UnauthorizedGuard,
    () => useEncryptedStore.setState(INITIAL_AUTH_STATE),
    false,
  ],
  [
    'somebody who tries the app',
    UnauthorizedGuard,
    () => useEncryptedStore.setState({ unregistered: true }),
    false,
  ],
  ['a confirmed address', UnconfirmedGuard, () => {}, true],
  ['an open confirmation', UnconfirmedGuard, () => provideCustomerHooks(emailStatus(true)), false],
  [
    'a lasting card',
    LimitedUserGuard,
    () => provideCustomerHooks(loyaltyCode(validUntil(null))),
    true,
  ],
  [
    'a temporary card',
    LimitedUserGuard,
    () => provideCustomerHooks(loyaltyCode(validUntil('2027'))),
    false,
  ],
  [
    'a temporary card, for a developer',
    LimitedUserGuard,
    () => {
      Object.assign(env, { canDebug: true });
      provideCustomerHooks(loyaltyCode(validUntil('2027')));
    },
    true,
  ],
  ['no second factor', StepUpGuard, () => {}, false],
  [
    'a fresh second factor',
    StepUpGuard,
    () =>
      useEncryptedStore.setState({
        stepUpAmr: 'mfa',
        stepUpAmrExpirationDate: new Date(Date.now() + 60_000).toISOString(),
      }),
    true,
  ],
])('%s: %p', async (_, Guard, prepare, lets) => {
  // Has to come before open, so that the guard meets the changed state on its first render.
  prepare();
  await open(Guard);
  expect(isOpen()).toBe(lets);
  // Content and restriction must exclude each other: for 'a temporary card' lets is false, so the
  // content has to be missing and the title has to be there.
  expect(screen.queryByText('Restricted') === null).toBe(lets);
});

const close = async () => {
  fireEvent.click(screen.getByRole('button', { name: 'Global.CloseModal' }));
  await settle();
};

describe('closing a guard', () => {
  // Runs after the outer beforeEach and so undoes its registered customer.
  beforeEach(() => useEncryptedStore.setState(INITIAL_AUTH_STATE));

  it('leads back to where the customer came from', async () => {
    await open(UnauthorizedGuard);
    await close();
    expect(screen.queryByText('Restricted')).toBeNull();
    expect(screen.getByText('previous screen')).toBeTruthy();
  });

  it('leads home when there is no way back', async () => {
    // With 'guarded' as the only route there is nothing to go back to, so closing has to end at
    // HOME_NAVIGATOR.
    await open(UnauthorizedGuard, true);
    await close();
    expect(screen.getByText('home')).toBeTruthy();
  });

  it('leaves the way to the caller who wants it', async () => {
    const onClose = jest.fn();
    await open(UnauthorizedGuard, false, { onClose });
    await close();
    expect(onClose).toHaveBeenCalledTimes(1);
  });
});

// JSON leaves functions out, so the second title reads {"is":"failed"} without its retry.
it.each<Code>([{ is: 'unknown' }, { is: 'failed', retry: () => undefined }])(
  'turns nobody away, and lets nobody in, while the loyalty code is %j',
  async (answer) => {
    provideCustomerHooks(loyaltyCode(answer));
    await open(LimitedUserGuard);
    // The previous screen must still be in the stack: waiting or failing may not send the customer
    // elsewhere.
    expect([isOpen(), screen.queryByText('previous screen') !== null]).toEqual([false, true]);
    expect(screen.queryByText('Restricted')).toBeNull();
  },
);

// The initial state has neither an account nor a second factor, so both guards restrict. The
// guarded screen stays in the stack below home and only loses the focus, so its restriction must
// vanish and then return on going back.
it.each([StepUpGuard, UnauthorizedGuard])(
  'covers no screen that comes above: %p',
  async (Guard) => {
    useEncryptedStore.setState(INITIAL_AUTH_STATE);
    await open(Guard);
    act(() => container.navigate(HOME_NAVIGATOR));
    await settle();
    expect(screen.queryByText('Restricted')).toBeNull();
    act(() => container.goBack());
    await settle();
    expect(screen.getByText('Restricted')).toBeTruthy();
  },
);
