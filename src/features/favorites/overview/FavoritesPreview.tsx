/*
 * Draws a pressable frame with a title, a count and the first pictures of some favourites. The
 * same pictures serve two layouts: a card has them above its title, a list item below. How many
 * are passed on depends on the count, so that the last cell stays free when there are more
 * products than cells.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { ListItem } from '@/ui/lists/ListItem';
import { PreviewItems } from '@/ui/products/PreviewItems';
import { Text } from '@/ui/text/Text';
import {
  getPreviewImagesFromFavorites,
  MAX_PREVIEW_PICTURES,
  numberOfItemsToShow,
  PREVIEW_PICTURE_SIZE,
} from './previewPictures';

type Props = {
  title: string;
  /**
   * The count of all products, given separately because `favoriteProducts` may hold only the first
   * few.
   */
  itemCount: number;
  /**
   * Taken from the function that reads the pictures, so any product with an optional thumbnail
   * fits, and null entries too.
   */
  favoriteProducts: Parameters<typeof getPreviewImagesFromFavorites>[0];
  /** Half as wide, for a place beside another one. */
  layout: 'card' | 'listItem';
  icon?: IconSource;
  onPress: () => void;
};

/** The way to favourites, with the first of their pictures. */
export function FavoritesPreview({
  title,
  itemCount,
  favoriteProducts,
  layout,
  icon,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const isCard = layout === 'card';
  const subtitle = t('Favorites.FavoriteCollection.CardSubtitle', { count: itemCount });
  // With 6 products six pictures are passed, with 7 only five, which leaves the sixth cell for the
  // number of the others.
  const pictures = (
    <PreviewItems
      images={getPreviewImagesFromFavorites(favoriteProducts, numberOfItemsToShow(itemCount))}
      itemCount={itemCount}
      maxItems={MAX_PREVIEW_PICTURES}
      imageSize={PREVIEW_PICTURE_SIZE}
      containerStyle={styles.pictures}
    />
  );
  // The label joins title and count, so that a screen reader reads the button as one sentence.
  return (
    <PressableArea
      accessibilityRole="button"
      accessibilityLabel={`${title}, ${subtitle}`}
      onPress={onPress}
      style={({ pressed }) => [styles.frame, isCard && styles.card, pressed && styles.pressed]}
    >
      {isCard && pictures}
      <View style={styles.head}>
        {icon && (
          <ListItem.Icon source={icon} color={theme.colors.colorNeutral800} style={styles.icon} />
        )}
        <View style={styles.texts}>
          <Text.Body medium numberOfLines={1}>
            {title}
          </Text.Body>
          <Text.Subtext style={styles.subtitle}>{subtitle}</Text.Subtext>
        </View>
      </View>
      {!isCard && pictures}
    </PressableArea>
  );
}

/**
 * `pressed` comes after `frame` in the style list and so overrides its background.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  frame: {
    gap: spacing.s,
    padding: spacing.m,
    borderWidth: 1,
    borderColor: colors.colorNeutral200,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral000,
  },
  card: { flex: 1 },
  pressed: { backgroundColor: colors.colorNeutral100 },
  pictures: { flexWrap: 'wrap' },
  head: { flexDirection: 'row', gap: spacing.s },
  icon: { alignSelf: 'flex-start' },
  texts: { flex: 1 },
  subtitle: { color: colors.colorNeutral600 },
}));
