import { showLanguage } from '@/i18n/engine';
import { useToastStore } from '@/ui/toasts/toastStore';
import { authorize } from '../provider/openIdClient';
import { AuthService } from './AuthService';

jest.mock('../provider/openIdClient', () => ({
  ...jest.requireActual('../provider/openIdClient'),
  authorize: jest.fn(),
}));

test.each([
  ['a closed page needs no words', 'User cancelled flow', ''],
  ['a failure is told', 'token exchange failed', 'Something went wrong'],
])('%s', async (_, message, expected) => {
  await showLanguage('en');
  jest.mocked(authorize).mockRejectedValue(new Error(message));
  expect(await AuthService.login()).toBeNull();
  expect(useToastStore.getState().toast.text).toBe(expected);
});
