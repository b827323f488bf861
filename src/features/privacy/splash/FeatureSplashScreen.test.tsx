/*
 * Drives the splash screen through its buttons and checks where the customer ends up. Navigation,
 * the permission request, the preference update and the opening of links are mocks, while the
 * store is the real one. `show` fills the store and renders, `press` clicks, and the tests then
 * read the recorded calls and the state of the store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useStore } from '@/app/store/useStore';
import { withInsets } from '@/app/testing/withInsets';
import { FeatureSplashScreen } from './FeatureSplashScreen';

/**
 * One object for all renders, as with the real hook. A new one each time would change `enterApp`
 * and run the effects that depend on it again. The "mock" prefix is needed as well: Jest hoists
 * `jest.mock` and lets factories refer only to outer variables named so.
 */
const mockNavigation = { dispatch: jest.fn(), isFocused: () => true };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));
const mockRequest = jest.fn();
jest.mock('../notifications/useNotificationPermissions', () => ({
  useNotificationPermissions: () => ({ requestNotificationPermission: mockRequest }),
}));
const mockUpdate = jest.fn();
jest.mock('../data/useUpdateAllCommunicationPreference', () => ({
  useUpdateAllCommunicationPreference: () => ({ updatePreferences: mockUpdate }),
}));
const mockOpenUrl = jest.fn();
// The wrapper looks up `mockOpenUrl` only when called. The factory runs with the hoisted imports,
// before that constant has its value.
jest.mock('@/app/links/openUrl', () => ({ openUrl: (link: string) => mockOpenUrl(link) }));

const show = (id: string | undefined, more: object = {}) => {
  // Forgets the calls of the previous test, since the mocks are shared, but leaves their
  // implementations in place.
  jest.clearAllMocks();
  useStore.getState().resetUISlice();
  const content = {
    cancelButtonLabel: 'Later',
    actionButtonLabel: 'Go',
    actionButtonLink: 'x://y',
  };
  useStore.setState({ mboxes: id ? { feature_splash: { id, ...content, ...more } } : {} });
  render(<FeatureSplashScreen />, withInsets());
};
/**
 * The async `act` also waits for promises, so the permission answer and what follows from it are
 * done before the expectations run.
 */
const press = (name: string) =>
  act(async () => void fireEvent.click(screen.getByRole('button', { name })));
/**
 * Exactly one dispatch: leaving twice would fail as well.
 */
const isAtTabs = () => mockNavigation.dispatch.mock.calls.length === 1;

test('without anything to present, the customer is not held up', () => {
  show(undefined);
  expect(isAtTabs()).toBe(true);
});

test('content that can’t be drawn holds nobody up, and doesn’t come again', () => {
  jest.spyOn(console, 'error').mockImplementation();
  // The number passes because only the id is checked, and `??` doesn't replace it. Drawing it
  // throws, the boundary falls back to `WayIntoApp`, and the id is stored all the same, as that
  // effect lives outside the boundary.
  show('Recipes-2', { features: 5 });
  expect(isAtTabs()).toBe(true);
  expect(useStore.getState().lastSeenHighlightedFeature).toBe('Recipes-2');
  jest.mocked(console.error).mockRestore();
});

// An undefined `hasPermission` marks the ordinary feature, for which no request may be made. A
// refusal opens nothing and leads to the tabs.
test.each([
  ['a feature', 'Recipes-1', undefined, { isOpened: true, isChanged: false }],
  ['an invitation that is accepted', 'Notifications-1', true, { isOpened: true, isChanged: true }],
  ['one that is refused', 'Notifications-1', false, { isOpened: false, isChanged: false }],
])('%s', async (_name, id, hasPermission, { isOpened, isChanged }) => {
  show(id);
  expect(useStore.getState().lastSeenHighlightedFeature).toBe(id);
  mockRequest.mockResolvedValue({ hasPermission });
  await press('Go');
  expect(mockRequest).toHaveBeenCalledTimes(hasPermission === undefined ? 0 : 1);
  expect(mockOpenUrl.mock.calls).toEqual(isOpened ? [['x://y']] : []);
  expect(mockUpdate.mock.calls).toEqual(isChanged ? [[true]] : []);
  expect(isAtTabs()).toBe(!isOpened);
});

// Only the id differs between the rows: its prefix alone decides whether the badge is set.
test.each([
  ['Notifications-1', true],
  ['Recipes-1', false],
])('who puts off %s finds the way to the settings marked: %s', async (id, isMarked) => {
  show(id);
  await press('Later');
  expect(isAtTabs()).toBe(true);
  expect(useStore.getState().showNotificationsBadge).toBe(isMarked);
});
