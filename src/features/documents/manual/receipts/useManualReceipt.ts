/*
 * Reads one receipt by id and, until its own answer arrives, fills in the row that the cached list
 * pages already hold. The query's error then runs through useLeaveGoneDocument, so a receipt that
 * the server reports as not found counts as loading while its screen closes, and not as failed.
 */
import { useQueryClient } from '@tanstack/react-query';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getReceiptDocument } from '../../operations';
import { MANUAL_RECEIPTS_KEYS } from '../manualDocumentKeys';
import { DOCUMENT_FEEDBACK, useLeaveGoneDocument } from '../useLeaveGoneDocument';
import { selectReceipts } from './useManualReceipts';

/** One receipt. Until the server has answered, what the list knows of it. */
export function useManualReceipt(id?: string, { isForForm = false } = {}) {
  const client = useQueryClient();
  const query = useCreateQuery({
    document: getReceiptDocument,
    queryKey: MANUAL_RECEIPTS_KEYS.manualReceipt,
    variables: id ? { id } : { is: 'none' },
    meta: DOCUMENT_FEEDBACK,
    placeholderData() {
      const pages = client.getQueryData(MANUAL_RECEIPTS_KEYS.manualReceipts);
      // Without cached pages, or without this id in them, the result is undefined and the query
      // begins with no data at all.
      const receipt = pages && selectReceipts(pages).find((each) => each.id === id);
      return receipt && { receipt };
    },
  });
  const { data, error, isPlaceholderData, refetch } = query;
  const { isLoading, isError } = getAnswerState(query);
  const isGone = useLeaveGoneDocument(error, MANUAL_RECEIPTS_KEYS.manualReceipts, {
    isBeingEdited: isForForm && data !== undefined,
  });
  const receipt = data?.receipt ?? undefined;
  return {
    receipt,
    isLoading: (isLoading && !data) || isGone,
    /** What the list knows is enough to read, not to begin a form with. */
    isFailed: isError && (isForForm || !data) && !isGone,
    isFromList: isPlaceholderData,
    refetch,
  };
}
