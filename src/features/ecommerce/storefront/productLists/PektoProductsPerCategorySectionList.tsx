/*
 * Turns a flat list of products into a section list with a header per category. groupByCategory
 * makes the sections, and one PektoProductTilesProvider spans all of them, so the tiles of every
 * section share it.
 */
import { memo, type ReactElement, useMemo } from 'react';
import type { YeltoBasicProduct } from '@/features/products';
import { KeyboardAwareSectionList } from '@/ui/keyboard/KeyboardAwareSectionList';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { PektoProductsListItem } from '../tiles/PektoProductsListItem';
import { PektoProductTilesProvider } from '../tiles/PektoProductTilesProvider';
import { groupByCategory } from './groupByCategory';

type Props = {
  products: readonly YeltoBasicProduct[];
  /** How analytics calls the list. */
  trackedProductList: string;
  ListHeaderComponent?: ReactElement;
};

/** Products under the names of their categories. */
export const PektoProductsPerCategorySectionList = memo(
  function PektoProductsPerCategorySectionList({
    products,
    trackedProductList,
    ListHeaderComponent,
  }: Props) {
    // Grouping is redone when the array itself changes, so callers should hand over the same array
    // while its content is the same. The index that a tile gets as its position counts within its
    // section: it starts at 0 again under each header.
    const sections = useMemo(() => groupByCategory(products), [products]);
    return (
      <PektoProductTilesProvider>
        <KeyboardAwareSectionList
          sections={sections}
          keyExtractor={({ id }) => id}
          renderSectionHeader={({ section }) => <SectionHeader title={section.categoryName} />}
          renderItem={({ item, index }) => (
            <PektoProductsListItem
              product={item}
              position={index}
              trackedProductList={trackedProductList}
              hidePreviouslyBought
            />
          )}
          ListHeaderComponent={ListHeaderComponent}
          maxToRenderPerBatch={5}
          windowSize={5}
        />
      </PektoProductTilesProvider>
    );
  },
);
