import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet } from '@/theme/themedStyles';

/** Of a written date, for each point of its letters' size. */
const DATE_WIDTH = 5.5;

export const dateFieldStyles = ThemedStyleSheet.create(({ spacing }, _isDark, { textSize }) => ({
  /** Fills the room it has. Where large letters don't fit beside another field, it takes a line of its own. */
  field: {
    flex: 1,
    minWidth: DATE_WIDTH * FontStyles.fontStyleBody.fontSize * textSize.fontScale + 2 * spacing.m,
  },
}));
