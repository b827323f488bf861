import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { makeTestID } from '@/app/testing/testId';
import { ShopShortcuts } from '@/features/home';
import { ShoppingListPreview, useRiloList } from '@/features/lists';
import { useRiloBarcodeScannerNavigation } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ProductSearchButton } from '@/ui/search/ProductSearchButton';
import { useRiloBrand } from '../brand';
import { BrandHeader } from './BrandHeader';
import { StoreSelectionBanner } from './StoreSelectionBanner';

/** The second brand's shop. */
export function RiloHomeScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const brand = useRiloBrand();
  const hasLists = useFeatureFlag('lists');
  const hasFavorites = useFeatureFlag('favorites');
  const hasRecipes = useFeatureFlag('recipes');
  const { data: list } = useRiloList();
  const { navigateToBarcodeScan } = useRiloBarcodeScannerNavigation();
  const search = (showPromotionsOnly: boolean) =>
    navigation.navigate('RILO_PRODUCT_SEARCH_NAVIGATOR', {
      screen: 'RILO_PRODUCT_SEARCH_SCREEN',
      params: { showPromotionsOnly },
    });
  return (
    <ScrollView style={styles.page}>
      <BrandHeader brand={brand} />
      <View style={styles.search}>
        <ProductSearchButton
          placeholder={t('rilo:Stores.StoreOverview.search.placeholder')}
          accessibilityLabelScan={t(
            'accessibility:Shops.Rilo.Assortment.BarcodeScan.AccessibilityLabel',
          )}
          accessibilityHintScan={t(
            'accessibility:Shops.Rilo.Assortment.BarcodeScan.AccessibilityHint',
          )}
          testIDBarcodeScan={makeTestID('openBarcodeScannerButton')}
          onPress={() => search(false)}
          onPressBarcodeScan={() => void navigateToBarcodeScan()}
        />
      </View>
      <ShopShortcuts
        shortcuts={[
          {
            title: t('rilo:Stores.StoreOverview.shortcuts.assortment'),
            iconSource: 'ToolsAssortment',
            testID: makeTestID('AssortmentShortcut'),
            onPress: () => search(false),
          },
          hasFavorites && {
            title: t('rilo:Stores.StoreOverview.shortcuts.favorites'),
            iconSource: 'ToolsFavouriteInactive',
            testID: makeTestID('FavoritesShortcut'),
            onPress: () =>
              navigation.navigate('MODAL_NAVIGATOR', {
                screen: 'MODAL_FAVORITES_NAVIGATOR',
                params: {
                  screen: 'FAVORITES_OVERVIEW_SCREEN',
                  params: { shop: 'rilo', presentation: 'modal', themeName: 'rilo' },
                },
              }),
          },
          {
            title: t('rilo:Stores.StoreOverview.shortcuts.promos'),
            iconSource: 'ToolsPromotions',
            testID: makeTestID('PromotionsShortcut'),
            onPress: () => search(true),
          },
          hasRecipes && {
            title: t('rilo:Stores.StoreOverview.shortcuts.recipes'),
            iconSource: 'ToolsRecipes',
            testID: makeTestID('RecipesShortcut'),
            onPress: () => navigation.navigate('RILO_RECIPES_NAVIGATOR'),
          },
        ]}
      />
      {hasLists && list && (
        <ShoppingListPreview
          shoppingList={list}
          onPress={() => navigation.navigate('RILO_SHOPPING_LIST_ITEMS_SCREEN')}
        />
      )}
      <StoreSelectionBanner brand={brand} />
    </ScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  search: { padding: spacing.m },
}));
