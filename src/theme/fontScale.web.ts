const BROWSER_DEFAULT_FONT_SIZE = 16;

/** A browser has no font scale; the text size chosen in its settings shows in the size of the page's root. */
const browserFontScale =
  typeof document === 'undefined'
    ? 1
    : Number.parseFloat(getComputedStyle(document.documentElement).fontSize) /
        BROWSER_DEFAULT_FONT_SIZE || 1;

export const readFontScale = () => browserFontScale;
