import { useQueryClient } from '@tanstack/react-query';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getReceiptDocument } from '../../operations';
import { MANUAL_RECEIPTS_KEYS } from '../manualDocumentKeys';
import { DOCUMENT_FEEDBACK, useLeaveGoneDocument } from '../useLeaveGoneDocument';
import { selectReceipts } from './useManualReceipts';

/** One receipt. Until the server has answered, what the list knows of it. */
export function useManualReceipt(id = '', { isForForm = false } = {}) {
  const client = useQueryClient();
  const { data, error, isLoading, isLoadingError, isPlaceholderData, refetch } = useCreateQuery({
    document: getReceiptDocument,
    queryKey: MANUAL_RECEIPTS_KEYS.manualReceipt,
    variables: { id },
    enabled: id !== '',
    meta: DOCUMENT_FEEDBACK,
    placeholderData() {
      const pages = client.getQueryData(MANUAL_RECEIPTS_KEYS.manualReceipts);
      const receipt = pages && selectReceipts(pages).find((each) => each.id === id);
      return receipt && { receipt };
    },
  });
  const isGone = useLeaveGoneDocument(error, MANUAL_RECEIPTS_KEYS.manualReceipts, {
    isBeingEdited: isForForm && data !== undefined,
  });
  const receipt = data?.receipt ?? undefined;
  return {
    receipt,
    isLoading: isLoading || isGone,
    isFailed: isLoadingError && !isGone,
    isFromList: isPlaceholderData,
    refetch,
  };
}
