import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { Image } from '@/ui/media/Image';
import type { ImageAsset } from './pictures';
import { RiveRenderer } from './RiveRenderer';

type RiveAnimationProps = {
  /** The name of an animation. */
  source: string;
  /** The side of the square that it plays in. */
  size: number;
  /** Stands in for people who asked their device for less motion. */
  imageFallback: ImageAsset;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function RiveAnimation({ source, size, imageFallback, style, testID }: RiveAnimationProps) {
  const reduceMotionEnabled = useA11yStore((state) => state.reduceMotionEnabled);

  if (reduceMotionEnabled) {
    return (
      <View style={[styles.container, style]} testID={testID}>
        <Image source={imageFallback} />
      </View>
    );
  }
  return (
    <View
      {...HIDDEN_FROM_SCREEN_READERS}
      style={[styles.container, { maxHeight: size }, style]}
      testID={testID}
    >
      <RiveRenderer resourceName={source} style={{ width: size, height: size }} />
    </View>
  );
}

const styles = StyleSheet.create({ container: { alignItems: 'center', justifyContent: 'center' } });
