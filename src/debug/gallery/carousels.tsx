/*
 * Shows the large carousel with slides and the smaller one with banners. `Slides` is drawn twice,
 * once with an end and once looping and playing by itself. Position flows from the carousel to the
 * outside and is partly handed back to it, while the button moves it through its ref.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Pressable } from '@/ui/buttons/Pressable';
import { BannerCarousel } from '@/ui/carousels/BannerCarousel';
import { Carousel, type CarouselHandle } from '@/ui/carousels/Carousel';
import { Text } from '@/ui/text/Text';

const SLIDES = ['Save with every visit', 'Pay with your phone', 'Never forget a thing'];

function Slides({ loop = false, autoPlay = false }) {
  const { styles } = useThemedStyles(themedStyles);
  const carousel = useRef<CarouselHandle>(null);
  // The position is kept twice. `progress` is a shared value that can change during a swipe
  // without a render; `index` is state, because the title of the button has to be drawn again with
  // it.
  const progress = useSharedValue(0);
  const [index, setIndex] = useState(0);
  // The ref is `null` until the carousel is mounted, hence the `?.` before `next()`. The index
  // counts from zero, so on index 0 the button reads “Next after slide 1”.
  return (
    <Carousel
      ref={carousel}
      data={SLIDES}
      loop={loop}
      autoPlay={autoPlay}
      activeSlide={progress}
      onSlideChange={(value) => progress.set(value)}
      onSnapToItem={setIndex}
      paginationStyle={styles.dots}
      renderItem={({ item }) => (
        <View style={styles.slide}>
          <Text.Header4>{item}</Text.Header4>
          <Button.Secondary title={`About “${item}”`} />
        </View>
      )}
    >
      <Button.Tertiary
        title={`Next after slide ${index + 1}`}
        onPress={() => carousel.current?.next()}
      />
    </Carousel>
  );
}

export const CarouselFromFirstToLast = () => <Slides />;
export const CarouselByItself = () => <Slides loop autoPlay />;

export function BannerCarousels() {
  const { styles } = useThemedStyles(themedStyles);
  // Starts at four and goes down to none, which shows the carousel with a single banner and with
  // no data. `Math.max` is needed because `Array.from` throws a `RangeError`-free but senseless
  // result for a negative length; the count stays at zero instead.
  const [count, setCount] = useState(4);
  return (
    <>
      <BannerCarousel
        data={Array.from({ length: count }, (_, index) => `Banner ${index + 1}`)}
        renderItem={({ item, index }) => (
          <Pressable
            accessibilityRole="button"
            style={[styles.banner, index === 1 && styles.highBanner]}
          >
            <Text.Body>{item}</Text.Body>
          </Pressable>
        )}
      />
      <Button.Tertiary title="One banner less" onPress={() => setCount(Math.max(0, count - 1))} />
    </>
  );
}

/**
 * The second banner is higher than its neighbours by `highBanner`, which shows how the row deals
 * with unequal heights. The width leaves 64 of `metrics.width` free.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, metrics, spacing }) => ({
  dots: { top: spacing.m, left: spacing.m },
  slide: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.m,
    height: 200,
    backgroundColor: colors.colorNeutral100,
  },
  banner: {
    width: metrics.width - 64,
    padding: spacing.l,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral200,
  },
  highBanner: { paddingVertical: spacing.xxl },
}));
