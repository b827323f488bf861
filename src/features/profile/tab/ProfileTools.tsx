/*
 * Builds the rows for the customer's tools, followed by payment and mobility. The plain tools are
 * data: TOOLS is narrowed by useSwitchedOn and then by registration, and what remains is mapped to
 * menu rows in the order of the list. Payment and mobility have components of their own, because
 * their presses go through handlers from their features and their visibility follows other rules.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import type { FeatureFlagName } from '@/app/configuration/defaultFeatureFlags';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useRemoteConfig } from '@/app/configuration/useRemoteConfig';
import { useNavigateToMobilitySetup } from '@/features/mobility';
import { useNavigateToPayments } from '@/features/payment';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import type { Route } from '@/navigation/route';
import { useSwitchedOn } from '@/navigation/useSwitchedOn';
import type { IconSource } from '@/theme/icons/iconSource';
import { MenuItem } from '@/ui/lists/MenuItem';

type Tool = {
  flag: FeatureFlagName;
  /** Those who try the app have none of it. */
  isForRegistered?: boolean;
  /**
   * Serves as the destination and as the row's React key, so no two tools may share a route. The
   * press passes no params, so the route has to open without them.
   */
  route: Route;
  title: TextKey;
  hint: TextKey;
  icon: IconSource;
  testID: string;
};

/**
 * The order here is the order on screen. A new tool that needs only a flag and a route is added as
 * one more entry.
 */
const TOOLS: readonly Tool[] = [
  {
    flag: 'receipts',
    route: 'RECEIPTS_NAVIGATOR',
    title: 'Profile.MenuCardTitle.Receipts',
    hint: 'accessibility:Profile.MenuCardTitle.AccessibilityHint.Receipts',
    icon: 'ToolsReceipt',
    testID: 'receiptsListItem',
  },
  {
    flag: 'warranties',
    route: 'WARRANTIES_NAVIGATOR',
    title: 'Profile.MenuCardTitle.Warranties',
    hint: 'accessibility:Profile.MenuCardTitle.AccessibilityHint.Warranties',
    icon: 'ToolsWarranties',
    testID: 'warrantiesListItem',
  },
  {
    flag: 'pekto',
    isForRegistered: true,
    route: 'PEKTO_ORDER_HISTORY_OVERVIEW_SCREEN',
    title: 'Profile.MenuCardTitle.OrderHistory',
    hint: 'accessibility:Profile.MenuCardTitle.AccessibilityHint.OrderHistory',
    icon: 'FunctionalShoppingcartEmpty',
    testID: 'orderHistoryListItem',
  },
  {
    flag: 'favorites',
    route: 'FAVORITES_NAVIGATOR',
    title: 'Profile.MenuCardTitle.Favorites',
    hint: 'accessibility:Profile.MenuCardTitle.AccessibilityHint.Favorites',
    icon: 'ToolsFavouriteInactive',
    testID: 'favoritesListItem',
  },
  {
    flag: 'purchaseStatistics',
    route: 'PURCHASE_STATISTICS_NAVIGATOR',
    title: 'Profile.MenuCardTitle.Expenses',
    hint: 'accessibility:Profile.MenuCardTitle.AccessibilityHint.Expenses',
    icon: 'ToolsStats',
    testID: 'purchaseStatisticsListItem',
  },
  {
    flag: 'giftCard',
    route: 'GIFT_CARDS_NAVIGATOR',
    title: 'Profile.MenuCardTitle.GiftCards',
    hint: 'accessibility:Profile.MenuCardTitle.AccessibilityHint.GiftCards',
    icon: 'ToolsGiftcards',
    testID: 'giftCardsListItem',
  },
];

/** What the customer keeps in the app. */
export function ProfileTools() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isRegistered = useIsUserRegistered();
  // An entry without isForRegistered passes for everyone. If all six tools are switched on, a
  // registered customer gets six rows and anyone else five, without the order history.
  const tools = useSwitchedOn(TOOLS).filter(
    ({ isForRegistered }) => isRegistered || !isForRegistered,
  );
  return (
    <>
      {tools.map(({ route, title, hint, icon, testID }) => (
        <MenuItem
          key={route}
          icon={icon}
          title={t(title)}
          accessibilityHint={t(hint)}
          testID={testID}
          onPress={() => navigation.dispatch(CommonActions.navigate(route))}
        />
      ))}
      <PaymentItem />
      <MobilityItem />
    </>
  );
}

function PaymentItem() {
  const { t } = useTranslation();
  const { handleNavigateToPayments } = useNavigateToPayments();
  // The flag's hook is called on every render, since the return comes after it. Hooks have to stay
  // above this line: one placed below would be skipped while the flag is off, and React needs the
  // same hooks in the same order each time.
  if (!useFeatureFlag('paymentYPF')) return null;
  return (
    <MenuItem
      icon="ToolsPayment"
      title={t('Profile.MenuCardTitle.PayWithYelto')}
      accessibilityHint={t('accessibility:Profile.MenuCardTitle.AccessibilityHint.Payments')}
      testID="paymentListItem"
      onPress={handleNavigateToPayments}
    />
  );
}

/** Fuelling alone, until the overview with all charging sessions is there. */
function MobilityItem() {
  const { t } = useTranslation();
  // Both values are read before the first branch, again so that the number of hooks doesn't depend
  // on the configuration.
  const hasHistory = useRemoteConfig(
    () => isMobilityEnabled().hasMobilityTransactionsHistoryEnabled,
  );
  const hasFuelling = useRemoteConfig(() => isMobilityEnabled().hasFuellingEnabled);
  const { handleNavigateToMobilitySetup } = useNavigateToMobilitySetup();
  // History wins over fuelling: with both on there is one row, the mobility one, and not two.
  if (hasHistory) {
    return (
      <MenuItem
        icon="ToolsMobility"
        title={t('Profile.MenuCardTitle.Mobility')}
        accessibilityHint={t('accessibility:Profile.MenuCardTitle.AccessibilityHint.Mobility')}
        testID="mobilityListItem"
        onPress={handleNavigateToMobilitySetup}
      />
    );
  }
  // Reached only without the history. Fuelling on gives its row, with the same handler as the
  // mobility row; fuelling off leaves a false value, which React draws as nothing.
  return (
    hasFuelling && (
      <MenuItem
        icon="ToolsFueling"
        title={t('Profile.MenuCardTitle.Fuelling')}
        accessibilityHint={t('accessibility:Profile.MenuCardTitle.AccessibilityHint.Fuelling')}
        testID="fuellingListItem"
        onPress={handleNavigateToMobilitySetup}
      />
    )
  );
}
