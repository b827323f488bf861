import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { memo, type ReactNode } from 'react';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { showLanguage } from '@/i18n/engine';
import { UNSAFE_NAV_REF_STATIC } from '../containerReference';
import { NavHeader, type NavHeaderProps } from './NavHeader';
import type { GoBackHandler } from './useGoBackEffect';
import { useNavButtons, useNavTitle } from './useNavHeader';

const navigation = createNavigationContainerRef<{ First: undefined; Page: undefined }>();
const { Navigator, Screen } = createStackNavigator<{ First: undefined; Page: undefined }>();
const Empty = () => null;

type Page = { header?: Partial<NavHeaderProps>; Content?: () => ReactNode; isFirst?: boolean };

/** A page with that header, opened from another one unless it is the first. */
function openPage({ header, Content = Empty, isFirst = false }: Page) {
  const state = { routes: isFirst ? [{ name: 'Page' }] : [{ name: 'First' }, { name: 'Page' }] };
  render(
    <PhoneWindow>
      <NavigationContainer ref={navigation} initialState={state}>
        <Navigator screenOptions={{ animation: 'none' }}>
          <Screen name="First" component={Empty} options={{ headerShown: false }} />
          <Screen
            name="Page"
            component={Content}
            options={{ header: ({ options }) => <NavHeader options={options} {...header} /> }}
          />
        </Navigator>
      </NavigationContainer>
    </PhoneWindow>,
  );
}

const current = () => navigation.getCurrentRoute()?.name;
const goBack = () => act(async () => navigation.goBack());
const press = () => undefined;

beforeAll(() => showLanguage('en'));

test.each<[string, Page, string | undefined]>([
  ['a page that was opened from another goes back', {}, 'headerBackButton'],
  ['the first page has nothing to go back to', { isFirst: true }, undefined],
  [
    'unless it says what to do',
    { isFirst: true, header: { onBackPress: press } },
    'headerBackButton',
  ],
  ['a modal closes', { header: { options: { presentation: 'modal' } } }, 'headerCloseButton'],
  [
    'a modal with an icon of its own goes back',
    { header: { options: { presentation: 'modal' }, backButtonIcon: 'FunctionalBack' } },
    'headerBackButton',
  ],
  [
    'a page can ask for a cross',
    { header: { backButtonIcon: 'FunctionalClose' } },
    'headerBackButton',
  ],
  [
    'no button wins over what it would do',
    { header: { showBackButton: false, onBackPress: press } },
    undefined,
  ],
])('%s', (_case, page, testID) => {
  openPage(page);
  const button = screen.queryByRole('button');
  expect(button?.getAttribute('data-testid') ?? undefined).toBe(testID);
  const isCross =
    testID === 'headerCloseButton' || page.header?.backButtonIcon === 'FunctionalClose';
  const name = isCross ? 'Close modal' : 'Back';
  expect(button?.getAttribute('aria-label') ?? name).toBe(name);
});

test('a page in a stack of its own notices what is put below that stack', async () => {
  const Inner = createNativeStackNavigator<{ Inner: undefined }>();
  // Without anything new of its own, the inner stack isn't drawn again.
  const header = <NavHeader options={{}} />;
  const InnerStack = memo(() => (
    <Inner.Navigator>
      <Inner.Screen name="Inner" component={Empty} options={{ header: () => header }} />
    </Inner.Navigator>
  ));
  render(
    <PhoneWindow>
      <NavigationContainer ref={UNSAFE_NAV_REF_STATIC}>
        <Navigator initialRouteName="Page" screenOptions={{ headerShown: false }}>
          <Screen name="First" component={Empty} />
          <Screen name="Page" component={InnerStack} />
        </Navigator>
      </NavigationContainer>
    </PhoneWindow>,
  );
  expect(screen.queryByRole('button')).toBeNull();
  const { routes } = UNSAFE_NAV_REF_STATIC.getRootState()!;
  await act(async () =>
    UNSAFE_NAV_REF_STATIC.reset({ index: 1, routes: [{ name: 'First' }, ...routes] } as never),
  );
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  expect(UNSAFE_NAV_REF_STATIC.getCurrentRoute()?.name).toBe('First');
});

test.each<[Partial<NavHeaderProps>, string | undefined]>([
  [{ title: 'own', options: { headerTitle: 'header', title: 'title' } }, 'own'],
  [{ title: '', options: { headerTitle: 'header', title: 'title' } }, 'header'],
  [{ options: { headerTitle: () => null, title: 'title' } }, 'title'],
  // Unseen, but heard.
  [{ title: 'own', showTitle: false }, 'own'],
])('title %#: the first that is a text', (header, title) => {
  openPage({ header: { options: {}, ...header } });
  expect(screen.queryByRole('heading', { level: 1 })?.textContent).toBe(title);
});

test('a screen names itself and brings its buttons', () => {
  const action = jest.fn();
  const buttons = [{ label: 'Edit', action }];
  openPage({
    Content: () => {
      useNavTitle('My list');
      useNavButtons(buttons);
      return null;
    },
  });
  fireEvent.click(screen.getByRole('button', { name: 'Edit' }));
  expect(action).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('heading', { name: 'My list' })).toBeTruthy();
});

test('whatever would remove a screen waits for its consent', async () => {
  const ask = jest.fn<void, Parameters<GoBackHandler>>();
  openPage({ header: { onBackHandler: ask } });
  await goBack();
  await act(async () => navigation.reset({ index: 0, routes: [{ name: 'First' }] }));
  expect(ask.mock.calls.map(([, type]) => type)).toEqual(['GO_BACK', 'RESET']);
  expect(current()).toBe('Page');

  const [leave] = ask.mock.calls[0] ?? [];
  await act(async () => leave?.());
  expect(current()).toBe('First');
});

test('consent can change what happens, and each screen that would go is asked', async () => {
  const ask = jest.fn<void, Parameters<GoBackHandler>>();
  openPage({ header: { onBackHandler: ask } });
  await act(async () => navigation.dispatch(StackActions.push('Page')));
  await goBack();
  const [leave] = ask.mock.calls[0] ?? [];
  await act(async () => leave?.(StackActions.popToTop()));
  expect(ask).toHaveBeenCalledTimes(2);
  expect(current()).toBe('Page');
});
