/*
 * Draws a pressable icon with a text below it, for a choice that is made, still open or loading.
 * The caller supplies the texts, the state and the press handler; the button itself only decides
 * what to show.
 */
import { View } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { Pressable } from '@/ui/buttons/Pressable';
import { Skeleton } from '@/ui/loaders/Skeleton';
import { Text } from '@/ui/text/Text';

type HandoverButtonProps = {
  icon: IconSource;
  /** What is chosen. */
  text: string | undefined;
  placeholder: string;
  accessibilityHint: string;
  /**
   * Swaps the text for a skeleton and reports the button as busy, but doesn't disable it: onPress
   * still works.
   */
  isLoading: boolean;
  onPress: () => void;
};

/**
 * Kept outside the component so that each render passes the same array. Its 100 by 16 matches the
 * size given to Skeleton, so change them together.
 */
const BAR = [{ x: 0, y: 0, width: 100, height: 16, radius: 4 }];

/** One half of the basket's header. */
export function HandoverButton({
  icon,
  text,
  placeholder,
  accessibilityHint,
  isLoading,
  onPress,
}: HandoverButtonProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  // Screen readers get the chosen text, or the placeholder if there is none, even while the
  // skeleton is showing.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text ?? placeholder}
      accessibilityHint={accessibilityHint}
      accessibilityState={{ busy: isLoading }}
      onPress={onPress}
      style={styles.button}
    >
      <Icon source={icon} color={theme.colors.colorPrimary500} />
      {isLoading ? (
        <View style={styles.loader}>
          <Skeleton width={100} height={16} shapes={BAR} />
        </View>
      ) : (
        // A long street takes two lines, and its town the third.
        <Text.Subtext
          numberOfLines={accessibleNumberOfLines(3)}
          style={text ? styles.chosen : styles.open}
        >
          {text ?? placeholder}
        </Text.Subtext>
      )}
    </Pressable>
  );
}

/**
 * flex: 1 lets buttons in the same row share its width equally. A chosen text is darker than the
 * placeholder.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  button: { flex: 1, alignItems: 'center', gap: spacing.xs, paddingHorizontal: spacing.s },
  loader: { marginVertical: spacing.xs },
  chosen: { textAlign: 'center', color: colors.colorNeutral800 },
  open: { textAlign: 'center', color: colors.colorNeutral600 },
}));
