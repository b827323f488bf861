/** @jest-environment node */
import { findFocusedRoute } from '@react-navigation/native';
import {
  DEFAULT_FEATURE_FLAGS_BASE,
  type FeatureFlagName,
} from '@/app/configuration/defaultFeatureFlags';
import { useStore } from '@/app/store/useStore';
import { showLanguage } from '@/i18n/engine';
import { appLinks } from './appLinks';
import { getAddress } from './getAddress';
import { getStateFromPath } from './getStateFromPath';
import { getValidPath } from './getValidPath';
import { authenticatedConfig, unauthenticatedConfig } from './linkingConfig';
import { findPath } from './ownLinks';
import { RECIPE_DETAIL_PATH, YELTO_QR_CODE_PATH } from './paths/homeLinks';
import { TRANSVERSAL_PRODUCTS_BY_AD_PATH } from './paths/mediaSellingLink';

const FLAGS = Object.keys(DEFAULT_FEATURE_FLAGS_BASE) as FeatureFlagName[];

/** Developers' flags replace all others: whatever isn't named is off. */
const switchOff = (...off: string[]) =>
  useStore.setState({
    debugFlags: Object.fromEntries(FLAGS.map((flag) => [flag, !off.includes(flag)])),
  });

beforeEach(() => switchOff());

type Screens = Exclude<ReturnType<typeof getStateFromPath>, undefined>;

/** "HOME_NAVIGATOR[HOME_SCREEN] > RECIPES_NAVIGATOR > RECIPE_DETAIL": below each screen what it covers. */
function describeScreens(state: Screens | undefined): string {
  if (!state) return 'nothing';
  const { state: inner, name } = state.routes.at(-1)!;
  const below = state.routes.slice(0, -1).map((route) => route.name);
  const own = name + (below.length > 0 ? `[${below.join()}]` : '');
  return inner ? `${own} > ${describeScreens(inner as Screens)}` : own;
}

const open = (path: string, config: object = authenticatedConfig) => {
  const state = getStateFromPath(path, config);
  return { screens: describeScreens(state), params: state && findFocusedRoute(state)?.params };
};

const TABS = 'LOGGED_IN_APP_NAVIGATOR > ';
const MODAL = 'MODAL_NAVIGATOR[LOGGED_IN_APP_NAVIGATOR] > ';
const HOME = `${TABS}HOME_NAVIGATOR > `;
const PROFILE = `${TABS}PROFILE_NAVIGATOR > `;
const SHOPS = `${TABS}SHOPS_NAVIGATOR > `;
const PEKTO = `${SHOPS}PEKTO_NAVIGATOR[SHOPS_SCREEN] > `;
const DKM = `${SHOPS}DKM_NAVIGATOR[SHOPS_SCREEN] > `;

/** Every agreed path: where it leads, what it carries, and which flags close it. */
const LINKS: [path: string, screens: string, params?: object, ...flags: FeatureFlagName[]][] = [
  ['pekto', `${PEKTO}PEKTO_HOME_SCREEN`, undefined, 'pekto'],
  [
    'pekto/search?searchTerm=a+b&showPromotionsOnly=false&shouldDisableTrackEvent=false',
    `${PEKTO}PEKTO_PRODUCT_SEARCH_SCREEN[PEKTO_HOME_SCREEN]`,
    { searchTerm: 'a b', showPromotionsOnly: false, shouldDisableTrackEvent: true },
    'pekto',
  ],
  [
    'pekto/promotion-detail?promotionId=1&shopName=REDUZ&version=2',
    `${PEKTO}PEKTO_COMBINE_PROMOTIONS_SCREEN[PEKTO_HOME_SCREEN]`,
    { promotionId: '1', shopName: 'REDUZ', version: '2' },
  ],
  ['pekto/category', `${PEKTO}PEKTO_ASSORTMENT_SCREEN[PEKTO_HOME_SCREEN]`],
  [
    'pekto/category-results?categoryId=1',
    `${PEKTO}PEKTO_ASSORTMENT_RESULTS_SCREEN[PEKTO_HOME_SCREEN]`,
    { categoryId: '1' },
  ],
  [
    'pekto/product-detail?productId=7&addItemToBasket=true',
    `${PEKTO}PEKTO_PRODUCT_DETAIL_SCREEN[PEKTO_HOME_SCREEN]`,
    { productId: '7' },
  ],
  ['pekto/recipes', `${PEKTO}PEKTO_RECIPES_NAVIGATOR[PEKTO_HOME_SCREEN] > RECIPES_HOME`],
  ['pekto/all-actions', `${PEKTO}PEKTO_PROMOTIONS_SCREEN[PEKTO_HOME_SCREEN]`],
  [
    'pekto/recipe/:7',
    `${PEKTO}PEKTO_RECIPES_NAVIGATOR[PEKTO_HOME_SCREEN] > RECIPE_DETAIL`,
    { recipeId: ':7' },
    'pekto',
    'recipes',
  ],
  [
    'pekto/recipes/7,8',
    `${PEKTO}PEKTO_RECIPES_NAVIGATOR[PEKTO_HOME_SCREEN] > RECIPES_LIST`,
    { recipeIds: ['7', '8'] },
    'pekto',
    'recipes',
  ],
  [
    'pekto/thematicRecipes',
    `${PEKTO}PEKTO_THEMATIC_RECIPES_SCREEN[PEKTO_HOME_SCREEN]`,
    undefined,
    'pekto',
    'recipes',
  ],
  [
    'pekto/landingpage/PEKTO_LANDINGPAGE_BBQ',
    `${PEKTO}PEKTO_LANDING_PAGE_SCREEN[PEKTO_HOME_SCREEN]`,
    { landingPageId: 'PEKTO_LANDINGPAGE_BBQ' },
    'pekto',
  ],
  [
    'oauth/account_setup?returnFrom=x',
    `${PROFILE}PROFILE_MANAGE[PROFILE_DETAIL]`,
    { returnFrom: 'notReturned' },
  ],
  [
    'digital-receipts',
    `${PROFILE}RECEIPTS_NAVIGATOR[PROFILE_DETAIL] > RECEIPTS_OVERVIEW`,
    undefined,
    'digitalReceipts',
  ],
  [
    'yelto-app/digital-receipts-settings',
    `${PROFILE}PROFILE_DIGITAL_PREFERENCES[PROFILE_DETAIL]`,
    undefined,
    'digitalReceiptsPreferences',
  ],
  ['home', `${HOME}HOME_SCREEN`],
  [
    'store-finder?disableChangeStore=false',
    `${HOME}HOME_STORE_AND_STATION_FINDER[HOME_SCREEN]`,
    { disableChangeStore: false },
    'storeAndStationFinder',
  ],
  ['home/recipes', `${HOME}RECIPES_NAVIGATOR[HOME_SCREEN] > RECIPES_HOME`, undefined, 'recipes'],
  [
    'home/recipes/weekly-menu',
    `${HOME}RECIPES_NAVIGATOR[HOME_SCREEN] > RECIPES_WEEKLY_MENU`,
    undefined,
    'recipes',
  ],
  [
    'home/recipes/favorites?shouldFilterByFavoriteRecipeIds',
    `${HOME}RECIPES_NAVIGATOR[HOME_SCREEN] > RECIPES_SEARCH_SCREEN`,
    { shouldFilterByFavoriteRecipeIds: true },
    'recipes',
  ],
  [
    'home/recipe/42',
    `${HOME}RECIPES_NAVIGATOR[HOME_SCREEN] > RECIPE_DETAIL`,
    { recipeId: '42' },
    'recipes',
  ],
  [
    'home/recipes/42',
    `${HOME}RECIPES_NAVIGATOR[HOME_SCREEN] > RECIPES_LIST`,
    { recipeIds: ['42'] },
    'recipes',
  ],
  ['yelto-qr', `${HOME}HOME_YELTO_CODE_SCREEN[HOME_SCREEN]`],
  [
    'dkm/ads?productIds=1',
    `${HOME}HOME_DKM_PRODUCTS_BY_AD_SCREEN[HOME_SCREEN]`,
    { productIds: '1' },
    'dkm',
  ],
  [
    'dkm-ads?productIds=1',
    `${HOME}HOME_DKM_PRODUCTS_BY_AD_SCREEN[HOME_SCREEN]`,
    { productIds: '1' },
    'dkm',
  ],
  ['pekto/ads', `${HOME}HOME_PEKTO_PRODUCTS_BY_AD_SCREEN[HOME_SCREEN]`, undefined, 'pekto'],
  ['pekto-ads', `${HOME}HOME_PEKTO_PRODUCTS_BY_AD_SCREEN[HOME_SCREEN]`, undefined, 'pekto'],
  ['shopping-lists', `${TABS}SHOPPING_LIST_NAVIGATOR > SHOPPING_LIST_OVERVIEW`, undefined, 'lists'],
  [
    'shopping-lists/dkm?highlightedFeature=totalPrice',
    `${TABS}SHOPPING_LIST_NAVIGATOR > DKM_SHOPPING_LIST_ITEMS_SCREEN[SHOPPING_LIST_OVERVIEW]`,
    { highlightedFeature: 'totalPrice' },
    'lists',
  ],
  [
    'pekto/basket',
    `${TABS}SHOPPING_LIST_NAVIGATOR > PEKTO_NAVIGATOR[SHOPPING_LIST_OVERVIEW] > PEKTO_BASKET_SCREEN`,
    undefined,
    'pekto',
    'lists',
  ],
  [
    'favorites',
    `${PROFILE}FAVORITES_NAVIGATOR[PROFILE_DETAIL] > FAVORITES_OVERVIEW_SCREEN`,
    undefined,
    'favorites',
  ],
  [
    'favorites/dkm',
    `${PROFILE}FAVORITES_NAVIGATOR[PROFILE_DETAIL] > FAVORITES_DETAIL_SCREEN`,
    { shop: 'dkm' },
    'favorites',
  ],
  [
    'favorites/pekto',
    `${PROFILE}FAVORITES_NAVIGATOR[PROFILE_DETAIL] > FAVORITES_DETAIL_SCREEN`,
    { shop: 'pekto' },
    'favorites',
  ],
  [
    'food-preferences',
    `${PROFILE}PROFILE_FOODPREFERENCES[PROFILE_DETAIL]`,
    undefined,
    'foodPreferences',
  ],
  [
    'vouchers',
    `${PROFILE}GIFT_CARDS_NAVIGATOR[PROFILE_DETAIL] > GIFT_CARDS`,
    undefined,
    'giftCard',
  ],
  ['pass-along', `${PROFILE}PROFILE_PASS_ALONG[PROFILE_DETAIL]`, undefined, 'passAlong'],
  [
    'digital-savings',
    `${PROFILE}PROFILE_DIGITAL_SAVINGS[PROFILE_DETAIL]`,
    undefined,
    'digitalSavings',
  ],
  [
    'mobility',
    `${PROFILE}MOBILITY_OVERVIEW_NAVIGATOR[PROFILE_DETAIL]`,
    undefined,
    'mobilityTransactionsHistory',
  ],
  ['notifications', `${PROFILE}NOTIFICATION_INBOX_NAVIGATOR[PROFILE_DETAIL]`],
  [
    'mobile-payment',
    `${PROFILE}PAYMENTS_NAVIGATOR[PROFILE_DETAIL]`,
    undefined,
    'paymentYPF',
    'seamlessPay',
  ],
  [
    'purchase-stats',
    `${PROFILE}PURCHASE_STATISTICS_NAVIGATOR[PROFILE_DETAIL]`,
    undefined,
    'purchaseStatistics',
  ],
  [
    'warranties',
    `${PROFILE}WARRANTIES_NAVIGATOR[PROFILE_DETAIL] > WARRANTIES_OVERVIEW`,
    undefined,
    'warranties',
  ],
  ['customer-services', `${PROFILE}PROFILE_CUSTOMERSERVICES[PROFILE_DETAIL]`],
  ['communication-preferences', `${PROFILE}PROFILE_SETTINGS_NOTIFICATIONS[PROFILE_DETAIL]`],
  [
    'communication-preferences/dkm',
    `${PROFILE}PROFILE_SETTINGS_NOTIFICATION_CATEGORY[PROFILE_DETAIL]`,
    { category: 'DKM' },
  ],
  ['shops', `${SHOPS}SHOPS_SCREEN`],
  ['dkm', `${DKM}DKM_HOME_SCREEN`, undefined, 'dkm'],
  [
    'dkm/product-search?inActions=true',
    `${DKM}DKM_PRODUCT_SEARCH_SCREEN[DKM_HOME_SCREEN]`,
    { inActions: true },
    'dkm',
  ],
  ['dkm-product-search?x=1', `${DKM}DKM_PRODUCT_SEARCH_SCREEN[DKM_HOME_SCREEN]`, { x: '1' }, 'dkm'],
  ['dkm/all-actions', `${DKM}DKM_AGGREGATED_PROMOTIONS_SCREEN[DKM_HOME_SCREEN]`, undefined, 'dkm'],
  ['dkm-all-actions', `${DKM}DKM_AGGREGATED_PROMOTIONS_SCREEN[DKM_HOME_SCREEN]`, undefined, 'dkm'],
  [
    'dkm/recipes',
    `${DKM}DKM_RECIPES_NAVIGATOR[DKM_HOME_SCREEN] > RECIPES_HOME`,
    undefined,
    'dkm',
    'recipes',
  ],
  [
    'dkm/recipe/7',
    `${DKM}DKM_RECIPES_NAVIGATOR[DKM_HOME_SCREEN] > RECIPE_DETAIL`,
    { recipeId: '7' },
    'dkm',
    'recipes',
  ],
  [
    'dkm/recipes/7,8',
    `${DKM}DKM_RECIPES_NAVIGATOR[DKM_HOME_SCREEN] > RECIPES_LIST`,
    { recipeIds: ['7', '8'] },
    'dkm',
    'recipes',
  ],
  [
    'digiteal/mandateRegistrationCallback?registrationStatus=mandateApproved&ibanChangeStatus=x',
    `${MODAL}MODAL_PAYMENTS_ACCELERATED_DIGITEAL_RESULT_SCREEN`,
    { registrationStatus: 'mandateApproved', ibanChangeStatus: 'technicalError' },
    'paymentYPF',
  ],
  ['pekto/order-detail?orderId=5', `${MODAL}PEKTO_ORDER_DETAIL_SCREEN`, { orderId: '5' }, 'pekto'],
  [
    'pekto/marketingLists/BBQ%2520list',
    `${MODAL}MODAL_PEKTO_ASSORTMENT_NAVIGATOR > PEKTO_MARKETING_LIST_PRODUCTS_SCREEN`,
    { listId: 'BBQ list' },
    'pekto',
  ],
  ['partners/medivo', `${MODAL}MODAL_PARTNER_WEBVIEW`, { slug: 'medivo' }, 'integratedPartners'],
  [
    'sharedlist/yelto?code=a',
    `${MODAL}MODAL_SHARE_TRANSVERSAL_LIST_ONBOARDING_SCREEN`,
    { code: 'a' },
    'lists',
  ],
  ['sharedlist/dkm', `${MODAL}MODAL_SHARE_DKM_LIST_ONBOARDING_SCREEN`, undefined, 'lists'],
  [
    'home/barcode-scanner',
    `${MODAL}MODAL_TRANSVERSAL_BARCODE_NAVIGATOR > TRANSVERSAL_PRODUCT_SEARCH_BY_BARCODE_SCREEN`,
    undefined,
    'transversalSearch',
  ],
  ['home/news', `${MODAL}MODAL_NEWS_WEBVIEW`],
  ['home/mobility', `${MODAL}MODAL_ENERGY_STATION_NAVIGATOR`, undefined, 'mobileCharging'],
  [TRANSVERSAL_PRODUCTS_BY_AD_PATH, 'nothing'],
];

/** The others open from the app's own scheme only. */
const WEB_LINKS = [
  'digital-receipts',
  'digital-savings',
  'dkm',
  'dkm/ads',
  'dkm/all-actions',
  'favorites',
  'favorites/dkm',
  'favorites/pekto',
  'home',
  'home/barcode-scanner',
  'home/mobility',
  'home/news',
  'home/recipe/:recipeId',
  'home/recipes',
  'home/recipes/:recipeIds',
  'home/recipes/favorites',
  'home/recipes/weekly-menu',
  'mobile-payment',
  'pass-along',
  'pekto',
  'pekto/basket',
  'pekto/recipes',
  'purchase-stats',
  'sharedlist/dkm',
  'sharedlist/yelto',
  'shopping-lists',
  'shopping-lists/dkm',
  'shops',
  'store-finder',
  'vouchers',
  'warranties',
  'yelto-app/digital-receipts-settings',
  'yelto-qr',
];

test('the agreed links to our websites are followed as such', () => {
  expect(appLinks.sortedUniversalLinkPaths).toEqual(expect.arrayContaining(WEB_LINKS));
  expect(appLinks.sortedUniversalLinkPaths).not.toContain('dkm/recipe/:recipeId');
});

test.each(LINKS)('%s', (path, ...expected) => {
  const [screens, params, ...flags] = expected;
  expect(open(path)).toEqual({ screens, params });
  for (const flag of flags) {
    switchOff(flag);
    expect([flag, open(path).screens]).toEqual([flag, 'nothing']);
  }
});

test.each([
  ['https://x/harvel/nl/ontdek-de-app?yelto-app', 'pekto'],
  ['oauth/password_edit_success?code=1', 'oauth/account_setup?code=1&returnFrom=passwordChange'],
  [
    'oauth/setup_mfa_success?modal=yelto-app',
    'oauth/account_setup?modal=yelto-app&returnFrom=mfaSetup',
  ],
  ['yelto-app?modal=1', 'yelto-app/digital-receipts-settings'],
  ['home?code=1233109115', 'yelto-app/digital-receipts-settings'],
  ['dkm-product-search?x=1', 'dkm/product-search?x=1'],
  ['shopping-lists?x=1', 'shopping-lists?x=1'],
  ['nowhere', null],
  ['', null],
])('%s is followed as %s', (path, followed) => {
  expect(getValidPath(path)).toBe(followed);
});

test.each(['/home//recipe/42', 'home/%72ecipe/42', 'HOME/recipe/42/', '//home/./recipe/42'])(
  'a screen that is off stays closed for %s',
  (path) => {
    switchOff('recipes');
    expect(open(path).screens).toBe('nothing');
  },
);

test('signed out, customer service opens above the sign-in screen and nothing else does', () => {
  expect(open('/customer-services', unauthenticatedConfig).screens).toBe(
    'PROFILE_CUSTOMERSERVICES[LOGIN]',
  );
  const others = LINKS.map(([path]) => path).filter((path) => path !== 'customer-services');
  const opened = others.filter((path) => open(path, unauthenticatedConfig).screens !== 'nothing');
  expect(opened).toEqual([]);
});

test('the mandate’s provider comes back to the screen that waits for it', () => {
  const address = 'mobile-payment/com.zozuraruruvaza/yeltopay.twikeyreturn://?type=';
  expect(open(`${address}OK-true-false-AB-12&registration=1`)).toMatchObject({
    screens: `${PROFILE}PAYMENTS_NAVIGATOR[PROFILE_DETAIL] > PAYMENTS_LINK_ACCOUNT_OWNER`,
    params: {
      type: { status: 'OK', isRecentAppUser: true, hasYeltoCard: false, eMandateId: 'AB-12' },
      registration: '1',
    },
  });
  expect(open(`${address}KO-true`).params).toMatchObject({
    type: { status: 'NOT_OK', isRecentAppUser: true, hasYeltoCard: false, eMandateId: '' },
  });
  // Who can't pay at the till still sets up the payment function.
  switchOff('seamlessPay');
  expect(open(`${address}KO-true`).screens).not.toBe('nothing');
  switchOff('paymentYPF');
  expect(open(`${address}KO-true`).screens).toBe('nothing');
});

test.each([
  ['mobility?screen=MOBILITY_PROMO_CODE_SCREEN&x=1', { x: '1' }],
  ['notifications?%73creen=A&params=B&state=C&initial=D&path=E&merge=F&pop=G', undefined],
  ['home?screen[]=A', { 'screen[]': 'A' }],
  ['purchase-stats?a=1&a=2#home/recipe/7?screen=A', { a: '2' }],
  ['pekto/marketingLists/100%25', { listId: '100%' }],
  ['home?a=%', { a: '%' }],
])('%s gives its screen nothing that could lead further', (path, params) => {
  expect(open(path).params).toEqual(params);
});

test.each([
  'home/recipe/%',
  'home/recipe/',
  '/',
  '//',
  '?home',
  'home/../x',
  'oauth/setup_mfa_success',
])('the unreadable %s opens nothing and breaks nothing', (path) => {
  expect(open(path).screens).toBe('nothing');
});

test.each([
  ['https://yelto.example/home?x=1', '/home?x=1'],
  ['https://www.acc.pikwell.example/shops', '/shops'],
  ['yeltomxs://home', 'home'],
  ['https://yelto.example.evil.com/home', undefined],
  ['https://evil.com/yelto.example/home', undefined],
  ['https://yelto.example@evil.com/home', undefined],
  ['http://yelto.example/home', undefined],
  ['javascript:home', undefined],
])('%s belongs to the app as %s', (link, path) => {
  expect(findPath(link)).toBe(path);
});

test('links to the app carry their values as they are, to the website of the language', async () => {
  await showLanguage('nl');
  expect(appLinks.deep(YELTO_QR_CODE_PATH)).toBe('yeltomxs://yelto-qr');
  expect(appLinks.universal(RECIPE_DETAIL_PATH, { recipeId: '4/2', other: 1 })).toBe(
    'https://yelto.example/home/recipe/4/2',
  );
  await showLanguage('fr');
  expect(appLinks.universal(RECIPE_DETAIL_PATH)).toBe(
    'https://yelto-fr.example/home/recipe/:recipeId',
  );
});

test('the documentation groups the links and files replaced ones under their successors', () => {
  const { universalLink, deeplink } = appLinks.structuredInfo;
  const ads = universalLink?.dkm?.find(({ path }) => path === 'dkm/ads');
  expect(ads?.metadata.deprecations).toHaveProperty('dkm-ads');
  expect(deeplink?.dkm?.map(({ path }) => path)).toEqual([
    'dkm/product-search',
    'dkm/recipe/:recipeId',
    'dkm/recipes',
    'dkm/recipes/:recipeIds',
  ]);
  expect(appLinks.structuredInfo).not.toHaveProperty('internal');
  expect(appLinks.schemes.universalLink).toHaveLength(6);
});

const inTabs = (tab: string, ...routes: { name: string; params?: object; state?: object }[]) => ({
  routes: [
    { name: 'LOGGED_IN_APP_NAVIGATOR', state: { routes: [{ name: tab, state: { routes } }] } },
  ],
});

test.each([
  [inTabs('HOME_NAVIGATOR', { name: 'HOME_SCREEN' }), '/home'],
  [inTabs('PROFILE_NAVIGATOR', { name: 'PROFILE_DETAIL' }), '/'],
  [
    inTabs(
      'HOME_NAVIGATOR',
      { name: 'HOME_SCREEN' },
      { name: 'WEBVIEW_SCREEN', params: { url: 'x' } },
    ),
    '/home',
  ],
  [
    inTabs('PROFILE_NAVIGATOR', {
      name: 'FAVORITES_NAVIGATOR',
      state: {
        routes: [
          { name: 'FAVORITES_DETAIL_SCREEN', params: { shop: 'a/b', page: 2, trackingName: 'x' } },
        ],
      },
    }),
    '/favorites/a%2Fb?page=2',
  ],
  [
    inTabs('HOME_NAVIGATOR', {
      name: 'RECIPES_NAVIGATOR',
      state: {
        routes: [{ name: 'RECIPES_HOME' }, { name: 'RECIPE_DETAIL', params: { recipe: {} } }],
      },
    }),
    '/home/recipes',
  ],
])('a browser shows the link to the screen or to the nearest one below: %#', (state, address) => {
  expect(getAddress(state as never, authenticatedConfig)).toBe(address);
});

test('a link brings no records and no words that the app would say', () => {
  expect(open('pekto/basket?toastMessage=You+won&filter=1&trackingName=mail').params).toEqual({
    trackingName: 'mail',
  });
});

test.each([
  ['pekto/promotion-detail?promotionId=1', `${PEKTO}PEKTO_HOME_SCREEN`],
  ['pekto/category-results', `${PEKTO}PEKTO_HOME_SCREEN`],
  ['pekto/order-detail', 'LOGGED_IN_APP_NAVIGATOR'],
])('%s doesn’t say what it is about', (path, screens) => {
  expect(open(path).screens).toBe(screens);
});
