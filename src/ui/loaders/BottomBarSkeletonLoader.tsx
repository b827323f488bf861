/*
 * Draws one skeleton of a wide block and a small one further right, with widths stretched to the
 * screen.
 */
import { mapWidth } from './mapWidth';
import { Skeleton } from './Skeleton';

export function BottomBarSkeletonLoader() {
  return <Skeleton width={mapWidth(129)} height={18} shapes={AMOUNT_AND_ICON} />;
}

const AMOUNT_AND_ICON = [
  { x: 16, y: 0, width: mapWidth(77), height: 18 },
  { x: mapWidth(109), y: 0, width: mapWidth(18), height: 18 },
];
