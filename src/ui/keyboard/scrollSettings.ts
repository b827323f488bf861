import { Platform } from 'react-native';

/** The next page is fetched once less than this share of the list's height is left below. */
export const SCROLL_ON_END_REACHED_THRESHOLD = 0.3;

/** Any scrolling counts as dragging in a browser, also that towards a field which has just taken the focus. */
export const DISMISS_KEYBOARD_ON_DRAG = Platform.OS === 'web' ? 'none' : 'on-drag';

/**
 * For lists whose rows come and go above others. By itself a list follows the first row that it shows: also to that
 * row's new place, and past whatever is new at the top.
 */
export const KEEP_SCROLL_OFFSET = { disabled: true };
