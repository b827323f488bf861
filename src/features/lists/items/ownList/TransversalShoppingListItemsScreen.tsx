/*
 * Takes the list's id from the route, loads the list and passes it to the view. ListScreenStates
 * gets the whole query, while the view is made only once there is a list, so it never has to deal
 * with a missing one.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParameters } from '@/navigation/routeParameters';
import { StickyHeaderProvider } from '@/ui/headers/StickyHeaderProvider';
import { useShoppingList } from '../../data/shoppingList';
import { ListScreenStates } from '../../screenStates/ListScreenStates';
import { TransversalShoppingListItemsView } from './TransversalShoppingListItemsView';

/** One of the customer's own lists, for whatever shop. */
export function TransversalShoppingListItemsScreen() {
  const { params } =
    useRoute<RouteProp<RouteParameters, 'TRANSVERSAL_SHOPPING_LIST_ITEMS_SCREEN'>>();
  // The route can come without params; the id is then undefined for both the query and the states.
  const listId = params?.listId;
  const query = useShoppingList({ listId });
  const { shoppingList, refetch } = query;
  return (
    <ListScreenStates listId={listId} query={query}>
      {shoppingList && (
        <StickyHeaderProvider>
          <TransversalShoppingListItemsView list={shoppingList} refetchList={refetch} />
        </StickyHeaderProvider>
      )}
    </ListScreenStates>
  );
}
