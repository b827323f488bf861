/*
 * Draws a circle with the number of markers it stands for, as a marker of its own. MapView
 * supplies the number, the place and the press, which moves the map closer. Screen readers hear a
 * translated title with the same number.
 */
import { View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import type { Coordinate } from '@/platform/map/mapTypes';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '../text/Text';
import { MapMarker } from './MapMarker';

type MarkerGroupProps = { count: number; coordinate: Coordinate; onPress: () => void };

/** Stands for markers that would overlap. A press goes to where they part. */
export function MarkerGroup({ count, coordinate, onPress }: MarkerGroupProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The circle grows with the digits: 9 gives 36, 10 and 99 give 44, 100 gives 52.
  const size = count < 10 ? 36 : count < 100 ? 44 : 52;
  // No `height` is passed, so the middle of the circle marks the place, not its foot.
  return (
    <MapMarker
      identifier="group"
      coordinate={coordinate}
      title={t('accessibility:Stores.Map.Group', { count })}
      onPress={onPress}
    >
      <Animated.View style={appearing}>
        <View style={[styles.circle, { width: size, height: size }]}>
          <Text.Subtext style={styles.count}>{count}</Text.Subtext>
        </View>
      </Animated.View>
    </MapMarker>
  );
}

/**
 * Plays when a circle is mounted. MapView puts the group's id and count into its key, so a group
 * whose count changes fades in anew.
 */
const appearing = {
  animationName: css.keyframes({ from: { opacity: 0 }, to: { opacity: 1 } }),
  animationDuration: '100ms',
  animationTimingFunction: 'ease-in-out',
} as const;

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors }) => ({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.max,
    borderWidth: 2,
    borderColor: colors.colorNeutral000,
    backgroundColor: colors.colorNeutral800,
  },
  count: { color: colors.colorNeutral000 },
}));
