import { windowWidth } from '@/app/device/windowSize';
import { DIMENSIONS } from '@/theme/metrics';

type Pictured = { image?: { thumbnail?: string | null } | null };

/** Cells of a preview. */
export const MAX_PREVIEW_PICTURES = 6;

/** Where there are more products than cells, the last one tells how many. */
export const numberOfItemsToShow = (itemCount: number) =>
  itemCount <= MAX_PREVIEW_PICTURES ? MAX_PREVIEW_PICTURES : MAX_PREVIEW_PICTURES - 1;

export const getPreviewImagesFromFavorites = (products: readonly (Pictured | null)[], n: number) =>
  products.slice(0, n).map((product) => product?.image?.thumbnail);

export const PREVIEW_PICTURE_SIZE =
  (windowWidth - 18 * DIMENSIONS.metrics.gridSize) / MAX_PREVIEW_PICTURES;
