/*
 * Shows the request and leads the customer to an answer. Accepting starts the authorization;
 * cancelling or the back button swaps the sheet for a second question. Confirming there cancels
 * the transaction, while declining brings the request back with the same text to sign. These swaps
 * go through replaceBy, so one sheet has closed before the next opens.
 */
import { useNavigation } from '@react-navigation/native';
import type { SeamlessPayTransactionFragment } from '@/api/schema';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { UsabillaCampaignEventType } from '@/identity/feedback/campaignEvents';
import { sendCampaignEvent } from '@/identity/feedback/sendCampaignEvent';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useSeamlessPayTransactionCancelByUser } from './data/useSeamlessPayTransactionCancelByUser';
import { isAwaitingAnswer } from './isAwaitingAnswer';
import { PaymentRequestSheet } from './PaymentRequestSheet';
import { useSeamlessPayTransactionAuthorizeByUser } from './useSeamlessPayTransactionAuthorizeByUser';
import { useSeamlessPayTransactionStatusAlerts } from './useSeamlessPayTransactionStatusAlerts';

/** Asks the customer to confirm or refuse a request. A refusal is asked for once more. */
export function useSeamlessPayTransactionPending() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { closeBottomSheet, onBottomSheetClosed, showBottomSheet } = useBottomSheetActions();
  const { showCancelRequestByUserAlert } = useSeamlessPayTransactionStatusAlerts();
  const { authorizeTransaction } = useSeamlessPayTransactionAuthorizeByUser();
  const { cancelTransaction } = useSeamlessPayTransactionCancelByUser();

  function showPendingBottomSheet(transaction: SeamlessPayTransactionFragment, textToSign: string) {
    /** The next sheet waits for this one to close; by then the customer may be elsewhere, or the request settled. */
    const replaceBy = (showNext: () => void) => {
      // The check runs when the sheet has closed, not at the press: if the deadline passes in
      // between, nothing follows.
      onBottomSheetClosed(() => {
        if (navigation.isFocused() && isAwaitingAnswer(transaction)) showNext();
      });
      closeBottomSheet();
    };
    const askWhetherToRefuse = () =>
      showCancelRequestByUserAlert({
        // Nothing is to follow this alert, so it does without replaceBy.
        onConfirm() {
          cancelTransaction(transaction);
          sendCampaignEvent(UsabillaCampaignEventType.SeamlessPayTransactionCancelledByUser);
        },
        // Shows the request anew, and so reports another impression: cancelling once and then
        // thinking better of it makes two.
        onCancel: () => replaceBy(() => showPendingBottomSheet(transaction, textToSign)),
      });

    report('popup impression');
    showBottomSheet({
      component: (
        <PaymentRequestSheet
          transaction={transaction}
          onAccept={() => {
            report('popup action', {
              popup_action_name: 'click: confirm',
              popup_action_details1: t(
                'Yeltocard.SeamlessPayPaymentRequestSheet.Actions.PrimaryButton',
              ),
            });
            // The promise settles when signing is over and the signature handed on, not when the
            // back end has answered.
            return authorizeTransaction({ transaction, textToSign });
          }}
          onCancel={() => {
            report('popup action', {
              popup_action_name: 'click: cancel',
              popup_action_details1: t(
                'Yeltocard.SeamlessPayPaymentRequestSheet.Actions.TertiaryButton',
              ),
            });
            // Passed on without being called: the question must wait until this sheet is gone.
            replaceBy(askWhetherToRefuse);
          }}
        />
      ),
      props: {
        draggable: false,
        closeOnOverlayTap: false,
        // Does the same as cancelling, under an event of its own. Returning true claims the press,
        // since replaceBy already sees to the closing.
        onBackButtonPress() {
          report('popup close', { popup_action_name: 'click: button' });
          replaceBy(askWhetherToRefuse);
          return true;
        },
      },
    });
  }
  return { showPendingBottomSheet };
}

/**
 * The popup fields follow the spread, so details can add to them but not replace them.
 */
const report = (event_name: string, details?: object) =>
  Analytics.trackEvent({
    event_name,
    ...details,
    popup_name: 'mobile pay: confirm payment request',
    popup_type: 'confirmation request',
    popup_style: 'bottom sheet',
  });
