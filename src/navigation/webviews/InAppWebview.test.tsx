import { NavigationContext } from '@react-navigation/native';
import { act, render as renderBare, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { useStore } from '@/app/store/useStore';
import { pressBackButton } from '@/platform/backButton.web';
import { openSystemLink } from '@/platform/systemLinks';
import { writePageScript } from '@/platform/pageScript';
import type { WebViewProps } from '@/platform/webView';
import { InAppWebview, type InAppWebviewProps } from './InAppWebview';
import { toPageAddress } from './pageAddress';
import { Surroundings } from './testSurroundings';

// The rest of the module stays real, so the choice between inside and outside runs as usual and
// just the final opening is recorded.
jest.mock('@/platform/systemLinks', () => ({
  ...jest.requireActual('@/platform/systemLinks'),
  openSystemLink: jest.fn(async () => undefined),
}));

const mockRefresh = jest.fn(async () => undefined);
jest.mock('@/identity/session/useRefreshAccessToken', () => ({
  useRefreshAccessToken: () => ({ refreshAccessToken: mockRefresh }),
}));

/**
 * Overwritten at each render, so read it afresh after a rerender or a state change. Jest lifts its
 * mock factories above the imports and lets them refer to outer variables only if their names
 * start with "mock".
 */
let mockProps: WebViewProps;
const mockView = {
  reload: jest.fn(),
  goBack: jest.fn(),
  giveValues: jest.fn(),
  injectJavaScript: jest.fn(),
};
jest.mock('@/platform/webView', () => ({
  WebView: (props: WebViewProps) => {
    mockProps = props;
    // React is required here because the lifted factory can't use an import of this file.
    jest
      .requireActual('react')
      .useImperativeHandle(props.ref, () => ({ ...mockView, goForward: jest.fn() }));
    return null;
  },
}));

const URL = 'https://page.example/app';
const render = (view: ReactElement) => renderBare(view, { wrapper: Surroundings });
const show = (props?: Partial<InAppWebviewProps>) => <InAppWebview url={URL} {...props} />;

/**
 * Awaits the handler inside `act`, so that a token refresh and the reload after it are finished
 * before the test goes on.
 */
const fail = (statusCode: number) =>
  act(async () => {
    await mockProps.onHttpError?.({ nativeEvent: { statusCode } } as never);
  });

// Clearing forgets the calls but keeps the implementations, so `mockRefresh` still resolves. The
// store outlives a test, hence the errors are cleared too.
beforeEach(() => {
  jest.clearAllMocks();
  useStore.getState().clearErrors();
});

test('a page that fails is loaded again three times, then the screen closes with an error', async () => {
  const onClose = jest.fn();
  render(show({ onClose }));
  // Three failures use up the three reloads, whatever their status. Just the 401 also asks for a
  // new token, so the refresh count is 1. The fourth failure, below, closes the screen instead of
  // reloading.
  for (const status of [500, 401, 404]) await fail(status);
  expect(mockView.reload).toHaveBeenCalledTimes(3);
  expect(mockRefresh).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();
  await fail(500);
  expect(mockView.reload).toHaveBeenCalledTimes(3);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(useStore.getState().currentError?.tracking?.topic).toBe('failed to load webview');
});

test('a page without an answer can be tried again', () => {
  render(show());
  render(mockProps.renderError!(undefined, -2, 'net::ERR_NAME_NOT_RESOLVED'));
  act(() => screen.getByRole('button').click());
  expect(mockView.reload).toHaveBeenCalledTimes(1);
});

// New headers in the source would make the web view load the page again and lose what the customer
// was doing. So they are held back until a 401 shows that the old ones no longer work.
test('a renewed token leaves the page alone, until the page is refused with the old one', async () => {
  const { rerender } = render(show({ headers: { authorization: 'old' } }));
  rerender(show({ headers: { authorization: 'new' } }));
  expect(mockProps.source.headers).toEqual({ authorization: 'old' });
  await fail(401);
  expect(mockProps.source).toEqual({ uri: URL, headers: { authorization: 'new' } });
});

test.each([
  ['https://page.example/next', true, false],
  ['https://help.example/', true, false],
  ['https://a.b.partner.example/', true, false],
  ['https://partner.example/', false, true],
  ['https://page.example.evil.com/', false, true],
  ['https://page.example@evil.com/', false, true],
  ['http://page.example/', false, true],
  ['tel:+3221', false, true],
  ['intent://evil', false, false],
])('%s opens inside: %s, outside: %s', (url, isInside, isOutside) => {
  render(
    show({
      originWhitelist: [
        'https://page.example',
        'https://help.example',
        'https://*.partner.example',
      ],
    }),
  );
  // `isTopFrame` has to be true here, since frames within a page may load from anywhere and would
  // skip the check.
  expect(mockProps.onShouldStartLoadWithRequest?.({ url, isTopFrame: true } as never)).toBe(
    isInside,
  );
  expect(openSystemLink).toHaveBeenCalledTimes(Number(isOutside));
});

test('the way back leads through the pages only while they are in front', () => {
  // A false result means that the press was not used up and is left to others. That happens before
  // the page has any history, and again once the screen has lost focus, even though the page could
  // still go back.
  const isFocused = jest.fn(() => true);
  render(<NavigationContext value={{ isFocused } as never}>{show()}</NavigationContext>);
  expect(pressBackButton()).toBe(false);
  act(() => mockProps.onNavigationStateChange?.({ canGoBack: true } as never));
  expect(pressBackButton()).toBe(true);
  expect(mockView.goBack).toHaveBeenCalledTimes(1);
  isFocused.mockReturnValue(false);
  expect(pressBackButton()).toBe(false);
});

test('secrets go to the page’s own origin only, after each load and when they change', () => {
  const { rerender } = render(show({ pageValues: { token: 'a' } }));
  // Nothing is given before the first load ends. After that, a changed value is passed on without
  // another load, and the origin is that of the address, without its path.
  expect(mockView.giveValues).not.toHaveBeenCalled();
  act(() => mockProps.onLoadEnd?.({} as never));
  rerender(show({ pageValues: { token: "b'</script>" } }));
  expect(mockView.giveValues).toHaveBeenLastCalledWith(
    { token: "b'</script>" },
    'https://page.example',
  );
});

/** As a phone's web view runs it in a page from there. */
function runIn(origin: string, script: string) {
  // Stands in for the page's `window`, so what comes back is exactly what the script has set
  // there.
  const page: Record<string, unknown> = {};
  // oxlint-disable-next-line no-new-func
  new Function('window', 'location', script)(page, { origin });
  return page;
}

test('a page that took the place of ours learns nothing', () => {
  // Both kinds of quote in the token show that the script escapes its values and still delivers
  // them unchanged.
  const script = writePageScript({ token: `a'"` }, 'https://page.example');
  expect(runIn('https://page.example', script)).toEqual({ token: `a'"` });
  expect(runIn('https://evil.com', script)).toEqual({});
});

// Plain http is raised to https except on the local machine, where the port is kept as well. What
// isn't a web address gives undefined, for which the screens show NoPage.
test.each([
  ['http://site.example/a', 'https://site.example/a'],
  ['http://localhost:4000/a', 'http://localhost:4000/a'],
  ['http://127.0.0.1:4000/a', 'http://127.0.0.1:4000/a'],
  ['javascript:alert(1)', undefined],
  ['', undefined],
])('%s is shown as %s', (text, address) => {
  expect(toPageAddress(text)).toBe(address);
});
