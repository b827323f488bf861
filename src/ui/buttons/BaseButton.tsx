import {
  ActivityIndicator,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { FontStyles } from '@/theme/fontStyles';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '../accessibility/hiddenFromScreenReaders';
import { BaseText, type BaseTextProps } from '../text/BaseText';
import { PressableArea, type PressableAreaProps } from './PressableArea';

export type BaseButtonProps = Omit<PressableAreaProps, 'style' | 'children' | 'disabled'> & {
  title?: string;
  titleProps?: BaseTextProps;
  disabled?: boolean;
  /** Shows a spinner in place of title and icon; the button keeps its size and can't be pressed. */
  loading?: boolean;
  iconSource?: IconSource;
  iconColor?: string;
  iconSize?: number;
  iconRight?: boolean;
  disabledIconColor?: string;
  /** The outer box: margins and width. */
  containerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  disabledStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  disabledTitleStyle?: StyleProp<TextStyle>;
  loadingStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
};

/** The shape that all titled buttons share; the variants add their colours. */
export function BaseButton({
  title,
  titleProps,
  disabled = false,
  loading = false,
  iconSource,
  iconColor,
  iconSize,
  iconRight = false,
  disabledIconColor,
  containerStyle,
  buttonStyle,
  disabledStyle,
  titleStyle,
  disabledTitleStyle,
  loadingStyle,
  iconStyle,
  onPress,
  ...props
}: BaseButtonProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const disabledColor = theme.colors.colorNeutral500;
  const hasTitle = Boolean(title);

  const icon = iconSource && (
    <Icon
      source={iconSource}
      size={iconSize}
      color={disabled ? (disabledIconColor ?? disabledColor) : iconColor}
      style={[hasTitle && !iconRight && styles.iconBeforeTitle, iconStyle]}
    />
  );
  return (
    <View style={containerStyle}>
      <PressableArea
        fingerSized
        accessibilityRole="button"
        accessibilityLabel={title}
        accessibilityState={{ disabled, busy: loading || undefined }}
        {...props}
        disabled={disabled}
        // A busy button isn't disabled: in a browser that would take the keyboard's focus away from it.
        onPress={loading ? undefined : onPress}
        style={({ pressed }) => [
          styles.button,
          buttonStyle,
          disabled && [styles.disabledButton, disabledStyle],
          pressed && !loading && styles.pressed,
        ]}
      >
        <View style={[styles.content, loading && styles.unseen]}>
          {!iconRight && icon}
          {hasTitle && (
            <BaseText
              {...titleProps}
              style={[
                styles.title,
                titleStyle,
                disabled && [{ color: disabledColor }, disabledTitleStyle],
                titleProps?.style,
              ]}
            >
              {title}
            </BaseText>
          )}
          {iconRight && icon}
        </View>
        {loading && (
          <View style={styles.spinnerArea}>
            <ActivityIndicator
              {...HIDDEN_FROM_SCREEN_READERS}
              size="small"
              color={disabled ? disabledColor : iconColor}
              style={[styles.spinner, loadingStyle]}
            />
          </View>
        )}
      </PressableArea>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, metrics: { gridSize } }) => ({
  button: {
    justifyContent: 'center',
    borderRadius: borderRadius.l,
    paddingVertical: gridSize * 1.5,
    paddingHorizontal: gridSize * 2,
  },
  disabledButton: { backgroundColor: colors.colorNeutral200, borderWidth: 0 },
  pressed: { opacity: 0.7 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  /** Still there, so that the button keeps its size and its name. */
  unseen: { opacity: 0 },
  title: { ...FontStyles.fontStyleBodyMedium, flexShrink: 1, textAlign: 'center' },
  iconBeforeTitle: { marginRight: gridSize },
  spinnerArea: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  spinner: { marginVertical: gridSize / 2.5 },
}));
