import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import {
  PektoShopSelection,
  usePektoBasketContextCatalogId,
  usePektoBasketContextShopName,
} from '@/features/ecommerce/basket';
import { AssortmentList, MAX_PREVIEW_ITEMS } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import { getPageName } from '@/navigation/pageName';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { PektoProductsSwimlane } from '../lists/PektoProductsSwimlane';
import { useAssortment } from './useAssortment';
import { usePektoProductCategories } from './usePektoProductCategories';
import { usePektoProductsByCategory } from './usePektoProductsByCategory';

/** One level of the web shop's categories. Each further level is a screen of its own. */
export function PektoAssortmentScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { categoryId, name, showPromotionsOnly } =
    useRoute<RouteProp<RouteParameters, 'PEKTO_ASSORTMENT_SCREEN'>>().params ?? {};
  const catalogId = usePektoBasketContextCatalogId();
  const shopName = usePektoBasketContextShopName();
  const { categories, isLoading, isError, refetch } = usePektoProductCategories({
    catalogId,
    categoryId,
    shopName,
  });

  // A link may bring a category without its name.
  const { assortment: roots } = useAssortment({ catalogId, enabled: !name });
  const featureTitle = t('pekto:Assortment.FeatureTitle');
  const title = name || roots.find(({ id }) => id === categoryId)?.categoryName || featureTitle;
  useNavHeader(useMemo(() => ({ title }), [title]));

  const openResults = (category: {
    id: string;
    name: string;
    isIntermediateCategory?: boolean;
  }) => {
    const shownName = category.name || featureTitle;
    navigation.dispatch(
      StackActions.push('PEKTO_ASSORTMENT_RESULTS_SCREEN', {
        categoryId: category.id,
        name: shownName,
        trackingName: getPageName('PEKTO_ASSORTMENT_RESULTS_SCREEN', shownName),
        isIntermediateCategory: category.isIntermediateCategory ?? false,
        showPromotionsOnly,
      } satisfies RouteParameters['PEKTO_ASSORTMENT_RESULTS_SCREEN']),
    );
  };
  const openLevel = (id: string, categoryName: string) => {
    if (showPromotionsOnly) {
      openResults({ id, name: categoryName, isIntermediateCategory: true });
      return;
    }
    const shownName = categoryName || featureTitle;
    navigation.dispatch(
      StackActions.push('PEKTO_ASSORTMENT_SCREEN', {
        categoryId: id,
        name: shownName,
        trackingName: getPageName('PEKTO_ASSORTMENT_SCREEN', shownName),
        showPromotionsOnly,
      } satisfies RouteParameters['PEKTO_ASSORTMENT_SCREEN']),
    );
  };

  if (isLoading) return <ActivityIndicator />;
  if (isError) return <FailureState onRetry={refetch} />;
  const current = categoryId && name ? { id: categoryId, name } : undefined;
  return (
    <PektoShopSelection>
      <AssortmentList
        data={categories}
        currentSubCategory={current}
        ListHeaderComponent={current && <HighlightedProducts categoryId={current.id} />}
        navigateToResults={openResults}
        navigateToSubCategory={openLevel}
      />
    </PektoShopSelection>
  );
}

/** A first look at what the category has. */
function HighlightedProducts({ categoryId }: { categoryId: string }) {
  const { styles } = useThemedStyles(themedStyles);
  const { products, isLoading } = usePektoProductsByCategory({
    categoryId,
    isIntermediateCategory: true,
    pageSize: MAX_PREVIEW_ITEMS,
  });
  return (
    <PektoProductsSwimlane
      products={products}
      isLoading={isLoading}
      numberOfProductsToShow={MAX_PREVIEW_ITEMS}
      trackedProductList="assortment overview"
      style={styles.highlighted}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  highlighted: { marginVertical: spacing.m },
}));
