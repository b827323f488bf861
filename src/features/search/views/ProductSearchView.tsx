import { type ComponentType, Fragment, type ReactNode } from 'react';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { KeyboardAvoidingView } from '@/ui/keyboard/keyboardController';
import { UniversalSearchState } from '../state/productSearchSlice';
import { useProductSearchBelow } from '../state/useProductSearch';
import { OfflineSearchView } from './OfflineSearchView';
import { SearchHistoryView } from './SearchHistoryView';
import { SearchSuggestionsView } from './SearchSuggestionsView';
import type { ProductSearchType } from './searchTexts';

export type ProductSearchViewProps = {
  type: ProductSearchType;
  /** Offers what was typed for a list. */
  TermItem?: ComponentType<{ searchValue: string }>;
  results: ReactNode;
  /** Shown by some before anything is typed. */
  overview?: ReactNode;
};

/** Below the field of every product search: what fits how far the search has come. */
export function ProductSearchView({ type, TermItem, results, overview }: ProductSearchViewProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { isInternetReachable } = useInternetStatus();
  const { searchState, searchTerm } = useProductSearchBelow(type);

  if (isInternetReachable && searchState === UniversalSearchState.SearchResults) {
    // Another term begins with the first sorting again, also when it came too fast for suggestions between.
    return <Fragment key={searchTerm}>{results}</Fragment>;
  }
  if (isInternetReachable && searchState === UniversalSearchState.Overview) return overview;
  return (
    <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.filling}>
      {!isInternetReachable ? (
        <OfflineSearchView type={type} TermItem={TermItem} />
      ) : searchState === UniversalSearchState.SearchSuggestions ? (
        <SearchSuggestionsView type={type} TermItem={TermItem} />
      ) : (
        <SearchHistoryView type={type} />
      )}
    </KeyboardAvoidingView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  filling: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
