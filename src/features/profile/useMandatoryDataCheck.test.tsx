/*
 * Tests the check for mandatory profile data inside a real navigation container, with the profile
 * hook mocked and time under control. Each test opens the app with a profile, moves the fake
 * clock, sometimes changes the mocked answer on the way, and then compares the routes. The cases
 * cover the wait on the boot screen, the question for missing data, and screens opened by a
 * shortcut in the meantime.
 */
import { act, render } from '@testing-library/react';
import type { GetProfileQuery } from '@/api/schema';
import { PhoneType } from '@/api/schema/enums';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { showLanguage } from '@/i18n/engine';
import { UNSAFE_NAV_REF_STATIC } from '@/navigation/containerReference';
import { getNavigator } from '@/navigation/createNavigators';
import { NavContainer } from '@/navigation/NavContainer';
import { getCurrentRoute } from '@/navigation/navigationState';
import { registerScreens } from '@/navigation/registry';
import { useMandatoryDataCheck } from './useMandatoryDataCheck';

type Profile = Partial<NonNullable<GetProfileQuery['profile']>>;

/**
 * The mocked hook reads this and mockIsOutdated at each call, so a test changes the answer by
 * assigning them; the assignment alone renders nothing. Jest lifts jest.mock above the imports and
 * lets its factory use outer variables only if their names begin with mock.
 */
let mockProfile: Profile | undefined;
let mockIsOutdated = false;
jest.mock('./data/useSelectProfile', () => ({
  useSelectProfile: () => ({
    data: mockProfile && { profile: mockProfile },
    isLoading: !mockProfile,
    isStale: mockIsOutdated,
    isFetching: mockIsOutdated,
  }),
}));

const SignedInStack = getNavigator('LoggedInNavigator');

/**
 * Stands in for both the boot screen and the app, so the check runs in whichever of them is
 * mounted.
 */
function Checked() {
  useMandatoryDataCheck();
  return null;
}

const phone = { type: PhoneType.Mobile } as NonNullable<Profile['phone']>[number];

/**
 * An undefined profile makes the mock report that it is still loading, without data.
 */
function openApp(profile: Profile | undefined) {
  mockProfile = profile;
  registerScreens([
    { screens: { LOGGED_IN_BOOT_SCREEN: Checked, LOGGED_IN_APP_NAVIGATOR: Checked } },
  ]);
  render(
    <PhoneWindow>
      <NavContainer>
        <SignedInStack />
      </NavContainer>
    </PhoneWindow>,
  );
}

/**
 * The async form lets promise callbacks run between timers, and act lets React finish its updates
 * before the test looks at the routes.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/**
 * First the route at the bottom of the root stack, then the one in front. They are the same name
 * twice when nothing lies on top.
 */
const shown = () => [
  UNSAFE_NAV_REF_STATIC.getRootState()?.routes[0]?.name,
  getCurrentRoute(UNSAFE_NAV_REF_STATIC.getRootState())?.name,
];

beforeAll(() => showLanguage('en'));
beforeEach(() => {
  // Where the test before this one was: a browser's tab comes back to it.
  sessionStorage.clear();
  window.history.replaceState(null, '', '/');
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['nothing is missing', {}, ['LOGGED_IN_APP_NAVIGATOR', 'LOGGED_IN_APP_NAVIGATOR']],
  [
    'data is missing, and two numbers of one type are there',
    { missingMandatoryData: ['lastName'], phone: [phone, phone] },
    ['LOGGED_IN_BOOT_SCREEN', 'MODAL_LOGGED_IN_MANDATORY_PERSONAL_DATA_SCREEN'],
  ],
])('%s: the boot screen leads on after a second', async (_name, profile, screens) => {
  openApp(profile);
  // 900 ms is just before the full second and 900 + 200 = 1100 ms just after it, so the pair pins
  // down when the boot screen moves on.
  await wait(900);
  expect(shown()).toEqual(['LOGGED_IN_BOOT_SCREEN', 'LOGGED_IN_BOOT_SCREEN']);
  await wait(200);
  expect(shown()).toEqual(screens);
});

test('who has given the data on another device comes into the app', async () => {
  openApp({ missingMandatoryData: ['lastName'] });
  await wait(500);
  // Changed halfway through the wait: at 500 + 600 = 1100 ms the newer answer has to count, not
  // the one the app started with.
  mockProfile = {};
  await wait(600);
  expect(shown()).toEqual(['LOGGED_IN_APP_NAVIGATOR', 'LOGGED_IN_APP_NAVIGATOR']);
});

test('nobody is asked while a newer answer is on its way, unless it takes too long', async () => {
  mockIsOutdated = true;
  openApp({ missingMandatoryData: ['lastName'] });
  await wait(1_100);
  expect(shown()).toEqual(['LOGGED_IN_BOOT_SCREEN', 'LOGGED_IN_BOOT_SCREEN']);
  // After 1100 ms the outdated answer still holds the boot screen; at 1100 + 4000 = 5100 ms the
  // question has to be there although the fetch never ended.
  await wait(4_000);
  expect(shown()[1]).toBe('MODAL_LOGGED_IN_MANDATORY_PERSONAL_DATA_SCREEN');
  mockIsOutdated = false;
});

test('what turns out to be missing later is asked for over the tabs, until it is there', async () => {
  openApp(undefined);
  await wait(1_100);
  expect(shown()).toEqual(['LOGGED_IN_APP_NAVIGATOR', 'LOGGED_IN_APP_NAVIGATOR']);
  mockProfile = { missingMandatoryData: ['lastName'] };
  await wait(1_100);
  const question = ['LOGGED_IN_APP_NAVIGATOR', 'MODAL_LOGGED_IN_MANDATORY_PERSONAL_DATA_SCREEN'];
  expect(shown()).toEqual(question);
  // The data is still missing, so leaving the question must bring it back, here within 100 ms.
  act(() => UNSAFE_NAV_REF_STATIC.goBack());
  await wait(100);
  expect(shown()).toEqual(question);
});

test.each(['LOGGED_IN_APP_NAVIGATOR', 'MODAL_NAVIGATOR'] as const)(
  'what a shortcut opens over the boot screen stays, with the app below: %s',
  async (opened) => {
    openApp({});
    await wait(500);
    act(() => UNSAFE_NAV_REF_STATIC.navigate(opened));
    // The key names this very instance of the route. A name alone couldn't tell a screen that
    // stayed from one that was closed and opened again. It is at index 1 because the boot screen
    // is still below.
    const { key } = UNSAFE_NAV_REF_STATIC.getRootState()!.routes[1]!;
    await wait(1_100);
    const { routes } = UNSAFE_NAV_REF_STATIC.getRootState()!;
    expect(routes[0]?.name).toBe('LOGGED_IN_APP_NAVIGATOR');
    // The boot screen has to be replaced underneath without touching what is on top. When the
    // shortcut opened the app itself, the first and the last route may be one and the same.
    expect(routes.at(-1)?.key).toBe(key);
  },
);
