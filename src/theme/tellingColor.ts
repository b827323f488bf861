import { Platform, type ViewStyle } from 'react-native';

/**
 * For what only its colour draws, such as how far a bar is filled: where the customer has colours of their own, browsers
 * take all grounds away.
 */
export const TELLING_COLOR = (
  Platform.OS === 'web' ? { forcedColorAdjust: 'none' } : {}
) as ViewStyle;
