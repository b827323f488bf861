/*
 * Renders up to two rows of the profile, one for past orders and one for favourites, each behind
 * its own feature flag. The flags and the registration are read first; each row then gets its
 * texts, test id and destination here, while ToolItem decides how it looks. If neither condition
 * holds, the fragment is empty.
 */
import { useNavigation } from '@react-navigation/native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { ToolItem } from './ToolItem';

/** What the customer keeps in the app. */
export function ProfileTools() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isRegistered = useIsUserRegistered();
  // The flag's hook stands to the left of &&, since a hook on the right would be skipped whenever
  // the left side is false.
  const hasOrders = useFeatureFlag('pekto') && isRegistered;
  const hasFavorites = useFeatureFlag('favorites');
  return (
    <>
      {hasOrders && (
        <ToolItem
          icon="FunctionalShoppingcartEmpty"
          title={t('Profile.MenuCardTitle.OrderHistory')}
          accessibilityHint={t(
            'accessibility:Profile.MenuCardTitle.AccessibilityHint.OrderHistory',
          )}
          testID="orderHistoryListItem"
          onPress={() => navigation.navigate('PEKTO_ORDER_HISTORY_OVERVIEW_SCREEN')}
        />
      )}
      {hasFavorites && (
        <ToolItem
          icon="ToolsFavouriteInactive"
          title={t('Profile.MenuCardTitle.Favorites')}
          accessibilityHint={t('accessibility:Profile.MenuCardTitle.AccessibilityHint.Favorites')}
          testID="favoritesListItem"
          onPress={() =>
            navigation.navigate('FAVORITES_NAVIGATOR', { screen: 'FAVORITES_OVERVIEW_SCREEN' })
          }
        />
      )}
    </>
  );
}
