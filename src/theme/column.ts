import { DIMENSIONS, Metrics } from './metrics';

const GREATEST_WIDTH = 80 * DIMENSIONS.metrics.gridSize;

/**
 * Lines of text and fields don't grow with a wide window: they would be hard to follow. For the content of what
 * scrolls, so that the whole window still scrolls it.
 */
export const COLUMN = { alignSelf: 'center', width: '100%', maxWidth: GREATEST_WIDTH } as const;

/** For drawings that need a number. */
export const COLUMN_WIDTH = Math.min(Metrics.width, GREATEST_WIDTH);

/**
 * The pictures of whole pages are made for phones. As wide as a wide window, their people would lose their heads, and
 * the words below would be out of sight.
 */
export const PICTURE_WIDTH = Math.min(Metrics.width, Math.max(480, Metrics.height * 0.6));
