import { type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { yeltoColors } from '@/theme/palettes';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Image } from '@/ui/media/Image';
import { Text } from '@/ui/text/Text';

export type OnboardingSlideContent = {
  /** Fills the page. */
  image: ImageSourcePropType;
  /** A picture from the web wins over one of the app's own icons. */
  icon?: { uri?: string | null; source?: IconSource };
  title: string;
  body: string;
};

type Props = {
  slide: OnboardingSlideContent;
  index: number;
  /** Where the carousel is: 1.5 is half-way between the second and the third slide. */
  progress: SharedValue<number>;
  pageWidth: number;
  /** The card stays between what lies over the upper and the lower edge. If its words don't fit there, they scroll. */
  cardTop: number;
  cardBottom: number;
};

const ICON_SIZE = 24;

/** A page whose card moves faster than the picture behind it, which darkens on its way out. */
export function OnboardingSlide({ slide, index, progress, pageWidth, cardTop, cardBottom }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  const cardMotion = useAnimatedStyle(() => ({
    transform: [{ translateX: pageWidth * (index - progress.get()) }],
  }));
  const maskMotion = useAnimatedStyle(() => ({
    opacity: interpolate(Math.abs(index - progress.get()), [0, 1], [0, 0.7], 'clamp'),
  }));
  return (
    <View style={styles.page}>
      <Image source={slide.image} resizeMode="cover" style={styles.picture} />
      <Animated.View
        style={[styles.card, { marginTop: cardTop, marginBottom: cardBottom }, cardMotion]}
      >
        <SlideIcon {...slide.icon} />
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.words}>
          <Text.Body medium accessibilityRole="header">
            {slide.title}
          </Text.Body>
          <Text.Subtext>{slide.body}</Text.Subtext>
        </ScrollView>
      </Animated.View>
      <Animated.View style={[styles.mask, maskMotion]} />
    </View>
  );
}

function SlideIcon({ uri, source }: NonNullable<OnboardingSlideContent['icon']>) {
  const { styles, theme } = useThemedStyles(themedStyles);
  if (uri) return <Image source={{ uri }} style={styles.icon} />;
  return source && <Icon source={source} size={ICON_SIZE} color={theme.colors.colorNeutral900} />;
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  page: { flex: 1, justifyContent: 'flex-end' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  card: {
    flexShrink: 1,
    flexDirection: 'row',
    gap: spacing.sm,
    marginHorizontal: spacing.m,
    padding: spacing.m,
    borderRadius: borderRadius.l,
    backgroundColor: colors.colorNeutral000,
  },
  words: { gap: spacing.xs },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  mask: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    // Black in dark mode too, where the darkest neutral colour is the lightest.
    backgroundColor: yeltoColors.black,
  },
}));
