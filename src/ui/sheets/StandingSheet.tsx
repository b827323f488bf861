/*
 * Keeps a sheet drawn for as long as it can be seen, which is longer than it is open. The outer
 * component owns the animated offset and remembers whether the sheet is shown; when the slide away
 * has finished, it stops drawing the panel. The panel turns the offset into a fading overlay and a
 * sinking sheet, and holds the focus and the back button while it exists.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useA11yStore } from '@/app/device/useA11yStore';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { getOverlayColor } from '../modals/getOverlayColor';
import { useBackButton } from '../useBackButton';
import { useModalFocus } from './useModalFocus';

const DURATION = 250;

type Props = { isOpen: boolean; children: ReactNode };

/**
 * A question that lies over its screen from the first drawing on, and slides away once it is answered. Nothing else
 * closes it. It does without what moves other sheets: the first screen doesn't wait for that.
 */
export function StandingSheet({ isOpen, children }: Props) {
  // 0 is in place and 1 is out of sight. The initialiser makes one value that lasts through all
  // drawings.
  const [offset] = useState(() => new Animated.Value(0));
  const [isShown, setIsShown] = useState(isOpen);
  // Set while drawing, not in an effect, so a sheet that opens again is there at once.
  if (isOpen && !isShown) setIsShown(true);
  const isCalm = useA11yStore((state) => state.reduceMotionEnabled);

  useEffect(() => {
    // Opening takes no time, and neither does closing with reduced motion: the offset jumps.
    const slide = Animated.timing(offset, {
      toValue: isOpen ? 0 : 1,
      duration: isOpen || isCalm ? 0 : DURATION,
      useNativeDriver: Platform.OS !== 'web',
    });
    // A slide that is stopped reports finished as false. So when the sheet opens again halfway,
    // the old slide can't hide it.
    slide.start(({ finished }) => finished && setIsShown(isOpen));
    return () => slide.stop();
  }, [isCalm, isOpen, offset]);

  if (!isShown) return null;
  return (
    <Panel isOpen={isOpen} offset={offset}>
      {children}
    </Panel>
  );
}

/**
 * A component of its own, so that its hooks run only while the sheet is shown.
 */
function Panel({ isOpen, offset, children }: Props & { offset: Animated.Value }) {
  const { styles } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const { layer, dialog } = useModalFocus({ isActive: isOpen, isShown: true });
  // Stays registered during the slide away too, until the panel is gone.
  useBackButton(true, () => 'stays');
  const opacity = offset.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  // The percentages refer to the sheet's own height, so it needn't be measured. At an offset of
  // 0.5 it has sunk by half its height and the overlay is at half its opacity.
  const translateY = offset.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View ref={layer} style={styles.layer}>
      <Animated.View style={[styles.overlay, { opacity }]} />
      <Animated.View
        ref={dialog}
        {...accessibilityProps({ role: 'dialog', accessibilityViewIsModal: true })}
        tabIndex={-1}
        style={[styles.sheet, { transform: [{ translateY }] }]}
      >
        <ScrollView contentContainerStyle={[styles.column, { paddingBottom: bottom }]}>
          {children}
        </ScrollView>
      </Animated.View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize } }, isDark) => ({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', overflow: 'hidden' },
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: getOverlayColor(colors, isDark) },
  sheet: {
    flexShrink: 1,
    backgroundColor: colors.colorNeutral000,
    ...Platform.select({ web: { outlineStyle: 'none' } as object }),
  },
  column: { alignSelf: 'center', width: '100%', maxWidth: 60 * gridSize },
}));
