/*
 * Tests the way of a message from a web page into the app. In the first half InAppWebview is
 * rendered with its browser web view, an iframe, and `post` dispatches a message event as if the
 * page had sent it; the toast store and the callbacks show what came of it. The second half calls
 * `safeParse` directly, to check the partners' schema and the error reports.
 */
import { act, render, screen } from '@testing-library/react';
import { Analytics } from '@/identity/analytics/analytics';
import { Tracing } from '@/identity/tracing/tracing';
import { useToastStore } from '@/ui/toasts/toastStore';
import { PartnerWebViewBridgeEventSchema, WebBridgeEventSchema } from './bridgeSchemas';
import { InAppWebview, type InAppWebviewProps } from './InAppWebview';
import { safeParse } from './readBridgeEvent';
import { Surroundings } from './testSurroundings';

const URL = 'https://page.example/app';
const HOME = 'https://page.example';

let traced: jest.SpyInstance;
// Tracing and analytics are silenced before each test, since restoring the mocks afterwards brings
// the real functions back. The toast is hidden as well because its store is shared by the tests.
beforeEach(() => {
  traced = jest.spyOn(Tracing, 'traceException').mockResolvedValue(undefined);
  jest.spyOn(Analytics, 'trackEvent').mockReturnValue(undefined);
  useToastStore.getState().actions.setToast({ text: '', visible: false });
});
afterEach(() => jest.restoreAllMocks());

/**
 * A hidden toast counts as none, which is how the reset above leaves it.
 */
const getToast = () => {
  const { text, visible, variant } = useToastStore.getState().toast;
  return visible ? { text, variant } : undefined;
};

const showToast = (severity: string, more = {}) =>
  JSON.stringify({ message: 'SHOW_TOAST', data: { severity, text: 'Hello', ...more } });

/** Shows a page and lets it post a text. */
function post(
  data: unknown,
  {
    origin = HOME,
    isOwnFrame = true,
    ...props
  }: Partial<InAppWebviewProps> & { origin?: string; isOwnFrame?: boolean } = {},
) {
  render(<InAppWebview url={URL} title="Page" {...props} />, { wrapper: Surroundings });
  // The frame is found by its title, so props passed to `post` must not replace "Page".
  const { contentWindow } = screen.getByTitle<HTMLIFrameElement>('Page');
  act(() => {
    // A message counts only if its source is the window of this very frame. Using the test's own
    // window imitates a message from elsewhere with the right origin.
    const source = isOwnFrame ? contentWindow : window;
    dispatchEvent(new MessageEvent('message', { data, origin, source }));
  });
}

// The unknown field `more` is ignored and doesn't make the message invalid. The severity MESSAGE
// becomes the variant "default".
test('a page shows a toast, whatever else it sends along', () => {
  post(showToast('MESSAGE', { more: 1 }));
  expect(getToast()).toEqual({ text: 'Hello', variant: 'default' });
});

// Each row spoils one thing about a message that would otherwise work. The last is a proper CLOSE,
// but sent as an object and not as text, which is why `onClose` is checked along with the toast.
test.each([
  ['another origin', showToast('ERROR'), { origin: 'https://page.example.evil.com' }],
  ['another frame', showToast('ERROR'), { isOwnFrame: false }],
  ['a page without the bridge', showToast('ERROR'), { allowBridge: false }],
  ['an unknown severity', showToast('LOUD'), {}],
  ['no text', JSON.stringify({ message: 'SHOW_TOAST', data: { severity: 'ERROR', text: 5 } }), {}],
  ['no JSON', 'SHOW_TOAST', {}],
  ['an endless text', showToast('ERROR', { more: 'a'.repeat(100_000) }), {}],
  ['an object in place of a text', { message: 'CLOSE' }, {}],
])('nothing happens for %s', (_, data, props) => {
  const onClose = jest.fn();
  post(data, { ...props, onClose });
  expect(getToast()).toBeUndefined();
  expect(onClose).not.toHaveBeenCalled();
});

// InAppWebview deals with CLOSE itself and doesn't pass it on. The other three go to `onMessage`
// and leave the screen open.
test.each([
  ['CLOSE', 1, 0],
  ['CLEAR_CACHE', 0, 1],
  ['CONSENT_GIVEN', 0, 1],
  ['PA_REAUTHENTICATE', 0, 1],
])('%s closes the screen %d times and reaches it %d times', (message, closed, told) => {
  const onClose = jest.fn();
  const onMessage = jest.fn();
  post(JSON.stringify({ message }), { onClose, onMessage });
  expect([onClose.mock.calls.length, onMessage.mock.calls.length]).toEqual([closed, told]);
});

// Partners can't close the screen: CLOSE isn't in their schema. Opening an address needs a text as
// `url`, while needless data with CONSENT_GIVEN does no harm. The payload "null" is proper JSON
// but no message.
test.each([
  ['{"message":"OPEN_EXTERNAL_URL","data":{"url":"https://x"}}', true],
  ['{"message":"OPEN_EXTERNAL_URL"}', false],
  ['{"message":"OPEN_EXTERNAL_URL","data":{"url":1}}', false],
  ['{"message":"CONSENT_GIVEN","data":5}', true],
  ['{"message":"CLOSE"}', false],
  ['null', false],
])('for partners, %s is valid: %s', (payload, isValid) => {
  expect(safeParse({ schema: PartnerWebViewBridgeEventSchema, payload, url: URL })[0]).toBe(
    isValid,
  );
});

test('what was wrong with a message is reported, with the page’s address', () => {
  // The first item of the result tells whether the payload is valid; the third describes what was
  // wrong.
  const parse = (payload: string) =>
    safeParse({ schema: WebBridgeEventSchema, payload, url: URL })[2];
  // Broken JSON and a wrong shape are described differently: the first as a plain error, the
  // second with the path of the field that failed. Names are case-sensitive, so "close" is not
  // CLOSE.
  expect(parse('{')).toMatch(/^Error: /);
  expect(parse('{"message":"close"}')).toMatch(
    /^Yup validation error: \[\{"path":"message","message":/,
  );
  expect(traced).toHaveBeenLastCalledWith(
    new Error('Incorrect bridge event supplied: {"message":"close"}'),
    expect.objectContaining({ url: URL, payload: '{"message":"close"}' }),
  );
});
