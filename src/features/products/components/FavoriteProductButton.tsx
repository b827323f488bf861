import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useUnauthorizedBottomSheetGuard } from '@/identity/guards/useUnauthorizedBottomSheetGuard';
import { FavoriteButton, type FavoriteButtonProps } from '@/ui/buttons/FavoriteButton';

type Props = Pick<FavoriteButtonProps, 'isFavorite' | 'style'> & { onPress: () => void };

/** The heart of a product. Without an account a press invites the customer to sign in. */
export function FavoriteProductButton({ isFavorite, onPress, style }: Props) {
  const { t } = useTranslation();
  const isOn = useFeatureFlag('favorites');
  const press = useUnauthorizedBottomSheetGuard({
    title: t('Favorites.Overview.UnauthorizedState.UnRegistered.HeroMessage'),
    description: t('Favorites.Overview.UnauthorizedState.UnRegistered.BodyCopy'),
    callback: onPress,
  });
  if (!isOn) return null;
  return (
    <FavoriteButton
      isFavorite={isFavorite}
      style={style}
      testID={makeTestID('favoriteProductButton')}
      accessibilityLabel={t(
        isFavorite
          ? 'accessibility:Products.Favorites.MarkOrUnmark.Unmark.AccessibilityLabel'
          : 'accessibility:Products.Favorites.MarkOrUnmark.Mark.AccessibilityLabel',
      )}
      accessibilityHint={t('accessibility:Products.Favorites.MarkOrUnmark.AccessibilityHint')}
      onPress={() => press(undefined)}
    />
  );
}
