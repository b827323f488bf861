import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { CustomerPreferencesQuery, GetProfileQuery } from '@/api/schema';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { useCustomerPreferencePromotionActionSeenCount, useUiActions } from '@/app/store/useUi';
import { useSelectProfile } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { PREFERENCES_KEYS } from '../data/preferencesKeys';
import { customerPreferencesDocument } from '../operations';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    PROFILE_SETTINGS_NOTIFICATION_CATEGORY: { category: string };
  }
}

const MOST_SHOWINGS = 10;

/** Invites customers to hear of promotions, until they do or have seen it often enough. */
export function CustomerPreferencePromotionActionCard() {
  const seenCount = useCustomerPreferencePromotionActionSeenCount();
  const { data: wantsPromotions } = useCreateQuery({
    document: customerPreferencesDocument,
    queryKey: PREFERENCES_KEYS.customerPreferences,
    staleTime: TIME_ONE_DAY,
    enabled: useIsUserRegistered(),
    select: selectWantsPromotions,
  });
  const { data: isOnRobinsonList } = useSelectProfile({ select: selectIsOnRobinsonList });
  return wantsPromotions || isOnRobinsonList || seenCount >= MOST_SHOWINGS ? null : <Card />;
}

const selectWantsPromotions = ({ customerPreferences }: CustomerPreferencesQuery) =>
  customerPreferences?.some(
    ({ code, value }) => code === 'PREF_ACTION_PROMOTION' && value === 'true',
  );

/** The register of people who want no advertising. */
const selectIsOnRobinsonList = ({ profile }: GetProfileQuery) =>
  Boolean(profile?.isRobinsonMail || profile?.isRobinsonPost);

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
  dot: {
    width: metrics.gridSize,
    minWidth: metrics.gridSize,
    height: metrics.gridSize,
    backgroundColor: colors.colorPromo500,
  },
}));
