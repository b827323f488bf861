import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { MAX_NUMBER_OF_PREVIEW_IMAGES } from '@/app/configuration/appConstants';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { PreviewItems } from '@/ui/products/PreviewItems';
import { Text } from '@/ui/text/Text';

type PektoBasketPreviewProps = {
  /** One per line of the basket; null for a product without a picture. */
  basketItemImages: readonly (string | null)[];
  onPress: () => void;
  bottomDivider?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** On a home screen rather than in a list. */
  isCard?: boolean;
};

/** The last place says how many more there are. */
const PLACES = MAX_NUMBER_OF_PREVIEW_IMAGES + 1;
const IMAGE_SIZE = (Metrics.width - 12 * Metrics.gridSize) / PLACES;

/** The way to the basket, with a look into it. */
export const PektoBasketPreview = memo(function PektoBasketPreview({
  basketItemImages,
  onPress,
  bottomDivider,
  containerStyle,
  isCard = false,
}: PektoBasketPreviewProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { t } = useTranslation();
  const title = t('ShoppingList.PektoCart.ListTitle');
  const empty = t('ShoppingLists.PektoCart.Subtitle.NoItems');
  const isEmpty = basketItemImages.length === 0;
  const EmptyText = isCard ? Text.Subtext : ListItem.Subtitle;
  return (
    <ListItem
      onPress={onPress}
      bottomDivider={bottomDivider}
      containerStyle={containerStyle}
      accessibilityLabel={title}
      accessibilityValue={{
        text: isEmpty
          ? empty
          : t('ShoppingLists.Overview.MenuCardValue', { count: basketItemImages.length }),
      }}
    >
      <ListItem.Content>
        <View style={styles.heading}>
          <ListItem.Icon source="ShopPikwell" color={theme.colors.colorNeutral900} />
          <ListItem.Title
            testID={makeTestID('shoppingListTitlePEKTO_BASKET_ID')}
            style={styles.title}
          >
            {title}
          </ListItem.Title>
          {isCard && <ListItem.Chevron />}
        </View>
        {isEmpty ? (
          <EmptyText testID={makeTestID('shoppingListSubtitlePEKTO_BASKET_ID')}>{empty}</EmptyText>
        ) : (
          <PreviewItems
            images={basketItemImages.slice(0, MAX_NUMBER_OF_PREVIEW_IMAGES)}
            itemCount={basketItemImages.length}
            maxItems={PLACES}
            imageSize={isCard ? undefined : IMAGE_SIZE}
            containerStyle={isCard ? styles.cardStrip : styles.strip}
          />
        )}
      </ListItem.Content>
      {!isCard && <ListItem.Chevron />}
    </ListItem>
  );
});

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  heading: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  title: { flex: 1 },
  strip: { marginTop: spacing.s },
  cardStrip: { marginTop: spacing.m },
}));
