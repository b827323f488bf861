import { DIMENSIONS } from './metrics';

/** Lines of text and fields don't grow with a wide window: they would be hard to follow. */
export const COLUMN = {
  alignSelf: 'center',
  width: '100%',
  maxWidth: 80 * DIMENSIONS.metrics.gridSize,
} as const;
