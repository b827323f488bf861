/*
 * Draws one picture with a gap below it, or nothing when no source is given. The sources are tried
 * in a fixed order and the first one present ends the search, so the others are ignored without a
 * warning. Extra props and style from the caller go to whichever is drawn, but only the animation
 * gets its size from the window.
 */
import {
  type ImageSourcePropType,
  type StyleProp,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { Illustration } from '@/theme/illustrations/Illustration';
import type { IllustrationSource } from '@/theme/illustrations/illustrationSource';
import type { ImageAsset } from '@/theme/illustrations/pictures';
import { RiveAnimation } from '@/theme/illustrations/RiveAnimation';
import { useThemedStyles } from '@/theme/themedStyles';
import { Image, type ImageProps } from '../media/Image';

const ANIMATION_SIZE = 350;
/** Of the window's height, so that a small phone shows the buttons too. */
const LARGEST_SHARE = 0.42;

export type CTAVisualProps = {
  image?: ImageSourcePropType;
  illustration?: IllustrationSource;
  animation?: {
    source: string;
    /** For customers who want less motion. */
    fallbackImage: ImageAsset;
    style?: StyleProp<ViewStyle>;
  };
  visualProps?: Omit<ImageProps, 'source' | 'style'> & { style?: StyleProp<ViewStyle> };
};

/** One picture at most: the animation wins over the illustration, and that over the image. */
export function CTAVisual({
  image,
  illustration,
  animation,
  visualProps: { style, ...others } = {},
}: CTAVisualProps) {
  const { spacing } = useThemedStyles().theme;
  const { height } = useWindowDimensions();
  // Stands first in every style list below, so that a caller's style can still replace the margin.
  const below = { marginBottom: spacing.l };
  if (animation) {
    // The smaller size wins: a window 700 high gives 294, while at 900 the share would be 378 and
    // 350 holds.
    return (
      <RiveAnimation
        {...others}
        source={animation.source}
        size={Math.min(ANIMATION_SIZE, LARGEST_SHARE * height)}
        imageFallback={animation.fallbackImage}
        style={[below, animation.style, style]}
        testID="ctaAnimation"
      />
    );
  }
  if (illustration)
    return <Illustration {...others} source={illustration} style={[below, style]} />;
  if (image)
    return <Image {...others} source={image} style={[below, style as ImageProps['style']]} />;
  return null;
}
