/*
 * Shows a short strip of web shop products as vertical tiles, with a loader while there is nothing
 * final to show. The exported component does no more than put PektoProductTilesProvider around
 * Strip, because Strip itself calls usePektoProductTiles and so has to sit below the provider.
 * Strip then picks the loader, nothing at all, or the Swimlane with its tiles.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import {
  VERTICAL_TILE_WIDTH,
  VerticalProductTileContentLoader,
  type YeltoBasicProduct,
} from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SwimlaneLoader } from '@/ui/loaders/SwimlaneLoader';
import { Swimlane } from '@/ui/products/Swimlane';
import { PektoProductsListItem } from '../tiles/PektoProductsListItem';
import {
  PektoProductTilesProvider,
  usePektoProductTiles,
} from '../tiles/PektoProductTilesProvider';

export type PektoProductsSwimlaneProps = {
  isLoading?: boolean;
  products: readonly YeltoBasicProduct[];
  /**
   * Counts the products that are left after the unavailable ones are dropped.
   */
  numberOfProductsToShow?: number;
  title?: string;
  subTitle?: string;
  /** Of the button that shows all; without it there is none. */
  onPressHeader?: () => void;
  /** How analytics calls the strip. */
  trackedProductList?: string;
  style?: StyleProp<ViewStyle>;
};

/** Some products of the web shop as a strip. Without products there is nothing, not even a title. */
export const PektoProductsSwimlane = memo(function PektoProductsSwimlane(
  props: PektoProductsSwimlaneProps,
) {
  return (
    <PektoProductTilesProvider>
      <Strip {...props} />
    </PektoProductTilesProvider>
  );
});

function Strip({
  isLoading = false,
  products,
  numberOfProductsToShow = 5,
  title,
  subTitle,
  onPressHeader,
  trackedProductList,
  style,
}: PektoProductsSwimlaneProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { isRequestingAmendOrder } = usePektoProductTiles();
  // A running request to amend the order hides the tiles behind the loader too, even when the
  // products are already there.
  if (isLoading || isRequestingAmendOrder) {
    const tile = <VerticalProductTileContentLoader />;
    return title ? <SwimlaneLoader>{tile}</SwimlaneLoader> : tile;
  }
  // The filter has to come before the slice. With 5 to show and seven products of which the second
  // and third are unavailable, this gives 1, 4, 5, 6 and 7; slicing first would leave three.
  const shown = products.filter(({ isAvailable }) => isAvailable).slice(0, numberOfProductsToShow);
  if (shown.length === 0) return null;
  return (
    <Swimlane
      title={title}
      subTitle={subTitle}
      buttonTitle={t('pekto:ProductsSwimlane.ButtonTitle')}
      onPress={onPressHeader}
      data={shown}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <View style={styles.tile}>
          <PektoProductsListItem
            direction="vertical"
            rounded
            product={item}
            position={index}
            trackedProductList={trackedProductList}
            trackedClickList="most bought products"
          />
        </View>
      )}
      containerStyle={style}
      scrollContainerStyle={styles.tiles}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  tiles: { gap: spacing.s, paddingHorizontal: spacing.m },
  tile: { width: VERTICAL_TILE_WIDTH },
}));
