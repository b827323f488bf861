/*
 * Builds the promotions page: a search bar that sticks to the top, a way to the assortment by
 * category, cost actions, a preview of the actions for the customer and the free products. The
 * sections below the search take care of their own data, so one can be loading or empty while the
 * others are shown. What the screen itself decides is whether the preference card and the home
 * delivery actions appear. On focus it calls refetchFailed, the same function as the retry in the
 * free products.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { ServiceType } from '@/api/schema/enums';
import { refetchFailed } from '@/app/cache/refetchFailed';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import {
  PektoShopSelection,
  usePektoBasketContextHandoverPoint,
} from '@/features/ecommerce/basket';
import { CustomerPreferencePromotionActionCard } from '@/features/privacy';
import { usePromotionsNavHeader } from '@/features/products';
import { MAX_PREVIEW_ITEMS } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import { getPageName } from '@/navigation/pageName';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { PektoCostActionTypes } from '../costActions/costActionKinds';
import { PektoCostActionsSwimlane } from '../costActions/PektoCostActionsSwimlane';
import { PektoProductsSwimlane } from '../lists/PektoProductsSwimlane';
import { PektoShopSearchbar } from '../search/PektoShopSearchbar';
import { PektoPromotionsFreeProducts } from './PektoPromotionsFreeProducts';
import { usePektoActionsForYou } from './usePektoActionsForYou';

/** All promotions of the customer's web shop. */
export function PektoPromotionsScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const hasNotifications = useFeatureFlag('newNotificationsScreen');
  // Undefined while there is no handover point; the home delivery actions are then left out and
  // the service cost actions remain.
  const serviceType = usePektoBasketContextHandoverPoint()?.serviceType;
  const title = t('pekto:Promotions.FeatureTitle');
  // The memo gives the header hook the same object until the title changes.
  usePromotionsNavHeader(useMemo(() => ({ title }), [title]));
  useScreenFocusEvent(refetchFailed);
  // The sticky index counts the direct children of the ScrollView from 0: the View is 0 and the
  // search bar 1. A block added above the search bar has to raise that number, or something else
  // will stick.
  return (
    <PektoShopSelection>
      <ScrollView
        stickyHeaderIndices={[1]}
        keyboardShouldPersistTaps="handled"
        style={styles.screen}
      >
        {/* Always there, so that it is the search that stays at the top. */}
        <View>{hasNotifications && <CustomerPreferencePromotionActionCard />}</View>
        <PektoShopSearchbar
          showPromotionsOnly
          isBarcodeScanningAllowed={false}
          containerStyle={styles.search}
        />
        <CategoriesButton />
        {serviceType === ServiceType.HomeDelivery && (
          <PektoCostActionsSwimlane type={PektoCostActionTypes.HomeDeliveryCostAction} />
        )}
        <PektoCostActionsSwimlane type={PektoCostActionTypes.ServiceCostAction} />
        <ActionsForYouSwimlane />
        <PektoPromotionsFreeProducts />
      </ScrollView>
    </PektoShopSelection>
  );
}

/**
 * Leads to the assortment with showPromotionsOnly set, the same restriction that the search bar on
 * this page has.
 */
function CategoriesButton() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { isDark, theme } = useThemedStyles();
  // The primary color is adapted to the light or dark theme, and icon and title both take it so
  // that they match.
  const color = getReadablePrimary(theme.colors, isDark);
  const title = t('pekto:Promotions.ActionsPerCategory.ButtonTitle');
  return (
    <ListItem
      bottomDivider
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityHint={t(
        'accessibility:Shops.Pekto.Promotions.ActionsPerCategory.AccessibilityHint',
      )}
      onPress={() =>
        navigation.navigate('PEKTO_ASSORTMENT_SCREEN', {
          trackingName: getPageName('PEKTO_ASSORTMENT_SCREEN', t('pekto:Assortment.FeatureTitle')),
          showPromotionsOnly: true,
        })
      }
    >
      <ListItem.Icon source="ToolsAssortment" color={color} />
      <ListItem.Content>
        <ListItem.Title style={{ color }}>{title}</ListItem.Title>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}

/**
 * A component of its own, so that a change in this query renders the strip again and not the whole
 * page.
 */
function ActionsForYouSwimlane() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  // Called without sorting or filters, unlike on the full screen, so choices made there do not
  // change this preview.
  const { products, isLoading } = usePektoActionsForYou();
  // The strip shows at most MAX_PREVIEW_ITEMS available products and vanishes, title and button
  // included, if none is available. The button opens the full list.
  return (
    <PektoProductsSwimlane
      title={t('pekto:Promotions.ActionsForYou.Swimlane.Title')}
      products={products}
      isLoading={isLoading}
      numberOfProductsToShow={MAX_PREVIEW_ITEMS}
      onPressHeader={() => navigation.navigate('PEKTO_ACTIONS_FOR_YOU_SCREEN')}
      trackedProductList="promotions"
      style={styles.actionsForYou}
    />
  );
}

/**
 * The search bar needs its own background, because the page scrolls under it once it sticks.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  search: {
    padding: spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
    backgroundColor: colors.colorNeutral000,
  },
  actionsForYou: { marginTop: spacing.xl },
}));
