import {
  createAnimatedComponent,
  Easing,
  useAnimatedProps,
  type SharedValue,
} from 'react-native-reanimated';
import { Path, type PathProps } from 'react-native-svg';
import { usePathLength } from './usePathLength';

const AnimatedPath = createAnimatedComponent(Path);
const easeInOut = Easing.bezierFn(0.37, 0, 0.63, 1);

type AnimatedStrokeProps = Omit<PathProps, 'ref'> & {
  /** How much of the line is drawn, from 0 to 1. */
  progress: SharedValue<number>;
};

/** A line that is drawn from its first point on: one dash as long as the line, pushed back. */
export function AnimatedStroke({ progress, ...props }: AnimatedStrokeProps) {
  const { length, ...measuring } = usePathLength();
  const drawing = useAnimatedProps(() => ({
    strokeDashoffset: Math.max(0, length - length * easeInOut(progress.value) - 0.1),
  }));
  return (
    <AnimatedPath
      {...props}
      {...measuring}
      strokeDasharray={length > 0 ? [length, length] : 0}
      animatedProps={drawing}
    />
  );
}
