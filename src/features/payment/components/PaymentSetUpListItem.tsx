/*
 * Renders one pressable row for a payment setting, with a title, an optional value, an optional
 * error and an optional word on the right. The optional parts are left out when their prop is
 * missing. Colours come from the theme, and the caller's styles are laid over them.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';

type Props = {
  title: string;
  /** What pressing does, in a word: "Add". */
  rightTitle?: string;
  /**
   * Its presence also changes the title from the main text of the row into a paler caption above
   * this value.
   */
  subtitle?: string;
  /**
   * Adds a warning icon at the start and an alert text under the title. It doesn't replace
   * `subtitle`: with both, the error stands first.
   */
  errorMessage?: string;
  /**
   * Comes last in the style array, so it wins over the colour chosen for the title.
   */
  titleStyle?: StyleProp<TextStyle>;
  rightTitleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
  testID?: string;
};

/** Something that payments need from the customer: what there is of it, or that it is missing. */
export function PaymentSetUpListItem({
  title,
  rightTitle,
  subtitle,
  errorMessage,
  titleStyle,
  rightTitleStyle,
  containerStyle,
  onPress,
  testID,
}: Props) {
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  return (
    <ListItem
      bottomDivider
      containerStyle={containerStyle}
      onPress={onPress}
      testID={testID && makeTestID(testID)}
    >
      {errorMessage && (
        <ListItem.Icon
          source="FunctionalWarningCircleFilled"
          color={theme.colors.errorForeground}
        />
      )}
      <ListItem.Content>
        <Text.Body style={[subtitle ? styles.caption : styles.title, titleStyle]}>
          {title}
        </Text.Body>
        {errorMessage && (
          <Text.Body role="alert" style={styles.error}>
            {errorMessage}
          </Text.Body>
        )}
        {subtitle && <Text.Body>{subtitle}</Text.Body>}
      </ListItem.Content>
      {rightTitle && (
        <Text.Body
          medium
          style={[{ color: getReadablePrimary(theme.colors, isDark) }, rightTitleStyle]}
        >
          {rightTitle}
        </Text.Body>
      )}
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  title: { color: colors.colorNeutral800 },
  caption: { color: colors.colorNeutral600 },
  error: { color: colors.errorForeground },
}));
