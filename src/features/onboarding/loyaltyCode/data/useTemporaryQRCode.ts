import { APIError } from '@/app/cache/APIError';
import { untilThere } from '@/app/cache/untilThere';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isBadRequestClientError } from '@/app/server/clientError';
import { getTemporaryQRCodeDocument } from '../../operations';
import { TEMPORARY_QR_CODE_AEM_KEYS } from './queryKeys';

/** The code that everybody may use who isn't signed in. A bad request means that none is offered. */
const error = new APIError({ withUserFeedback: true, shouldIgnoreError: isBadRequestClientError });

type Options = {
  /** Somebody stands at the till with nothing else: asks until there is one, and says nothing of it meanwhile. */
  isAwaited?: boolean;
};

export function useTemporaryQRCode({ isAwaited = false }: Options = {}) {
  const {
    data,
    error: failure,
    refetch,
  } = useCreateQuery({
    document: getTemporaryQRCodeDocument,
    queryKey: TEMPORARY_QR_CODE_AEM_KEYS.temporaryQRCode,
    refetchInterval: (query) =>
      isAwaited && !isBadRequestClientError(query.state.error) && untilThere(query),
    meta: { error: isAwaited ? undefined : error },
  });
  return {
    temporaryQRCode: data?.temporaryQRCode,
    /** It isn't there yet, but may still come. */
    isExpected: data === undefined && !isBadRequestClientError(failure),
    refetch,
  };
}
