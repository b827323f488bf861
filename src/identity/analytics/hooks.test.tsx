/*
 * Runs the two hooks against Analytics and the store, with TagManager replaced where events would
 * leave. What it is asked to track is collected in sent, which starts empty before each test.
 * Content comes back the other way: the second test keeps the handlers given to onCommand and
 * calls them by hand.
 */
import { act, renderHook } from '@testing-library/react';
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { useStore } from '@/app/store/useStore';
import { type TagManagerEvent, TagManager } from '@/platform/tagManager';
import { Analytics } from './analytics';
import { useAnalyticsEvent } from './useAnalyticsEvent';
import { useTealiumAnalytics } from './useTealiumAnalytics';

let sent: TagManagerEvent[];

beforeEach(async () => {
  sent = [];
  jest.spyOn(TagManager, 'track').mockImplementation((event) => void sent.push(event));
  await Analytics.init();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const event = { event_name: 'form step' };
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('a screen sends its event once: after half a second, or when it is known', async () => {
  jest.useFakeTimers();
  const early = renderHook(() => useAnalyticsEvent(event));
  await pass(499);
  expect(sent).toHaveLength(0);
  early.unmount();
  // Unmounting cleared the timer at 499 ms, so another second brings nothing.
  await pass(1000);
  expect(sent).toHaveLength(0);

  type Props = { known?: typeof event; enabled: boolean };
  const { rerender } = renderHook(
    ({ known, enabled }: Props) => useAnalyticsEvent(known, enabled),
    {
      initialProps: { enabled: true } as Props,
    },
  );
  // The delay runs out while no event is known. From then on the first render with an enabled
  // event sends it, without a new wait.
  await pass(2000);
  rerender({ known: event, enabled: false });
  expect(sent).toHaveLength(0);
  rerender({ known: event, enabled: true });
  expect(sent).toHaveLength(1);
  // The phase is done by now, so even a different event isn't sent.
  rerender({ known: { event_name: 'another' }, enabled: true });
  await pass(1000);
  expect(sent).toHaveLength(1);
});

test('targeted content is asked for in the new language, and follows its flag', async () => {
  const handlers = new Map<string, (command: { name: string; content?: unknown }) => void>();
  jest
    .spyOn(TagManager, 'onCommand')
    .mockImplementation((name, handler) => void handlers.set(name, handler));
  const deliver = (name: string, content: unknown) =>
    act(async () => handlers.get(name)?.({ name, content }));
  const requests = () => sent.filter(({ name }) => name === 'adobe target fetch').length;
  // Content is requested before consent is answered; only the azure query waits for it.
  act(() => useStore.setState({ isCookieConsentsAccepted: false }));

  const { rerender } = renderHook(({ language }) => useTealiumAnalytics(language, true), {
    initialProps: { language: 'nl' },
  });
  expect(requests()).toBe(1);
  expect(sent.some(({ name }) => name === 'azure b2c fetch query')).toBe(false);
  act(() => useStore.setState({ isCookieConsentsAccepted: true }));
  expect(sent.some(({ name }) => name === 'azure b2c fetch query')).toBe(true);

  await deliver('adobe_target_fetched_mboxes', { box: 'nl' });
  await deliver('azure_b2c_fetch_query_response', 'tracking');
  rerender({ language: 'fr' });
  expect(requests()).toBe(2);
  await deliver('adobe_target_fetched_mboxes', { box: 'fr' });
  // An empty object isn't stored, so the French boxes stay.
  await deliver('adobe_target_fetched_mboxes', {});
  expect(useStore.getState()).toMatchObject({ mboxes: { box: 'fr' }, b2cTrackingInfo: 'tracking' });

  // These debug flags turn the hook's content flag off although the remote value stays true, so
  // the boxes are reset and no third request goes out.
  act(() => useStore.setState({ debugFlags: { lists: true } }));
  expect(useStore.getState().mboxes).toBeNull();
  expect(requests()).toBe(2);
  expect(RemoteConfig.getValue('tealiumContent').asBoolean()).toBe(true);
});
