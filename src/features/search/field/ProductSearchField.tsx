import { useEffect, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { SearchBarHeader, type SearchBarHeaderProps } from '@/ui/search/SearchBarHeader';
import { UniversalSearchState } from '../state/productSearchSlice';
import { useProductSearch } from '../state/useProductSearch';
import { type ProductSearchType, SEARCH_TEXTS } from '../views/searchTexts';
import { useStartSearch } from './useStartSearch';

type ProductSearchFieldProps = Pick<SearchBarHeaderProps, 'navigationButtons'> & {
  type: ProductSearchType;
  placeholder: string;
  /** Where the screen opens on the history, the customer can type at once. */
  opensKeyboard?: boolean;
  onScan: () => void;
};

/** The field in the header of a product search. It follows the letters, so that the header needn't. */
export function ProductSearchField({
  type,
  placeholder,
  opensKeyboard = true,
  onScan,
  navigationButtons,
}: ProductSearchFieldProps) {
  const { t } = useTranslation();
  const { searchTerm, searchState, setSearchTerm, resetSearch } = useProductSearch(type);
  const { searchTyped } = useStartSearch(type);
  const [opensOnHistory] = useState(searchState === UniversalSearchState.SearchHistory);
  const field = useRef<TextInputInstance>(null);
  const shownBefore = useRef(searchState);
  useEffect(() => {
    // Whoever leaves the results for the history wants to type something else.
    const isNewSearch =
      shownBefore.current === UniversalSearchState.SearchResults &&
      searchState === UniversalSearchState.SearchHistory;
    if (isNewSearch) field.current?.focus();
    shownBefore.current = searchState;
  }, [searchState]);
  return (
    <SearchBarHeader
      fieldRef={field}
      value={searchTerm}
      placeholder={placeholder}
      accessibilityLabel={placeholder}
      autoCorrect={false}
      // oxlint-disable-next-line jsx-a11y/no-autofocus -- who opens a search wants to type
      autoFocus={opensKeyboard && opensOnHistory}
      onChangeText={setSearchTerm}
      onClear={() => resetSearch()}
      onSubmitEditing={searchTyped}
      enableBarcodeScan
      handleBarcodeScan={onScan}
      scanButtonAccessibilityLabel={t(SEARCH_TEXTS[type].scan)}
      scanButtonAccessibilityHint={t(SEARCH_TEXTS[type].scanHint)}
      navigationButtons={navigationButtons}
    />
  );
}
