/** Of the pictures that editors make for leaflets. */
export const BANNER_ASPECT_RATIO = 497 / 276;
