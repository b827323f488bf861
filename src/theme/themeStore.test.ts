/*
 * Checks what the theme store writes to its storage and what a later start reads back. The record
 * is read straight from the storage, past the store.
 */
import { openKeyValueStore } from '@/platform/keyValueStore';

const readRecord = () => JSON.parse(openKeyValueStore('theme').getString('theme-store') ?? 'null');

/** Each call stands for a new start of the app. */
function startApp(): typeof import('./themeStore') {
  // With the registry emptied, `require` evaluates the store anew, so its state can come only from
  // the stored record.
  jest.resetModules();
  return require('./themeStore');
}

test('the switch is kept for the next start, and only the switch', () => {
  startApp().useThemeStore.getState().actions.experimental__setDarkModeEnabled(true);
  expect(readRecord().state).toEqual({ experimental__darkModeEnabled: true });
  expect(startApp().useThemeStore.getState().experimental__darkModeEnabled).toBe(true);
});

test('after a hard reset the next start begins with the switch off', () => {
  const { useThemeStore } = startApp();
  useThemeStore.getState().actions.experimental__setDarkModeEnabled(true);
  useThemeStore.setState({ _clearStorage: true });
  useThemeStore.getState().actions.experimental__setDarkModeEnabled(true);

  expect(useThemeStore.getState().experimental__darkModeEnabled).toBe(true);
  // `partialize` now returns undefined, and JSON leaves out such a key: the record stays, but
  // without a state to restore.
  expect(readRecord().state).toBeUndefined();
  expect(startApp().useThemeStore.getState().experimental__darkModeEnabled).toBe(false);
});
