import { DIMENSIONS } from '@/theme/metrics';

const { gridSize } = DIMENSIONS.metrics;

export const GAP = 2 * gridSize;
export const SHADOW_ROOM = 6 * gridSize;
/** So much of the next card looks in at the edge. */
const PEEK = 4 * gridSize;

type Room = { windowWidth: number; isPhone: boolean; hasMore: boolean };

export function getCardWidth({ windowWidth, isPhone, hasMore }: Room): number {
  const width = (isPhone ? windowWidth : windowWidth / 2) - 2 * GAP;
  return hasMore ? width - PEEK : width;
}
