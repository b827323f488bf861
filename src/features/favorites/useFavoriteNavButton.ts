/*
 * Puts a heart button into the navigation header and keeps it in step with whether the product is
 * a favourite. The header gets a memoised description, while the press goes through a ref to the
 * newest guarded handler, which in turn hands the product to the favourites actions. With the
 * feature flag off the buttons are undefined, though the hooks still run.
 */
import { useLayoutEffect, useMemo, useRef } from 'react';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { useUnauthorizedBottomSheetGuard } from '@/identity/guards/useUnauthorizedBottomSheetGuard';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import { useFavoriteActions } from './useFavoriteActions';
import { useIsFavoriteProduct } from './data/useIsFavoriteProduct';
import type { FavoriteProduct } from './domain/favoriteProduct';

/** The heart of a product, in the header of its screen. */
export function useFavoriteNavButton({ product }: { product: FavoriteProduct }) {
  const { t } = useTranslation();
  const isOn = useFeatureFlag('favorites');
  const { isFavoriteProduct: isFavorite } = useIsFavoriteProduct(product.technicalArticleNumber);
  const { handleToggleFavoriteProduct } = useFavoriteActions();
  const toggle = useUnauthorizedBottomSheetGuard({
    title: t('Favorites.Overview.UnauthorizedState.UnRegistered.HeroMessage'),
    description: t('Favorites.Overview.UnauthorizedState.UnRegistered.BodyCopy'),
    callback: () => handleToggleFavoriteProduct({ isFavorite, product }),
  });
  // What a press does changes at each drawing; the header needn't be drawn again for that.
  const latestToggle = useRef(toggle);
  // Without a dependency list this runs after each commit, before the screen is painted, so a
  // press finds the handler with the current isFavorite and product.
  useLayoutEffect(() => {
    latestToggle.current = toggle;
  });
  useNavHeader(
    useMemo(
      () => ({
        divider: false,
        navButtons: isOn
          ? [
              {
                icon: isFavorite
                  ? ('ToolsFavouriteActive' as const)
                  : ('ToolsFavouriteInactive' as const),
                accessibilityLabel: t(
                  isFavorite
                    ? 'accessibility:Products.Favorites.MarkOrUnmark.Unmark.AccessibilityLabel'
                    : 'accessibility:Products.Favorites.MarkOrUnmark.Mark.AccessibilityLabel',
                ),
                accessibilityHint: t(
                  'accessibility:Products.Favorites.MarkOrUnmark.AccessibilityHint',
                ),
                isChecked: isFavorite,
                // The ref is read at the moment of the press. The memo doesn't depend on toggle,
                // so a handler captured directly would go stale when the product changes.
                action: () => latestToggle.current(undefined),
              },
            ]
          : undefined,
      }),
      [isFavorite, isOn, t],
    ),
  );
}
