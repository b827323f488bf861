/*
 * Draws one pressable folder card: a bordered image with the title and, if known, the validity
 * period centred below it. It fetches nothing and leaves both its width and what a press does to
 * the caller.
 */
import { View } from 'react-native';
import { isValidString } from '@/app/text/isString';
import { richTextToPlainText } from '@/app/text/richTextToPlainText';
import { useTranslation } from '@/i18n/useTranslation';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { Pressable } from '@/ui/buttons/Pressable';
import { Image } from '@/ui/media/Image';
import { Text } from '@/ui/text/Text';
import { getValidityPeriod } from '../../domain/validityPeriod';
import type { FolderBanner } from '../data/useDKMPromotionsFolderBanners';
import { BANNER_ASPECT_RATIO } from '../folder/bannerAspectRatio';

/**
 * Names just the fields that are drawn. The carousel can still spread a whole folder banner into
 * the card.
 */
type FolderCardProps = Pick<FolderBanner, 'title' | 'validPeriod' | 'image'> & {
  /**
   * Given to the card and the image alike, so that the two stay equally wide.
   */
  width: number;
  onPress: () => void;
};

/**
 * The image's height follows from the width and BANNER_ASPECT_RATIO, so the card keeps its shape
 * when there is no valid image address and the source is undefined. The title may hold markup,
 * which a text component would show literally, so it is turned into plain text first.
 */
export function FolderCard({ title, validPeriod, image, width, onPress }: FolderCardProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  // Two lines is the starting point; the accessibility helper has the last word. Title and period
  // share the outcome.
  const numberOfLines = accessibleNumberOfLines(2);
  // Without a valid period this stays empty and the second line of text is left out. Otherwise the
  // result supplies the values for the translated sentence.
  const period = validPeriod && getValidityPeriod(validPeriod);
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={[styles.card, { width }]}>
      <View style={cardBorderStyles(theme)}>
        <Image
          source={isValidString(image) ? { uri: image } : undefined}
          style={[styles.image, { width }]}
        />
      </View>
      <View style={styles.texts}>
        <Text.Header5 numberOfLines={numberOfLines} style={styles.text}>
          {richTextToPlainText(title)}
        </Text.Header5>
        {period && (
          <Text.Subtext numberOfLines={numberOfLines} style={styles.text}>
            {t('dkm:Stores.PromotionsOverview.Carousel.Card.ValidityPeriod', period)}
          </Text.Subtext>
        )}
      </View>
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, spacing }) => ({
  card: { gap: spacing.m, marginBottom: spacing.m },
  image: { aspectRatio: BANNER_ASPECT_RATIO, borderRadius: borderRadius.m },
  texts: { gap: spacing.xs, paddingHorizontal: spacing.m },
  text: { textAlign: 'center' },
}));
