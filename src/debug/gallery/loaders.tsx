/*
 * Shows the loading placeholders, mostly with their default settings. The swimlane is the
 * exception: its skeleton is drawn from shapes that are worked out here.
 */
import { View } from 'react-native';
import { BottomBarSkeletonLoader } from '@/ui/loaders/BottomBarSkeletonLoader';
import { DefaultSvgLoader } from '@/ui/loaders/DefaultSvgLoader';
import { ListContentLoaders } from '@/ui/loaders/ListContentLoader';
import { ListItemContentLoader, ListItemContentLoaders } from '@/ui/loaders/ListItemContentLoader';
import { mapWidth } from '@/ui/loaders/mapWidth';
import { Skeleton } from '@/ui/loaders/Skeleton';
import { SwimlaneLoader } from '@/ui/loaders/SwimlaneLoader';

export const SwimlaneLoaders = () => (
  <SwimlaneLoader>
    <Skeleton width={mapWidth(375)} height={120} shapes={TILES} />
  </SwimlaneLoader>
);

/**
 * Worked out once, when the module loads; SwimlaneLoaders can refer to it earlier in the text
 * because it reads it only when rendering. The left edges are 16, 16 + mapWidth(128) and 16 + 2 ×
 * mapWidth(128). If mapWidth returned its argument unchanged, the third tile would run from 272 to
 * 384, past the skeleton's width of 375.
 */
const TILES = [0, 1, 2].map((index) => ({
  x: 16 + index * mapWidth(128),
  y: 0,
  width: mapWidth(112),
  height: 120,
  radius: 8,
}));

export const ListContentLoadersInARow = () => <ListContentLoaders />;
export const ListItemContentLoadersInARow = () => <ListItemContentLoaders loaders={2} />;
export const ListItemContentLoaderWithoutDivider = () => (
  <ListItemContentLoader bottomDivider={false} />
);
export const BottomBarSkeletonLoaders = () => <BottomBarSkeletonLoader />;
export const DefaultSvgLoaders = () => (
  <View style={{ padding: 16 }}>
    <DefaultSvgLoader />
  </View>
);
