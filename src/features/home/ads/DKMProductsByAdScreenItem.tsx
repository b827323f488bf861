import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { DKMProductsListItem, type ListableProduct } from '@/features/lists';
import { DkmTransversalYeltoBasicProduct, trackDKMProductClickEvent } from '@/features/products';
import { getPageName } from '@/navigation/pageName';

type Props = {
  item: ListableProduct;
  index: number;
  listId: string;
  onFindAlternatives: (item: ListableProduct) => void;
};

const TRACKING = { list: 'promotions' };

export const DKMProductsByAdScreenItem = memo(function DKMProductsByAdScreenItem({
  item,
  index,
  listId,
  onFindAlternatives,
}: Props) {
  const navigation = useNavigation();
  const isMissing = item.isAvailable === false;
  const open = () => {
    trackDKMProductClickEvent({ ...TRACKING, product: item, position: index + 1 });
    navigation.navigate('DKM_PRODUCT_DETAIL_SCREEN', {
      product: DkmTransversalYeltoBasicProduct.fromProductItem(item),
      trackingName: getPageName('DKM_PRODUCT_DETAIL_SCREEN', item.name),
    });
  };
  return (
    <DKMProductsListItem
      product={item}
      index={index}
      listId={listId}
      tracking={TRACKING}
      isAvailableProduct={item.isAvailable}
      onPressFindAlternatives={isMissing ? () => onFindAlternatives(item) : undefined}
      onItemPress={open}
    />
  );
});
