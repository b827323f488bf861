import { Metrics } from '@/theme/metrics';
import type { Coordinate, Region } from '@/platform/map/mapTypes';

/** The middle of Brussels. */
export const DEFAULT_LATITUDE = 50.850346;
export const DEFAULT_LONGITUDE = 4.351721;

/** So many degrees from north to south, and the same distance on the screen from west to east. */
export const regionAround = ({ latitude, longitude }: Coordinate, span: number): Region => ({
  latitude,
  longitude,
  latitudeDelta: span,
  longitudeDelta: (span * Metrics.width) / Metrics.height,
});

/** The whole country. */
export const DEFAULT_REGION = regionAround(
  { latitude: DEFAULT_LATITUDE, longitude: DEFAULT_LONGITUDE },
  3,
);

/** About seven kilometres: what one would walk or cycle. */
export const NEARBY_SPAN = 0.06;
