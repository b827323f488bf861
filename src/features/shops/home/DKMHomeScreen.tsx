import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { makeTestID } from '@/app/testing/testId';
import {
  ContactShopListItem,
  MediaSellingBanner,
  PublicServiceAnnouncement,
  ShopShortcuts,
  useHomeCmsNotificationContent,
} from '@/features/home';
import { ShoppingListPreview, useDkmList } from '@/features/lists';
import { useDKMBarcodeScannerNavigation } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { BannerTrackingProvider } from '@/identity/analytics/banners/BannerTrackingProvider';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ProductSearchButton } from '@/ui/search/ProductSearchButton';
import { useDkmBrand } from '../brand';
import { BrandHeader } from './BrandHeader';
import { DKMHomeEditorial } from './DKMHomeEditorial';
import { DKMHomeProducts } from './DKMHomeProducts';
import { DKMHomeRecipes } from './DKMHomeRecipes';
import { DKMHomeStore } from './DKMHomeStore';

/** All that belongs to the customer's store of the main brand, on one page. */
export function DKMHomeScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const brand = useDkmBrand();
  const hasLists = useFeatureFlag('lists');
  const hasAdvertisement = useFeatureFlag('dkmHomeMediaSellingBanner');
  const { data: list } = useDkmList();
  const { navigateToBarcodeScan } = useDKMBarcodeScannerNavigation();
  return (
    <BannerTrackingProvider Component={ScrollView} style={styles.page}>
      <BrandHeader brand={brand} />
      <View style={styles.search}>
        <ProductSearchButton
          placeholder={t('dkm:Stores.StoreOverview.search.placeholder')}
          accessibilityLabelScan={t(
            'accessibility:Shops.DKM.Assortment.BarcodeScan.AccessibilityLabel',
          )}
          accessibilityHintScan={t(
            'accessibility:Shops.DKM.Assortment.BarcodeScan.AccessibilityHint',
          )}
          testIDBarcodeScan={makeTestID('openBarcodeScannerButton')}
          onPress={() => navigation.navigate('DKM_PRODUCT_SEARCH_SCREEN')}
          onPressBarcodeScan={() => void navigateToBarcodeScan()}
        />
      </View>
      <DKMHomeStoreShortcuts />
      <PublicServiceAnnouncement
        notification={useHomeCmsNotificationContent()}
        testID="dkmPublicServiceAnnouncement"
        closeTestID="dkmPublicServiceAnnouncementCloseButton"
      />
      <DKMHomeEditorial part="notifications" />
      {hasLists && list && (
        <ShoppingListPreview
          shoppingList={list}
          onPress={() => navigation.navigate('DKM_SHOPPING_LIST_ITEMS_SCREEN')}
        />
      )}
      {hasAdvertisement && <MediaSellingBanner mboxName="homepage_dkm_mediabanner" />}
      <DKMHomeProducts part="personal" />
      <DKMHomeStore brand={brand} />
      <DKMHomeRecipes />
      <DKMHomeProducts part="thematic" />
      <DKMHomeEditorial part="banners" />
      <ContactShopListItem
        title={t('dkm:Stores.StoreOverview.ContactHarvel.Title')}
        subtitle={t('dkm:Stores.StoreOverview.ContactHarvel.Subtitle')}
        onPress={() => navigation.navigate('CUSTOMER_SERVICES_CONTACTUS', { storeType: 'harvel' })}
      />
    </BannerTrackingProvider>
  );
}

const track = (name: 'assortment' | 'promotions' | 'recipes') =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: 'click: button',
    interaction_details1: name,
  });

function DKMHomeStoreShortcuts() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const hasFavorites = useFeatureFlag('favorites');
  const hasRecipes = useFeatureFlag('recipes');
  const hasOverview = useFeatureFlag('dkmPromotionsOverviewWithSearchbar');
  return (
    <ShopShortcuts
      shortcuts={[
        {
          title: t('dkm:Stores.StoreOverview.shortcuts.assortment'),
          iconSource: 'ToolsAssortment',
          testID: makeTestID('AssortmentShortcut'),
          onPress() {
            navigation.navigate('DKM_ASSORTMENT_SCREEN');
            track('assortment');
          },
        },
        hasFavorites && {
          title: t('dkm:Stores.StoreOverview.shortcuts.favorites'),
          iconSource: 'ToolsFavouriteInactive',
          testID: makeTestID('FavoritesShortcut'),
          onPress: () =>
            navigation.navigate('MODAL_NAVIGATOR', {
              screen: 'MODAL_FAVORITES_NAVIGATOR',
              params: {
                screen: 'FAVORITES_OVERVIEW_SCREEN',
                params: { shop: 'dkm', presentation: 'modal', themeName: 'dkm' },
              },
            }),
        },
        {
          title: t('dkm:Stores.StoreOverview.shortcuts.promos'),
          iconSource: 'ToolsPromotions',
          testID: makeTestID('PromotionsShortcut'),
          onPress() {
            navigation.navigate(
              hasOverview
                ? 'DKM_AGGREGATED_PROMOTIONS_OVERVIEW_SCREEN'
                : 'DKM_AGGREGATED_PROMOTIONS_SCREEN',
            );
            track('promotions');
          },
        },
        hasRecipes && {
          title: t('dkm:Stores.StoreOverview.shortcuts.recipes'),
          iconSource: 'ToolsRecipes',
          testID: makeTestID('RecipesShortcut'),
          onPress() {
            navigation.navigate('DKM_RECIPES_NAVIGATOR');
            track('recipes');
          },
        },
      ]}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  search: { padding: spacing.m },
}));
