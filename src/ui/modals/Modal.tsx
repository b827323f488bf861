import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { Modal as NativeModal, Platform, StyleSheet, View } from 'react-native';
import { useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { leadFocusTo } from '../accessibility/leadFocusTo';
import { GestureRoot } from '../gestures';
import { ignorePressedKeys } from '../presses/blindKeys';
import { useBackButton } from '../useBackButton';
import { getOverlayColor } from './getOverlayColor';
import { useModalQueue } from './useModalQueue';
import { WindowToasts } from './WindowToasts';

type NativeModalProps = ComponentProps<typeof NativeModal>;

export type ModalProps = Omit<
  NativeModalProps,
  'animationType' | 'onDismiss' | 'onRequestClose' | 'onShow' | 'transparent' | 'visible'
> & {
  /** It alone decides: the back button and a press beside the content only tell their handlers. */
  isVisible?: boolean;
  animationIn?: 'slide' | 'fade' | 'none';
  /** Dims what lies behind. */
  withBackdrop?: boolean;
  onBackdropPress?: () => void;
  onBackButtonPress?: () => void;
  /** It has finished showing. */
  onModalShow?: () => void;
  /** It has finished hiding. */
  onModalHide?: () => void;
};

/** Its modals hear Escape whatever lies above them. On phones, nobody but the modal hears of the way back. */
const IS_BROWSER = Platform.OS === 'web';

/** Longer than the hiding takes on any platform. Android doesn't tell when it is over. */
const HIDING_IS_OVER = 400;

/** Lies over the whole screen. Where several are visible they show one after the other. */
export function Modal({
  isVisible = false,
  animationIn = 'slide',
  withBackdrop = true,
  onBackdropPress,
  onBackButtonPress,
  onModalShow,
  onModalHide,
  style,
  children,
  ...props
}: ModalProps) {
  const { theme, isDark } = useThemedStyles();
  const { isHead, leaveQueue } = useModalQueue(isVisible);
  const isHiding = isHead && !isVisible;

  const finishHiding = useEffectEvent(() => {
    onModalHide?.();
    leaveQueue();
  });
  useEffect(() => {
    if (!isHiding) return;
    const timer = setTimeout(() => finishHiding(), HIDING_IS_OVER);
    return () => clearTimeout(timer);
  }, [isHiding]);

  useBackButton(IS_BROWSER && isHead, () => {
    if (isVisible && !onBackButtonPress) return 'stays';
    if (isVisible) onBackButtonPress?.();
    return true;
  });

  useEffect(() => {
    if (!isHead) return;
    const stopIgnoring = ignorePressedKeys();
    return () => {
      stopIgnoring();
      // What had opened it may be gone by then.
      leadFocusTo(null);
    };
  }, [isHead]);

  if (!isHead) return null;
  return (
    <NativeModal
      statusBarTranslucent
      navigationBarTranslucent
      {...accessibilityProps(props)}
      transparent
      visible={isVisible}
      animationType={animationIn}
      onShow={onModalShow}
      onRequestClose={IS_BROWSER ? undefined : onBackButtonPress}
    >
      <GestureRoot style={styles.filling}>
        {withBackdrop && (
          // Not a control, which would have the focus first.
          <View
            {...(IS_BROWSER
              ? { onClick: onBackdropPress }
              : { onStartShouldSetResponder: () => true, onResponderRelease: onBackdropPress })}
            style={[styles.backdrop, { backgroundColor: getOverlayColor(theme.colors, isDark) }]}
          />
        )}
        <View style={[styles.content, style]}>{children}</View>
        {isVisible && <WindowToasts />}
      </GestureRoot>
    </NativeModal>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  backdrop: StyleSheet.absoluteFill,
  content: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
});
