/*
 * Shows the search history while the term is empty, and otherwise the term's own row, if the
 * caller gives one, above the offline message.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { Offline } from '@/ui/states/Offline';
import { useProductSearchBelow } from '../state/useProductSearch';
import type { ProductSearchViewProps } from './ProductSearchView';
import { SearchHistoryView } from './SearchHistoryView';
import { SEARCH_TEXTS } from './searchTexts';

/** Without a connection nothing is found, but what was typed can go on a list. */
export function OfflineSearchView({
  type,
  TermItem,
}: Pick<ProductSearchViewProps, 'type' | 'TermItem'>) {
  const { t } = useTranslation();
  const { searchTerm } = useProductSearchBelow(type);
  // This comes first because the row below would have no words to offer for an empty term.
  if (!searchTerm) return <SearchHistoryView type={type} />;
  const { offlineTitle, offlineBody } = SEARCH_TEXTS[type];
  return (
    <>
      {TermItem && <TermItem searchValue={searchTerm} />}
      <Offline.State title={t(offlineTitle)} body={t(offlineBody)} />
    </>
  );
}
