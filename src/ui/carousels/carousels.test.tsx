/*
 * Checks what the carousels do as time goes by, on a fake clock. The timing rules of
 * `useAutoAdvance` are tested on the hook alone and the stops of `getSnapOffsets` by calculation,
 * while holding, looping and reduced motion need the rendered components. The clock and the
 * accessibility store are shared by all tests, so both are put back after each one.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { FlatList } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import { showLanguage } from '@/i18n/engine';
import { BannerCarousel } from './BannerCarousel';
import { Carousel } from './Carousel';
import { getSnapOffsets } from './snapOffsets';
import { useAutoAdvance } from './useAutoAdvance';

// The last test finds the dots by their English name, "2 of 2".
beforeAll(() => showLanguage('en'));
// The fake clock has to be in place before anything is rendered, or the intervals would run on the
// real one.
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  useA11yStore.setState({ reduceMotionEnabled: false });
});

/**
 * `act` lets React run its effects, which start the next timer; the async variant also lets
 * promises settle between timers.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/**
 * Each item equals its own index, which `see` relies on when it reports items as visible.
 */
const createBanners = (count: number) => Array.from({ length: count }, (_, index) => index);

/**
 * Runs the hook without a list. `scrollTo` stays the same mock across `setCount`, so `shown`
 * returns every index since the start, and nothing is reported as visible unless a test calls
 * `see`.
 */
const showBanners = (count: number | undefined) => {
  const scrollTo = jest.fn();
  const create = (data: number[] | undefined) => ({ data, interval: 6000, scrollTo });
  const hook = renderHook(useAutoAdvance, {
    initialProps: create(count === undefined ? undefined : createBanners(count)),
  });
  return {
    shown: () => scrollTo.mock.calls.map(([index]) => index),
    setCount: (next: number) => hook.rerender(create(createBanners(next))),
    see: (...indexes: number[]) =>
      act(() =>
        hook.result.current.onViewableItemsChanged({
          viewableItems: indexes.map((index) => ({
            index,
            item: index,
            key: `${index}`,
            isViewable: true,
          })),
          changed: [],
        }),
      ),
    unmount: hook.unmount,
  };
};

describe('banners', () => {
  // Four turns from banner 0 lead to 1, 2, back to 0 and on to 1. A single banner has nowhere to
  // go.
  it.each([
    [undefined, []],
    [0, []],
    [1, []],
    [3, [1, 2, 0, 1]],
  ])('of %p go on to %j', async (count, expected) => {
    const banners = showBanners(count);
    for (let turn = 0; turn < 4; turn++) await wait(6000);
    expect(banners.shown()).toEqual(expected);
  });

  // `see(2)` after 5000 starts the 6000 anew, so nothing has happened 5000 later. The empty
  // `see()` stands for the moment between two banners and must not restart the wait: the last 1000
  // complete it, and 3 follows 2.
  it('wait the whole time again after a swipe, but not between two banners', async () => {
    const banners = showBanners(4);
    await wait(5000);
    banners.see(2);
    await wait(5000);
    banners.see();
    expect(banners.shown()).toEqual([]);
    await wait(1000);
    expect(banners.shown()).toEqual([3]);
  });

  // Banner 4 was on, but only 0 and 1 are left, so the next one is 0 and not 5. After unmounting,
  // the list of calls must stay as it was.
  it('never go to one that has gone, nor after they are closed', async () => {
    const banners = showBanners(5);
    banners.see(4);
    banners.setCount(2);
    await wait(6000);
    expect(banners.shown()).toEqual([0]);
    banners.unmount();
    await wait(6000);
    expect(banners.shown()).toEqual([0]);
  });

  it('rest 32 from the left edge, but for the first', () => {
    const width = 390;
    const places = getSnapOffsets({ count: 3, bannerSize: width - 32, bannerMargin: 16, gap: 16 });
    // Banners are 390 - 64 = 326 wide and 342 apart, so they start at 16, 358 and 700. The stops
    // are therefore expected at 0, 326 and 668.
    const starts = [0, 1, 2].map((index) => 16 + index * (width - 64 + 16));
    expect(places.map((place, index) => starts[index]! - place)).toEqual([16, 32, 32]);
  });
});

test('banners stay under a finger, a pointer and the keyboard’s focus', async () => {
  // Replaced on the prototype, so that the call through the component's ref is caught and no real
  // scrolling is tried.
  const scrollTo = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation();
  render(
    <BannerCarousel
      data={['a', 'b']}
      renderItem={({ item }) => <button type="button">{item}</button>}
    />,
  );
  const [banner] = screen.getAllByRole('button');
  const finger = [{ identifier: 0, target: banner, force: 1, pageX: 1, pageY: 1 }];
  const touch = { touches: finger, targetTouches: finger, changedTouches: finger };
  for (const [hold, release] of [
    [fireEvent.touchStart, fireEvent.touchEnd],
    [fireEvent.pointerEnter, fireEvent.pointerLeave],
    [fireEvent.focusIn, fireEvent.focusOut],
  ] as const) {
    // Forgets the calls from the previous way of holding, which would fail the next check.
    scrollTo.mockClear();
    hold(banner!, touch);
    // Longer than the default interval of 6000, so a banner that isn't held would have moved on.
    // After the release one whole interval is enough.
    await wait(10_000);
    expect(scrollTo).not.toHaveBeenCalled();
    release(banner!, touch);
    await wait(6_000);
    expect(scrollTo).toHaveBeenCalled();
  }
});

const showCarousel = (loop: boolean) => {
  const onSnapToItem = jest.fn();
  render(
    <Carousel
      data={['a', 'b']}
      renderItem={({ item }) => <p>{item}</p>}
      carouselWidth={300}
      autoPlay
      loop={loop}
      onSlideChange={() => undefined}
      onSnapToItem={onSnapToItem}
    />,
  );
  return () => onSnapToItem.mock.calls.map(([index]) => index);
};

describe('a carousel', () => {
  // Two slides: a loop goes 1, 0, 1, while without it the carousel reaches 1 and reports nothing
  // more.
  it.each([
    [true, [1, 0, 1]],
    [false, [1]],
  ])('plays by itself (in a loop: %p)', async (loop, expected) => {
    const shown = showCarousel(loop);
    // The default interval of 3000, with 500 to spare for the movement itself.
    for (let turn = 0; turn < 3; turn++) await wait(3500);
    expect(shown()).toEqual(expected);
  });

  it('stands still for who wants less motion, until that changes', async () => {
    useA11yStore.setState({ reduceMotionEnabled: true });
    const shown = showCarousel(true);
    await wait(10_000);
    expect(shown()).toEqual([]);
    // Changed while the carousel is on screen: playing has to start without mounting it again, and
    // with a full interval from here.
    act(() => useA11yStore.setState({ reduceMotionEnabled: false }));
    await wait(3500);
    expect(shown()).toEqual([1]);
    // The dots are the slider, and their name counts from one: index 1 is "2 of 2".
    expect(screen.getByRole('slider', { name: '2 of 2' })).toBeTruthy();
  });
});
