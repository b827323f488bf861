/*
 * Gives the general heart button the texts for recipes and leads its press through the guard for
 * customers without an account. It keeps no state: `isFavorite` only decides what is shown and
 * read out, and changing it is up to `onPress`.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useUnauthorizedBottomSheetGuard } from '@/identity/guards/useUnauthorizedBottomSheetGuard';
import { FavoriteButton, type FavoriteButtonProps } from '@/ui/buttons/FavoriteButton';

type Props = Pick<FavoriteButtonProps, 'isFavorite' | 'style'> & { onPress: () => void };

/** The heart of a recipe. Without an account a press invites the customer to sign in. */
export function FavoriteRecipeButton({ isFavorite, onPress, style }: Props) {
  const { t } = useTranslation();
  const press = useUnauthorizedBottomSheetGuard({
    title: t('Recipes.Favorites.MarkFavorite.UnauthorizedState.Title'),
    description: t('Recipes.Favorites.MarkFavorite.UnauthorizedState.Body'),
    callback: onPress,
  });
  // The label tells what a press will do, so a favourite gets the text for unmarking.
  return (
    <FavoriteButton
      isFavorite={isFavorite}
      style={style}
      accessibilityLabel={t(
        isFavorite
          ? 'accessibility:Recipes.Favorites.MarkOrUnmark.Unmark.AccessibilityLabel'
          : 'accessibility:Recipes.Favorites.MarkOrUnmark.Mark.AccessibilityLabel',
      )}
      accessibilityHint={t('accessibility:Recipes.Favorites.MarkOrUnmark.AccessibilityHint')}
      onPress={() => press(undefined)}
    />
  );
}
