import { View, type AccessibilityActionEvent, type StyleProp, type ViewStyle } from 'react-native';
import { isFunction } from '@/app/helpers/functions';
import { lightTheme } from '@/theme/colorSets';
import { Icon } from '@/theme/icons/Icon';
import type { ThemeColors } from '@/theme/theme';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { CloseButton } from '../buttons/CloseButton';
import { PressableArea } from '../buttons/PressableArea';
import { Text } from '../text/Text';

export type NotificationStyle = 'error' | 'warning' | 'info';

export type NotificationProps = {
  /** Messages of an unknown kind look like "info". */
  notificationStyle: NotificationStyle | undefined;
  messageTitle?: string;
  messageText?: string;
  label?: string;
  onPressData?: { onNotificationPress?: () => void; accessibilityLabelPress?: string };
  onCloseData?: { onClose?: () => void; accessibilityLabelClose?: string };
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  closeTestID?: string;
};

/** A notice between the contents of a screen. */
export function Notification({
  notificationStyle = 'info',
  messageTitle,
  messageText,
  label,
  onPressData: { onNotificationPress, accessibilityLabelPress } = {},
  onCloseData: { onClose, accessibilityLabelClose } = {},
  containerStyle,
  testID,
  closeTestID,
}: NotificationProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { spacing, colors } = theme;
  const look = LOOKS[notificationStyle] ?? LOOKS.info;
  const color = colors[look.foreground];
  const isPressable = isFunction(onNotificationPress);
  const canClose = isFunction(onClose);

  // Phones read the card as one element: what can be done with it is offered as actions.
  const actions = [
    ...(isPressable ? [{ name: 'press', label: accessibilityLabelPress }] : []),
    ...(canClose ? [{ name: 'close', label: accessibilityLabelClose }] : []),
  ];
  const runAction = ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
    if (actionName === 'press') onNotificationPress?.();
    if (actionName === 'close') onClose?.();
  };
  return (
    <PressableArea
      accessibilityRole="button"
      accessibilityLabel={[messageTitle, messageText, label].filter(Boolean).join(', ')}
      accessibilityActions={actions.length > 0 ? actions : undefined}
      onAccessibilityAction={runAction}
      containsControls={canClose || !isPressable}
      tabIndex={isPressable ? 0 : -1}
      testID={testID}
      onPress={onNotificationPress}
      style={({ pressed }) => [
        styles.card,
        {
          borderColor: colors[look.border],
          backgroundColor: colors[pressed && isPressable ? look.pressed : look.background],
        },
        containerStyle,
      ]}
    >
      <Icon source="FunctionalWarningCircle" color={color} style={styles.icon} />
      <View style={styles.words}>
        <Text.Body medium style={{ color }}>
          {messageTitle}
        </Text.Body>
        <Text.Subtext style={[styles.text, { color }]}>{messageText}</Text.Subtext>
        {label && <Text.Label style={[styles.label, { color }]}>{label}</Text.Label>}
      </View>
      {canClose && (
        <CloseButton
          accessibilityRole="imagebutton"
          accessibilityLabel={accessibilityLabelClose}
          testID={closeTestID}
          onClose={onClose}
          color={look === LOOKS.info ? colors.colorNeutral900 : lightTheme.colorNeutral900}
          iconSize={spacing.m}
          style={styles.close}
        />
      )}
    </PressableArea>
  );
}

type Look = Record<'background' | 'foreground' | 'border' | 'pressed', keyof ThemeColors>;

/** Errors and warnings stand on a light ground in the dark too. */
const LOOKS: Record<NotificationStyle, Look> = {
  error: {
    background: 'errorBackground',
    foreground: 'errorForeground',
    border: 'errorForeground',
    pressed: 'errorBackgroundPressed',
  },
  warning: {
    background: 'warningBackground',
    foreground: 'warningForeground',
    border: 'warningForeground',
    pressed: 'warningBackgroundPressed',
  },
  info: {
    background: 'colorNeutral100',
    foreground: 'colorNeutral900',
    border: 'colorNeutral500',
    pressed: 'colorNeutral200',
  },
};

const themedStyles = ThemedStyleSheet.create(({ borderRadius, spacing }) => ({
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    padding: spacing.m,
    borderWidth: 1,
    borderRadius: borderRadius.l,
  },
  icon: { marginRight: spacing.s },
  words: { flex: 1 },
  text: { marginTop: spacing.xs },
  label: { marginTop: spacing.s },
  close: { alignSelf: 'flex-start', marginLeft: spacing.s },
}));
