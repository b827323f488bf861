/*
 * Looks up the products of a landing page block and shows them in a swimlane under its title. All
 * ids are asked for, while the swimlane is told to show no more than MAX_PREVIEW_ITEMS.
 */
import { View } from 'react-native';
import { MAX_PREVIEW_ITEMS } from '@/features/search';
import { PektoProductsSwimlane } from '../lists/PektoProductsSwimlane';
import { BlockTitle } from './BlockTitle';
import { usePektoProductsByCommercialArticleNumber } from './usePektoProductsByCommercialArticleNumber';

export function PektoLandingPageProducts({
  title,
  productIds,
}: {
  title: string;
  productIds: string[];
}) {
  // The ids from the page serve as article numbers here.
  const { products, isLoading } = usePektoProductsByCommercialArticleNumber({
    commercialArticleNumbers: productIds,
  });
  return (
    <View>
      <BlockTitle title={title} />
      <PektoProductsSwimlane
        products={products}
        isLoading={isLoading}
        numberOfProductsToShow={MAX_PREVIEW_ITEMS}
        trackedProductList="assortment overview"
      />
    </View>
  );
}
