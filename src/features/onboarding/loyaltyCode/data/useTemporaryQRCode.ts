import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isBadRequestClientError } from '@/app/server/clientError';
import { getTemporaryQRCodeDocument } from '../../operations';
import { TEMPORARY_QR_CODE_AEM_KEYS } from './queryKeys';

/** The code that everybody may use who isn't signed in. A bad request means that none is offered. */
const error = new APIError({ withUserFeedback: true, shouldIgnoreError: isBadRequestClientError });

export function useTemporaryQRCode() {
  const { data, refetch } = useCreateQuery({
    document: getTemporaryQRCodeDocument,
    queryKey: TEMPORARY_QR_CODE_AEM_KEYS.temporaryQRCode,
    meta: { error },
  });
  return { temporaryQRCode: data?.temporaryQRCode, refetch };
}
