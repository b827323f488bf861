/** @jest-environment node */
import {
  getBreadcrumb,
  getCurrentRoute,
  getCurrentTabNavigator,
  getParentNavigator,
  getSection,
  getTree,
  hasRoutes,
  isModalNavigator,
} from './navigationState';

let mockRootState: object | undefined;
jest.mock('./containerReference', () => ({
  UNSAFE_NAV_REF_STATIC: { getRootState: () => mockRootState },
}));

type Level = { name: string; state?: object };
const level = (routes: (string | Level)[], index?: number) =>
  ({
    ...(index !== undefined && { index }),
    routes: routes.map((route) => (typeof route === 'string' ? { name: route } : route)),
  }) as Parameters<typeof getTree>[0];

const inPektoShop = level(
  [
    {
      name: 'LOGGED_IN_APP_NAVIGATOR',
      state: level(
        [
          'HOME_NAVIGATOR',
          {
            name: 'SHOPS_NAVIGATOR',
            state: level(
              [
                'SHOPS_SCREEN',
                {
                  name: 'PEKTO_NAVIGATOR',
                  state: level(['PEKTO_HOME_SCREEN', 'PEKTO_PRODUCT_DETAIL_SCREEN'], 1),
                },
              ],
              1,
            ),
          },
          'PROFILE_NAVIGATOR',
        ],
        1,
      ),
    },
  ],
  0,
);

test('the road to a product in a shop', () => {
  expect(getTree(inPektoShop)).toEqual([
    'LOGGED_IN_APP_NAVIGATOR',
    'SHOPS_NAVIGATOR',
    'SHOPS_SCREEN',
    'PEKTO_NAVIGATOR',
    'PEKTO_HOME_SCREEN',
    'PEKTO_PRODUCT_DETAIL_SCREEN',
  ]);
  expect(getBreadcrumb(inPektoShop)).toEqual([
    'SHOPS_SCREEN',
    'PEKTO_HOME_SCREEN',
    'PEKTO_PRODUCT_DETAIL_SCREEN',
  ]);
  expect(getParentNavigator(inPektoShop)).toBe('PEKTO_NAVIGATOR');
  expect(getSection(inPektoShop)).toBe('PEKTO');
  expect(getCurrentRoute(inPektoShop)?.name).toBe('PEKTO_PRODUCT_DETAIL_SCREEN');
});

test.each([
  ['no state', undefined, [], undefined, undefined],
  ['a link to one screen', level(['LOGIN']), ['LOGIN'], 'LOGIN', undefined],
  ['a link that lays two screens', level(['LOGIN', 'COOKIE_SETTINGS']), [], undefined, undefined],
  [
    'registration',
    level(['LOGIN', 'REGISTER_NAVIGATOR'], 1),
    ['LOGIN', 'REGISTER_NAVIGATOR'],
    'REGISTER_NAVIGATOR',
    'REGISTER',
  ],
  [
    'an index below the top',
    level(['LOGIN', 'COOKIE_SETTINGS'], 0),
    ['LOGIN', 'COOKIE_SETTINGS'],
    'COOKIE_SETTINGS',
    undefined,
  ],
  [
    'an unfinished stack inside',
    level([{ name: 'MODAL_NAVIGATOR', state: level(['A', 'B']) }], 0),
    ['MODAL_NAVIGATOR'],
    undefined,
    'MODAL',
  ],
])('%s', (_case, state, tree, current, section) => {
  expect(getTree(state)).toEqual(tree);
  expect(getTree(state, ['START'])).toEqual(['START', ...tree]);
  expect(getCurrentRoute(state)?.name).toBe(current);
  expect(getSection(state)).toBe(section);
  expect(hasRoutes(state)).toBe(tree.length > 0);
});

test.each([
  ['the index', { index: 0 }, 'HOME_NAVIGATOR'],
  [
    'what was visited last',
    { index: 0, history: [{ type: 'route', key: 'p' }] },
    'PROFILE_NAVIGATOR',
  ],
  ['nothing', {}, null],
])('the current tab follows %s', (_case, state, tab) => {
  const routes = [
    { name: 'HOME_NAVIGATOR', key: 'h' },
    { name: 'PROFILE_NAVIGATOR', key: 'p' },
  ];
  mockRootState = { routes: [{ name: 'LOGGED_IN_APP_NAVIGATOR', state: { ...state, routes } }] };
  expect(getCurrentTabNavigator()).toBe(tab);
});

test.each([[undefined], [level(['LOGGED_IN_BOOT_SCREEN'], 0)]])(
  'outside the tabs there is no current one',
  (state) => {
    mockRootState = state;
    expect(getCurrentTabNavigator()).toBeNull();
  },
);

test('only the modal stack itself is one', () => {
  expect(
    [undefined, { name: 'HOME_NAVIGATOR' }, { name: 'MODAL_NAVIGATOR' }].map(isModalNavigator),
  ).toEqual([false, false, true]);
});
