import { ScrollView, View } from 'react-native';
import { refetchFailed } from '@/app/cache/refetchFailed';
import { Sections } from '@/app/errors/Section';
import { FeatureFlag } from '@/app/configuration/FeatureFlag';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import {
  isTerraviShopSelected,
  PektoShopSelection,
  usePektoBasketContextHasSelectedHandoverPoint,
  usePektoBasketContextShopName,
} from '@/features/ecommerce/basket';
import { PektoActionBanner, usePektoRequireHandoverPointAlert } from '@/features/ecommerce/orders';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PektoCostActionTypes } from '../costActions/costActionKinds';
import { PektoCostActionsSwimlane } from '../costActions/PektoCostActionsSwimlane';
import { useShowDeliveryCostActions } from '../data/useShowDeliveryCostActions';
import { usePektoHomeHeader } from '../headers/usePektoHomeHeader';
import { PektoShopSearchbar } from '../search/PektoShopSearchbar';
import { PektoHomeStories } from '../stories/PektoHomeStories';
import { PektoAssortmentToggle } from './PektoAssortmentToggle';
import { PektoHomeBasketPreview } from './PektoHomeBasketPreview';
import { PektoHomeContactShop } from './PektoHomeContactShop';
import { PektoHomeFrequentlyPurchasedProducts } from './PektoHomeFrequentlyPurchasedProducts';
import { PektoHomeOrderHistory } from './PektoHomeOrderHistory';
import { PektoHomeWeeklyMenuRecipesSwimlane } from './PektoHomeWeeklyMenuRecipesSwimlane';
import { PektoPublicServiceAnnouncement } from './PektoPublicServiceAnnouncement';
import { PektoShopShortcuts } from './PektoShopShortcuts';
import { PektoHomeThematicRecipes } from './themes/PektoHomeThematicRecipes';
import { usePektoHomeScreenBannersYelto } from './usePektoHomeScreenBannersYelto';
import { usePektoOrderDeadlineAlert } from './usePektoOrderDeadlineAlert';

/** Where the web shop begins, once the customer has chosen one of its two shops. */
export function PektoHomeScreen() {
  usePektoHomeHeader();
  return (
    <PektoShopSelection>
      <PektoHomeScreenContent />
    </PektoShopSelection>
  );
}

function PektoHomeScreenContent() {
  const { styles } = useThemedStyles(themedStyles);
  const isOrganic = isTerraviShopSelected(usePektoBasketContextShopName());
  const hasStories = useFeatureFlag('pektoStories');
  const hasRecipes = useFeatureFlag('recipes');
  const hasSelectedHandoverPoint = usePektoBasketContextHasSelectedHandoverPoint();
  const isWaiting = !hasSelectedHandoverPoint;

  usePektoRequireHandoverPointAlert({ hasSelectedHandoverPoint });
  usePektoOrderDeadlineAlert();
  useScreenFocusEvent(refetchFailed);
  const [firstBanner, secondBanner, thirdBanner] = usePektoHomeScreenBannersYelto();
  const showDeliveryCostActions = useShowDeliveryCostActions();

  return (
    <ScrollView
      stickyHeaderIndices={SEARCH}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <PektoAssortmentToggle isLoading={isWaiting} />
      <PektoShopSearchbar containerStyle={styles.search} />
      <View style={styles.sections}>
        <Sections>
          <PektoShopShortcuts isLoading={isWaiting} />
          <PektoPublicServiceAnnouncement />
          {hasStories && !isOrganic && <PektoHomeStories isLoading={isWaiting} />}
          <PektoHomeOrderHistory isLoading={isWaiting} />
          {firstBanner && <PektoActionBanner banner={firstBanner} />}
          {showDeliveryCostActions && (
            <PektoCostActionsSwimlane type={PektoCostActionTypes.HomeDeliveryCostAction} />
          )}
          <PektoCostActionsSwimlane type={PektoCostActionTypes.ServiceCostAction} />
          <FeatureFlag flag="lists">
            <PektoHomeBasketPreview />
          </FeatureFlag>
          {secondBanner && <PektoActionBanner banner={secondBanner} />}
          {hasRecipes && !isOrganic && <PektoHomeWeeklyMenuRecipesSwimlane />}
          {thirdBanner && <PektoActionBanner banner={thirdBanner} />}
          <PektoHomeFrequentlyPurchasedProducts />
          {hasRecipes && <PektoHomeThematicRecipes />}
          <PektoHomeContactShop />
        </Sections>
      </View>
    </ScrollView>
  );
}

/** Stays at the top. */
const SEARCH = [1];

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { paddingTop: spacing.m, paddingBottom: spacing.xl },
  search: { padding: spacing.m, backgroundColor: colors.colorNeutral000 },
  sections: { gap: spacing.m },
}));
