import { onlineManager, useQueryClient } from '@tanstack/react-query';
import type { SeamlessPayTransactionFragment } from '@/api/schema';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { traceRequestError } from '@/app/server/traceRequestError';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { PAYMENTS_SEAMLESS_PAY_KEYS } from '../../data/queryKeys';
import { rejectSeamlessPayTransactionDocument } from '../../operations';
import { hasArrived, untilItMoves } from '../hasArrived';
import { isAwaitingAnswer } from '../isAwaitingAnswer';

const mutationKey = PAYMENTS_SEAMLESS_PAY_KEYS.rejectSeamlessPayTransaction;

/** Refuses a request. That it has ended comes with the next answer about it. */
export function useSeamlessPayTransactionCancelByUser() {
  const client = useQueryClient();
  const { t } = useTranslation();
  const setUserError = useSetUserError();

  const tell = (transaction: SeamlessPayTransactionFragment, error?: Error) =>
    setUserError({
      error: error ?? {},
      skipTracing: !error,
      message: t('errors:Yeltocard.SeamlessPayTransaction.ToastErrorMessage.CancelByUser.Failed'),
      tracking: { topic: 'failed to cancel seamless pay transaction' },
      retryAction: () => cancelTransaction(transaction),
    });
  const { mutate } = useCreateMutation({
    document: rejectSeamlessPayTransactionDocument,
    mutationKey,
    // Without a connection it fails at once, and the customer can tell the cashier.
    networkMode: 'always',
    getVariables: ({ requestId, createdAt }: SeamlessPayTransactionFragment) => ({
      requestId,
      createdAt,
      appSignature: getTechnicalContext(),
    }),
    onMutate: () => ({ isSent: onlineManager.isOnline() }),
    async onSuccess({ rejectSeamlessPayTransactionV2: answer }, transaction) {
      if (answer?.result === false) tell(transaction);
      else await untilItMoves(client, transaction);
    },
    async onError(error, transaction, sending) {
      if (await hasArrived(client, transaction, { error, ...sending })) return;
      if (isAwaitingAnswer(transaction)) tell(transaction, error);
      else traceRequestError(error);
    },
  });
  const cancelTransaction = (transaction: SeamlessPayTransactionFragment) => {
    if (client.isMutating({ mutationKey }) === 0 && isAwaitingAnswer(transaction))
      mutate(transaction);
  };
  return { cancelTransaction };
}
