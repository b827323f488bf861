/*
 * Checks what analytics events contain, who receives fetched content and which brand belongs to a
 * route. `Analytics` is a single object for all the tests, so its started state, context and event
 * number carry over from one call to the next. The steps of the first test therefore depend on
 * their order: an event before `init`, then the context, then the numbered events.
 */
import { TagManager } from '@/platform/tagManager';
import { Analytics } from './analytics';
import { getEnvBrand } from './envBrand';

/**
 * Reads the fields from the event that `trackEvent` returns, which is undefined if the event was
 * dropped.
 */
const send = (event: Parameters<typeof Analytics.trackEvent>[0]) =>
  Analytics.trackEvent(event)?.dataLayer.data as Record<string, unknown> | undefined;

test('events carry the context and a number of their own from the start on', async () => {
  // A dropped event uses up no number, which is why the first one sent below has 0.
  expect(send({ event_name: 'too early' })).toBeUndefined();
  await Analytics.init();
  Analytics.setGlobalContext({ consent: ['yes'], user_id_eco: 'eco' });

  // The undefined `list` disappears, while the empty array and the null stay. Context fields come
  // first and the event's own last, so that the event's own win.
  const first = send({ event_name: 'banner click', banners: [], list: undefined, price: null })!;
  expect(Object.keys(first)).toEqual([
    'consent',
    'user_id_eco',
    'eventIndex',
    'eventUnixTimestamp',
    'event_name',
    'banners',
    'price',
  ]);
  expect(first.eventIndex).toBe(0);
  expect(send({ event_name: 'x', user_id_eco: 'other' })).toMatchObject({ user_id_eco: 'other' });
  // This request bypasses `trackEvent` and takes no number: "x" had 1, so "y" gets 2.
  Analytics.prefetchB2C();
  Analytics.resetGlobalContext();
  const afterSignOut = send({ event_name: 'y' });
  expect(afterSignOut).toMatchObject({ eventIndex: 2 });
  expect(afterSignOut).not.toHaveProperty('consent');
});

test('content goes to who asked last', async () => {
  const handlers = jest.spyOn(TagManager, 'onCommand');
  void Analytics.fetchMboxes();
  const content = Analytics.fetchMboxes();
  // Plays the arrival of content by calling the handler that the second call registered. The first
  // promise is left pending.
  handlers.mock.lastCall![1]({ name: 'any', content: { box: 1 } });
  await expect(content).resolves.toEqual({ box: 1 });
});

// A partner alone does not settle the brand: HOME_SCREEN has none even with a partner, while
// MODAL_PARTNER_WEBVIEW has one even with an empty partner.
test.each([
  [undefined, undefined, null],
  ['DKM_PRODUCT_DETAIL_SCREEN', undefined, 'harvel'],
  ['DKM_PARTNER_SCREEN', undefined, 'harvel'],
  ['PEKTO_HOME_SCREEN', undefined, 'pikwell'],
  ['HOME_SCREEN', 'medivo', null],
  ['PROFILE_PRIVACY_CONSENTS_PARTNERS', 'medivo', null],
  ['PROFILE_PRIVACY_CONSENTS_PARTNERS_DETAIL', 'zovin', 'medivo'],
  ['MODAL_PARTNER_WEBVIEW', '', 'medivo'],
])('the brand of %s with partner %s is %s', (route, partner, brand) => {
  expect(getEnvBrand(route, partner)).toBe(brand);
});
