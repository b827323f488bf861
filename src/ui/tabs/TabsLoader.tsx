import { StyleSheet } from 'react-native';
import { Metrics } from '@/theme/metrics';
import { Skeleton } from '../loaders/Skeleton';

/** Three tabs, on a tablet as well: so all of it is stretched from the drawing of a phone. */
export function TabsLoader() {
  return (
    <Skeleton width={Metrics.width} height={52} shapes={TITLES_AND_LINES} style={styles.cut} />
  );
}

const stretch = (width: number) => (width * Metrics.width) / 375;

const TITLES_AND_LINES = [
  ...[21, 146, 271].map((x) => ({
    x: stretch(x),
    y: 16,
    width: stretch(83),
    height: 20,
    radius: 4,
  })),
  { x: stretch(125), y: 50, width: stretch(125), height: 4 },
  { x: 0, y: 51, width: Metrics.width, height: 2 },
];

const styles = StyleSheet.create({ cut: { overflow: 'hidden' } });
