import { useNavigation } from '@react-navigation/native';
import {
  usePektoBasketContext,
  usePektoBasketContextCatalogIds,
  usePektoBasketContextHasSelectedHandoverPoint,
} from '@/features/ecommerce/basket';
import { usePektoRequireHandoverPointAlert } from '@/features/ecommerce/orders';
import { HorizontalProductTile, ProductCountHeader } from '@/features/products';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { RefreshControl } from '@/ui/keyboard/RefreshControl';
import { FAVORITES_KEYS } from '../data/queryKeys';
import { usePektoFavorites } from '../data/usePektoFavorites';
import { useFavoriteActions } from '../useFavoriteActions';
import { FavoriteListStates } from './FavoriteListStates';
import { useFreshOnFocus } from './useFreshOnFocus';

/** Favourites that the web shop delivers to the customer's pick-up point. */
export function PektoFavoritesList({ collectionId }: { collectionId?: string }) {
  const navigation = useNavigation();
  const context = usePektoBasketContext();
  const { dkmCatalogId, terraviCatalogId } = usePektoBasketContextCatalogIds() ?? {};
  const hasSelectedHandoverPoint = Boolean(usePektoBasketContextHasSelectedHandoverPoint());
  usePektoRequireHandoverPointAlert({ hasSelectedHandoverPoint });
  const { handleToggleFavoriteProduct } = useFavoriteActions();
  const { favorites, total, refetch, isLoading } = usePektoFavorites({
    collectionId,
    terraviCatalogId: terraviCatalogId ?? undefined,
    dkmCatalogId: dkmCatalogId ?? undefined,
  });
  useFreshOnFocus(FAVORITES_KEYS.pektoFavoriteProducts({ collectionId }));
  return (
    <FavoriteListStates
      shop="Pekto"
      isLoading={isLoading || context.isLoading}
      isEmpty={favorites.length === 0}
    >
      <ProductCountHeader count={total} />
      <KeyboardAwareFlashList
        data={favorites}
        renderItem={({ item }) => (
          <HorizontalProductTile
            {...item}
            productName={item.name}
            isFavorite
            onPressFavorite={() =>
              handleToggleFavoriteProduct({
                isFavorite: true,
                product: { ...item, longName: item.name },
              })
            }
            onPress={() =>
              navigation.navigate('PEKTO_PRODUCT_DETAIL_SCREEN', { productId: item.id ?? '' })
            }
          />
        )}
        refreshControl={<RefreshControl onRefresh={refetch} />}
      />
    </FavoriteListStates>
  );
}
