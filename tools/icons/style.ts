/** The icon sets draw with 2. Thinner lines suit the app's letters and leave room for detail. */
export const STROKE_WIDTH = '1.5';
