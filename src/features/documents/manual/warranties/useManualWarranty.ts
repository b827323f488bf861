/*
 * Reads one warranty by id, filling the wait with the copy from the cached list, and turns the
 * state of the query into the few flags a screen needs. An error goes through
 * `useLeaveGoneDocument` first, since a warranty that is gone is reported as loading and not as
 * failed.
 */
import { useQueryClient } from '@tanstack/react-query';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { getWarrantyDocument } from '../../operations';
import { MANUAL_WARRANTIES_KEYS } from '../manualDocumentKeys';
import { DOCUMENT_FEEDBACK, useLeaveGoneDocument } from '../useLeaveGoneDocument';
import { selectWarranties } from './useManualWarranties';

/** One warranty. Until the server has answered, what the list knows of it. */
export function useManualWarranty(id?: string, { isForForm = false } = {}) {
  const client = useQueryClient();
  const query = useCreateQuery({
    document: getWarrantyDocument,
    queryKey: MANUAL_WARRANTIES_KEYS.manualWarranty,
    variables: id ? { id } : { is: 'none' },
    meta: DOCUMENT_FEEDBACK,
    // The entry is wrapped as `{ warranty }` to match the answer of the query. Without a cached
    // list or a matching id this gives undefined, and the query simply has no data yet.
    placeholderData() {
      const pages = client.getQueryData(MANUAL_WARRANTIES_KEYS.manualWarranties);
      const warranty = pages && selectWarranties(pages).find((each) => each.id === id);
      return warranty && { warranty };
    },
  });
  const { data, error, isPlaceholderData, refetch } = query;
  const { isLoading, isError } = getAnswerState(query);
  const isGone = useLeaveGoneDocument(error, MANUAL_WARRANTIES_KEYS.manualWarranties, {
    isBeingEdited: isForForm && data !== undefined,
  });
  const warranty = data?.warranty ?? undefined;
  // After an error with only the list's copy at hand, a reading screen gets `isFailed` false and a
  // form gets true.
  return {
    warranty,
    isLoading: (isLoading && !data) || isGone,
    /** What the list knows is enough to read, not to begin a form with. */
    isFailed: isError && (isForForm || !data) && !isGone,
    isFromList: isPlaceholderData,
    refetch,
  };
}
