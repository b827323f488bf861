import type { SeamlessPayTransactionFragment } from '@/api/schema';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { traceRequestError } from '@/app/server/traceRequestError';
import { timeoutSeamlessPayTransactionDocument } from '../../operations';

/** Tells the back end that the customer hasn't answered in time. */
export const useSeamlessPayTimeoutTransaction = () =>
  useCreateMutation({
    document: timeoutSeamlessPayTransactionDocument,
    getVariables: ({ requestId, createdAt }: SeamlessPayTransactionFragment) => ({
      requestId,
      createdAt,
      appSignature: getTechnicalContext(),
    }),
    onError: (error) => traceRequestError(error),
  });
