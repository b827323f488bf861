/*
 * Searches products for the name and filter in the route's parameters, and shows the result as a
 * list under a count. A failure is handled first, then an empty answer, and both offer the same
 * refetch; loading is left to the list and the header. The outer component only sets the theme, so
 * that the inner one already reads its styles within it.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { SortOption } from '@/api/schema/enums';
import { makeTestID } from '@/app/testing/testId';
import { DKMProductsList } from '@/features/lists';
import { useDKMInfiniteProductSearch } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useWindowTitle } from '@/navigation/windowTitle';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { UniversalSearchResultsHeader } from '@/ui/search/UniversalSearchResultsHeader';
import { FailureState } from '@/ui/states/FailureState';
import { NoAdvertisedProducts } from './NoAdvertisedProducts';

/** What else the brand of an advertised product makes, when that one isn't to be had. */
export const DKMProductsAlternativesScreen = () => (
  <ThemeProvider theme="dkm">
    <Alternatives />
  </ThemeProvider>
);

/**
 * Kept outside the component, so each drawing passes the same object to the search.
 */
const TRACKING = { searchMethod: 'swap' };

function Alternatives() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { params } =
    useRoute<RouteProp<RouteParameters, 'HOME_DKM_PRODUCTS_ALTERNATIVES_SCREEN'>>();
  const { products, total, isLoading, isError, refetch } = useDKMInfiniteProductSearch({
    variables: {
      searchTerm: params.longName,
      filter: params.searchFilter,
      sortOption: SortOption.Relevance,
      sortOrder: null,
      includePreferenceFilter: false,
    },
    tracking: TRACKING,
  });
  // longName is both the search term and the window title; the screen of advertised products fills
  // it with a brand.
  useWindowTitle(params.longName);
  if (isError) return <FailureState onRetry={refetch} />;
  // Products may still be empty while loading, so without the isLoading check this state could
  // flash up before the first answer.
  if (!isLoading && products.length === 0) return <NoAdvertisedProducts onRetry={refetch} />;
  return (
    <View style={styles.screen}>
      <UniversalSearchResultsHeader
        title={isLoading ? undefined : t('Global.ProductSearch.ProductCount', { count: total })}
        titleTestID={makeTestID('productCountText')}
      />
      <DKMProductsList
        data={products}
        isLoading={isLoading}
        refetch={refetch}
        tracking={{ list: 'swap screen' }}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
