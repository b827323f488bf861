import type { ComponentProps } from 'react';
import { untilQuiet } from '@/app/testing/untilQuiet';
import type { NavContainer } from './NavContainer';
import type { Route } from './route';

type Page = {
  linking?: ComponentProps<typeof NavContainer>['linking'];
  hasTabs?: boolean;
  prepare?: () => Promise<void>;
};

/** Two tabs, the first one with a stack. As on phones, going back never changes the tab. */
async function createTabs() {
  const { createBottomTabNavigator } = await import('@react-navigation/bottom-tabs');
  const { getNavigator } = await import('./createNavigators');
  const { tabRules } = await import('./tabs/tabRules');
  const { Navigator, Screen } = createBottomTabNavigator();
  return () => (
    <Navigator backBehavior="none" UNSTABLE_router={tabRules}>
      <Screen name="HOME_NAVIGATOR" component={getNavigator('AuthNavigator')} />
      <Screen name="PROFILE_NAVIGATOR" component={() => null} />
    </Navigator>
  );
}

/** The page that is open. */
let close: (() => void) | undefined;
afterEach(() => close?.());

/** Loads the page: everything starts anew but the browser tab's own memory. */
async function loadPage({ linking, hasTabs = false, prepare }: Page = {}) {
  close?.();
  jest.resetModules();
  const { act, render } = await import('@testing-library/react/pure');
  const { UNSAFE_NAV_REF_STATIC: navigation } = await import('./containerReference');
  const { NavContainer: Container } = await import('./NavContainer');
  const Screens = hasTabs ? await createTabs() : (await import('./rootNavigators')).AuthNavigator;
  const { CommonActions } = await import('@react-navigation/native');

  const settle = () => act(untilQuiet);
  const perform = async (action: () => void) => {
    await act(async () => action());
    await settle();
  };
  await prepare?.();
  const { unmount } = render(
    <Container linking={linking}>
      <Screens />
    </Container>,
  );
  await settle();
  close = () => {
    close = undefined;
    dispatchEvent(new Event('pagehide'));
    unmount();
  };
  return {
    current: () => navigation.getCurrentRoute()?.name,
    perform,
    open: (route: Route, params?: object) =>
      perform(() => navigation.dispatch(CommonActions.navigate(route, params))),
    goBack: () => perform(() => navigation.goBack()),
    pressBrowser: (button: 'back' | 'forward') => perform(() => history[button]()),
  };
}

test('loading the page again keeps the screens, and the way back and forth between them', async () => {
  const before = await loadPage();
  await before.open('COOKIE_SETTINGS');
  await before.open('PROFILE_CUSTOMERSERVICES');

  const after = await loadPage();
  expect(after.current()).toBe('PROFILE_CUSTOMERSERVICES');
  const seen: (string | undefined)[] = [];
  for (const button of ['back', 'back', 'forward'] as const) {
    await after.pressBrowser(button);
    seen.push(after.current());
  }
  expect(seen).toEqual(['COOKIE_SETTINGS', 'LOGIN', 'COOKIE_SETTINGS']);
  await after.pressBrowser('forward');
  const { place } = history.state;
  await after.open('LOGIN');
  // Both have been closed: the way back doesn't lead through them.
  expect([after.current(), history.state.place]).toEqual(['LOGIN', place - 2]);
  expect(location.href).toBe('http://localhost/');

  // The library warns of it, too.
  jest.spyOn(console, 'warn').mockImplementation();
  await after.open('PROFILE_SERVICES_CONTACTUS', { onSent: () => undefined });
  expect((await loadPage()).current()).toBe('LOGIN');
});

test('the browser’s buttons lead through tabs, and past what has been closed', async () => {
  const page = await loadPage({ hasTabs: true });
  const follow = async (...buttons: ('back' | 'forward')[]) => {
    const seen: (string | undefined)[] = [];
    for (const button of buttons) {
      await page.pressBrowser(button);
      seen.push(page.current());
    }
    return seen;
  };
  await page.open('COOKIE_SETTINGS');
  await page.open('PROFILE_NAVIGATOR');
  await page.open('HOME_NAVIGATOR');
  expect(page.current()).toBe('COOKIE_SETTINGS');
  expect(await follow('back', 'back', 'back', 'forward', 'forward')).toEqual([
    'PROFILE_NAVIGATOR',
    'COOKIE_SETTINGS',
    'LOGIN',
    'COOKIE_SETTINGS',
    'PROFILE_NAVIGATOR',
  ]);

  await page.open('HOME_NAVIGATOR');
  await page.goBack();
  expect(page.current()).toBe('LOGIN');
  expect(await follow('back', 'forward')).toEqual(['PROFILE_NAVIGATOR', 'LOGIN']);
});

test('a screen that asks first whether it may go keeps its place', async () => {
  let leave = () => {};
  const page = await loadPage({
    async prepare() {
      const { usePreventRemove, useNavigation } = await import('@react-navigation/native');
      const { registerScreens } = await import('./registry');
      function Form() {
        const navigation = useNavigation();
        usePreventRemove(true, ({ data }) => {
          leave = () => navigation.dispatch(data.action);
        });
        return null;
      }
      registerScreens([{ screens: { PROFILE_CUSTOMERSERVICES: Form } }]);
    },
  });
  await page.open('COOKIE_SETTINGS');
  await page.open('PROFILE_CUSTOMERSERVICES');
  const { place } = history.state;
  await page.pressBrowser('back');
  expect([page.current(), history.state.place]).toEqual(['PROFILE_CUSTOMERSERVICES', place]);
  await page.perform(() => leave());
  expect([page.current(), history.state.place]).toEqual(['COOKIE_SETTINGS', place - 1]);
});

test('the browser’s way back first closes what lies above the screen', async () => {
  const page = await loadPage();
  await page.open('COOKIE_SETTINGS');
  const { place } = history.state;
  const { followBackButton } = await import('@/platform/backButton');
  const closeSheet = followBackButton(() => {
    closeSheet();
    return true;
  });
  await page.pressBrowser('back');
  expect([page.current(), history.state.place]).toEqual(['COOKIE_SETTINGS', place]);
  await page.pressBrowser('back');
  expect(page.current()).toBe('LOGIN');
});

test('a field is left before its screen goes: what was typed in it counts', async () => {
  const page = await loadPage();
  await page.open('COOKIE_SETTINGS');
  const field = document.body.appendChild(document.createElement('input'));
  const leave = jest.fn(() => page.current());
  field.addEventListener('blur', leave);
  field.focus();
  await page.pressBrowser('back');
  field.remove();
  expect(leave).toHaveReturnedWith('COOKIE_SETTINGS');
  expect(page.current()).toBe('LOGIN');
});

test('an address leads to its screen, and stays as it was typed', async () => {
  history.replaceState(null, '', '/cookies?from=mail');
  const page = await loadPage({
    linking: { prefixes: [], config: { screens: { COOKIE_SETTINGS: 'cookies' } } },
  });
  expect(page.current()).toBe('COOKIE_SETTINGS');
  expect(location.href).toBe('http://localhost/cookies?from=mail');
});

test('whoever comes back from another page goes through the app first, and only then there', async () => {
  await loadPage();
  for (const address of ['/bank', '/cookies']) history.pushState(null, '', address);
  sessionStorage.setItem('hasLeft', 'true');
  const screens = { COOKIE_SETTINGS: 'cookies' } as const;
  const page = await loadPage({
    linking: { prefixes: [], config: { initialRouteName: 'LOGIN' as never, screens } },
  });
  expect(page.current()).toBe('COOKIE_SETTINGS');
  await page.pressBrowser('back');
  expect(page.current()).toBe('LOGIN');
  await page.pressBrowser('back');
  expect(location.pathname).toBe('/bank');
});

test('what a stack was opened with doesn’t come back once the customer has gone on', async () => {
  const page = await loadPage({ hasTabs: true });
  await page.open('HOME_NAVIGATOR', { screen: 'COOKIE_SETTINGS' });
  await page.open('PROFILE_CUSTOMERSERVICES');
  expect((await loadPage({ hasTabs: true })).current()).toBe('PROFILE_CUSTOMERSERVICES');
});

test('a screen opens on top of what another tab held before the page was loaded again', async () => {
  const before = await loadPage({ hasTabs: true });
  await before.open('COOKIE_SETTINGS');
  await before.open('PROFILE_NAVIGATOR');

  const after = await loadPage({ hasTabs: true });
  await after.open('HOME_NAVIGATOR', { screen: 'PROFILE_CUSTOMERSERVICES', initial: false });
  expect(after.current()).toBe('PROFILE_CUSTOMERSERVICES');
  await after.goBack();
  expect(after.current()).toBe('COOKIE_SETTINGS');
});

test('who follows a link from a screen that an address has opened comes back to it', async () => {
  history.pushState(null, '', '/cookies');
  const screens = { HOME_NAVIGATOR: { screens: { COOKIE_SETTINGS: 'cookies' } } } as const;
  const page = await loadPage({ hasTabs: true, linking: { prefixes: [], config: { screens } } });
  await page.open('HOME_NAVIGATOR', { screen: 'PROFILE_CUSTOMERSERVICES', initial: false });
  expect(page.current()).toBe('PROFILE_CUSTOMERSERVICES');
  await page.pressBrowser('back');
  expect([page.current(), location.pathname]).toEqual(['COOKIE_SETTINGS', '/cookies']);
});

test('what was open belongs to the customer who opened it', async () => {
  const loadPageOf = (platformID: string) =>
    loadPage({
      async prepare() {
        const { useEncryptedStore } = await import('@/identity/session/useEncryptedStore');
        useEncryptedStore.setState({ accessToken: 'token', platformID });
      },
    });
  await (await loadPageOf('emma')).open('COOKIE_SETTINGS');
  expect((await loadPageOf('emma')).current()).toBe('COOKIE_SETTINGS');
  // Meanwhile the browser tab showed another site, and somebody else has signed in beside it.
  expect((await loadPageOf('jonas')).current()).toBe('LOGIN');
  expect((await loadPageOf('emma')).current()).toBe('LOGIN');
});

test('a sign-in that took the place of the app leads back to the screen that asked for it', async () => {
  const before = await loadPage();
  await before.open('COOKIE_SETTINGS');
  close?.();
  history.pushState(null, '', '/');
  sessionStorage.setItem('sign-in-return', 'http://localhost/sign-in-return.html?code=1');
  expect((await loadPage()).current()).toBe('COOKIE_SETTINGS');
});

test('on the first page of a visit too the way back closes what lies above it, and only then leads out', async () => {
  await loadPage();
  sessionStorage.removeItem('hasLeft');
  for (const address of ['/search-engine', '/cookies']) history.pushState(null, '', address);
  const screens = { COOKIE_SETTINGS: 'cookies' } as const;
  const page = await loadPage({
    linking: { prefixes: [], config: { initialRouteName: 'LOGIN' as never, screens } },
  });
  const { followBackButton } = await import('@/platform/backButton');
  const closeSheet = followBackButton(() => {
    closeSheet();
    return true;
  });
  await page.pressBrowser('back');
  expect([page.current(), location.pathname]).toEqual(['COOKIE_SETTINGS', '/cookies']);
  await page.pressBrowser('back');
  expect(location.pathname).toBe('/search-engine');
});

test('a question that only an answer closes keeps its screen, but nobody in the app', async () => {
  await loadPage();
  sessionStorage.removeItem('hasLeft');
  for (const address of ['/search-engine', '/']) history.pushState(null, '', address);
  const page = await loadPage();
  const { followBackButton } = await import('@/platform/backButton');
  followBackButton(() => 'stays');
  await page.open('COOKIE_SETTINGS');
  await page.pressBrowser('back');
  expect(page.current()).toBe('COOKIE_SETTINGS');
  await page.open('LOGIN');
  await page.pressBrowser('back');
  expect(location.pathname).toBe('/search-engine');
});

test('who can’t leave, as nothing lies behind, goes on from there', async () => {
  jest.spyOn(history, 'length', 'get').mockReturnValue(1);
  const leave = jest.spyOn(history, 'back').mockImplementation();
  const page = await loadPage();
  const { followBackButton } = await import('@/platform/backButton');
  const pressBack = () => page.perform(() => history.go(-1));
  const closeSheetWithBrowser = async () => {
    const close = jest.fn(() => {
      closeSheet();
      return true;
    });
    const closeSheet = followBackButton(close);
    await pressBack();
    expect(close).toHaveBeenCalledTimes(1);
  };
  await closeSheetWithBrowser();
  await pressBack();
  expect(leave).toHaveBeenCalledTimes(1);
  await page.open('COOKIE_SETTINGS');
  await pressBack();
  expect(page.current()).toBe('LOGIN');
  await closeSheetWithBrowser();
  expect(leave).toHaveBeenCalledTimes(1);
  jest.restoreAllMocks();
});
