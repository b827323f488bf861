/*
 * Connects the shared search bar and shortcut row to the main brand's routes, texts and analytics.
 * The shared components get callbacks and know no route from here. Three of the four shortcuts
 * navigate first and then report the press through one local helper; favourites come ready-made
 * from useOpenFavorites and are not reported here.
 */
import { useNavigation } from '@react-navigation/native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useDKMBarcodeScannerNavigation } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { BrandSearchBar } from './BrandSearchBar';
import { BrandShortcuts } from './BrandShortcuts';
import { useOpenFavorites } from './useOpenFavorites';

export function DKMHomeSearchBar() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { navigateToBarcodeScan } = useDKMBarcodeScannerNavigation();
  // The scan handler is wrapped in void because its result is not awaited: the press handler
  // returns nothing to the bar.
  return (
    <BrandSearchBar
      placeholder={t('dkm:Stores.StoreOverview.search.placeholder')}
      accessibilityLabelScan={t(
        'accessibility:Shops.DKM.Assortment.BarcodeScan.AccessibilityLabel',
      )}
      accessibilityHintScan={t('accessibility:Shops.DKM.Assortment.BarcodeScan.AccessibilityHint')}
      onPress={() => navigation.navigate('DKM_PRODUCT_SEARCH_SCREEN')}
      onPressBarcodeScan={() => void navigateToBarcodeScan()}
    />
  );
}

export function DKMHomeStoreShortcuts() {
  const navigation = useNavigation();
  const openFavorites = useOpenFavorites('dkm');
  // Read during render, so a press uses the flag as it was at the last render: on opens the
  // overview screen, off the plain promotions screen.
  const hasOverview = useFeatureFlag('dkmPromotionsOverviewWithSearchbar');
  return (
    <BrandShortcuts
      brand="dkm"
      openAssortment={() => {
        navigation.navigate('DKM_ASSORTMENT_SCREEN');
        trackDKMHomeShortcutPress('assortment');
      }}
      openFavorites={openFavorites}
      openPromotions={() => {
        navigation.navigate(
          hasOverview
            ? 'DKM_AGGREGATED_PROMOTIONS_OVERVIEW_SCREEN'
            : 'DKM_AGGREGATED_PROMOTIONS_SCREEN',
        );
        trackDKMHomeShortcutPress('promotions');
      }}
      openRecipes={() => {
        navigation.navigate('DKM_RECIPES_NAVIGATOR');
        trackDKMHomeShortcutPress('recipes');
      }}
    />
  );
}

/**
 * The shortcut name goes out as interaction_details1, so a press on recipes is sent with
 * 'recipes'. The union keeps other spellings out of the analytics at compile time.
 */
const trackDKMHomeShortcutPress = (shortcut: 'assortment' | 'promotions' | 'recipes') =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: 'click: button',
    interaction_details1: shortcut,
  });
