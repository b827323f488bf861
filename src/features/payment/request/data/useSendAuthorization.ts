import { onlineManager, useMutation, useQueryClient } from '@tanstack/react-query';
import type { SeamlessPayTransactionFragment } from '@/api/schema';
import { useRequest } from '@/app/cache/useRequest';
import {
  getFirstErrorExtensions,
  isBadRequestClientError,
  isClientError,
} from '@/app/server/clientError';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { traceRequestError } from '@/app/server/traceRequestError';
import { useStore } from '@/app/store/useStore';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { PAYMENTS_SEAMLESS_PAY_KEYS } from '../../data/queryKeys';
import { useRevokeSeamlessPayActivation } from '../../data/useRevokeSeamlessPayActivation';
import { authorizeSeamlessPayTransactionDocument } from '../../operations';
import { hasMovedOn, isAwaitingAnswer } from '../isAwaitingAnswer';

type Authorization = { transaction: SeamlessPayTransactionFragment; signature: string };

const mutationKey = PAYMENTS_SEAMLESS_PAY_KEYS.authorizeSeamlessPayTransaction;

/** Sends the customer's signature. One that the back end doesn't know ends mobile payment on this device. */
export function useSendAuthorization() {
  const client = useQueryClient();
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  const startOptimisticProcessing = useStore((state) => state.startOptimisticProcessing);
  const { mutate: revoke } = useRevokeSeamlessPayActivation();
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
  const send = useRequest(authorizeSeamlessPayTransactionDocument);
  const { mutate } = useMutation({
    mutationKey,
    // Without a connection it fails. If it waited for one, it would pay what the customer has long paid in cash.
    networkMode: 'always',
    async mutationFn({ transaction, signature }: Authorization) {
      const { requestId, amount, currency, createdAt } = transaction;
      const appSignature = getTechnicalContext();
      try {
        const answer = await send({
          requestId,
          amount,
          currency,
          createdAt,
          signature,
          appSignature,
        });
        return answer.authorizeSeamlessPayTransactionV2?.result;
      } catch (error) {
        // Only the answer may be lost. Who is told that it failed would pay once more, in cash.
        const isInDoubt = !isClientError(error) && onlineManager.isOnline();
        if (isInDoubt && (await hasMovedOn(transaction))) return true;
        throw error;
      }
    },
    onSuccess(result, authorization) {
      if (!isAwaitingAnswer(authorization.transaction)) return;
      if (result === false) tell(authorization);
      else startOptimisticProcessing();
    },
    onError(error, authorization) {
      if (isSignatureRefused(error)) return revoke('invalid configuration');
      // Meanwhile the request has ended or been paid, and the customer sees that.
      if (!isAwaitingAnswer(authorization.transaction)) return traceRequestError(error);
      tell(authorization, error);
    },
  });
  const isSending = () => client.isMutating({ mutationKey }) > 0;
  const sendAuthorization = (authorization: Authorization) => {
    if (!isSending() && isAwaitingAnswer(authorization.transaction)) mutate(authorization);
  };
  return { sendAuthorization, isSending };
}

const isSignatureRefused = (error: unknown) =>
  isBadRequestClientError(error) &&
  getFirstErrorExtensions(error)?.type === '/problem/bad-request/signature-invalid';
