/*
 * Shows one image in a clipped frame and lets gestures, wheel and keys change how it lies there.
 * useZoom owns the zoom and hands back the gesture, the animated styles and the controls;
 * useMouseAndKeys drives those same controls. The loading state is separate from the zoom and
 * decides between spinner, picture and placeholder.
 */
import { useRef, useState, type ReactNode } from 'react';
import { View, type ImageURISource, type ViewInstance } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../../accessibility/accessibilityProps';
import { ActivityIndicator } from '../../states/ActivityIndicator';
import { Image } from '../Image';
import { useMouseAndKeys } from './useMouseAndKeys';
import { useZoom, type ZoomLimits } from './useZoom';

type ZoomableImageProps = {
  source: ImageURISource;
  title: string;
  hint?: string;
  limits?: ZoomLimits;
  /** Lies over the picture until the customer looks closer. */
  children?: ReactNode;
};

/**
 * A double tap on the whole picture brings it to 2.5; pulling that 3 times larger would give 7.5,
 * which is cut to 5.
 */
const LIMITS: ZoomLimits = { largest: 5, doubleTap: 2.5 };

/** A picture as large as there is room, to look at from close by. */
export function ZoomableImage({
  source,
  title,
  hint,
  limits = LIMITS,
  children,
}: ZoomableImageProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // While it is 'loading' the image is already mounted beneath the spinner, since only its own
  // callbacks can end that state.
  const [progress, setProgress] = useState<'loading' | 'loaded' | 'failed'>('loading');
  // Must sit on the same view as onLayout: the wheel handler measures the mouse from this
  // element's corner, and the zoom compares that point with the measured size.
  const frame = useRef<ViewInstance>(null);
  const { gesture, pictureStyle, overlayStyle, onLayout, ...controls } = useZoom(limits);
  const mouseAndKeys = useMouseAndKeys(frame, controls);
  return (
    <GestureDetector gesture={gesture}>
      <View
        {...mouseAndKeys}
        {...accessibilityProps(
          { accessible: true, accessibilityLabel: title, accessibilityHint: hint },
          'img',
        )}
        ref={frame}
        onLayout={onLayout}
        style={styles.frame}
      >
        {progress === 'loading' && <ActivityIndicator />}
        {progress === 'failed' ? (
          <Icon source="CategoryPlaceholder" size={112} color={theme.colors.colorNeutral300} />
        ) : (
          <Animated.View style={[styles.filling, pictureStyle]}>
            <Image
              source={source}
              resizeMode="contain"
              onLoad={() => setProgress('loaded')}
              onError={() => setProgress('failed')}
              style={styles.image}
            />
          </Animated.View>
        )}
        <Animated.View pointerEvents="none" style={[styles.filling, overlayStyle]}>
          {children}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

/**
 * `filling` gives the picture the exact size of the frame, so both share one middle, from which
 * the zoom's offsets are counted. `overflow` cuts off what grows beyond it.
 */
const themedStyles = ThemedStyleSheet.create(() => ({
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  filling: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 },
  image: { width: '100%', height: '100%' },
}));
