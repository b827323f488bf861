import { onlineManager, useQueryClient } from '@tanstack/react-query';
import type { SeamlessPayTransactionFragment } from '@/api/schema';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { useRequest } from '@/app/cache/useRequest';
import { getFirstErrorExtensions, isBadRequestClientError } from '@/app/server/clientError';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { traceRequestError } from '@/app/server/traceRequestError';
import { useStore } from '@/app/store/useStore';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { useSeamlessPayActivatedDeviceFoundAlert } from '../../activation/useSeamlessPayActivatedDeviceFoundAlert';
import { PAYMENTS_KEYS, PAYMENTS_SEAMLESS_PAY_KEYS } from '../../data/queryKeys';
import { useRevokeSeamlessPayActivation } from '../../data/useRevokeSeamlessPayActivation';
import {
  authorizeSeamlessPayTransactionDocument,
  getPaymentStatusDocument,
} from '../../operations';
import { endDeadline, isTooLate } from '../answerDeadline';
import { hasArrived } from '../hasArrived';
import { isAwaitingAnswer } from '../isAwaitingAnswer';

type Authorization = { transaction: SeamlessPayTransactionFragment; signature: string };

const mutationKey = PAYMENTS_SEAMLESS_PAY_KEYS.authorizeSeamlessPayTransaction;

/** Sends the customer's signature. One that the back end doesn't know ends mobile payment on this device. */
export function useSendAuthorization() {
  const client = useQueryClient();
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  const startOptimisticProcessing = useStore((state) => state.startOptimisticProcessing);
  const { mutate: revoke } = useRevokeSeamlessPayActivation();
  const { showActivatedDeviceFoundAlert } = useSeamlessPayActivatedDeviceFoundAlert();
  const readStatus = useRequest(getPaymentStatusDocument);
  const endPayingHere = async () => {
    const status = await readStatus({}).catch(() => undefined);
    if (!status?.paymentStatus?.seamlessPay.canPayWithOtherDeviceOnly)
      return revoke('invalid configuration');
    // Nothing is wrong: the customer pays with that one since.
    void client.invalidateQueries({ queryKey: PAYMENTS_KEYS.paymentStatus });
    showActivatedDeviceFoundAlert();
  };
  const tell = (authorization: Authorization, error?: Error) =>
    setUserError({
      error: error ?? {},
      skipTracing: !error,
      message: t(
        'errors:Yeltocard.SeamlessPayTransaction.ToastErrorMessage.AuthorizeByUser.Failed',
      ),
      tracking: { topic: 'failed to authorize seamless pay transaction' },
      retryAction: () => sendAuthorization(authorization),
    });
  const { mutate } = useCreateMutation({
    document: authorizeSeamlessPayTransactionDocument,
    mutationKey,
    // Without a connection it fails. If it waited for one, it would pay what the customer has long paid in cash.
    networkMode: 'always',
    getVariables: ({ transaction, signature }: Authorization) => ({
      requestId: transaction.requestId,
      amount: transaction.amount,
      currency: transaction.currency,
      createdAt: transaction.createdAt,
      signature,
      appSignature: getTechnicalContext(),
    }),
    onMutate: () => ({ isSent: onlineManager.isOnline() }),
    onSuccess({ authorizeSeamlessPayTransactionV2: answer }, authorization) {
      if (!isAwaitingAnswer(authorization.transaction)) return;
      if (answer?.result === false) return tell(authorization);
      endDeadline();
      startOptimisticProcessing();
    },
    async onError(error, authorization, sending) {
      if (isSignatureRefused(error)) return endPayingHere();
      // Who reads that it failed pays once more, in cash.
      if (await hasArrived(client, authorization.transaction, { error, ...sending })) return;
      // Meanwhile the request has ended or been paid, and the customer sees that.
      if (!isAwaitingAnswer(authorization.transaction)) return traceRequestError(error);
      tell(authorization, error);
    },
  });
  const isSending = () => client.isMutating({ mutationKey }) > 0;
  const sendAuthorization = (authorization: Authorization) => {
    const { transaction } = authorization;
    if (isSending() || isTooLate(transaction.requestId)) return;
    if (isAwaitingAnswer(transaction)) mutate(authorization);
  };
  return { sendAuthorization, isSending };
}

const isSignatureRefused = (error: unknown) =>
  isBadRequestClientError(error) &&
  getFirstErrorExtensions(error)?.type === '/problem/bad-request/signature-invalid';
