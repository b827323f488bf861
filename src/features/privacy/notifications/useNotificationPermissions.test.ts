import { act, renderHook } from '@testing-library/react';
import { AppState } from 'react-native';
import { Analytics } from '@/identity/analytics/analytics';
import * as settings from '@/platform/appSettings';
import type { PermissionResult } from '@/platform/permissionResult';
import { notificationPermission } from '@/platform/permissions';
import { useNotificationPermissions } from './useNotificationPermissions';

afterEach(() => jest.restoreAllMocks());

/** A screen that asks, before an answer of the system: what comes of it, and what the customer sees. */
async function ask(status: PermissionResult, answer: PermissionResult, enableGoToSettings = false) {
  const check = jest.spyOn(notificationPermission, 'check').mockResolvedValue(status);
  const question = jest.spyOn(notificationPermission, 'request').mockResolvedValue(answer);
  const openSettings = jest.spyOn(settings, 'openAppSettings').mockResolvedValue();
  const track = jest.spyOn(Analytics, 'trackEvent').mockReturnValue(undefined);
  const onGranted = jest.fn();
  const listeners = new Set<(state: string) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.add(listener as never);
    return { remove: () => listeners.delete(listener as never) } as never;
  });
  const go = (state: string) =>
    act(async () => {
      Object.defineProperty(AppState, 'currentState', { value: state, configurable: true });
      listeners.forEach((tell) => tell(state));
    });
  const other = renderHook(() => useNotificationPermissions());
  const view = renderHook(() => useNotificationPermissions({ enableGoToSettings, onGranted }));
  expect(view.result.current).toMatchObject({ isLoading: true, hasDeniedPermission: false });
  await act(async () => undefined);
  const result = await act(() => view.result.current.requestNotificationPermission());
  return { check, question, openSettings, track, onGranted, other, result, go };
}

test.each<[PermissionResult, PermissionResult, boolean, string, string[]]>([
  ['denied', 'granted', false, 'hasPermission', ['asked', 'accepted', 'granted']],
  ['denied', 'denied', true, 'hasDeniedPermission', ['asked', 'denied']],
  ['denied', 'blocked', false, 'hasBlockedPermission', ['asked', 'denied', 'settings']],
  ['blocked', 'granted', false, 'hasBlockedPermission', []],
  ['blocked', 'granted', true, 'hasBlockedPermission', ['settings']],
  ['limited', 'granted', true, 'hasPermission', ['granted']],
])('%s, then %s (settings: %s)', async (status, answer, goes, flag, expected) => {
  const { question, openSettings, track, onGranted, result, other } = await ask(
    status,
    answer,
    goes,
  );
  const events = track.mock.calls.map(([{ event_name: name }]) => name.split(' ').at(-1));
  expect([
    ...question.mock.calls.map(() => 'asked'),
    ...events,
    ...openSettings.mock.calls.map(() => 'settings'),
    ...onGranted.mock.calls.map(() => 'granted'),
  ]).toEqual(expected);
  expect(Object.entries(result).filter(([, isTrue]) => isTrue)).toEqual([[flag, true]]);
  // Whoever else follows the permission knows it at once.
  expect(other.result.current).toMatchObject(result);
});

test('who allows it later, in the settings of the device, has still answered once', async () => {
  const { check, onGranted, go } = await ask('blocked', 'blocked', true);
  check.mockResolvedValue('granted');
  for (const state of ['background', 'active', 'background', 'active']) await go(state);
  expect(onGranted).toHaveBeenCalledTimes(1);
});
