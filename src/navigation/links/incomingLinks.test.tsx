import { act, render, renderHook } from '@testing-library/react';
import type { Answer } from '@/app/cache/answer';
import { openUrl, provideOpensInApp } from '@/app/links/openUrl';
import { useStore } from '@/app/store/useStore';
import { untilQuiet } from '@/app/testing/untilQuiet';
import { provideCustomerHooks } from '@/identity/session/customerHooks';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { followIncomingLinks, openSystemLink } from '@/platform/systemLinks';
import { UNSAFE_NAV_REF_STATIC } from '../containerReference';
import { NavContainer } from '../NavContainer';
import { AuthNavigator } from '../rootNavigators';
import { useApplinkReceiver, useOpenReceivedApplink } from './heldLinks';
import { linkTo, opensInApp } from './linkTo';
import { useQuickActionEffects } from './quickActions';
import { useIncomingLinks } from './useIncomingLinks';
import { useLinkingOptions } from './useLinkingOptions';

let mockChoose: (id: string) => void;
jest.mock('@/platform/quickActions', () => ({
  offerQuickActions: jest.fn(async () => undefined),
  getStartQuickAction: () => undefined,
  followQuickActions: (tell: (id: string) => void) => {
    mockChoose = tell;
    return () => undefined;
  },
}));

function App() {
  return (
    <NavContainer linking={useLinkingOptions()}>
      <Entrances />
      <AuthNavigator />
    </NavContainer>
  );
}

function Entrances() {
  useIncomingLinks();
  useQuickActionEffects();
  return null;
}

const getScreen = () => UNSAFE_NAV_REF_STATIC.getCurrentRoute()?.name;
const settle = () => act(untilQuiet);

beforeEach(async () => {
  history.replaceState(null, '', '/');
  provideOpensInApp(opensInApp);
  render(<App />);
  await settle();
  expect(getScreen()).toBe('LOGIN');
});

test.each([
  ['the app’s own link', () => openSystemLink('yeltomxs://customer-services')],
  ['a quick action', () => mockChoose('qa_customer_services')],
  ['a link to our website', () => openUrl('https://yelto.example/customer-services', { linkTo })],
  ['a path', () => linkTo('/customer-services?screen=LOGIN')],
])('%s opens customer service without an account', async (_, open) => {
  await act(async () => void open());
  await settle();
  expect(getScreen()).toBe('PROFILE_CUSTOMERSERVICES');
});

test.each([
  ['a screen for customers', () => openSystemLink('yeltomxs://yelto-qr')],
  ['its quick action', () => mockChoose('qa_yelto_qr')],
  ['an unknown quick action', () => mockChoose('constructor')],
  [
    'another site’s page of the same name',
    () => linkToForeign('https://evil.com/customer-services'),
  ],
  ['nonsense', () => linkTo('/%%%')],
])('%s opens nothing', async (_, open) => {
  await act(async () => void open());
  await settle();
  expect(getScreen()).toBe('LOGIN');
});

const linkToForeign = (link: string) => {
  jest.spyOn(globalThis, 'open').mockReturnValue(null);
  return openUrl(link, { linkTo });
};

test.each(['home/recipes/2,3', 'sharedlist/yelto?code=7'])(
  'signed out, the last link that was shared is kept, as %s; the tabs open it once',
  async (last) => {
    const { unmount } = renderHook(useApplinkReceiver);
    for (const path of ['home/recipe/1', last, 'shopping-lists', 'pekto/recipe/4']) {
      await act(() => openSystemLink(`yeltomxs://${path}`));
    }
    unmount();
    await act(() => openSystemLink('yeltomxs://home/recipe/5'));
    expect(useStore.getState().appLinkUrl).toBe(`yeltomxs://${last}`);

    const here = useStore.getState().appLinkTab;
    useStore.setState({ appLinkTab: 'another' });
    renderHook(useOpenReceivedApplink);
    expect(useStore.getState().appLinkUrl).toBe(`yeltomxs://${last}`);
    act(() => useStore.setState({ appLinkTab: here }));
    expect(useStore.getState().appLinkUrl).toBeNull();
  },
);

const readClock = Date.now;
let ahead = 0;

const YES: Answer<boolean> = { is: 'some', value: true };
const NO: Answer<boolean> = { is: 'some', value: false };
const UNKNOWN: Answer<boolean> = { is: 'unknown' };
const FAILED: Answer<boolean> = { is: 'failed', retry: () => undefined };

test.each<[string, Answer<boolean>[], opened: number[]]>([
  ['opens at once, and once', [UNKNOWN, YES], [1, 1]],
  ['waits until no data is missing', [NO, YES, NO, YES], [0, 1, 1, 1]],
  ['opens again after questions that came late', [UNKNOWN, NO, YES], [1, 1, 2]],
  ['opens again after questions that failed to come', [FAILED, NO, YES], [1, 1, 2]],
])('for a customer, the link that was kept %s', async (_, answers, expected) => {
  // The same link within half a second would count as a double press.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => readClock() + (ahead += 1_000));
  act(() => useEncryptedStore.setState({ accessToken: 'token', unregistered: false }));
  let [isComplete] = answers as [Answer<boolean>];
  provideCustomerHooks({ useIsUserProfileComplete: () => isComplete });
  const open = jest.fn();
  const stop = followIncomingLinks(open);
  act(() => useStore.getState().setAppLinkUrl('yeltomxs://sharedlist/yelto?code=7'));
  let app = renderHook(useOpenReceivedApplink);
  const opened = answers.map((answer) => {
    isComplete = answer;
    app.rerender();
    // Loaded anew it opens nothing that it has opened before.
    app.unmount();
    app = renderHook(useOpenReceivedApplink);
    return open.mock.calls.length;
  });
  stop();
  clock.mockRestore();
  expect(opened).toEqual(expected);
  expect(useStore.getState().appLinkUrl).toBeNull();
});

test('the link that was kept waits for a question that isn’t drawn yet', () => {
  const params = { screen: 'MODAL_LOGGED_IN_MANDATORY_ADDRESS_SCREEN' };
  const routes = [{ key: 'modal', name: 'MODAL_NAVIGATOR', params }];
  const state = { key: 'root', type: 'stack', index: 0, routeNames: [], routes };
  const rootState = jest
    .spyOn(UNSAFE_NAV_REF_STATIC, 'getRootState')
    .mockReturnValue({ ...state, stale: false });
  provideCustomerHooks({ useIsUserProfileComplete: () => YES });
  act(() => useStore.getState().setAppLinkUrl('yeltomxs://sharedlist/yelto?code=7'));
  renderHook(useOpenReceivedApplink);
  expect(useStore.getState().appLinkUrl).not.toBeNull();
  rootState.mockRestore();
});
