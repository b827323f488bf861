/*
 * Brings together the poll, the store and the bottom sheets. The poll writes its answers to the
 * store, the store's status decides what is to be shown, and an effect shows it as soon as no
 * other sheet is open. Showing marks the state as displayed, so it isn't due again until the store
 * holds one that hasn't been displayed. A pending request becomes a question, processing becomes a
 * progress sheet, and any other status a result, which stays in the store until its alert calls
 * back.
 */
import { useEffect, useEffectEvent } from 'react';
import { useStore } from '@/app/store/useStore';
import { useTranslation } from '@/i18n/useTranslation';
import { UsabillaCampaignEventType } from '@/identity/feedback/campaignEvents';
import { sendCampaignEvent } from '@/identity/feedback/sendCampaignEvent';
import { usePlatformId } from '@/identity/session/authAccessors';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useBottomSheetState } from '@/ui/sheets/useBottomSheetState';
import { transitionOfPoll } from '../domain/paymentRequestFlow';
import { trackPaymentRequestCheckout, trackPaymentRequestOrder } from './paymentRequestEvents';
import { getTextToSign } from './textToSign';
import { TransactionInProgressSheet } from './TransactionInProgressSheet';
import { useResumePaymentRequest } from './useResumePaymentRequest';
import { useSeamlessPayPollingTransaction } from './useSeamlessPayPollingTransaction';
import { useSeamlessPayTransactionAuthorizationTimeout } from './useSeamlessPayTransactionAuthorizationTimeout';
import { useSeamlessPayTransactionPending } from './useSeamlessPayTransactionPending';
import { useSeamlessPayTransactionStatusAlerts } from './useSeamlessPayTransactionStatusAlerts';

/** Shows what tills ask of this phone and what becomes of it, each state once. Lives as long as the screen's focus. */
export function useSeamlessPayPaymentRequest(enabled: boolean) {
  const { t } = useTranslation();
  const platformId = usePlatformId();
  const { isOpen } = useBottomSheetState();
  const { closeBottomSheet, showBottomSheet } = useBottomSheetActions();
  const { showPendingBottomSheet } = useSeamlessPayTransactionPending();
  const { showResultAlert } = useSeamlessPayTransactionStatusAlerts();
  // Without a request, displayed is undefined and not false, so isNew is false and nothing is due.
  const { place, isNew, markCurrentStateAsDisplayed, markTransactionAsHandled } = useStore(
    (app) => ({
      place: app.currentTransaction?.status,
      isNew: app.currentTransaction?.displayed === false,
      markCurrentStateAsDisplayed: app.markCurrentStateAsDisplayed,
      markTransactionAsHandled: app.markTransactionAsHandled,
    }),
  );
  const {
    isError,
    seamlessPayTransaction: transaction,
    isPollingUnresponsive,
  } = useSeamlessPayPollingTransaction({
    enabled,
    errorMessage: t(
      'errors:Yeltocard.SeamlessPayTransaction.ToastErrorMessage.FetchActiveTransaction.Failed',
    ),
  });
  // While the poll has no request for this phone this gets undefined, and no deadline is watched.
  useSeamlessPayTransactionAuthorizationTimeout(transaction);

  useResumePaymentRequest({ hasPollingFailed: isError });

  const show = useEffectEvent(() => {
    if (!transaction || !platformId) return;
    // The same answer may just have moved it on.
    const current = useStore.getState().currentTransaction?.status;
    // Turns isNew false, and isDue with it. Otherwise the effect would run show() again as soon as
    // the sheet below had closed.
    markCurrentStateAsDisplayed();
    if (current === 'PENDING_USER_AUTHORIZATION') {
      trackPaymentRequestCheckout(transaction);
      // The text comes from the same transaction object that the sheet gets, so amount and request
      // id can't differ between the two.
      showPendingBottomSheet(transaction, getTextToSign(transaction, platformId));
    } else if (current === 'PROCESSING_BY_HARVEL') {
      // Neither dragging, a tap beside the sheet nor the back button is to close it; returning
      // true claims the press.
      showBottomSheet({
        component: <TransactionInProgressSheet />,
        props: { draggable: false, closeOnOverlayTap: false, onBackButtonPress: () => true },
      });
    } else {
      // The store only tells that there is a result; which one it is comes from the poll's own
      // status.
      const { status } = transaction;
      const isPaid = status === 'approved';
      if (isPaid) trackPaymentRequestOrder(transaction);
      // The order is tracked at once, but the request is given up, and the campaign event sent,
      // only when the alert calls back.
      showResultAlert(status, () => {
        markTransactionAsHandled();
        if (isPaid) sendCampaignEvent(UsabillaCampaignEventType.SeamlessPayTransactionSuccessful);
      });
    }
  });
  // Confirmed already, just before the customer left this screen: soon there is a result.
  const isAnswered =
    place === 'PENDING_USER_AUTHORIZATION' &&
    transitionOfPoll(transaction?.status, transaction?.requestId) !== 'NETWORK_STATUS_PENDING';
  // The platform id is part of the text to sign, so nothing is shown before it is known.
  const isDue = enabled && transaction !== undefined && platformId !== null && isNew && !isAnswered;
  // show is an effect event: it sees the latest transaction, yet fresh poll data for the same
  // state doesn't run this again.
  useEffect(() => {
    if (!isDue) return;
    // Once the sheet has closed, this runs again.
    if (isOpen) closeBottomSheet();
    else show();
  }, [isDue, isOpen, closeBottomSheet]);

  return { isPollingUnresponsive };
}
