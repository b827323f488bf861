/*
 * Draws the waiting state of a titled section: a title and a button at one height, then the tiles
 * that the caller passes as children. The container says that it is busy, because skeletons are
 * hidden from screen readers.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { mapWidth } from './mapWidth';
import { Skeleton } from './Skeleton';

type SwimlaneLoaderProps = {
  /** Skeletons of the tiles, below the one of the title. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

export function SwimlaneLoader({ children, containerStyle }: SwimlaneLoaderProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View
      {...accessibilityProps({ accessibilityState: { busy: true } })}
      style={[styles.container, containerStyle]}
    >
      <Skeleton width={Metrics.width} height={36} shapes={TITLE_AND_BUTTON} />
      {children}
    </View>
  );
}

const INSET = 16;
/**
 * The second shape is placed from the right edge. On a phone 375 wide it starts at 375 - 71 - 16 =
 * 288 and ends at 359, which leaves the inset free. The inset itself isn't stretched with the
 * screen.
 */
const TITLE_AND_BUTTON = [
  { x: INSET, y: 0, width: mapWidth(118), height: 18, radius: 5 },
  {
    x: Metrics.width - mapWidth(71) - INSET,
    y: 0,
    width: mapWidth(71),
    height: 18,
    radius: 5,
  },
];

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  container: { minWidth: '100%', marginTop: spacing.s, marginBottom: spacing.xl },
}));
