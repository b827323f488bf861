/*
 * Renders a list row that opens the order history screen, or nothing at all while the 'pekto' flag
 * is off.
 */
import { useNavigation } from '@react-navigation/native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { ListItem } from '@/ui/lists/ListItem';

/** The way to the customer's orders at the web shop. */
export function OrderHistoryItem() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // The flag is read by the last hook, so the early return skips none and the order of hooks stays
  // the same between renders.
  if (!useFeatureFlag('pekto')) return null;
  return (
    <ListItem
      bottomDivider
      accessibilityRole="button"
      onPress={() => navigation.navigate('PEKTO_ORDER_HISTORY_OVERVIEW_SCREEN')}
    >
      <ListItem.Icon source="FunctionalBox" />
      <ListItem.Content>
        <ListItem.Title>{t('Profile.MenuCardTitle.OrderHistory')}</ListItem.Title>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}
