/*
 * Checks how the country is fixed at the first start and what a later change of country clears.
 * The tests work on the real stores, storage and query cache, and replace only the device region
 * and the subscription to the configuration. Both stores return to their initial state between
 * tests, because the status left by one test would stop the next from choosing a country.
 */
import { onlineManager, QueryObserver } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react';
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { AppStorage } from '@/app/storage/appStorage';
import { useStore } from '@/app/store/useStore';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import * as deviceLocale from '@/platform/deviceLocale';
import { initializeRegionalisation } from './initializeRegionalisation';
import { useChangeAppCountry } from './useChangeAppCountry';

const country = () => {
  const { appCountry, appCountryStatus } = useStore.getState();
  return [appCountry, appCountryStatus];
};

beforeEach(() => useStore.setState(useStore.getInitialState()));
afterEach(() => useEncryptedStore.setState(useEncryptedStore.getInitialState()));

test.each([
  ['still decides the country of the first start, but never of later ones', {}, 'FR'],
  ['moves nobody who has signed in meanwhile', { accessToken: 'a', refreshToken: 'r' }, 'BE'],
])('a late configuration %s', (_what, session, expected) => {
  jest.spyOn(deviceLocale, 'getDeviceRegion').mockReturnValue('FR');
  // Takes over the listener that `initializeRegionalisation` registers, so that the test decides
  // when the configuration arrives.
  let activate = () => {};
  jest.spyOn(RemoteConfig, 'subscribe').mockImplementation((listener) => {
    activate = listener;
    return () => {};
  });
  initializeRegionalisation();
  // The device is French, but France isn't open yet, so the default is Belgium.
  expect(country()).toEqual(['BE', 'initialized']);

  useStore.getState().setDebugFeatureFlags({ yeltoFrance: true });
  // A second start: the status is no longer 'loading', so it returns before choosing or
  // subscribing, although France is open by now. `activate` still holds the listener of the first
  // start.
  initializeRegionalisation();
  expect(country()).toEqual(['BE', 'initialized']);
  // The session must be there before the configuration arrives, as the listener looks at it only
  // then.
  useEncryptedStore.setState(session);
  activate();
  expect(country()).toEqual([expected, 'initialized']);
});

test('a change of country leaves nothing behind but what belongs to the customer', () => {
  const state = useStore.getState();
  state.setPreferredLanguage('fr');
  state.setDebugFeatureFlags({ lists: false });
  state.setPreferredStore('1', 'Halle');
  state.setBasketHasContent(true);
  AppStorage.setString('search history', 'milk');
  UNSAFE_QUERY_CLIENT_REF.setQueryData(['stores'], ['Halle']);

  // This hook returns a plain function and uses no React state, so it can be called outside a
  // component.
  useChangeAppCountry()('FR');
  expect(country()).toEqual(['FR', 'userDefined']);
  expect(useStore.getState()).toMatchObject({
    appLanguage: 'fr',
    debugFlags: null,
    preferredStoreID: null,
    basketHasContent: false,
  });
  expect(AppStorage.getString('search history')).toBeNull();
  expect(UNSAFE_QUERY_CLIENT_REF.getQueryData(['stores'])).toBeUndefined();
  // Storage was emptied, so this entry exists only because the resets wrote the state back after
  // the country was set.
  expect(JSON.parse(AppStorage.getString('app-state')!).state.appCountry).toBe('FR');
});

test('screens that stay open ask for what holds in the new country', async () => {
  // Reads the country when it runs. The query key doesn't contain it, so only a renewed cache
  // makes the open screen ask again.
  const queryFn = jest.fn(async () => useStore.getState().appCountry);
  const screen = new QueryObserver(UNSAFE_QUERY_CLIENT_REF, { queryKey: ['offers'], queryFn });
  // While react-query thinks it is offline, it holds requests back and the first answer would not
  // come.
  onlineManager.setOnline(true);
  const shown = jest.fn();
  const close = screen.subscribe(({ data }) => shown(data));
  await waitFor(() => expect(shown).toHaveBeenLastCalledWith('BE'));
  useChangeAppCountry()('FR');
  await waitFor(() => expect(shown).toHaveBeenLastCalledWith('FR'));
  close();
});
