import { Metrics } from '@/theme/metrics';

export const VERTICAL_TILE_WIDTH = 200;
export const VERTICAL_TILE_HEIGHT = 342;
/** Also what a virtualised list takes for the height of a row that it hasn't measured yet. */
export const HORIZONTAL_TILE_MIN_HEIGHT = 128;
/** Of the skeleton's drawing. */
export const HORIZONTAL_TILE_HEIGHT = 68;
/** Of the sheets in which a list is picked. */
export const MODAL_HEIGHT = 0.8 * Metrics.height;
