/*
 * Fills the general history view with the texts of one search type, and starts a search of that
 * type again when an entry is pressed.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useStartSearch } from '../field/useStartSearch';
import { PRODUCT_SEARCH_HISTORY_KEY } from '../history/searchHistory';
import { UniversalSearchHistoryView } from '../history/UniversalSearchHistoryView';
import { type ProductSearchType, SEARCH_TEXTS } from './searchTexts';

export function SearchHistoryView({ type }: { type: ProductSearchType }) {
  const { t } = useTranslation();
  const { searchAgain } = useStartSearch(type);
  const texts = SEARCH_TEXTS[type];
  // The storage key does not depend on the type, so every product search shows the same history
  // here.
  return (
    <UniversalSearchHistoryView
      historyStorageKey={PRODUCT_SEARCH_HISTORY_KEY}
      title={t(texts.recent)}
      buttonTitle={t(texts.clear)}
      emptyStateTitle={t(texts.noRecentTitle)}
      emptyStateBody={t(texts.noRecentBody)}
      onItemPressed={searchAgain}
    />
  );
}
