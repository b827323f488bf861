import { memo } from 'react';
import { View } from 'react-native';
import { DKMProductsListItem, type ListableProduct, useDkmListId } from '@/features/lists';
import {
  useOpenDKMProduct,
  VERTICAL_TILE_WIDTH,
  VerticalProductTileContentLoader,
} from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SwimlaneLoader } from '@/ui/loaders/SwimlaneLoader';
import { Swimlane } from '@/ui/products/Swimlane';

type DKMProductsSwimlaneProps = {
  isLoading: boolean;
  products: readonly ListableProduct[];
  numberOfProducts?: number;
  title?: string;
  subTitle?: string;
  icon?: IconSource;
  /** Of the button that shows all; without it there is none. */
  navigate?: () => void;
  /** Where the customer finds these products. */
  tracking: { list: string };
};

/** Some products of the main brand as a strip. Without products there is nothing, not even a title. */
export const DKMProductsSwimlane = memo(function DKMProductsSwimlane({
  isLoading,
  products,
  numberOfProducts = 5,
  title,
  subTitle,
  icon,
  navigate,
  tracking,
}: DKMProductsSwimlaneProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const openProduct = useOpenDKMProduct(tracking);
  const { data: listId } = useDkmListId();

  if (isLoading) {
    const tile = <VerticalProductTileContentLoader />;
    return title ? <SwimlaneLoader>{tile}</SwimlaneLoader> : tile;
  }
  if (products.length === 0) return null;

  return (
    <Swimlane
      title={title}
      subTitle={subTitle}
      icon={icon}
      buttonTitle={t('dkm:Stores.Assortment.Search.Swimlane.ButtonTitle')}
      onPress={navigate}
      data={products.slice(0, numberOfProducts)}
      keyExtractor={({ technicalArticleNumber }) => technicalArticleNumber}
      renderItem={({ item, index }) =>
        listId ? (
          <View style={styles.tile}>
            <DKMProductsListItem
              direction="vertical"
              rounded
              product={item}
              index={index}
              listId={listId}
              onItemPress={openProduct}
              tracking={tracking}
            />
          </View>
        ) : null
      }
      containerStyle={styles.lane}
      scrollContainerStyle={styles.tiles}
    />
  );
});

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  lane: { marginBottom: spacing.l },
  tiles: { gap: spacing.s, paddingHorizontal: spacing.m },
  tile: { width: VERTICAL_TILE_WIDTH },
}));
