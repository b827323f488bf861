import { renderHook } from '@testing-library/react';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { deleteDocuments } from '@/platform/documents';
import { useThemeStore } from '@/theme/themeStore';
import { useStore } from '../useStore';
import { providePushDevice } from './pushDevice';
import { useResetApp } from './useResetApp';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));
jest.mock('@/platform/documents', () => ({ deleteDocuments: jest.fn() }));

const signIn = (tokens: { accessToken?: string; refreshToken?: string }) => {
  useEncryptedStore.setState({ unregistered: false, platformID: 'p', ...tokens });
  useStore.getState().setPreferredStore('1', 'Halle');
  useStore.getState().setPreferredLanguage('fr');
  UNSAFE_QUERY_CLIENT_REF.setQueryData(['profile'], 'Ann');
};

const customerData = () => [
  useEncryptedStore.getState().accessToken,
  useEncryptedStore.getState().refreshToken,
  useStore.getState().preferredStoreID,
  UNSAFE_QUERY_CLIENT_REF.getQueryData(['profile']),
];
const GONE = [null, null, null, undefined];

const reset = async (mode?: 'session' | 'hard') => {
  const isDone = renderHook(() => useResetApp(mode)).result.current();
  await jest.advanceTimersByTimeAsync(5000);
  await isDone;
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(deleteDocuments).mockClear();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['with both tokens', { accessToken: 'a', refreshToken: 'r' }, () => Promise.resolve()],
  ['with one token', { refreshToken: 'r' }, () => Promise.reject(new Error('refused'))],
  ['offline', { accessToken: 'a', refreshToken: 'r' }, () => new Promise<void>(() => {})],
])('a session ends %s and leaves the settings', async (_name, tokens, detach) => {
  providePushDevice(() => detach);
  signIn(tokens);
  await reset();
  expect(customerData()).toEqual(GONE);
  expect(deleteDocuments).toHaveBeenCalled();
  expect(useStore.getState().appLanguage).toBe('fr');
  expect(JSON.parse(localStorage.getItem('AppStorage/app-state')!).state.appLanguage).toBe('fr');
});

test('after a hard reset the device holds nothing, whatever the app still does', async () => {
  signIn({ accessToken: 'a' });
  useThemeStore.getState().actions.experimental__setDarkModeEnabled(true);
  await reset('hard');
  expect(customerData().slice(0, 2)).toEqual([null, null]);
  expect(deleteDocuments).toHaveBeenCalled();

  signIn({ accessToken: 'a', refreshToken: 'r' });
  const { createPersistedStore } = await import('../persistedStore');
  const { storeStorage } = await import('@/app/storage/storeStorage');
  const late = createPersistedStore(() => ({ count: 0 }), { name: 'late', storage: storeStorage });
  late.setState({ count: 1 });
  await jest.advanceTimersByTimeAsync(2000);
  const kept = Object.entries({ ...localStorage }).filter(([key]) => key.startsWith('AppStorage/'));
  expect(Object.fromEntries(kept)).toEqual({
    'AppStorage/app-state': '{"version":2}',
    'AppStorage/late': '{"version":0}',
  });
  expect(localStorage.getItem('theme/theme-store')).toBe('{"version":0}');
});
