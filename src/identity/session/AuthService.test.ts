import { showLanguage } from '@/i18n/engine';
import { useToastStore } from '@/ui/toasts/toastStore';
import { authorize } from '../provider/openIdClient';
import { AuthService } from './AuthService';

jest.mock('../provider/openIdClient', () => ({
  ...jest.requireActual('../provider/openIdClient'),
  authorize: jest.fn(),
}));

const shown = () => useToastStore.getState().toast.text;

test('a failure while the app starts is told once there are texts', async () => {
  jest.mocked(authorize).mockRejectedValue(new Error('token exchange failed'));
  expect(await AuthService.login()).toBeNull();
  expect(shown()).toBe('');
  await showLanguage('en');
  expect(shown()).toBe('Something went wrong');
  useToastStore.getState().actions.setToast({ text: '', visible: false });
});

test.each([
  ['a closed page needs no words', 'User cancelled flow', ''],
  ['a failure is told', 'token exchange failed', 'Something went wrong'],
  [
    'whoever can do something about it reads what',
    'Pop-up blocked',
    "Your browser doesn't open the sign-in page. Allow pop-ups and try again.",
  ],
])('%s', async (_, message, expected) => {
  await showLanguage('en');
  jest.mocked(authorize).mockRejectedValue(new Error(message));
  expect(await AuthService.login()).toBeNull();
  expect(shown()).toBe(expected);
});
