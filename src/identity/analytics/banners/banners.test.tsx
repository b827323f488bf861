/*
 * Runs banners in a real navigator and scroll view, with fake time and made-up positions, and
 * reads the impressions from a spy on `trackEvent`. A test sets `places`, scrolls and lets time
 * pass; the banners then measure themselves through the faked `getBoundingClientRect`. Further
 * tests check the visibility rule on bare rectangles and the fields of a click.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { ScrollView, View } from 'react-native';
import { Metrics } from '@/theme/metrics';
import { Analytics } from '../analytics';
import { trackBannerClickEvent } from './bannerEvents';
import { BannerTrackingProvider } from './BannerTrackingProvider';
import { TrackedBanner } from './TrackedBanner';
import { isMinimumAreaInViewPort } from './viewport';

// A fixed window of 390 by 844 makes the positions below predictable; the other metrics stay real.
jest.mock('@/theme/metrics', () => {
  const { Metrics: real, ...others } = jest.requireActual('@/theme/metrics');
  return { ...others, Metrics: { ...real, width: 390, height: 844 } };
});

const Stack = createStackNavigator();

const ScreenWithBanners = () => (
  <BannerTrackingProvider Component={ScrollView} testID="page">
    <TrackedBanner id="first" mbox="box-a" testID="first" />
    <TrackedBanner id="second" mbox="box-b" testID="second" />
  </BannerTrackingProvider>
);

/**
 * The top edge of each element by its test ID; whatever is not listed lies at 0.
 */
const places: Record<string, number> = {};
let track: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  // The spy lets calls through, but analytics is never started here, so nothing is sent and only
  // the arguments count.
  track = jest.spyOn(Analytics, 'trackEvent');
  jest.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(function (
    this: Element,
  ) {
    // Every element is 100 wide and 50 high, so its place alone decides whether it fits the
    // window.
    const y = places[this.getAttribute('data-testid') ?? ''] ?? 0;
    return { x: 0, y, left: 0, top: y, width: 100, height: 50 } as DOMRect;
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * The async variant also lets promises settle between timers, and `act` applies the state changes
 * they cause.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/**
 * One list of ids for each event, so a second report shows up as a second list.
 */
const seen = () =>
  track.mock.calls.map(([{ banners }]) => banners.map(({ id }: { id: string }) => id));

const scroll = () => fireEvent.scroll(screen.getByTestId('page'));

async function open() {
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="HOME_SCREEN" component={ScreenWithBanners} />
        <Stack.Screen name="OTHER_SCREEN" component={View} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

test('banners count once all of them has stood still in sight', async () => {
  // The second banner runs from 824 to 874 and sticks out below the window's 844, so only the
  // first may count.
  Object.assign(places, { first: 10, second: Metrics.height - 20 });
  await open();
  // Reports come 1500 ms after the last movement: nothing at 1400, the first one at 1600.
  await pass(1400);
  expect(seen()).toEqual([]);
  await pass(200);
  expect(seen()).toEqual([['first']]);
  expect(track).toHaveBeenCalledWith({
    event_name: 'banner impression',
    banners: [{ id: 'first', name: 'first', mbox: 'box-a' }],
  });

  // The scroll starts the clock again, but the same banners are in sight, so no second event
  // follows.
  scroll();
  await pass(2000);
  expect(seen()).toEqual([['first']]);

  places.second = 100;
  // Each scroll restarts the clock after only 400 ms, so no report falls due during the movement.
  for (let movement = 0; movement < 3; movement += 1) {
    scroll();
    await pass(400);
  }
  // Together with the 400 ms since the last scroll this makes 1400, still short of the threshold;
  // the next 200 pass it.
  await pass(1000);
  expect(seen()).toEqual([['first']]);
  await pass(200);
  // A changed set is reported whole, so the first banner appears again beside the new one.
  expect(seen()).toEqual([['first'], ['first', 'second']]);

  // With 30 of its 50 points above the window the first banner drops out, and the smaller set
  // counts as a new impression.
  places.first = -30;
  scroll();
  await pass(2000);
  expect(seen().at(-1)).toEqual(['second']);
});

const { width, height } = Metrics;

// With a bottom margin of 50 the free area ends at 794. A banner from 744 to 844 fails, while one
// from 694 to 794 touches the edge and still counts. One without a size never does.
test.each([
  ['wholly in sight', [0, 100, 0, 100], true],
  ['half under the tab bar', [0, 100, height - 100, height], false],
  ['just above the tab bar', [0, 100, height - 150, height - 50], true],
  ['beside and below the window', [width + 10, width + 90, height + 10, height + 90], false],
  ['without a size', [10, 10, 10, 10], false],
])('a banner %s', (_where, [x1, x2, y1, y2], isVisible) => {
  const rect = { x1: x1!, x2: x2!, y1: y1!, y2: y2! };
  const margins = { top: 0, right: 0, bottom: 50, left: 0 };
  expect(isMinimumAreaInViewPort({ rect, margins, viewabilityTreshold: 1 })).toBe(isVisible);
});

test('a click tells whether it leads out of the app', () => {
  trackBannerClickEvent({ name: 'n', id: 'i', link: 'yeltomxs://home', MboxName: 'box' });
  trackBannerClickEvent({ name: 'n', id: 'i', link: 'https://a.be', position: 2 });
  // `toEqual` passes over undefined fields, so the position missing from the first click and the
  // box missing from the second need no mention.
  expect(track.mock.calls.map(([{ banners }]) => banners[0])).toEqual([
    { name: 'n', id: 'i', href: 'yeltomxs://home', href_type: 'internal', mbox: 'box' },
    { name: 'n', id: 'i', href: 'https://a.be', href_type: 'external', position: 2 },
  ]);
});
