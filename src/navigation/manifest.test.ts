/** @jest-environment node */
import { NESTED_STACKS, STACKS } from './manifest';
import type { StackDefinition } from './manifest/definitions';
import * as routes from './routes';

const stacks = Object.entries<StackDefinition>(STACKS);
const routesOf = ({ screens }: StackDefinition) => screens.map(({ route }) => route);

test('a route is called what it is: analytics and links rely on it', () => {
  // Compares the name of each exported constant with its text. A new route whose two differ fails
  // here until it joins the exceptions, some of which differ only by a leading space.
  const different = Object.entries(routes).filter(([name, value]) => name !== value);
  expect(Object.fromEntries(different)).toEqual({
    LOGGED_IN_STACK_ID: 'LoggedInStack',
    MODAL_REGISTER_NAVIGATOR: 'REGISTER_NAVIGATOR',
    PAYMENTS_LINK_ACCOUNT_OWNER_PATH: 'com.zozuraruruvaza/yeltopay.twikeyreturn://',
    MOBILITY_SECURE_YOUR_DEVICE: ' MOBILITY_SECURE_YOUR_DEVICE',
    MOBILITY_TRANSACTIONS_HISTORY_SCREEN: ' MOBILITY_TRANSACTIONS_HISTORY_SCREEN',
    MOBILITY_TRANSACTION_DETAIL_SCREEN: ' MOBILITY_TRANSACTION_DETAIL_SCREEN',
  });
});

test('every route stands in a stack or is a tab', () => {
  const shown = new Set<string>(stacks.flatMap(([, stack]) => routesOf(stack)));
  const tabs = ['DEBUG_NAVIGATOR', 'HOME_NAVIGATOR', 'PROFILE_NAVIGATOR', 'SHOPS_NAVIGATOR'];
  const noRoutes: string[] = [routes.LOGGED_IN_STACK_ID, routes.PAYMENTS_LINK_ACCOUNT_OWNER_PATH];
  // What no stack lists must be a tab or one of the two constants that are no routes. The tabs are
  // compared in order, so they have to stand as they do in `routes`.
  const missing = Object.values(routes).filter((route) => !shown.has(route));
  expect(missing.filter((route) => !noRoutes.includes(route))).toEqual(tabs);
});

test('every stack is shown somewhere', () => {
  // No route in `NESTED_STACKS` leads to the last two, so they are added by hand.
  const used = new Set<string>([
    ...Object.values(NESTED_STACKS),
    'AuthNavigator',
    'LoggedInNavigator',
  ]);
  expect(stacks.map(([name]) => name).filter((name) => !used.has(name))).toEqual([]);
});

test.each(stacks)('%s begins with a screen of its own', (_name, stack) => {
  const own = routesOf(stack);
  // A set drops repeats, so a route listed twice makes it smaller than the list.
  expect(new Set(own).size).toBe(own.length);
  expect(own).toContain(stack.initial ?? own[0]);
});

test('screens that are named like a stack but are none', () => {
  const nested = new Set(Object.keys(NESTED_STACKS));
  const named = stacks
    .flatMap(([, stack]) => routesOf(stack))
    .filter((route) => route.endsWith('_NAVIGATOR'));
  // Several stacks may list the same route; the set keeps its first appearance, which also decides
  // the order expected here.
  expect([...new Set(named)].filter((route) => !nested.has(route))).toEqual([
    'LOGGED_IN_APP_NAVIGATOR',
    'MODAL_NAME_CHANGE_REASON_NAVIGATOR',
  ]);
});
