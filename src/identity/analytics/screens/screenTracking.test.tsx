/*
 * Checks the page event that useNavigationTracking builds from a navigation state, the stores and
 * the customer hooks. Each test prepares those sources, then track renders the hook, reports one
 * screen and gives back the event that reached Analytics. Time is faked, because both the
 * customer's age and the longest wait for their number depend on it.
 */
import { onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { useA11yStore } from '@/app/device/useA11yStore';
import { GraphQLClientProvider } from '@/app/server/GraphQLClientProvider';
import { useStore } from '@/app/store/useStore';
import { provideCustomerHooks } from '../../session/customerHooks';
import { useEncryptedStore } from '../../session/useEncryptedStore';
import { Analytics } from '../analytics';
import { useNavigationTracking } from './useNavigationTracking';

const Cache = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={UNSAFE_QUERY_CLIENT_REF}>
    <GraphQLClientProvider language="nl">{children}</GraphQLClientProvider>
  </QueryClientProvider>
);

/**
 * Puts the wanted screen on top of LIST in an inner stack, so page_category holds both names and
 * its last one is the screen.
 */
const on = (name: string, params?: object) =>
  ({
    index: 0,
    routes: [
      {
        name: 'PEKTO_NAVIGATOR',
        state: { index: 1, routes: [{ name: 'LIST' }, { name, params }] },
      },
    ],
  }) as never;

async function track(state: never) {
  // Spying again on a method returns the spy it already has, so its earlier calls are cleared;
  // otherwise calls[0] could be the event of a previous screen.
  const sent = jest.spyOn(Analytics, 'trackEvent').mockClear();
  const { result } = renderHook(useNavigationTracking, { wrapper: Cache });
  await result.current(state);
  return sent.mock.calls[0]?.[0];
}

beforeEach(() => {
  // One day before the birthday used below: born on 1980-05-12, the customer is still 45 on
  // 2026-05-11.
  jest.useFakeTimers({ now: new Date('2026-05-11T12:00:00'), doNotFake: ['queueMicrotask'] });
});
afterEach(() => jest.useRealTimers());

test('a screen is reported by its place, whoever looks at it', async () => {
  // The screen reader is on but functional cookies are refused, so env_accessibility has to be
  // missing from the event.
  useStore.setState({ cookies: { Necessary: true, Functional: false } });
  useA11yStore.setState({ screenReaderEnabled: true });
  const event = await track(on('PEKTO_HOME_SCREEN'));
  expect(event).toMatchObject({
    event_name: 'page navigation',
    env_brand: 'pikwell',
    env_country: 'BE',
    env_section: 'PEKTO',
    page_name: 'PEKTO_HOME_SCREEN',
    page_category: ['LIST', 'PEKTO_HOME_SCREEN'],
    user_logged: 'false',
    user_id_eco: null,
    user_yob: null,
    user_account_details: [],
  });
  expect(event).not.toHaveProperty('user_id');
  expect(event).not.toHaveProperty('env_accessibility');
  expect(await track(on('SplashScreen'))).toBeUndefined();
});

test('a screen may name itself, and customers say more with consent', async () => {
  useStore.setState({ cookies: { Necessary: true, Functional: true } });
  provideCustomerHooks({
    useCustomerProfile: () => ({
      dateOfBirth: '1980-05-12',
      address: { locationName: 'Gent', postalCode: '9000' },
      phone: [
        {
          type: 'mobile',
          countryCode: '32',
          number: '0470123456',
          createdAt: null,
          updatedAt: null,
        },
      ],
    }),
    useFuelStatus: () => ({ isLoading: false, hasFuellingSetup: true }),
    useDigitalPreferences: () => ({ isPreferringDigital: { is: 'some', value: false } }),
  });
  // An empty trackingName still counts as a name, as only null and undefined fall back to the
  // route. The brand given here goes before pikwell, which the route's name would yield.
  const names = { trackingName: '', envBrand: 'nordo' };
  // The screen reader was switched on in the first test, and nothing here undoes it.
  expect(await track(on('PEKTO_HOME_SCREEN', names))).toMatchObject({
    env_brand: 'nordo',
    page_name: '',
    user_city: 'Gent',
    user_yob: '1980',
    user_age: '45',
    user_account_details: [
      { name: 'fuelling', value: 'active' },
      { name: 'Digital only receipts', value: 'inactive' },
      { name: 'Digital only warranties', value: 'inactive' },
      { name: 'pay activation', value: 'ready' },
      { name: 'mfa', value: 'inactive' },
    ],
    env_accessibility: ['screen reader'],
  });
});

test('an address of which only the date is known makes nobody ready to pay', async () => {
  provideCustomerHooks({
    // The phone number is valid, but createdAt isn't one of the address fields that count and
    // streetName is null, so there is no address to pay with.
    useCustomerProfile: () => ({
      address: { streetName: null, createdAt: '2023-02-11T09:30:00.000Z' },
      phone: [{ type: 'mobile', countryCode: '32', number: '0470123456' } as never],
    }),
  });
  const event = await track(on('PEKTO_HOME_SCREEN'));
  expect(JSON.stringify(event)).not.toContain('pay activation');
});

test('without a connection the screen is reported all the same', async () => {
  onlineManager.setOnline(false);
  // Only the middle part matters here: its ecoid becomes user_id_eco. Without it the hook wouldn't
  // ask for the customer's number, and there would be no wait to test.
  const accessToken = `e30.${btoa('{"ecoid":"eco"}')}.x`;
  act(() => useEncryptedStore.setState({ accessToken }));
  const event = track(on('PEKTO_HOME_SCREEN'));
  // Offline the query is paused and gives no answer. The event can't be awaited before the clock
  // has moved past the longest wait.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(await event).toMatchObject({ user_id_eco: 'eco' });
  expect(await event).not.toHaveProperty('user_id');
});
