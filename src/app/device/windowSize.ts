import { Dimensions } from 'react-native';

export const breakpoints = { tablet: 768 };

/** The shorter side of a phone is always less. */
const WIDEST_PHONE = 500;

type Size = { width: number; height: number };

/** A phone that lies on its side as the app begins is measured upright: else it would pass for a tablet. */
export function measureWindow({ window, screen }: { window: Size; screen: Size }): Size {
  const [width, height] = [screen.width, screen.height].toSorted((one, other) => one - other);
  const isPhoneOnItsSide = width! < WIDEST_PHONE && window.height <= width!;
  return isPhoneOnItsSide ? { width: width!, height: height! } : window;
}

/** Read once: turning the device or resizing the window doesn't change the layout of this run. */
export const windowAtStart = measureWindow({
  window: Dimensions.get('window'),
  screen: Dimensions.get('screen'),
});

export const windowWidth = windowAtStart.width;

export const isPhone = windowWidth < breakpoints.tablet;
