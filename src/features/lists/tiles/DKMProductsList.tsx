/*
 * Supplies StoreBrandProductsList with the id of the Dkm list, the row component and a press
 * handler that opens the product's detail screen.
 */
import { useNavigation } from '@react-navigation/native';
import { DkmTransversalYeltoBasicProduct } from '@/features/products';
import { getPageName } from '@/navigation/pageName';
import { useDkmListId } from '../data/shoppingLists';
import { DKMProductsListItem } from './DKMProductsListItem';
import { StoreBrandProductsList, type StoreBrandProductsListProps } from './StoreBrandProductsList';

/** Products of the main brand. */
export function DKMProductsList(props: StoreBrandProductsListProps) {
  const navigation = useNavigation();
  const { data: listId } = useDkmListId();
  // The order counts: a caller's onItemPressed replaces the default above the spread, while listId
  // and Item below it are fixed.
  return (
    <StoreBrandProductsList
      onItemPressed={(product) =>
        navigation.navigate('DKM_PRODUCT_DETAIL_SCREEN', {
          product: DkmTransversalYeltoBasicProduct.fromProductItem(product),
          trackingName: getPageName('DKM_PRODUCT_DETAIL_SCREEN', product.name),
        })
      }
      {...props}
      listId={listId}
      Item={DKMProductsListItem}
    />
  );
}
