/*
 * Draws grey shapes in the place of a brand's home while that loads. The component stacks
 * skeletons whose shapes come from constant tables at the bottom, and the brand shows only through
 * the icon it is given. Each table must fit the height of its Skeleton, which is set apart from it
 * in the JSX.
 */
import { View } from 'react-native';
import { VerticalProductTileContentLoader } from '@/features/products';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { mapWidth } from '@/ui/loaders/mapWidth';
import { Skeleton } from '@/ui/loaders/Skeleton';
import { SwimlaneLoader } from '@/ui/loaders/SwimlaneLoader';

/** A brand's home until it comes: a notice, the list, products, the store. */
export function StoreHomeScreenContentLoader({ icon }: { icon: IconSource }) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // One element placed twice below. React mounts a separate instance at each place, so the two
  // lanes share no state.
  const products = (
    <SwimlaneLoader>
      <VerticalProductTileContentLoader />
    </SwimlaneLoader>
  );
  // Marked as busy for assistive technology, since the shapes carry no text that would tell a user
  // to wait.
  return (
    <View {...accessibilityProps({ accessibilityState: { busy: true } })} style={styles.page}>
      <View style={styles.notice}>
        <Skeleton width={Metrics.width} height={100} shapes={NOTICE} />
      </View>
      <View style={styles.list}>
        <Icon source={icon} color={theme.colors.colorNeutral300} style={styles.icon} />
        <Skeleton width={Metrics.width} height={122} shapes={LIST} />
      </View>
      {products}
      <View style={styles.store}>
        <Skeleton width={Metrics.width} height={96} shapes={STORE} />
      </View>
      {products}
    </View>
  );
}

/**
 * A round icon (radius 12 is half of 24) with two bars beside it. The lowest ends at 64 + 20 = 84,
 * within the height of 100. The bars' widths go through mapWidth once, when the module loads.
 */
const NOTICE = [
  { x: 12, y: 16, width: 24, height: 24, radius: 12 },
  { x: 44, y: 16, width: mapWidth(263), height: 40, radius: 5 },
  { x: 44, y: 64, width: mapWidth(263), height: 20, radius: 5 },
];
/**
 * A title bar and a row of six squares. Each step is 56, so the squares start at 17, 73 and so on
 * up to 297, with gaps of 9 between them. They end at 58 + 47 = 105, within the height of 122. The
 * title starts at 56 to leave room for the icon, which is positioned absolutely and takes no space
 * in the layout.
 */
const LIST = [
  { x: 56, y: 17, width: mapWidth(303), height: 24, radius: 5 },
  ...Array.from({ length: 6 }, (_, place) => ({
    x: 17 + 56 * place,
    y: 58,
    width: 47,
    height: 47,
    radius: 5,
  })),
];
const STORE = [
  { x: 16, y: 28, width: 24, height: 24, radius: 5 },
  { x: 56, y: 28, width: mapWidth(220), height: 20, radius: 5 },
  { x: 56, y: 56, width: mapWidth(124), height: 12, radius: 5 },
];

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  page: { flex: 1, overflow: 'hidden', paddingTop: spacing.m },
  notice: {
    marginHorizontal: spacing.m,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.colorNeutral200,
    borderRadius: borderRadius.l,
  },
  list: { marginBottom: spacing.m },
  icon: { position: 'absolute', top: spacing.m, left: spacing.m },
  store: { marginBottom: spacing.m, backgroundColor: colors.colorNeutral100 },
}));
