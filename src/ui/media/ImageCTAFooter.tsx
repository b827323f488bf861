/*
 * Draws up to two buttons below each other: a filled one for the action and a plain one for
 * cancelling. Each appears only if its properties are given, and one colour can be set for both.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '../buttons/Button';
import type { BaseTextProps } from '../text/BaseText';

/**
 * Both objects may be missing, which leaves an empty view. Without `onPress` a button is still
 * drawn.
 */
export type ImageCTAFooterProps = {
  actionButtonProps?: { label: string; onPress?: () => void; disabled?: boolean; testID?: string };
  cancelButtonProps?: {
    label: string;
    onPress?: () => void;
    disabled?: boolean;
    style?: StyleProp<ViewStyle>;
    testID?: string;
    titleProps?: BaseTextProps;
  };
  /** Background of the first button and title of the second. */
  primaryButtonColor?: string;
};

/**
 * `style` is for the view around both buttons; `cancelButtonProps.style` reaches the second button
 * alone. Without `primaryButtonColor` the first button keeps its own background and the second
 * one's title takes the theme's primary colour.
 */
export function ImageCTAFooter({
  actionButtonProps: action,
  cancelButtonProps: cancel,
  primaryButtonColor,
  style,
}: ImageCTAFooterProps & { style?: StyleProp<ViewStyle> }) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={style}>
      {action && (
        <Button.Primary
          title={action.label}
          onPress={action.onPress}
          disabled={action.disabled}
          testID={action.testID}
          containerStyle={styles.action}
          buttonStyle={primaryButtonColor && { backgroundColor: primaryButtonColor }}
        />
      )}
      {cancel && (
        <Button.Tertiary
          title={cancel.label}
          onPress={cancel.onPress}
          disabled={cancel.disabled}
          testID={cancel.testID}
          buttonStyle={cancel.style}
          titleStyle={{ color: primaryButtonColor ?? theme.colors.colorPrimary500 }}
          titleProps={cancel.titleProps}
        />
      )}
    </View>
  );
}

/**
 * The gap belongs to the first button, so it is there even when no second one follows.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  action: { marginBottom: spacing.s },
}));
