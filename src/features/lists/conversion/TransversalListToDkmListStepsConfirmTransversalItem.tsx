import { memo } from 'react';
import { noop } from '@/app/helpers/functions';
import { ShopsSwapButton } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { SwipeListItem } from '@/ui/swipe/SwipeListItem';
import { TransversalListItem } from '../components/TransversalListItem';
import type { ShoppingListItem } from '../domain/listTypes';
import { mapShoppingListItemToTransversalProduct } from '../domain/transversalProduct';
import type { ConversionRowActions } from './ConvertedItems';

type Props = { item: ShoppingListItem; actions: ConversionRowActions };

/** Something that the store doesn't have, or that are only words to it: a product can take its place. */
export const TransversalListToDkmListStepsConfirmTransversalItem = memo(
  function TransversalListToDkmListStepsConfirmTransversalItem({ item, actions }: Props) {
    const { t } = useTranslation();
    const findAlternatives = () => actions.findAlternatives(item);
    return (
      <SwipeListItem item={item.id} onSwipeRight={() => actions.remove(item)}>
        <TransversalListItem
          product={mapShoppingListItemToTransversalProduct(item)}
          transversalListItem={item}
          onPressListItem={findAlternatives}
          onPressActionInfoButton={noop}
          disabledActionInfoButton
          titleActionButton={
            <ShopsSwapButton
              label={t('GlobalComponents.Label.TextToProduct')}
              onPress={findAlternatives}
            />
          }
        />
      </SwipeListItem>
    );
  },
);
