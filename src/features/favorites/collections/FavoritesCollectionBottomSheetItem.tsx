/*
 * Draws one row with a name, a count and an icon that shows whether the product is in. It holds no
 * state: isChecked comes from the parent, and a press is only passed on.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';

type Props = {
  name: string;
  itemCount: number;
  isChecked: boolean;
  /**
   * Chooses the pair of icons, hearts for the row of all favourites and a tick or plus for a
   * collection; pressing works the same.
   */
  isAllFavorites?: boolean;
  onPress: () => void;
};

/** A collection into which a product goes, or out of it, with a press. */
export function FavoritesCollectionBottomSheetItem({
  name,
  itemCount,
  isChecked,
  isAllFavorites = false,
  onPress,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  // The as const keeps the literal icon names, which would otherwise widen to string.
  const [checked, unchecked] = isAllFavorites
    ? (['ToolsFavouriteActive', 'ToolsFavouriteInactive'] as const)
    : (['FunctionalSuccessCircleFilled', 'FunctionalPlusCircle'] as const);
  return (
    <ListItem
      bottomDivider
      accessibilityRole="button"
      accessibilityState={{ checked: isChecked }}
      onPress={onPress}
    >
      <ListItem.Content>
        <ListItem.Title numberOfLines={1}>{name}</ListItem.Title>
        <ListItem.Subtitle>
          {t('Favorites.FavoriteCollection.CardSubtitle', { count: itemCount })}
        </ListItem.Subtitle>
      </ListItem.Content>
      <ListItem.Icon source={isChecked ? checked : unchecked} color={colors.colorPrimary500} />
    </ListItem>
  );
}
