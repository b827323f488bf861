import { useEffect, useEffectEvent, useImperativeHandle, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { useA11yStore } from '@/app/device/useA11yStore';
import { useTranslation } from '@/i18n/useTranslation';
import { Metrics } from '@/theme/metrics';
import { useNoPressAfterDrag } from '../swipe/useNoPressAfterDrag';
import { CarouselPagination } from './CarouselPagination';
import { CarouselSlide } from './CarouselSlide';
import { getStepControls } from './stepControls';
import { useCarouselMotion } from './useCarouselMotion';
import { useHold } from './useHold';

export type CarouselHandle = { next: () => void; prev: () => void };

type CarouselProps<Item> = {
  data?: readonly Item[];
  renderItem: (slide: { item: Item; index: number }) => ReactNode;
  carouselWidth?: number;
  /** After the last slide comes the first. */
  loop?: boolean;
  /** Never happens for customers who want less motion. */
  autoPlay?: boolean;
  /** In milliseconds. */
  autoPlayInterval?: number;
  pagination?: boolean;
  /** What the dots follow, if not the slides themselves: write into it what `onSlideChange` tells. */
  activeSlide?: SharedValue<number>;
  /** Hears of every movement: 1.5 is half-way between the second and the third slide. */
  onSlideChange: (progress: number) => void;
  onSnapToItem?: (index: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
  carouselStyle?: StyleProp<ViewStyle>;
  paginationStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<CarouselHandle>;
};

/** Slides as wide as the screen, one at a time. The dots are also the control for screen readers and arrow keys. */
export function Carousel<Item>({
  data = [],
  renderItem,
  carouselWidth = Metrics.width,
  loop = false,
  autoPlay = false,
  autoPlayInterval = 3000,
  pagination = true,
  activeSlide,
  onSlideChange,
  onSnapToItem,
  containerStyle,
  carouselStyle,
  paginationStyle,
  children,
  ref,
}: CarouselProps<Item>) {
  const { t } = useTranslation();
  const count = data.length;
  const motion = useCarouselMotion({
    count,
    width: carouselWidth,
    loop,
    onSlideChange,
    onSnapToItem,
  });
  const { current, isHeld, moveBy } = motion;
  useImperativeHandle(ref, () => ({ next: () => moveBy(1), prev: () => moveBy(-1) }));

  const wantsLessMotion = useA11yStore((device) => device.reduceMotionEnabled);
  const hold = useHold();
  const isPlaying = autoPlay && !wantsLessMotion && !isHeld && !hold.isHeld;
  const goOnFrom = useEffectEvent((slide: number) => motion.moveTo(slide + 1));
  useEffect(() => {
    if (!isPlaying) return;
    // Started anew for each slide, which so gets its whole time, however it came.
    const timer = setInterval(() => goOnFrom(current), autoPlayInterval);
    return () => clearInterval(timer);
  }, [isPlaying, autoPlayInterval, current]);

  const viewport = useNoPressAfterDrag(motion.dragged);
  return (
    <View {...hold.props} style={containerStyle}>
      {pagination && (
        <CarouselPagination
          {...(count > 1 && getStepControls(current, count, moveBy, t))}
          amountOfDots={count}
          activeIndex={activeSlide ?? motion.progress}
          style={paginationStyle}
        />
      )}
      <GestureDetector gesture={motion.pan}>
        <Animated.View
          ref={viewport}
          testID="carousel"
          style={[styles.viewport, { width: carouselWidth }, carouselStyle]}
        >
          {data.map((item, index) => (
            <CarouselSlide
              key={index}
              index={index}
              count={count}
              width={carouselWidth}
              loop={loop}
              position={motion.position}
            >
              {renderItem({ item, index })}
            </CarouselSlide>
          ))}
        </Animated.View>
      </GestureDetector>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ viewport: { flexDirection: 'row', overflow: 'hidden' } });
