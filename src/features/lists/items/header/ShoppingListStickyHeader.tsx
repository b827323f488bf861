import type { UniversalSearchResultsHeaderProps } from '@/ui/search/UniversalSearchResultsHeader';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { ListCountHeader } from './ListCountHeader';
import {
  type ConversionHeaderProps,
  ShoppingListConversionHeader,
} from './ShoppingListConversionHeader';

type SortButton = NonNullable<UniversalSearchResultsHeaderProps['buttonProps']>;

type ShoppingListStickyHeaderProps = ConversionHeaderProps & {
  /** Of what is still to buy. */
  uncheckedCount: number;
  selectedSort: Pick<SortButton, 'title' | 'accessibilityLabel' | 'accessibilityHint'>;
  onPressSortingOption: () => void;
};

/** Lies over the top of a store's list; the count and the order stay when the rest scrolls away. */
export function ShoppingListStickyHeader({
  uncheckedCount,
  selectedSort: { title, accessibilityLabel, accessibilityHint },
  onPressSortingOption,
  ...props
}: ShoppingListStickyHeaderProps) {
  const hasItems = uncheckedCount > 0;
  return (
    <StickyHeader stickyHeaderIndex={1}>
      <ShoppingListConversionHeader {...props} listContainsItems={hasItems} />
      {hasItems && (
        <ListCountHeader
          count={uncheckedCount}
          buttonProps={{
            title,
            accessibilityLabel,
            accessibilityHint,
            onPress: onPressSortingOption,
          }}
        />
      )}
    </StickyHeader>
  );
}
