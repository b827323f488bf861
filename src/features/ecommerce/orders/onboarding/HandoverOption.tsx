/*
 * Draws a bordered, pressable choice with an icon, a title and up to two lines below it. It keeps
 * no state: the caller decides whether the option is open and passes the reason as text.
 */
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';

type HandoverOptionProps = {
  icon: IconSource;
  title: string;
  /**
   * Shown above the warning; the two can appear together, such as an address and why it can't be
   * delivered to.
   */
  subtitle?: string;
  /** Why it can't be chosen. */
  warning?: string;
  /**
   * Independent of the warning: a warning alone leaves the option pressable. Disabling it also
   * greys the background and takes away the chevron.
   */
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
};

/** One of the two ways to get the groceries. */
export function HandoverOption({
  icon,
  title,
  subtitle,
  warning,
  disabled = false,
  onPress,
  testID,
}: HandoverOptionProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <ListItem
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      containerStyle={[styles.option, disabled && styles.disabled]}
    >
      <ListItem.Icon source={icon} color={theme.colors.colorPrimary500} />
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        {subtitle && <ListItem.Subtitle>{subtitle}</ListItem.Subtitle>}
        {warning && <ListItem.Subtitle style={styles.warning}>{warning}</ListItem.Subtitle>}
      </ListItem.Content>
      {!disabled && <ListItem.Chevron />}
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors }) => ({
  option: {
    borderWidth: 1,
    borderColor: colors.colorNeutral200,
    borderRadius: borderRadius.l,
  },
  disabled: { backgroundColor: colors.colorNeutral100 },
  warning: { color: colors.errorForeground },
}));
