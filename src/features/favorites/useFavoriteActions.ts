/*
 * Handles a press on a heart in steps: a product without a number is ignored, one that isn't a
 * favourite yet is marked if the limit allows, and then the collections sheet opens. An existing
 * favourite goes straight to the sheet.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { haptics } from '@/platform/haptics';
import { useToast } from '@/ui/toasts/useToast';
import { setFavorite } from './changes/productChanges';
import { useFavoritesCollectionsBottomSheet } from './collections/useFavoritesCollectionsBottomSheet';
import { useHasReachedMaxFavoritesLimit } from './data/useHasReachedMaxFavoritesLimit';
import { type FavoriteProduct, hasNumber, pickFavorite } from './domain/favoriteProduct';

type Toggle = { isFavorite: boolean; product: FavoriteProduct };

/**
 * What a press on a heart does: it marks the product and offers the collections. It never unmarks, that is a choice in
 * the sheet.
 */
export function useFavoriteActions() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { hasReachedMaxFavorites } = useHasReachedMaxFavoritesLimit();
  const { showFavoritesCollectionsBottomSheet } = useFavoritesCollectionsBottomSheet();

  function handleToggleFavoriteProduct({ isFavorite, product }: Toggle) {
    if (!hasNumber(product)) return;
    if (!isFavorite) {
      // The limit only concerns new favourites, so this check sits inside the branch; its early
      // return keeps the sheet from opening for a product that wasn't marked.
      if (hasReachedMaxFavorites) {
        showToast({
          variant: 'error',
          text: t('Favorites.MarkFavorite.Toast.MaxFavorites.Title'),
          tracking: { topic: 'you have reached the maximum limit of favorites' },
        });
        return;
      }
      haptics.success();
      setFavorite({ product: pickFavorite(product), isFavorite: true, isQuiet: true });
    }
    showFavoritesCollectionsBottomSheet({ product });
  }
  return { handleToggleFavoriteProduct };
}
