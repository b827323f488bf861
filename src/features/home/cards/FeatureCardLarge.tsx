/*
 * Draws a tall card: a picture cut off by an arc at its bottom, then title and description, then a
 * button. The arc is a shape laid over the picture, so its fill must stay the same theme colour as
 * the card's background. Pressing is left to the button; the card itself doesn't react.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { isFunction } from '@/app/helpers/functions';
import { makeTestID } from '@/app/testing/testId';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { Button } from '@/ui/buttons/Button';
import { Image } from '@/ui/media/Image';
import { Text } from '@/ui/text/Text';
import { type CardImage, toImageSource } from './cardImage';

export type FeatureCardLargeProps = {
  image?: CardImage;
  /**
   * Also goes into the button's test id, so cards with equal titles share that id.
   */
  title: string;
  /**
   * Null, undefined and an empty string all leave the paragraph out.
   */
  description?: string | null;
  /** Without it the card leads nowhere. */
  buttonTitle?: string | null;
  /**
   * The button needs both this and a buttonTitle; one without the other draws none.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function FeatureCardLarge({
  image,
  title,
  description,
  buttonTitle,
  onPress,
  style,
  testID,
}: FeatureCardLargeProps) {
  // The header's ratio of 320 to 134 equals that of the drawing's viewBox, so stretching it to
  // fill the header doesn't distort the arc. The two have to be changed together.
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  return (
    <View testID={testID} style={[styles.card, style]}>
      <View>
        <View style={styles.header}>
          <Image source={toImageSource(image)} resizeMode="cover" style={styles.image} />
          <Svg
            aria-hidden
            viewBox="12 30 320 134"
            preserveAspectRatio="none"
            width="100%"
            height="100%"
            style={styles.belowArc}
          >
            <Path d={BELOW_ARC} fill={theme.colors.featureCardBackground} />
          </Svg>
        </View>
        <View style={styles.texts}>
          <Text.Header5 numberOfLines={accessibleNumberOfLines(2)} style={styles.title}>
            {title}
          </Text.Header5>
          {description ? (
            <Text.Subtext numberOfLines={accessibleNumberOfLines(2)} style={styles.description}>
              {description}
            </Text.Subtext>
          ) : null}
        </View>
      </View>
      {buttonTitle && isFunction(onPress) ? (
        <Button.Secondary
          title={buttonTitle}
          onPress={onPress}
          testID={makeTestID(`${title}featureButton`)}
          containerStyle={styles.button}
        />
      ) : null}
    </View>
  );
}

/** What the shape of a card's header leaves free at the bottom, in the card's own colour. */
const BELOW_ARC =
  'M11 139.7L12 140C63 157 114 164 172 164C230 164 281 157 332 140L333 139.7V165H11Z';

/**
 * In a card taller than its contents, space-between moves the button to the bottom and leaves the
 * spare height between it and the texts. BELOW_ARC runs one unit past the viewBox on the left,
 * right and bottom (11, 333 and 165 against 12, 332 and 164), so the fill ends outside those edges
 * and not on them.
 */
const themedStyles = ThemedStyleSheet.create((theme) => ({
  card: {
    flexGrow: 1,
    justifyContent: 'space-between',
    backgroundColor: theme.colors.featureCardBackground,
    ...cardBorderStyles(theme),
  },
  header: {
    width: '100%',
    aspectRatio: 320 / 134,
    overflow: 'hidden',
    marginBottom: theme.spacing.l,
    borderTopLeftRadius: theme.borderRadius.s,
    borderTopRightRadius: theme.borderRadius.s,
  },
  image: { width: '100%', height: '100%' },
  belowArc: { position: 'absolute', top: 0.5, left: 0 },
  texts: { marginHorizontal: theme.spacing.m },
  title: { marginBottom: theme.spacing.s, color: theme.colors.featureCardTitleTextColor },
  description: { color: theme.colors.featureCardDescriptionTextColor },
  button: { margin: theme.spacing.m, marginTop: theme.spacing.l },
}));
