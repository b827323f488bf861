import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import {
  type KeyboardAvoidingViewProps,
  type LayoutChangeEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '../accessibility/hiddenFromScreenReaders';
import { PressableArea } from '../buttons/PressableArea';
import { getOverlayColor } from '../modals/getOverlayColor';
import { useBackButton } from '../useBackButton';
import { useOwnTurn } from '../useOwnTurn';
import type { BottomSheetMenuItemProps } from './BottomSheetMenuItem';
import { SheetPanel } from './SheetPanel';
import type { SheetScrollAreaProps } from './SheetScrollArea';
import { useModalFocus } from './useModalFocus';
import { type SheetPosition, useSheetMotion } from './useSheetMotion';

export type BottomSheetHandle = {
  open(position?: SheetPosition): void;
  close(): void;
};

export type BottomSheetProps = Pick<SheetScrollAreaProps, 'scrollViewProps' | 'flatListProps'> & {
  ref?: Ref<BottomSheetHandle>;
  /** Tells the sheet that it shows something: a screen reader then starts on the first row of a menu. */
  isOpen?: boolean;
  /** For the close control that only screen readers see. It counts as a tap beside the sheet. Without it there is none. */
  accessibilityLabelClose?: string;
  /** Names the sheet for screen readers in place of its first heading. */
  accessibilityLabel?: string;

  /** Otherwise it takes `modalHeight`, or all the height there is. */
  adjustToContentHeight?: boolean;
  modalHeight?: number;
  /** Otherwise its content is a column in the middle of wide screens. Pages that fill the height fill the width too. */
  fillsWidth?: boolean;
  /** How much of the sheet shows at first: from there it can be dragged up. */
  snapPoint?: number;
  /** Dims the app and keeps it from being used meanwhile. */
  withOverlay?: boolean;
  closeOnOverlayTap?: boolean;
  draggable?: boolean;
  withHandle?: boolean;
  handleStyle?: StyleProp<ViewStyle>;
  modalStyle?: StyleProp<ViewStyle>;

  /** On Android the sheet moves out of the keyboard's way the same way as on iOS. */
  avoidKeyboardLikeIOS?: boolean;
  keyboardAvoidingBehavior?: KeyboardAvoidingViewProps['behavior'];
  keyboardAvoidingOffset?: number;

  onOverlayPress?: () => void;
  /** In place of closing the sheet. True says that the press has been used up. */
  onBackButtonPress?: () => boolean;
  onOpened?: () => void;
  /** It begins to close. */
  onClose?: () => void;
  /** It has closed. */
  onClosed?: () => void;
  /** Everything below the handle's space. */
  onLayout?: (event: LayoutChangeEvent) => void;

  HeaderComponent?: ReactNode;
  FooterComponent?: ReactNode;
  /** Rows in place of the children. */
  menuItems?: readonly BottomSheetMenuItemProps[];
  children?: ReactNode;
};

/** A sheet that slides in from below and follows the finger. It is opened and closed through its `ref`. */
export function BottomSheet({ ref, ...props }: BottomSheetProps) {
  const { withOverlay = true, closeOnOverlayTap = true, onOverlayPress, onBackButtonPress } = props;
  const { styles } = useThemedStyles(themedStyles);
  const motion = useSheetMotion(props);
  const { phase, offset, height, open, close } = motion;
  const isShown = phase !== 'closed';
  const isUsable = isShown && phase !== 'closing';
  const isFilled = useOwnTurn(isShown);

  const { layer, dialog, rememberFocus } = useModalFocus({
    isActive: isUsable && withOverlay,
    // Who is led there should hear what it is.
    isShown: isFilled,
    isClosing: phase === 'closing',
  });
  useImperativeHandle(
    ref,
    () => ({
      open(position) {
        rememberFocus();
        open(position);
      },
      close: () => close(),
    }),
    [close, open, rememberFocus],
  );

  useBackButton(isShown, () => {
    // Who presses twice means the sheet.
    if (!isUsable) return true;
    if (onBackButtonPress) return onBackButtonPress();
    close();
    return true;
  });

  const dismiss = () => {
    if (!isUsable) return;
    onOverlayPress?.();
    if (closeOnOverlayTap) close();
  };

  const overlayMotion = useAnimatedStyle(() => {
    const opacity = height.get() === 0 ? 0 : 1 - offset.get() / height.get();
    // The second press of a double one stops here, but no later press: a busy app takes a while to remove the overlay.
    const hasSlidOut = phase === 'closing' && opacity <= 0;
    return { opacity, pointerEvents: hasSlidOut ? 'none' : 'auto' };
  });

  if (!isShown) return null;
  return (
    <View ref={layer} style={styles.layer}>
      {withOverlay && (
        <Animated.View style={[styles.overlay, overlayMotion]}>
          <PressableArea
            {...HIDDEN_FROM_SCREEN_READERS}
            accessible={false}
            tabIndex={-1}
            testID="bottomSheetOverlay"
            onPress={dismiss}
            style={styles.filling}
          />
        </Animated.View>
      )}
      <SheetPanel {...props} ref={dialog} motion={motion} isFilled={isFilled} onDismiss={dismiss} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }, isDark) => ({
  layer: {
    ...StyleSheet.absoluteFill,
    // A field that takes the focus while it slides in must not scroll the layer.
    overflow: Platform.select({ web: 'clip' as 'hidden', default: 'hidden' }),
    pointerEvents: 'box-none',
  },
  overlay: {
    ...StyleSheet.absoluteFill,
    backgroundColor: getOverlayColor(colors, isDark),
  },
  filling: { flex: 1 },
}));
