import { useCallback, useMemo, useRef, type ReactNode } from 'react';
import { FlatList, Platform, View, type FlatListProps, type ViewStyle } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import { isPhone } from '@/app/device/windowSize';
import { DIMENSIONS, Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { CarouselPagination } from './CarouselPagination';
import { getSnapOffsets } from './snapOffsets';
import { useAutoAdvance } from './useAutoAdvance';
import { useHold } from './useHold';

type Banner<Item> = { item: Item; index: number };

export type BannerCarouselProps<Item> = Omit<FlatListProps<Item>, 'data' | 'renderItem'> & {
  data?: readonly Item[];
  /** The banner's width is the caller's: 64 less than the window fits the places at which the list stops. */
  renderItem: (banner: Banner<Item>) => ReactNode;
  bannerSize?: number;
  bannerMargin?: number;
  /** In milliseconds. */
  autoScollInterval?: number;
};

const MARGIN = Metrics.gridSize * 2;
const GAP = DIMENSIONS.spacing.m;

/** Banners with their neighbours peeping in, that go on by themselves. */
export function BannerCarousel<Item>({
  data,
  renderItem,
  bannerSize = Metrics.width - 2 * MARGIN,
  bannerMargin = MARGIN,
  autoScollInterval = 6000,
  ...props
}: BannerCarouselProps<Item>) {
  const { styles } = useThemedStyles(themedStyles);
  const list = useRef<FlatList<Item>>(null);
  const count = data?.length ?? 0;

  const hold = useHold();
  const wantsLessMotion = useA11yStore((device) => device.reduceMotionEnabled);
  const { activeIndex, onViewableItemsChanged } = useAutoAdvance({
    data,
    interval: autoScollInterval,
    isPaused: hold.isHeld || wantsLessMotion,
    scrollTo: (index) => {
      const isLast = index > 0 && index === count - 1;
      list.current?.scrollToIndex({
        index,
        animated: true,
        ...(isLast ? { viewPosition: 0, viewOffset: -GAP } : { viewPosition: 0.5 }),
      });
    },
  });
  const snapToOffsets = useMemo(
    () => getSnapOffsets({ count, bannerSize, bannerMargin, gap: GAP }),
    [count, bannerSize, bannerMargin],
  );
  // The same functions at each drawing: the list isn't drawn again because another banner is active.
  const renderBanner = useCallback(
    ({ item, index }: Banner<Item>) => (
      <View style={styles.banner}>{renderItem({ item, index })}</View>
    ),
    [renderItem, styles],
  );
  const scrollNear = useCallback<NonNullable<FlatListProps<Item>['onScrollToIndexFailed']>>(
    ({ averageItemLength, index }) =>
      list.current?.scrollToOffset({ offset: averageItemLength * index, animated: true }),
    [],
  );

  return (
    <View {...hold.props}>
      <FlatList
        ref={list}
        data={data}
        renderItem={renderBanner}
        horizontal
        bounces
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        snapToAlignment="start"
        snapToOffsets={snapToOffsets}
        style={SNAPPING_IN_BROWSER}
        contentContainerStyle={styles.banners}
        viewabilityConfig={VISIBLE_BY_HALF}
        onViewableItemsChanged={onViewableItemsChanged}
        // A banner far away isn't laid out yet: go to about where it will be.
        onScrollToIndexFailed={scrollNear}
        {...props}
      />
      {count > 1 && isPhone && (
        <CarouselPagination
          amountOfDots={count}
          activeIndex={activeIndex}
          style={styles.dots}
          dotStyle={styles.dot}
          animateActiveDot
        />
      )}
    </View>
  );
}

const VISIBLE_BY_HALF = { viewAreaCoveragePercentThreshold: 50 };

/** Browsers don't know the list's own stops, but stop at the banners themselves when told so. */
const IS_BROWSER = Platform.OS === 'web';
const SNAPPING_IN_BROWSER = IS_BROWSER && ({ scrollSnapType: 'x mandatory' } as ViewStyle);
const SNAPPING_BANNER = IS_BROWSER && ({ scrollSnapAlign: 'center' } as ViewStyle);

const themedStyles = ThemedStyleSheet.create(({ metrics: { gridSize }, spacing }) => ({
  banners: { gap: GAP, paddingTop: spacing.m, paddingHorizontal: spacing.m },
  /** A row stretches the banner to the height of the highest. */
  banner: { flexDirection: 'row', ...SNAPPING_BANNER },
  dots: { position: 'relative', alignSelf: 'center', marginTop: spacing.s },
  dot: { width: gridSize / 1.25, height: gridSize / 1.25 },
}));
