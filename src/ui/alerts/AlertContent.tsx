/*
 * Draws the inside of an alert: icon, title, description and a column of buttons, each left out
 * when it isn't given. It keeps no state and closes nothing. A press hands the whole button object
 * to onPressButton, and useAlert decides there what follows.
 */
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { getPrimaryWords } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '../buttons/Button';
import { Text } from '../text/Text';

export type AlertButton = {
  /** Unique within one alert. */
  text: string;
  /**
   * Not run from here: useAlert calls it, after it has asked the sheet to close.
   */
  onPress?: () => void;
  /**
   * Picks the look here and the report in useAlert, where "cancel" alone counts as a cancellation.
   */
  style?: 'destructive' | 'secondary' | 'cancel' | 'primary' | 'default';
};

export type AlertContentProps = {
  title?: string;
  description?: string;
  buttons?: readonly AlertButton[];
  icon?: 'error' | IconSource;
  /** Not for "error", which has its own. */
  iconColor?: string;
  /**
   * Gets the very object from `buttons`, with its own `onPress` still in it.
   */
  onPressButton: (button: AlertButton) => void;
};

export function AlertContent({
  title,
  description,
  buttons = [],
  icon,
  iconColor,
  onPressButton,
}: AlertContentProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { colorNeutral900, errorForeground } = theme.colors;
  return (
    <View style={styles.alert}>
      {icon === 'error' ? (
        <Icon source="FunctionalWarningCircleFilled" color={errorForeground} />
      ) : (
        icon && <Icon source={icon} color={iconColor ?? colorNeutral900} />
      )}
      {title && (
        <Text.Header4 testID={makeTestID('alertTitle')} style={styles.title}>
          {title}
        </Text.Header4>
      )}
      {description && (
        <Text.Body testID={makeTestID('alertDescription')} style={styles.description}>
          {description}
        </Text.Body>
      )}
      {buttons.map((button) => (
        <View key={button.text} style={styles.button}>
          <ChoiceButton {...button} onPress={() => onPressButton(button)} />
        </View>
      ))}
    </View>
  );
}

/**
 * The `onPress` that arrives here is the wrapper set after the spread, which replaces the button's
 * own. Calling the button's own directly would skip the guard against a second press, the closing
 * and the report.
 */
function ChoiceButton({ text, style, onPress }: AlertButton) {
  const { styles } = useThemedStyles(themedStyles);
  const common = { title: text, onPress };
  switch (style) {
    case 'destructive':
      return (
        <Button.Primary
          {...common}
          testID={makeTestID('alertDestructiveButton')}
          buttonStyle={styles.destructive}
        />
      );
    case 'secondary':
      return (
        <Button.Secondary
          {...common}
          testID={makeTestID('alertSecondaryButton')}
          buttonStyle={styles.secondary}
          titleStyle={styles.secondaryTitle}
        />
      );
    case 'cancel':
      return (
        <Button.Tertiary
          {...common}
          testID={makeTestID('cancelAlertButton')}
          titleStyle={styles.cancelTitle}
        />
      );
    // "primary", "default" and a missing style all end here.
    default:
      return <Button.Primary {...common} testID={makeTestID('confirmAlertButton')} />;
  }
}

/**
 * The button's side margin takes back part of the alert's padding: l + (m - l) leaves m to the
 * edge. With l at 24 and m at 16 the margin would be -8 and the gap 16, while the description
 * keeps 24.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }, isDark) => ({
  alert: {
    alignItems: 'center',
    paddingTop: spacing.xl,
    paddingHorizontal: spacing.l,
    paddingBottom: spacing.m,
  },
  title: { margin: spacing.m, textAlign: 'center' },
  description: { marginBottom: spacing.l, textAlign: 'center', color: colors.colorNeutral700 },
  /** Wider than the texts. */
  button: {
    alignSelf: 'stretch',
    marginVertical: spacing.xs,
    marginHorizontal: spacing.m - spacing.l,
  },
  destructive: { backgroundColor: colors.errorForeground },
  secondary: {
    borderWidth: 1,
    borderColor: colors.colorPrimary500,
    backgroundColor: colors.colorNeutral000,
  },
  /** Its usual words are for a light ground. */
  secondaryTitle: isDark ? { color: getPrimaryWords(colors, isDark) } : {},
  cancelTitle: { color: colors.colorNeutral500 },
}));
