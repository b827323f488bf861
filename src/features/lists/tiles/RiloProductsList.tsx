/*
 * Supplies StoreBrandProductsList with the id of the Rilo list, its row component and a default
 * press handler that opens the detail screen.
 */
import { useNavigation } from '@react-navigation/native';
import { RiloTransversalYeltoBasicProduct } from '@/features/products';
import { getPageName } from '@/navigation/pageName';
import { useRiloListId } from '../data/shoppingLists';
import { RiloProductsListItem } from './RiloProductsListItem';
import { StoreBrandProductsList, type StoreBrandProductsListProps } from './StoreBrandProductsList';

/** Products of the second brand. */
export function RiloProductsList(props: StoreBrandProductsListProps) {
  const navigation = useNavigation();
  const { data: listId } = useRiloListId();
  // As in the Dkm list, callers may replace onItemPressed but not listId or Item. The tracking
  // name is built from the description here, not the name.
  return (
    <StoreBrandProductsList
      onItemPressed={(product) =>
        navigation.navigate('RILO_PRODUCT_DETAIL_SCREEN', {
          product: RiloTransversalYeltoBasicProduct.fromProductSearchItem(product),
          trackingName: getPageName('RILO_PRODUCT_DETAIL_SCREEN', product.description),
        })
      }
      {...props}
      listId={listId}
      Item={RiloProductsListItem}
    />
  );
}
