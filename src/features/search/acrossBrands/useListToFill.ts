import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParameters } from '@/navigation/routeParameters';

type SearchRoute = RouteProp<RouteParameters, 'TRANSVERSAL_PRODUCT_SEARCH_SCREEN'>;

/** The list from which the search was opened: whatever is added goes there. */
export const useListToFill = () => useRoute<SearchRoute>().params?.transversalListId || undefined;
