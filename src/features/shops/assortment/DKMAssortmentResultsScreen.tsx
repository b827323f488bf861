/*
 * Shows the products of one category in the result list of the search feature. The chosen sort
 * comes from the shared results hook and goes with the category's id into the paged query, so a
 * new sort asks the server again. The same hook supplies the row renderer and the button's props,
 * while the screen adds its own text for an empty category.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { SearchResults, useDKMProductResults } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { EmptyState } from '@/ui/states/EmptyState';
import { Offline } from '@/ui/states/Offline';
import { useDKMInfiniteProductsByCategory } from './productsByCategory';

/**
 * Outside the component, so that the hook gets the same object at each render.
 */
const TRACKING = { list: 'assortment overview' };

/** What the main brand sells in one category. */
export function DKMAssortmentResultsScreen() {
  const { t } = useTranslation();
  const { id, name } =
    useRoute<RouteProp<RouteParameters, 'DKM_ASSORTMENT_RESULTS_SCREEN'>>().params;
  useNavTitle(name ?? '');
  const { sortOption, sortOrder, renderProduct, buttonProps } = useDKMProductResults(TRACKING);
  const search = useDKMInfiniteProductsByCategory({ categoryId: id, sortOption, sortOrder });
  return (
    <Offline.State>
      <SearchResults
        search={search}
        renderProduct={renderProduct}
        buttonProps={buttonProps}
        empty={
          <EmptyState
            icon="FunctionalSearchQuestion"
            title={t('dkm:Stores.Assortment.EmptyState.HeroMessage')}
            body={t('dkm:Stores.Assortment.EmptyState.BodyCopy')}
          />
        }
      />
    </Offline.State>
  );
}
