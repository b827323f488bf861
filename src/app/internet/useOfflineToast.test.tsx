/*
 * Runs `performOnline` under the status provider with `navigator.onLine` replaced, and checks
 * which callback's result comes back and what the toast store then holds.
 */
import { renderHook } from '@testing-library/react';
import { showLanguage } from '@/i18n/engine';
import { useToastStore } from '@/ui/toasts/toastStore';
import { InternetStatusProvider } from './InternetStatusProvider';
import { useOfflineToast } from './useOfflineToast';

const isOnline = jest.spyOn(navigator, 'onLine', 'get');

const perform = (online: boolean, message?: string) => {
  // Set before the hook is drawn, because the provider starts following the network when it
  // mounts.
  isOnline.mockReturnValue(online);
  const { result } = renderHook(useOfflineToast, { wrapper: InternetStatusProvider });
  return result.current.performOnline({
    onSuccess: () => 'done',
    onCancel: () => 'cancelled',
    toastInfo: { message },
  });
};

beforeAll(() => showLanguage('en'));

test('online the action runs and nothing is shown', () => {
  expect(perform(true)).toBe('done');
  expect(useToastStore.getState().toast.visible).toBe(false);
});

// An empty message counts as none, so the general translated text takes its place.
test.each([
  ['You have to be online to add a voucher', 'You have to be online to add a voucher'],
  ['', "You're not connected to the internet"],
])('offline with %p the customer reads why not', (message, text) => {
  expect(perform(false, message)).toBe('cancelled');
  expect(useToastStore.getState().toast).toMatchObject({ visible: true, text, autoClose: 3_000 });
});
