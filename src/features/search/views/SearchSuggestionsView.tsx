/*
 * Connects the state of one search to the list of suggestions. The term is read once, and that
 * same term is looked up, marked in the rows and offered by TermItem above them. A pressed
 * suggestion goes to searchSuggested, which belongs to the same search type.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { useStartSearch } from '../field/useStartSearch';
import { SearchTypes } from '../state/productSearchSlice';
import { useProductSearchBelow } from '../state/useProductSearch';
import { SearchSuggestionsList } from '../suggestions/SearchSuggestionsList';
import { useProductSearchSuggestions } from '../suggestions/useProductSearchSuggestions';
import type { ProductSearchViewProps } from './ProductSearchView';
import { SEARCH_TEXTS } from './searchTexts';

export function SearchSuggestionsView({
  type,
  TermItem,
}: Pick<ProductSearchViewProps, 'type' | 'TermItem'>) {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const { searchTerm } = useProductSearchBelow(type);
  const { searchSuggested } = useStartSearch(type);
  // The type picks the source here, so a type added later gets the main brand's suggestions unless
  // this comparison learns about it.
  const { suggestions, isSearching, isError } = useProductSearchSuggestions({
    searchTerm,
    isWebShop: type === SearchTypes.PektoProductSearch,
  });
  const texts = SEARCH_TEXTS[type];
  return (
    <SearchSuggestionsList
      searchSuggestions={suggestions}
      searchTerm={searchTerm}
      // Without an answer nobody knows whether there are matches.
      isSearching={isSearching || isError}
      emptyState={{
        title: t(texts.noMatchesTitle),
        body: t(texts.noMatchesBody),
        icon: 'FunctionalSearch',
        iconColor: colors.colorNeutral600,
      }}
      onItemPressed={searchSuggested}
      listHeaderComponent={TermItem && <TermItem searchValue={searchTerm} />}
    />
  );
}
