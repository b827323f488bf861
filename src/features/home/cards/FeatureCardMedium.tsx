/*
 * Draws a pressable row with a picture on the left and words on the right. The same props go to
 * the pressable frame and to the words, so a caller gives them once; only the image is kept apart.
 */
import { View } from 'react-native';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { A11yLargeTextGate } from '@/ui/accessibility/textSize';
import { Image } from '@/ui/media/Image';
import { type CardImage, toImageSource } from './cardImage';
import { CardWords, PressableCard, type PressableCardProps } from './PressableCard';

export type FeatureCardMediumProps = PressableCardProps & { image?: CardImage };

/**
 * The card's own style comes after the spread and so wins over a style in the props.
 */
export function FeatureCardMedium({ image, ...props }: FeatureCardMediumProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <PressableCard {...props} style={styles.card}>
      <A11yLargeTextGate>
        <View style={styles.picture}>
          <Image source={toImageSource(image)} resizeMode="cover" style={styles.image} />
        </View>
      </A11yLargeTextGate>
      <View style={styles.content}>
        <CardWords {...props} lines={2} />
      </View>
    </PressableCard>
  );
}

/**
 * The picture has a fixed width of 90 and the content takes the rest through flex: 1. The row
 * stretches the picture to the height of the words, which the absolutely placed image then fills.
 */
const themedStyles = ThemedStyleSheet.create((theme) => ({
  card: {
    flexDirection: 'row',
    backgroundColor: theme.colors.featureCardBackground,
    ...cardBorderStyles(theme),
  },
  picture: {
    width: 90,
    overflow: 'hidden',
    borderTopLeftRadius: theme.borderRadius.m,
    borderBottomLeftRadius: theme.borderRadius.m,
  },
  // The words decide how high the card is, not the picture.
  image: { position: 'absolute', width: '100%', height: '100%' },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing.s,
    paddingHorizontal: theme.spacing.m,
    paddingVertical: theme.spacing.l,
  },
}));
