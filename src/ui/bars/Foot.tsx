import { useIsFocused } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTabBarHeight } from '@/navigation/tabs/useTabBarHeight';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ToastDefaults } from '../toasts/ToastDefaults';

type FootProps = {
  /** Otherwise it stands at the lower edge of the device. */
  isAboveTabs?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The buttons below a page that scrolls. Toasts appear above them. */
export function Foot({ isAboveTabs = false, style, children }: FootProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const tabBarHeight = useTabBarHeight();
  const isFocused = useIsFocused();
  const [height, setHeight] = useState(0);
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.foot, style, !isAboveTabs && { paddingBottom: bottom || theme.spacing.m }]}
    >
      {isFocused && <ToastDefaults offset={height + (isAboveTabs ? tabBarHeight : 0)} />}
      <View style={styles.column}>{children}</View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  foot: {
    padding: spacing.m,
    borderTopWidth: 1,
    borderTopColor: colors.colorNeutral200,
    backgroundColor: colors.colorNeutral000,
  },
  column: { ...COLUMN, gap: spacing.s },
}));
