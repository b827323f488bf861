import { useDeviceOverrides } from './deviceOverrides';

const BROWSER_DEFAULT_FONT_SIZE = 16;

/** A browser has no font scale; the text size chosen in its settings shows in the size of the page's root. */
const browserFontScale =
  typeof document === 'undefined'
    ? 1
    : Number.parseFloat(getComputedStyle(document.documentElement).fontSize) /
        BROWSER_DEFAULT_FONT_SIZE || 1;

export const useFontScale = () =>
  useDeviceOverrides((overrides) => overrides.fontScale) ?? browserFontScale;

/** Sizes are written in pixels, which the browser leaves as they are: texts have to grow here. */
export const useTextMagnification = useFontScale;
