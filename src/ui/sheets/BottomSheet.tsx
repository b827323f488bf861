import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import {
  type KeyboardAvoidingViewProps,
  type LayoutChangeEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { followBackButton } from '@/platform/backButton';
import { colorWithOpacity } from '@/theme/colorWithOpacity';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { AccessibilityButton } from '../accessibility/AccessibilityButton';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { useAccessibilityFocus } from '../accessibility/useAccessibilityFocus';
import { PressableArea } from '../buttons/PressableArea';
import { BottomSheetMenuItem, type BottomSheetMenuItemProps } from './BottomSheetMenuItem';
import { SheetKeyboardArea } from './SheetKeyboardArea';
import { SheetScrollArea, type SheetScrollAreaProps } from './SheetScrollArea';
import { useModalFocus } from './useModalFocus';
import { useSheetDrag } from './useSheetDrag';
import { type SheetPosition, useSheetMotion } from './useSheetMotion';

/** The empty space under the handle. */
export const BOTTOMSHEET_HANDLE_SPACER = 1.5 * Metrics.gridSize;

export type BottomSheetHandle = {
  open(position?: SheetPosition): void;
  close(): void;
};

export type BottomSheetProps = Pick<SheetScrollAreaProps, 'scrollViewProps' | 'flatListProps'> & {
  ref?: Ref<BottomSheetHandle>;
  /** Tells the sheet that it shows something: a screen reader then starts on the first row of a menu. */
  isOpen?: boolean;
  /** For the close control that only screen readers see. Without it there is none. */
  accessibilityLabelClose?: string;
  /** Names the sheet for screen readers in place of its first heading. */
  accessibilityLabel?: string;

  /** Otherwise it takes `modalHeight`, or all the height there is. */
  adjustToContentHeight?: boolean;
  modalHeight?: number;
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
export function BottomSheet({
  ref,
  isOpen = false,
  accessibilityLabelClose,
  accessibilityLabel,
  adjustToContentHeight = true,
  modalHeight,
  snapPoint,
  withOverlay = true,
  closeOnOverlayTap = true,
  draggable = true,
  withHandle = draggable,
  handleStyle,
  modalStyle,
  avoidKeyboardLikeIOS = true,
  keyboardAvoidingBehavior,
  keyboardAvoidingOffset,
  onOverlayPress,
  onBackButtonPress,
  onOpened,
  onClose,
  onClosed,
  onLayout,
  HeaderComponent,
  FooterComponent,
  scrollViewProps,
  flatListProps,
  menuItems,
  children,
}: BottomSheetProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { top } = useSafeAreaInsets();
  const motion = useSheetMotion({ snapPoint, onOpened, onClose, onClosed });
  const { phase, offset, height, open, close, measure } = motion;
  const isShown = phase !== 'closed';

  const { layer, dialog, rememberFocus } = useModalFocus(isShown && withOverlay);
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

  const goBack = useEffectEvent(() => {
    if (onBackButtonPress) return onBackButtonPress();
    close();
    return true;
  });
  useEffect(() => {
    if (phase === 'open') return followBackButton(() => goBack());
  }, [phase]);

  const [firstRow, focusFirstRow] = useAccessibilityFocus();
  useEffect(() => {
    if (isOpen && isShown) focusFirstRow();
  }, [focusFirstRow, isOpen, isShown]);

  const isDraggable = draggable && phase === 'open';
  const scrollTop = useSharedValue(0);
  const headerDrag = useSheetDrag(motion, { isEnabled: isDraggable });
  const bodyDrag = useSheetDrag(motion, { isEnabled: isDraggable, scrollTop });

  const overlayMotion = useAnimatedStyle(() => ({
    opacity: height.get() === 0 ? 0 : 1 - offset.get() / height.get(),
  }));
  const sheetMotion = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  if (!isShown) return null;
  return (
    <View ref={layer} style={styles.layer}>
      {withOverlay && (
        <Animated.View style={[styles.overlay, overlayMotion]}>
          <PressableArea
            {...accessibilityProps({ accessibilityElementsHidden: true })}
            accessible={false}
            tabIndex={-1}
            testID="bottomSheetOverlay"
            onPress={() => {
              onOverlayPress?.();
              if (closeOnOverlayTap) close();
            }}
            style={styles.filling}
          />
        </Animated.View>
      )}
      <SheetKeyboardArea
        behavior={keyboardAvoidingBehavior ?? 'padding'}
        keyboardVerticalOffset={keyboardAvoidingOffset}
        enabled={Platform.OS === 'ios' || avoidKeyboardLikeIOS}
        style={[styles.place, adjustToContentHeight && { paddingTop: top }]}
      >
        <Animated.View
          ref={dialog}
          {...accessibilityProps({
            role: 'dialog',
            accessibilityLabel,
            accessibilityViewIsModal: withOverlay,
          })}
          tabIndex={-1}
          onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}
          style={[
            styles.sheet,
            withHandle && styles.sheetWithHandle,
            !adjustToContentHeight && (modalHeight ? { height: modalHeight } : styles.filling),
            modalStyle,
            phase === 'closing' && styles.untouchable,
            sheetMotion,
          ]}
        >
          <View onLayout={onLayout} style={styles.content}>
            <GestureDetector gesture={headerDrag}>
              <View style={withHandle && styles.headerWithHandle}>
                {withHandle && <View style={[styles.handle, handleStyle]} />}
                {isOpen && accessibilityLabelClose && (
                  <AccessibilityButton
                    accessibilityLabel={accessibilityLabelClose}
                    onPress={() => close()}
                    onAccessibilityEscape={() => close()}
                  />
                )}
                {HeaderComponent}
              </View>
            </GestureDetector>
            <GestureDetector gesture={bodyDrag}>
              <View style={styles.content}>
                <SheetScrollArea
                  drag={bodyDrag}
                  motion={motion}
                  scrollTop={scrollTop}
                  scrollViewProps={scrollViewProps}
                  flatListProps={flatListProps}
                >
                  {menuItems?.map((item, index) => (
                    <BottomSheetMenuItem
                      key={item.title}
                      accessible
                      {...item}
                      forwardedRef={index === 0 ? firstRow : undefined}
                    />
                  )) ?? children}
                </SheetScrollArea>
                {FooterComponent}
              </View>
            </GestureDetector>
          </View>
        </Animated.View>
      </SheetKeyboardArea>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize } }) => ({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  overlay: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colorWithOpacity(colors.colorNeutral700, Metrics.opacityFactorLight),
  },
  filling: { flex: 1 },
  place: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: { flexShrink: 1, backgroundColor: colors.colorNeutral000 },
  untouchable: { pointerEvents: 'none' },
  content: { flexShrink: 1 },
  sheetWithHandle: { paddingTop: BOTTOMSHEET_HANDLE_SPACER },
  /** It reaches over the space of the handle, so that the finger can take the sheet there. */
  headerWithHandle: {
    marginTop: -BOTTOMSHEET_HANDLE_SPACER,
    paddingTop: BOTTOMSHEET_HANDLE_SPACER,
  },
  handle: {
    position: 'absolute',
    top: gridSize / 2,
    alignSelf: 'center',
    width: 4.5 * gridSize,
    height: gridSize / 2,
    borderRadius: gridSize / 4,
    backgroundColor: colors.colorNeutral300,
  },
}));
