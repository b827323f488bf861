/*
 * Draws the sheet and joins what moves it: the slide, the finger, the keyboard and the scrolling
 * content. The motion comes from outside: its offset shifts the dialog, and the height of the
 * filled sheet goes back to it through measure. The drag hook hands out one gesture and two shared
 * values, which the header and the scroll area fill with their height and scroll position. A sheet
 * is as high as its content, has a fixed height or takes the room there is; this is settled before
 * anything is drawn.
 */
import { type Ref, useEffect } from 'react';
import { Platform, View, type ViewInstance } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { AccessibilityButton } from '../accessibility/AccessibilityButton';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { useAccessibilityFocus } from '../accessibility/useAccessibilityFocus';
import type { BottomSheetProps } from './BottomSheet';
import { BOTTOMSHEET_HANDLE_SPACER } from './handleSpacer';
import { SheetKeyboardArea } from './SheetKeyboardArea';
import { SheetMenu } from './SheetMenu';
import { SheetScrollArea } from './SheetScrollArea';
import { useSheetDrag } from './useSheetDrag';
import type { SheetMotion } from './useSheetMotion';

/**
 * The handle is small, so the finger may take it from above and below as well. In a browser, a finger that leaves
 * the part it has touched before it counts as dragging doesn't drag: above the sheet it needs room for a start.
 */
const HANDLE_REACH = 3 * Metrics.gridSize;
/** However long its content is, some of the app stays in sight to be tapped. */
const SPACE_ABOVE = 5 * Metrics.gridSize;

type SheetPanelProps = Omit<BottomSheetProps, 'ref'> & {
  /**
   * Reaches the animated view with the dialog role. That view has tabIndex -1, so code can focus
   * it while the Tab key passes it by.
   */
  ref: Ref<ViewInstance>;
  motion: SheetMotion;
  /** Its content comes a moment later, and slides in with it. */
  isFilled: boolean;
  /** The customer doesn't want to see it any more. */
  onDismiss: () => void;
};

/** The sheet itself, from its handle to its footer. It exists only while it can be seen. */
export function SheetPanel({
  ref,
  motion,
  isFilled,
  onDismiss,
  isOpen = false,
  accessibilityLabelClose,
  accessibilityLabel,
  adjustToContentHeight = true,
  modalHeight,
  fillsWidth = !adjustToContentHeight,
  withOverlay = true,
  draggable = true,
  withHandle = draggable,
  handleStyle,
  modalStyle,
  avoidKeyboardLikeIOS = true,
  keyboardAvoidingBehavior = 'padding',
  keyboardAvoidingOffset,
  onLayout,
  HeaderComponent,
  FooterComponent,
  scrollViewProps,
  flatListProps,
  menuItems,
  children,
}: SheetPanelProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { top } = useSafeAreaInsets();
  // Phase is plain state and draws the panel again when it changes; offset is a shared value,
  // which doesn't.
  const { phase, offset, measure } = motion;
  // From here on the sheet takes no touches and no drag, so a second tap on a row can't run its
  // handler while the sheet slides away.
  const isClosing = phase === 'closing';
  // The same gesture goes to the detector around the sheet and to the scroll area, which needs it
  // to settle who gets the finger. The header's layout sets headerHeight; with a handle, twice
  // HANDLE_REACH is added. A header of 40 with a grid size of 8 would give 40 + 2 * 24 = 88.
  const { gesture, content, headerHeight, scrollTop } = useSheetDrag(
    motion,
    draggable && !isClosing,
  );
  // Reads the offset in the animated style, so the sheet follows a finger without React drawing it
  // again. A larger offset puts it lower.
  const sheetMotion = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  const [firstRow, focusFirstRow] = useAccessibilityFocus();
  // Waits for the phase to be open, so the focus doesn't move to a row that is still sliding in.
  // The effect depends on menuItems: a new array handed over while the sheet stands open sends the
  // focus to the first row again.
  useEffect(() => {
    if (isOpen && phase === 'open' && menuItems) focusFirstRow();
  }, [focusFirstRow, isOpen, menuItems, phase]);

  // A modalHeight counts only together with adjustToContentHeight set to false. With the default
  // of true, a modalHeight of 400 changes nothing and the content decides.
  const isFixed = !adjustToContentHeight && modalHeight !== undefined;
  // With adjustToContentHeight false, a modalHeight of 400 makes the sheet fixed, and no
  // modalHeight makes it filling. A filling sheet still ends below the top inset plus SPACE_ABOVE,
  // as does one that follows its content; a fixed one gets no such padding.
  const isFilling = !adjustToContentHeight && !isFixed;
  return (
    <SheetKeyboardArea
      behavior={keyboardAvoidingBehavior}
      keyboardVerticalOffset={keyboardAvoidingOffset}
      enabled={Platform.OS === 'ios' || avoidKeyboardLikeIOS}
      style={[styles.place, !isFixed && { paddingTop: top + SPACE_ABOVE }]}
    >
      <GestureDetector gesture={gesture}>
        <Animated.View
          ref={ref}
          {...accessibilityProps({
            role: 'dialog',
            accessibilityLabel,
            accessibilityViewIsModal: withOverlay,
          })}
          tabIndex={-1}
          style={[
            styles.reach,
            withHandle && styles.reachAboveHandle,
            isFilling && styles.filling,
            isClosing && styles.untouchable,
            sheetMotion,
          ]}
        >
          {isFilled && (
            <View
              onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}
              style={[
                styles.sheet,
                withHandle && styles.sheetWithHandle,
                isFixed && { height: modalHeight },
                isFilling && styles.filling,
                modalStyle,
              ]}
            >
              {withHandle && <View style={[styles.handle, handleStyle]} />}
              <View
                ref={content}
                onLayout={onLayout}
                style={[styles.content, !fillsWidth && styles.column]}
              >
                <View
                  onLayout={({ nativeEvent: { layout } }) =>
                    headerHeight.set(layout.height + (withHandle ? 2 * HANDLE_REACH : 0))
                  }
                >
                  {isOpen && accessibilityLabelClose && (
                    <AccessibilityButton
                      accessibilityLabel={accessibilityLabelClose}
                      onPress={onDismiss}
                      onAccessibilityEscape={onDismiss}
                    />
                  )}
                  {HeaderComponent}
                </View>
                <SheetScrollArea
                  gesture={gesture}
                  scrollTop={scrollTop}
                  offset={offset}
                  scrollViewProps={{
                    ...scrollViewProps,
                    contentContainerStyle: [styles.body, scrollViewProps?.contentContainerStyle],
                  }}
                  flatListProps={flatListProps}
                >
                  {menuItems ? <SheetMenu items={menuItems} firstRow={firstRow} /> : children}
                </SheetScrollArea>
                {FooterComponent}
              </View>
            </View>
          )}
        </Animated.View>
      </GestureDetector>
    </SheetKeyboardArea>
  );
}

/**
 * In reachAboveHandle the padding and the negative margin cancel out: the area for the finger
 * grows upwards while the sheet stays where it is, so change both together. The flexShrink from
 * reach down to content lets a long body become smaller than its content and scroll, instead of
 * pushing the sheet out at the top. With box-none, taps beside the sheet go through to what lies
 * behind.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize } }) => ({
  place: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  reach: {
    flexShrink: 1,
    // A browser would take the finger away to scroll the page.
    ...Platform.select({ web: { touchAction: 'pinch-zoom', outlineStyle: 'none' } as object }),
  },
  reachAboveHandle: { paddingTop: HANDLE_REACH, marginTop: -HANDLE_REACH },
  sheet: { flexShrink: 1, backgroundColor: colors.colorNeutral000 },
  filling: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
  content: { flexGrow: 1, flexShrink: 1 },
  column: { alignSelf: 'center', width: '100%', maxWidth: 60 * gridSize },
  /** A page in a sheet of full height has all of that height. */
  body: { flexGrow: 1 },
  sheetWithHandle: { paddingTop: BOTTOMSHEET_HANDLE_SPACER },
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
