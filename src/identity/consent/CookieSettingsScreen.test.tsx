/*
 * Opens the cookie settings in a real navigator with a real query client and store, and replaces
 * only the server, the bot check and the bottom sheet. The tests follow the three situations of
 * the screen: a first choice that waits for the save button, a later change that is stored at
 * once, and a failed request that is repeated. Rows are found by their policy's name, which is why
 * policy uses the id as the name.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { GraphQLClientProvider } from '@/app/server/GraphQLClientProvider';
import { AppStorage } from '@/app/storage/appStorage';
import { useStore } from '@/app/store/useStore';
import { setupI18n } from '@/app/language/setupI18n';
import { BottomSheetActionsContext } from '@/ui/sheets/bottomSheetContexts';
import { Analytics } from '../analytics/analytics';
import { CookieSettingsScreen } from './CookieSettingsScreen';

// Jest hoists this call above the imports, so the module is already replaced when the screen
// loads.
jest.mock('@/platform/antiBot', () => ({ getToken: async () => 'not a bot' }));

const showBottomSheet = jest.fn();
const sheets = { showBottomSheet, closeBottomSheet: jest.fn(), onBottomSheetClosed: jest.fn() };

const policy = (id: string, category: string, optional = true) => ({
  id,
  category,
  optional,
  policyName: id,
  policyDescription: `about ${id}`,
  usedSdks: [],
});

/**
 * The description is long enough to be cut off behind 'Read more', and two policies share the
 * category Performance, so that their answers can differ.
 */
const cookieConsents = {
  description: 'x'.repeat(241),
  policies: [
    policy('needed', 'Necessary', false),
    policy('speed', 'Performance'),
    policy('faults', 'Performance'),
    policy('ads', 'Targeting'),
  ],
};

const Stack = createStackNavigator();

/**
 * LOGIN lies beneath the settings, so there is a screen to go back to.
 */
async function open() {
  render(
    <QueryClientProvider client={UNSAFE_QUERY_CLIENT_REF}>
      <GraphQLClientProvider language="en">
        <NavigationContainer
          initialState={{ index: 1, routes: [{ name: 'LOGIN' }, { name: 'COOKIE_SETTINGS' }] }}
        >
          <BottomSheetActionsContext value={sheets}>
            <Stack.Navigator screenOptions={{ animation: 'none' }}>
              <Stack.Screen name="LOGIN">{() => <Text>start</Text>}</Stack.Screen>
              <Stack.Screen name="COOKIE_SETTINGS" component={CookieSettingsScreen} />
            </Stack.Navigator>
          </BottomSheetActionsContext>
        </NavigationContainer>
      </GraphQLClientProvider>
    </QueryClientProvider>,
  );
}

const row = (name: string) => screen.findByRole('switch', { name });
/**
 * Waits for the row, so it can be called while the policies are still loading.
 */
const isOn = async (name: string) => (await row(name)).getAttribute('aria-checked') === 'true';

/**
 * Read at each request, so a test can bring the server back halfway.
 */
let isServerUp: boolean;

beforeEach(async () => {
  await setupI18n();
  AppStorage.setString('IS_IMPERVA_REACHABLE', true);
  // The tests share one query client; with an answer left in its cache, the last test might never
  // see the server fail.
  UNSAFE_QUERY_CLIENT_REF.clear();
  isServerUp = true;
  globalThis.fetch = jest.fn(async () => ({
    ok: isServerUp,
    status: isServerUp ? 200 : 500,
    text: async () => JSON.stringify({ data: { cookieConsents } }),
  })) as never;
});

test('the first choice is saved as a whole, every later one at once', async () => {
  const track = jest.spyOn(Analytics, 'trackEvent');
  await open();
  expect([await isOn('speed'), await isOn('ads')]).toEqual([false, false]);
  // A policy that can't be refused shows no switch, so its row is pressed by its text instead. The
  // press must leave Necessary true.
  expect(screen.queryByRole('switch', { name: 'needed' })).toBeNull();
  fireEvent.click(screen.getByText('needed'));
  fireEvent.click(await row('faults'));
  fireEvent.click(await row('ads'));
  expect(await isOn('ads')).toBe(true);
  // Until the choice is saved, switching rows reports nothing.
  expect(track).not.toHaveBeenCalled();

  fireEvent.click(screen.getByTestId('saveCookiesButton'));
  await waitFor(() => expect(screen.queryByTestId('saveCookiesButton')).toBeNull());
  // Of two rows for one category the first decides.
  expect(useStore.getState()).toMatchObject({
    cookies: { Necessary: true, Performance: false, Targeting: true },
    isCookieConsentsAccepted: true,
  });
  // The whole choice makes one event, however many rows were switched.
  expect(track).toHaveBeenCalledTimes(1);
});

test('a later change counts at once, and long texts open in a sheet', async () => {
  // With consent already answered the screen has no save button, and a switch writes straight to
  // the store.
  act(() => useStore.setState({ isCookieConsentsAccepted: true }));
  await open();
  fireEvent.click(await row('ads'));
  expect(useStore.getState().cookies.Targeting).toBe(false);
  expect(screen.queryByTestId('saveCookiesButton')).toBeNull();
  fireEvent.click(screen.getByText('Read more'));
  // The sheet's opener is a mock that shows nothing, so the component it was given is rendered
  // here to read the full text.
  render(showBottomSheet.mock.lastCall![0].component);
  expect(screen.getByText(cookieConsents.description)).toBeTruthy();
});

test('what could not be loaded can be tried again', async () => {
  isServerUp = false;
  await open();
  // The failure may take up to 8 seconds to show. That is longer than Jest's usual limit of 5
  // seconds, so this test sets its own of 10.
  const retry = await screen.findByTestId('tryAgainButton', {}, { timeout: 8000 });
  isServerUp = true;
  fireEvent.click(retry);
  expect(await row('speed')).toBeTruthy();
}, 10_000);
