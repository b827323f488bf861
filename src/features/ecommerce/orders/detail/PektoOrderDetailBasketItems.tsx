/*
 * Renders the ordered products as a sectioned, read-only list that is also the scroll container of
 * the order screen: whatever the caller passes as header scrolls along above the products. The
 * basket lines are used twice, grouped into sections for the list and indexed by product id, so
 * that each tile gets both its product and the line it was ordered with.
 */
import { type ReactElement, useMemo } from 'react';
import { SectionList } from 'react-native';
import {
  groupBasketItemsByShopAndCategory,
  type PektoBasketItem,
  PektoBasketSectionHeader,
} from '@/features/ecommerce/basket';
import { PektoReadOnlyProductTile } from '@/features/ecommerce/storefront';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

type Props = { basketItems: readonly PektoBasketItem[]; ListHeaderComponent: ReactElement };

/** What was ordered, grouped as it was in the basket. */
export function PektoOrderDetailBasketItems({ basketItems, ListHeaderComponent }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  const sections = useMemo(
    () => groupBasketItemsByShopAndCategory(basketItems, false),
    [basketItems],
  );
  // A lookup by id spares a search through all lines for every tile. Should two lines share a
  // productId, the later one wins.
  const lines = useMemo(
    () => new Map(basketItems.map((line) => [line.productId, line])),
    [basketItems],
  );
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <PektoReadOnlyProductTile
          product={item}
          productInBasket={lines.get(item.id)}
          showPriceInfo
          showComment
        />
      )}
      renderSectionHeader={({ section }) => <PektoBasketSectionHeader section={section} />}
      ListHeaderComponent={ListHeaderComponent}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      bounces={false}
      style={styles.list}
      contentContainerStyle={COLUMN}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  list: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
