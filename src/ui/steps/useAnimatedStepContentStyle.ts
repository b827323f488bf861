import { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { pageProgress } from './pageProgress';

type PageInRow = { width: number; index: number; scrollXPosition: SharedValue<number> };

/** A page is fully there when it is centred, and gone when its neighbour is. */
export const useAnimatedStepContentStyle = ({ width, index, scrollXPosition }: PageInRow) =>
  useAnimatedStyle(() => {
    const distance = Math.abs(pageProgress(scrollXPosition.value, width) - index);
    return { opacity: Math.max(0, 1 - distance) };
  });
