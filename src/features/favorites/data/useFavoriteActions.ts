/*
 * Adds a product to the favourites or takes it out, then marks the cached list of favourite
 * numbers as stale so that readers of it are fetched again.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import type { FavoriteProduct } from '../domain/favoriteProduct';
import { markFavoriteProductDocument, unmarkFavoriteProductDocument } from '../operations';
import { FAVORITES_KEYS } from './queryKeys';

type Toggle = { isFavorite: boolean; product: FavoriteProduct };

/** What a press on a heart does. */
export function useFavoriteActions() {
  const client = useQueryClient();
  const onSuccess = () => client.invalidateQueries({ queryKey: FAVORITES_KEYS.favoriteIds });
  const mark = useCreateMutation({ document: markFavoriteProductDocument, onSuccess });
  const unmark = useCreateMutation({ document: unmarkFavoriteProductDocument, onSuccess });
  return {
    // isFavorite is the state before the press: true removes, false adds. A product without a
    // number is ignored, since the number is all that is sent.
    handleToggleFavoriteProduct({ isFavorite, product: { technicalArticleNumber } }: Toggle) {
      if (!technicalArticleNumber) return;
      (isFavorite ? unmark : mark).mutate({ technicalArticleNumber });
    },
  };
}
