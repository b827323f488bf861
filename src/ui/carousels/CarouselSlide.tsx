import type { ReactNode } from 'react';
import { Platform, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { wrap } from './wrap';

type CarouselSlideProps = {
  index: number;
  count: number;
  width: number;
  loop: boolean;
  position: SharedValue<number>;
  children: ReactNode;
};

const IS_BROWSER = Platform.OS === 'web';

/** Slides stand side by side; in a loop each is moved to the end at which it is needed next. */
export function CarouselSlide({
  index,
  count,
  width,
  loop,
  position,
  children,
}: CarouselSlideProps) {
  const place = useAnimatedStyle(() => {
    const distance = index - position.get();
    const offset = loop ? wrap(distance + count / 2, count) - count / 2 : distance;
    const isInView = Math.abs(offset) < 1;
    return {
      transform: [{ translateX: (offset - index) * width }],
      // Neither screen readers nor the Tab key may reach a slide that nobody sees.
      opacity: isInView ? 1 : 0,
      ...(IS_BROWSER && ({ visibility: isInView ? 'visible' : 'hidden' } as ViewStyle)),
    };
  });
  return <Animated.View style={[{ width }, place]}>{children}</Animated.View>;
}
