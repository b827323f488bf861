import { useCallback } from 'react';
import { View } from 'react-native';
import type { OrderUnit } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import {
  generateTemporaryBasketItem,
  usePektoBasketContextHasPreviouslyBoughtProduct,
} from '@/features/ecommerce/basket';
import {
  HORIZONTAL_TILE_MIN_HEIGHT,
  ProductsListContentLoader,
  type YeltoBasicProduct,
} from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { UniversalSearchResultsHeader } from '@/ui/search/UniversalSearchResultsHeader';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';
import { PektoProductTile } from '../tiles/PektoProductTile';

/** How much of a product is chosen, by its id. */
export type ChosenAmounts = Readonly<Record<string, { orderUnit: OrderUnit; quantity: number }>>;

type PektoAlternativesListProps = {
  products: readonly YeltoBasicProduct[];
  /** These can't be chosen again. */
  chosen?: ChosenAmounts;
  onSwap: (product: YeltoBasicProduct) => void;
  /** It is on its way into the basket: the others wait. */
  swappingId?: string;
  isLoading: boolean;
  isError: boolean;
  onRetry: () => unknown;
};

const NOTHING: ChosenAmounts = {};
const ignore = () => {};

/** Products that can take the place of another one, before anything is in the basket. */
export function PektoAlternativesList({
  products,
  chosen = NOTHING,
  onSwap,
  swappingId,
  isLoading,
  isError,
  onRetry,
}: PektoAlternativesListProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const hasBought = usePektoBasketContextHasPreviouslyBoughtProduct();

  const renderItem = useCallback(
    ({ item: product }: { item: YeltoBasicProduct }) => {
      const amount = chosen[product.id];
      return (
        <PektoProductTile
          product={product}
          productInBasket={
            amount && generateTemporaryBasketItem({ product, catalogId: '', ...amount })
          }
          isActionButtonDisabled={Boolean(amount) || swappingId !== undefined}
          isActionButtonLoading={swappingId === product.id}
          onSwapProductFromBasket={() => onSwap(product)}
          onPressActionButton={ignore}
          onAddOrUpdateItemInBasket={ignore}
          onDeleteProductFromBasket={ignore}
          arePromotionsClickable={false}
          showCombineText={false}
          hasPreviouslyBoughtProduct={hasBought(product.id)}
          hideUnavailableStatus
        />
      );
    },
    [chosen, hasBought, onSwap, swappingId],
  );

  if (isLoading) return <ProductsListContentLoader withHeader={false} />;
  if (isError) return <FailureState onRetry={onRetry} />;
  return (
    <View style={styles.page}>
      <UniversalSearchResultsHeader
        accessibilityLiveRegion="polite"
        title={t('Global.ProductSearch.ProductCount', { count: products.length })}
        titleTestID={makeTestID('productCountText')}
      />
      {products.length === 0 ? (
        <EmptyState
          title={t('pekto:ProductAlternatives.EmptyState.Title')}
          body={t('pekto:ProductAlternatives.EmptyState.Body')}
        />
      ) : (
        <KeyboardAwareFlashList
          data={products}
          renderItem={renderItem}
          keyExtractor={getId}
          estimatedItemSize={HORIZONTAL_TILE_MIN_HEIGHT}
        />
      )}
    </View>
  );
}

const getId = ({ id }: YeltoBasicProduct) => id;

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral100 },
}));
