import { type ComponentProps, useEffect } from 'react';
import { Animated, View } from 'react-native';
import { measureUncovered } from '@/ui/browserLayout';

/**
 * What the navigators use of `react-native-screens`, for browsers; `metro.config.js` puts it in the library's place.
 * The library takes a covered screen out of the page's layout. Its lists then measure nothing, believe that all their
 * rows fit, and draw every one. Here the browser skips what is covered, but keeps its sizes, also for the way back.
 */
type ScreenProps = ComponentProps<typeof View> & { activityState?: number; enabled?: boolean };

function BrowserScreen({ activityState, enabled: _enabled, style, ...props }: ScreenProps) {
  const isCovered = activityState === 0;
  useEffect(() => (isCovered ? () => void measureUncovered() : undefined), [isCovered]);
  return <View {...props} style={[style, isCovered && COVERED]} />;
}

/** Nothing in it can be seen, pressed, heard or reached by the keyboard. Older browsers can only take it away. */
const COVERED = CSS.supports('content-visibility', 'hidden')
  ? ({ contentVisibility: 'hidden', pointerEvents: 'none' } as object)
  : { display: 'none' as const };

/** While a screen slides, its state is an animated number. */
export const Screen = Animated.createAnimatedComponent(BrowserScreen);
export const ScreenContainer = View;
export const enableScreens = () => undefined;
export const screensEnabled = () => true;
