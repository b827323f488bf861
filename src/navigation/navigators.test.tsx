import {
  CommonActions,
  NavigationContext,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { useA11yStore } from '@/app/device/useA11yStore';
import { useStore } from '@/app/store/useStore';
import { untilQuiet } from '@/app/testing/untilQuiet';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { showLanguage } from '@/i18n/engine';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { takeNewRelease } from '@/platform/reloadApp';
import { UNSAFE_NAV_REF_STATIC as navigation } from './containerReference';
import { lazyScreen } from './lazyScreen';
import { linkTo } from './links/linkTo';
import { NavContainer } from './NavContainer';
import { getCurrentRoute } from './navigationState';
import { type FeatureScreens, registerScreens } from './registry';
import { returnBelow } from './returnBelow';
import { AuthNavigator, LoggedInNavigator } from './rootNavigators';
import * as screenOptions from './screenOptions';
import { MainTabs } from './tabs/MainTabs';

jest.mock('@/platform/reloadApp', () => ({
  takeNewRelease: jest.fn(async () => false),
}));

const ShownParameters = () => <>{JSON.stringify(useRoute().params)}</>;
const Plain = () => 'plain';
const Guarded = () => 'guarded';

const trackScreen = jest.fn();

function openApp({
  feature = {},
  Root = LoggedInNavigator,
}: { feature?: FeatureScreens; Root?: typeof AuthNavigator } = {}) {
  registerScreens([{ screens: { LOGGED_IN_APP_NAVIGATOR: MainTabs } }, feature]);
  return render(
    <PhoneWindow>
      <NavContainer trackScreen={trackScreen}>
        <Root />
      </NavContainer>
    </PhoneWindow>,
  );
}

const go = (name: string, params?: object) =>
  act(async () => navigation.dispatch(CommonActions.navigate(name, params)));
const press = async (role: string, name: string) => {
  await act(async () => fireEvent.click(screen.getByRole(role, { name })));
  // The library returns to a tab's first screen one frame after the press.
  await act(untilQuiet);
};
const current = () => getCurrentRoute(navigation.getRootState())?.name;
const openScreens = () => navigation.getRootState()?.routes.map(({ name }) => name);
const tabs = () => screen.getAllByRole('link').map((link) => link.getAttribute('aria-label'));
const setFlags = (flags: Record<string, boolean>) =>
  act(async () => useStore.setState({ debugFlags: { lists: true, ...flags } }));

beforeAll(async () => {
  await showLanguage('en');
  // Without slides each screen is there at once.
  useA11yStore.setState({ reduceMotionEnabled: true });
});
beforeEach(async () => {
  trackScreen.mockClear();
  await setFlags({ dkm: true, pekto: true });
});

test('tabs and screens come and go with their flags', async () => {
  openApp();
  expect(tabs()).toEqual(['Home', 'Shopping', 'Lists', 'Profile']);

  const complain = jest.spyOn(console, 'error').mockImplementation();
  await go('PAYMENTS_NAVIGATOR');
  expect(complain).toHaveBeenCalledWith(expect.stringContaining('not handled by any navigator'));
  complain.mockRestore();
  await setFlags({ lists: false, paymentYPF: true });
  expect(tabs()).toEqual(['Home', 'Shopping', 'Profile']);
  await go('PAYMENTS_NAVIGATOR');
  expect(current()).toBe('PAYMENTS_OVERVIEW');
  await setFlags({ paymentYPF: false });
  expect(current()).toBe('HOME_SCREEN');
});

test('what a link has opened closes when its flag turns out to be off', async () => {
  useEncryptedStore.setState({ refreshToken: 'token' });
  await setFlags({ recipes: true });
  const follow = jest.spyOn(RemoteConfig, 'subscribe');
  const bringNews = () => act(async () => follow.mock.calls.forEach(([tell]) => tell()));
  openApp();
  await act(async () => linkTo('/home/recipe/42'));
  await bringNews();
  expect(current()).toBe('RECIPE_DETAIL');
  await setFlags({ recipes: false });
  await bringNews();
  expect(current()).toBe('HOME_SCREEN');
});

test('another product has its place on the way back, the same one hasn’t', async () => {
  openApp({ feature: { screens: { DKM_PRODUCT_DETAIL_SCREEN: ShownParameters } } });
  const show = (id: string) => go('DKM_PRODUCT_DETAIL_SCREEN', { product: { id } });
  const goBack = () => act(async () => navigation.goBack());
  await show('butter');
  await go('DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN', { promotionId: '1' });
  await show('milk');
  await show('milk');
  await goBack();
  expect(current()).toBe('DKM_AGGREGATED_PROMOTION_DETAIL_SCREEN');
  await goBack();
  expect(screen.getByText(/butter/)).toBeTruthy();
  await goBack();
  expect(current()).toBe('HOME_SCREEN');
});

test('a change of tab draws only the tab that it opens', async () => {
  openApp();
  await press('link', 'Shopping');
  await press('link', 'Home');
  const draw = jest.spyOn(screenOptions, 'getScreenOptions');
  await press('link', 'Shopping');
  await press('link', 'Home');
  expect(draw).not.toHaveBeenCalled();
});

test('the debug tab needs the developers’ permission', async () => {
  openApp();
  await act(async () => useStore.setState({ debuggingAllowed: false }));
  expect(tabs()).not.toContain('Debug');
  await act(async () => useStore.setState({ debuggingAllowed: true }));
  expect(tabs()).toContain('Debug');
  await act(async () => useStore.setState({ debuggingAllowed: false }));
});

test('the shops tab leads to the home of the shop, then to all shops; from another tab it only comes back', async () => {
  openApp();
  const product = {
    screen: 'PEKTO_PRODUCT_DETAIL_SCREEN',
    initial: false,
    params: { productId: '1' },
  };
  await go('SHOPS_NAVIGATOR', { screen: 'PEKTO_NAVIGATOR', initial: false, params: product });
  await press('link', 'Home');
  await press('link', 'Shopping');
  expect(current()).toBe('PEKTO_PRODUCT_DETAIL_SCREEN');
  await press('link', 'Shopping');
  expect(current()).toBe('PEKTO_HOME_SCREEN');
  await press('link', 'Shopping');
  expect(current()).toBe('SHOPS_SCREEN');

  await go('SHOPS_NAVIGATOR', {
    screen: 'RILO_NAVIGATOR',
    params: { screen: 'RILO_SHOPPING_LIST_ITEMS_SCREEN' },
  });
  await press('link', 'Shopping');
  expect(current()).toBe('SHOPS_SCREEN');
});

test('going to a screen that is open closes what lies above it', async () => {
  openApp();
  for (const name of ['PROFILE_NAVIGATOR', 'PROFILE_MANAGE', 'PROFILE_USERINFO', 'PROFILE_MANAGE'])
    await go(name);
  expect(current()).toBe('PROFILE_MANAGE');
  await press('button', 'Back');
  expect(current()).toBe('PROFILE_DETAIL');
});

test('a modal over a modal closes one by one, back to the tab', async () => {
  openApp();
  await go('PROFILE_NAVIGATOR');
  await go('MODAL_NAVIGATOR', { screen: 'PEKTO_ORDER_DETAIL_SCREEN', params: { orderId: '5' } });
  await go('MODAL_NAVIGATOR', { screen: 'MODAL_PEKTO_REORDER_SCREEN' });
  expect(screen.getByRole('heading', { name: 'Re-add products' })).toBeTruthy();
  await act(async () => navigation.goBack());
  expect(current()).toBe('PEKTO_ORDER_DETAIL_SCREEN');
  await press('button', 'Close modal');
  expect(current()).toBe('PROFILE_DETAIL');
  expect(openScreens()).toEqual(['LOGGED_IN_APP_NAVIGATOR']);
});

test('a late answer or a second press of a cross closes no other screen', async () => {
  const left: { goBack: () => void }[] = [];
  const Leaving = () => {
    left.push(useNavigation());
    return null;
  };
  openApp({ feature: { screens: { PROFILE_USERINFO: Leaving } } });
  for (const name of ['PROFILE_NAVIGATOR', 'PROFILE_MANAGE', 'PROFILE_USERINFO']) await go(name);
  await go('MODAL_NAVIGATOR', { screen: 'PEKTO_ORDER_DETAIL_SCREEN', params: { orderId: '5' } });
  const leave = () => act(async () => left[0]?.goBack());
  await leave();
  expect(current()).toBe('PEKTO_ORDER_DETAIL_SCREEN');
  await press('button', 'Close modal');
  for (let presses = 0; presses < 2; presses++) await leave();
  expect(current()).toBe('PROFILE_MANAGE');
});

test.each([
  [undefined, true],
  [{ showBanner: false }, false],
])('a stack’s own first parameters yield to those of the caller', async (params, shown) => {
  openApp({ feature: { frames: { DKMAssortmentNavigator: ShownParameters } } });
  await go('MODAL_NAVIGATOR', { screen: 'MODAL_DKM_ASSORTMENT_NAVIGATOR', params });
  expect(screen.getByText(JSON.stringify({ showBanner: shown }))).toBeTruthy();
});

test('a screen counts when its name or what it was given changes, and never at the start', async () => {
  openApp();
  expect(trackScreen).not.toHaveBeenCalled();
  for (let change = 0; change < 2; change++) {
    await act(async () => navigation.resetRoot(navigation.getRootState()));
    expect(trackScreen).toHaveBeenCalledTimes(1);
  }
  await go('WEBVIEW_SCREEN', { url: 'https://a' });
  await act(async () => navigation.dispatch(CommonActions.setParams({ url: 'https://a' })));
  expect(trackScreen).toHaveBeenCalledTimes(2);
  await act(async () => navigation.dispatch(CommonActions.setParams({ url: 'https://b' })));
  expect(trackScreen).toHaveBeenCalledTimes(3);
  expect(getCurrentRoute(trackScreen.mock.lastCall[0])?.params).toEqual({ url: 'https://b' });
});

test('a stack shows its own variant of a screen, and the notice where nobody has built one', async () => {
  openApp({
    feature: {
      screens: { DKM_PRODUCT_DETAIL_SCREEN: Plain },
      within: { ShoppingListNavigator: { DKM_PRODUCT_DETAIL_SCREEN: Guarded } },
    },
  });
  await go('HOME_NAVIGATOR', { screen: 'DKM_PRODUCT_DETAIL_SCREEN' });
  expect(screen.getByText('plain')).toBeTruthy();
  await go('SHOPPING_LIST_NAVIGATOR', { screen: 'DKM_PRODUCT_DETAIL_SCREEN' });
  expect(screen.getByText('guarded')).toBeTruthy();
  await go('PROFILE_NAVIGATOR');
  expect(screen.getByTestId('notBuilt-PROFILE_DETAIL')).toBeTruthy();
});

function Counter() {
  const [count, setCount] = useState(0);
  return <button onClick={() => setCount(count + 1)}>{`Sign in ${count}`}</button>;
}

test('a screen whose code doesn’t arrive can be asked for again', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('offline'));
  load.mockResolvedValue(Counter);
  openApp({ feature: { screens: { LOGIN: lazyScreen(load) } }, Root: AuthNavigator });
  await act(async () => undefined);
  await press('button', 'Try again');
  await press('button', 'Sign in 0');
  expect(screen.getByText('Sign in 1')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(2);
});

test('a screen that the server doesn’t have isn’t taken for a lost connection, and is asked for again first', async () => {
  const load = jest.fn(() => Promise.reject(new Error('no such file')));
  jest.mocked(takeNewRelease).mockClear().mockResolvedValue(true);
  openApp({ feature: { screens: { LOGIN: lazyScreen(load) } }, Root: AuthNavigator });
  await screen.findByText('Something went wrong');
  await press('button', 'Try again');
  expect(load).toHaveBeenCalledTimes(2);
  expect(jest.mocked(takeNewRelease).mock.calls).toEqual([
    [{ isAskedFor: false }],
    [{ isAskedFor: true }],
  ]);
  jest.mocked(takeNewRelease).mockResolvedValue(false);
});

test.each([
  ['doesn’t arrive', () => Promise.reject(new Error('offline'))],
  ['takes long', () => new Promise<never>(() => {})],
])('a screen whose code %s can be left', async (_, load) => {
  openApp({ feature: { screens: { RECIPE_DETAIL: lazyScreen(load) } } });
  await go('HOME_NAVIGATOR', {
    screen: 'RECIPES_NAVIGATOR',
    initial: false,
    params: { screen: 'RECIPE_DETAIL' },
  });
  await screen.findByRole('button', { name: 'Back' });
  await press('button', 'Back');
  expect(current()).toBe('HOME_SCREEN');
});

test('what lies over the screens, whose code doesn’t arrive, can be asked for again too', async () => {
  const Greeting = lazyScreen(() => Promise.reject(new Error('offline')));
  render(
    <NavigationContext value={{} as never}>
      <Greeting />
    </NavigationContext>,
  );
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeTruthy();
});

test('from a modal the way leads back to the screen that the customer came from', async () => {
  openApp({ feature: { screens: { RECEIPTS_OVERVIEW: ShownParameters } } });
  const open = (tab: string, filter: string) =>
    go('LOGGED_IN_APP_NAVIGATOR', {
      screen: tab,
      params: {
        screen: 'RECEIPTS_NAVIGATOR',
        initial: false,
        params: { screen: 'RECEIPTS_OVERVIEW', params: { tab, filters: { minAmount: filter } } },
      },
    });
  await open('PROFILE_NAVIGATOR', '1');
  await open('HOME_NAVIGATOR', '2');
  await go('MANUAL_RECEIPT_DETAIL', { id: 'receipt' });
  await go('MODAL_NAVIGATOR', { screen: 'MODAL_MANUAL_RECEIPT_DETAIL_EDIT_SCREEN' });

  await act(async () => returnBelow('RECEIPTS_OVERVIEW', { filters: { minAmount: '3' } }));
  expect(openScreens()).toEqual(['LOGGED_IN_APP_NAVIGATOR']);
  expect(getCurrentRoute(navigation.getRootState())).toMatchObject({
    name: 'RECEIPTS_OVERVIEW',
    params: { tab: 'HOME_NAVIGATOR', filters: { minAmount: '3' } },
  });
});
