import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { isNo, toAnswer } from '@/app/cache/answer';
import { useCustomerPreferencePromotionActionSeenCount, useUiActions } from '@/app/store/useUi';
import { useProfileIsRobinsonUser } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { useCustomerPreferenceHasPromotionAction } from '../data/useCustomerPreferenceHasPromotionAction';

const MOST_SHOWINGS = 10;

/** Invites customers to hear of promotions, until they do or have seen it often enough. */
export function CustomerPreferencePromotionActionCard() {
  const seenCount = useCustomerPreferencePromotionActionSeenCount();
  const { hasPromotionAction } = useCustomerPreferenceHasPromotionAction();
  const isRobinsonUser = toAnswer(useProfileIsRobinsonUser());
  // Only to who is known to have said neither yes nor that they want no advertising.
  const isInvited = isNo(hasPromotionAction) && isNo(isRobinsonUser);
  if (!isInvited || seenCount >= MOST_SHOWINGS) return null;
  return <Card />;
}

function Card() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { incrementCustomerPreferencePromotionActionSeenCount: count } = useUiActions();
  // Counted as the customer leaves: the last showing would end at once otherwise.
  useFocusEffect(useCallback(() => count, [count]));
  return (
    <ListItem
      onPress={() =>
        navigation.navigate('PROFILE_NAVIGATOR', {
          screen: 'PROFILE_SETTINGS_NOTIFICATION_CATEGORY',
          params: { category: 'DKM' },
          initial: false,
        })
      }
      containerStyle={styles.card}
    >
      <ListItem.Icon
        source="FunctionalNotifications"
        color={theme.colors.colorPromo500}
        badgeValue=" "
        badgeStyle={styles.dot}
        badgeContainerStyle={styles.corner}
      />
      <ListItem.Content>
        <ListItem.Title>{t('Shops.Actions.ActionPromotionCard.Title')}</ListItem.Title>
        <ListItem.Subtitle>{t('Shops.Actions.ActionPromotionCard.Subtitle')}</ListItem.Subtitle>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, metrics, spacing }) => ({
  card: { margin: spacing.m, borderRadius: borderRadius.m, ...Shadows.shadowCard },
  // A count stands further out, and needs the room.
  corner: { top: 0, right: 0 },
  dot: {
    width: metrics.gridSize,
    minWidth: metrics.gridSize,
    height: metrics.gridSize,
    backgroundColor: colors.colorPromo500,
  },
}));
