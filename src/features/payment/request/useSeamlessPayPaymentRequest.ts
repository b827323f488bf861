import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { isSameDay } from '@/app/dates/calendarDays';
import { isExpired } from '@/app/dates/moments';
import { TIME_ONE_HOUR } from '@/app/configuration/appConstants';
import { useAppLifecycle } from '@/app/device/appLifecycle';
import { useStore } from '@/app/store/useStore';
import { useTranslation } from '@/i18n/useTranslation';
import { UsabillaCampaignEventType } from '@/identity/feedback/campaignEvents';
import { sendCampaignEvent } from '@/identity/feedback/sendCampaignEvent';
import { usePlatformId } from '@/identity/session/authAccessors';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useBottomSheetState } from '@/ui/sheets/useBottomSheetState';
import { fitsPlace, transitionOfPoll } from '../domain/paymentRequestFlow';
import { isTooLate } from './answerDeadline';
import { trackPaymentRequestCheckout, trackPaymentRequestOrder } from './paymentRequestEvents';
import { refreshAfterPayment } from './refreshAfterPayment';
import { getTextToSign } from './textToSign';
import { useResumePaymentRequest } from './useResumePaymentRequest';
import { useSeamlessPayPollingTransaction } from './useSeamlessPayPollingTransaction';
import { useSeamlessPayTransactionAuthorizationTimeout } from './useSeamlessPayTransactionAuthorizationTimeout';
import { useSeamlessPayTransactionPending } from './useSeamlessPayTransactionPending';
import { useSeamlessPayTransactionStatusAlerts } from './useSeamlessPayTransactionStatusAlerts';
import { useTransactionProgress } from './useTransactionProgress';

/** Shows what tills ask of this phone and what becomes of it, each state once. Lives as long as the screen's focus. */
export function useSeamlessPayPaymentRequest(enabled: boolean) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const platformId = usePlatformId();
  const { isOpen } = useBottomSheetState();
  const { closeBottomSheet } = useBottomSheetActions();
  const { showPendingBottomSheet } = useSeamlessPayTransactionPending();
  const { showResultAlert } = useSeamlessPayTransactionStatusAlerts();
  const { place, isNew, markCurrentStateAsDisplayed, markTransactionAsHandled, clearErrors } =
    useStore((app) => ({
      place: app.currentTransaction?.status,
      isNew: app.currentTransaction?.displayed === false,
      markCurrentStateAsDisplayed: app.markCurrentStateAsDisplayed,
      markTransactionAsHandled: app.markTransactionAsHandled,
      clearErrors: app.clearErrors,
    }));
  const {
    isCutOff,
    seamlessPayTransaction: transaction,
    isPollingUnresponsive,
  } = useSeamlessPayPollingTransaction({
    enabled,
    errorMessage: t(
      'errors:Yeltocard.SeamlessPayTransaction.ToastErrorMessage.FetchActiveTransaction.Failed',
    ),
  });
  const { isConfirming, showProgress } = useTransactionProgress({ isCutOff });
  const { isMissing, noteShown } = useResumePaymentRequest({ isCutOff });
  // Who has confirmed in time isn't too late because the network is slow.
  useSeamlessPayTransactionAuthorizationTimeout(isConfirming ? undefined : transaction);

  const show = useEffectEvent(() => {
    if (!transaction || !platformId) return;
    // The same answer may just have moved it on.
    const { status: current, displayed: isCounted } = useStore.getState().currentTransaction ?? {};
    const isAsked = current === 'PENDING_USER_AUTHORIZATION';
    if (isAsked && isTooLate(transaction.requestId)) return;
    // An answer that seemed lost has arrived after all.
    if (!isAsked) clearErrors();
    markCurrentStateAsDisplayed();
    noteShown();
    if (isAsked) {
      if (!isCounted) trackPaymentRequestCheckout(transaction);
      showPendingBottomSheet(transaction, getTextToSign(transaction, platformId));
    } else if (current === 'PROCESSING_BY_HARVEL') {
      showProgress();
    } else {
      const { status, createdAt } = transaction;
      const isPaid = status === 'approved';
      if (isPaid) {
        if (!isCounted) trackPaymentRequestOrder(transaction);
        refreshAfterPayment(client);
      }
      if (isOfEarlierDay(createdAt)) return markTransactionAsHandled();
      showResultAlert(status, () => {
        markTransactionAsHandled();
        if (isPaid) sendCampaignEvent(UsabillaCampaignEventType.SeamlessPayTransactionSuccessful);
      });
    }
  });
  // Shown in the background, it would count as seen.
  const isInSight = useAppLifecycle() === 'active';
  const canShow = enabled && isInSight && platformId !== null && transaction !== undefined;
  const answer = transitionOfPoll(transaction?.status, transaction?.requestId);
  const isDue = canShow && (isNew || isMissing) && place !== undefined && fitsPlace(answer, place);
  // Progress takes the place of the request; it may even show already.
  const hasToWait = isOpen && place !== 'PROCESSING_BY_HARVEL';
  useEffect(() => {
    if (!isDue) return;
    // Once the sheet has closed, this runs again.
    if (hasToWait) closeBottomSheet();
    else show();
  }, [isDue, hasToWait, closeBottomSheet]);

  return { isPollingUnresponsive };
}

/**
 * Who stands at the till again would take its result for that of what is being scanned. At midnight a payment of the day
 * before may still be under way.
 */
const isOfEarlierDay = (createdAt: string) =>
  !isSameDay(createdAt, new Date()) && isExpired(createdAt, TIME_ONE_HOUR);
