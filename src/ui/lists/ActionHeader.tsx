/*
 * Puts a heading and a pressable text side by side in a `ListItem`. Only the text takes the press;
 * the row itself has no handler.
 */
import { memo } from 'react';
import { FontStyles } from '@/theme/fontStyles';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../text/Text';
import { ListItem } from './ListItem';

/**
 * The component is memoized, so a caller that passes a new `onPressAction` on each render has it
 * drawn again each time.
 */
export type ActionHeaderProps = { title: string; actionText: string; onPressAction: () => void };

/** The title of a block of content, with one thing to do beside it, such as seeing everything. */
export const ActionHeader = memo(function ActionHeader({
  title,
  actionText,
  onPressAction,
}: ActionHeaderProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <ListItem containerStyle={styles.row}>
      <ListItem.Content direction="horizontal" style={styles.content}>
        <ListItem.Title accessibilityRole="header" style={styles.title}>
          {title}
        </ListItem.Title>
        <Pressable accessibilityRole="button" onPress={onPressAction}>
          <Text.Body bold style={styles.action}>
            {actionText}
          </Text.Body>
        </Pressable>
      </ListItem.Content>
    </ListItem>
  );
});

/**
 * `flexShrink` makes a long title give way, so that the action keeps its room beside it. The
 * action borrows only the size of the smaller header font, and its colour depends on the theme and
 * on dark mode.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }, isDark) => ({
  row: { paddingTop: 0, paddingBottom: spacing.m },
  content: { gap: spacing.m },
  title: { ...FontStyles.fontStyleHeader5, flexShrink: 1 },
  action: {
    color: getReadablePrimary(colors, isDark),
    fontSize: FontStyles.fontStyleHeader6.fontSize,
  },
}));
