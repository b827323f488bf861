import type { ComponentProps } from 'react';
import type { NavContainer } from './NavContainer';
import type { Route } from './route';

// Each page load reads all modules anew.
jest.setTimeout(30_000);

/** Loads the page: everything starts anew but the browser tab's own memory. */
async function loadPage(linking?: ComponentProps<typeof NavContainer>['linking']) {
  jest.resetModules();
  const { act, render } = await import('@testing-library/react/pure');
  const { UNSAFE_NAV_REF_STATIC: navigation } = await import('./containerReference');
  const { NavContainer: Container } = await import('./NavContainer');
  const { AuthNavigator } = await import('./rootNavigators');
  const { CommonActions } = await import('@react-navigation/native');

  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  const { unmount } = render(
    <Container linking={linking}>
      <AuthNavigator />
    </Container>,
  );
  await settle();
  return {
    current: () => navigation.getCurrentRoute()?.name,
    open: async (route: Route, params?: object) => {
      await act(async () => navigation.dispatch(CommonActions.navigate(route, params)));
      await settle();
    },
    pressBrowser: async (button: 'back' | 'forward') => {
      history[button]();
      await settle();
    },
    leave: () => {
      dispatchEvent(new Event('pagehide'));
      unmount();
    },
  };
}

test('loading the page again keeps the screens, and the way back and forth between them', async () => {
  const before = await loadPage();
  await before.open('COOKIE_SETTINGS');
  await before.open('PROFILE_CUSTOMERSERVICES');
  before.leave();

  const after = await loadPage();
  expect(after.current()).toBe('PROFILE_CUSTOMERSERVICES');
  const seen: (string | undefined)[] = [];
  for (const button of ['back', 'back', 'forward'] as const) {
    await after.pressBrowser(button);
    seen.push(after.current());
  }
  expect(seen).toEqual(['COOKIE_SETTINGS', 'LOGIN', 'COOKIE_SETTINGS']);
  expect(location.href).toBe('http://localhost/');

  // The library warns of it, too.
  jest.spyOn(console, 'warn').mockImplementation();
  await after.open('PROFILE_SERVICES_CONTACTUS', { onSent: () => undefined });
  after.leave();
  expect((await loadPage()).current()).toBe('LOGIN');
});

test('an address that was copied while the page was loading still leads to its screen', async () => {
  history.replaceState(null, '', '/cookies?remembered=&from=mail');
  const page = await loadPage({
    prefixes: [],
    config: { screens: { COOKIE_SETTINGS: 'cookies' } },
  });
  expect(page.current()).toBe('COOKIE_SETTINGS');
});
