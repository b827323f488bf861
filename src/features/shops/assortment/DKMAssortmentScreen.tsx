/*
 * Walks through the category tree one level at a time. All categories are read at once, and the id
 * in the route picks the level: none shows the roots, a known one shows its children below a strip
 * of popular products. A press opens either a further level of this same screen or the list of
 * results.
 */
import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import {
  AssortmentList,
  DKMProductsSwimlane,
  getCategoryIcon,
  ProductCategoryType,
  useProductCategories,
} from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import { getPageName } from '@/navigation/pageName';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { useDKMPopularProducts } from './productsByCategory';

const TRACKING = { list: 'assortment overview' };

/** One level of the main brand's assortment; each further level is a page of its own. */
export function DKMAssortmentScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { id } = useRoute<RouteProp<RouteParameters, 'DKM_ASSORTMENT_SCREEN'>>().params ?? {};
  const { categories, rootCategories, isLoading, refetch } = useProductCategories({
    type: ProductCategoryType.Dkm,
  });
  // An id that is not among the categories leaves this undefined, and the page then shows the
  // roots under the general title.
  const current = id ? categories.find((category) => category.id === id) : undefined;
  const popular = useDKMPopularProducts(current?.id);
  const title = t('dkm:Stores.Assortment.FeatureTitle');
  useNavTitle(current?.name ?? title);
  if (isLoading) return <ActivityIndicator />;

  // Filtering keeps the order of the whole list, not that of the children: children ['7', '3']
  // come out as 3, 7 if the list has them so. Icons are added to the roots alone.
  const rows = current
    ? categories.filter((category) => current.children?.includes(category.id))
    : rootCategories.map((category) => ({
        ...category,
        icon: getCategoryIcon(category.categoryType),
      }));
  // A shop always has categories: without any the question has failed.
  if (rootCategories.length === 0) {
    // Reached only after loading has ended, so an answer still on its way is not taken for a
    // failure.
    return (
      <Offline.State>
        <FailureState onRetry={refetch} />
      </Offline.State>
    );
  }
  return (
    <Offline.State>
      <AssortmentList
        data={rows}
        currentSubCategory={current}
        ListHeaderComponent={current && <DKMProductsSwimlane {...popular} tracking={TRACKING} />}
        navigateToSubCategory={(nextId, name) => {
          // A second press while the next level comes in changes nothing.
          if (nextId === id) return;
          // Pushes because the next level is the same screen: navigating to its name could reuse
          // the open page, and going back would then skip a level. An empty name falls back to the
          // general title.
          navigation.dispatch(
            StackActions.push('DKM_ASSORTMENT_SCREEN', {
              id: nextId,
              name: name || title,
              trackingName: getPageName('DKM_ASSORTMENT_SCREEN', name),
            }),
          );
        }}
        navigateToResults={({ id: categoryId, name }) =>
          navigation.navigate('DKM_ASSORTMENT_RESULTS_SCREEN', {
            id: categoryId,
            name: name || title,
            trackingName: getPageName('DKM_ASSORTMENT_RESULTS_SCREEN', name),
          })
        }
      />
    </Offline.State>
  );
}
