import { fireEvent, render, screen } from '@testing-library/react';
import type { Answer } from '@/app/cache/answer';
import { setupI18n } from '@/app/language/setupI18n';
import { useStore } from '@/app/store/useStore';
import { showLanguage } from '@/i18n/engine';
import { AllNotificationsSwitch } from './AllNotificationsSwitch';

const mockUpdate = jest.fn();
let mockPreferences: { isChecked: boolean }[] | undefined;
let mockRobinson: Answer<boolean>;
jest.mock('../data/useUpdateAllCommunicationPreference', () => ({
  useUpdateAllCommunicationPreference: () => ({
    preferences: mockPreferences ?? [],
    isKnown: mockPreferences !== undefined,
    isLoading: false,
    refetch: jest.fn(),
    updatePreferences: mockUpdate,
  }),
}));
jest.mock('../doNotMail/useRobinsonUser', () => ({
  useRobinsonUser: () => mockRobinson,
}));

const ON = { isChecked: true };
const OFF = { isChecked: false };

test.each([
  ['all on', [ON, ON], {}, 'Disable all notifications', false],
  ['some off', [ON, OFF], {}, 'Enable All Notifications', true],
  ['all on, without cookies', [ON], { hasCookies: false }, 'Disable all notifications', false],
  ['some off, without cookies', [OFF], { hasCookies: false }, 'Enable All Notifications', null],
  ['no advertising wanted', [ON], { isRobinson: true }, 'Disable all notifications', null],
])('%s', async (_name, preferences, customer: object, title, sent) => {
  const { hasCookies = true, isRobinson = false } = customer as Record<string, boolean>;
  await setupI18n();
  await showLanguage('en');
  mockUpdate.mockClear();
  mockPreferences = preferences;
  mockRobinson = { is: 'some', value: isRobinson };
  useStore.setState({ cookies: { Targeting: hasCookies } });
  render(<AllNotificationsSwitch />);
  fireEvent.click(screen.getByRole('switch', { name: title }));
  expect(mockUpdate.mock.calls).toEqual(sent === null ? [] : [[sent]]);
});

test.each<[string, typeof mockPreferences, Answer<boolean>]>([
  ['preferences', undefined, { is: 'some', value: false }],
  ['a profile', [OFF], { is: 'failed', retry: jest.fn() }],
])('without %s nothing can be switched', async (_what, preferences, robinson) => {
  await setupI18n();
  mockPreferences = preferences;
  mockRobinson = robinson;
  render(<AllNotificationsSwitch />);
  expect(screen.queryByRole('switch')).toBeNull();
  expect(screen.getByText(/Failed to load/)).toBeTruthy();
});
