/*
 * Builds two alerts about a payment request: one tells how it ended, the other asks the customer
 * whether to cancel it. A result status is looked up in a table of plain data, and its texts and
 * colours are filled in from the translation and theme hooks when the alert is shown. Both alerts
 * go out through the same `showAlert` and take their tracking fields from `describePopup`.
 */
import { SeamlessPayTransactionStatus as Status } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import type { IconSource } from '@/theme/icons/iconSource';
import type { ThemeColors } from '@/theme/theme';
import { useThemedStyles } from '@/theme/themedStyles';
import { usePaymentAlert } from '../components/usePaymentAlert';

/**
 * Holds keys rather than finished texts and colours, because the table is built at module level,
 * where hooks can't be called.
 */
type ResultAlert = {
  text:
    | 'AuthorizationTimeout'
    | 'CancelledByHarvelGroup'
    | 'Approved'
    | 'ApprovalTimeout'
    | 'Rejected';
  icon: IconSource;
  iconColor: keyof ThemeColors;
  /**
   * Spread into `describePopup`, so the order counts: ['timeout', 'warning'] is tracked as
   * popup_name 'mobile pay: timeout' with popup_type 'warning'.
   */
  popup: [name: string, type: string];
};

/** How a request can end, apart from the customer's own refusal. */
const RESULT_ALERTS: Partial<Record<Status, ResultAlert>> = {
  [Status.Approved]: {
    text: 'Approved',
    icon: 'FunctionalSuccessCircle',
    iconColor: 'colorPrimary500',
    popup: ['success', 'information'],
  },
  [Status.AuthorizationTimeout]: {
    text: 'AuthorizationTimeout',
    icon: 'FunctionalErrorCircle',
    iconColor: 'errorForeground',
    popup: ['timeout', 'warning'],
  },
  [Status.ApprovalTimeout]: {
    text: 'ApprovalTimeout',
    icon: 'FunctionalWarningCircle',
    iconColor: 'errorForeground',
    popup: ['payment failed', 'error'],
  },
  [Status.CancelledByHarvelGroup]: {
    text: 'CancelledByHarvelGroup',
    icon: 'FunctionalWarningCircle',
    iconColor: 'errorForeground',
    popup: ['cancelled by cashier/user', 'warning'],
  },
  [Status.Rejected]: {
    text: 'Rejected',
    icon: 'FunctionalErrorCircle',
    iconColor: 'errorForeground',
    popup: ['payment refused', 'warning'],
  },
};

/** What customers are told about their payment requests. */
export function useSeamlessPayTransactionStatusAlerts() {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const { showAlert } = usePaymentAlert();

  /** `onClosed` runs at once when there is nothing to tell. */
  function showResultAlert(status: Status | null, onClosed: () => void) {
    // A null status and a status without a row in the partial table both come out falsy, so the
    // caller's next step still runs although no alert opens.
    const alert = status && RESULT_ALERTS[status];
    if (!alert) return onClosed();
    const { text, icon, iconColor, popup } = alert;
    showAlert({
      title: t(`Yeltocard.SeamlessPayTransactionStatus.${text}.Title`),
      description: t(`Yeltocard.SeamlessPayTransactionStatus.${text}.Description`),
      icon,
      iconColor: colors[iconColor],
      buttons: [
        { text: t(`Yeltocard.SeamlessPayTransactionStatus.${text}.Confirm`), style: 'primary' },
      ],
      onClosed,
      tracking: describePopup(...popup),
    });
  }

  /** Whatever isn't a clear refusal leads back to the request. */
  function showCancelRequestByUserAlert(answers: { onConfirm: () => void; onCancel: () => void }) {
    const { onConfirm, onCancel } = answers;
    const text = 'Yeltocard.SeamlessPayTransactionStatus.CancelPaymentRequestByUser';
    showAlert({
      title: t(`${text}.Title`),
      description: t(`${text}.Description`),
      icon: 'FunctionalWarningCircle',
      iconColor: colors.errorForeground,
      buttons: [
        { text: t(`${text}.Primary`), style: 'destructive', onPress: onConfirm },
        { text: t(`${text}.Cancel`), style: 'cancel', onPress: onCancel },
      ],
      onOverlayPress: onCancel,
      // Returning true follows React Native's convention for a back press that has been handled.
      onBackButtonPress() {
        onCancel();
        return true;
      },
      tracking: describePopup('cancel payment request', 'confirmation request'),
    });
  }

  return { showResultAlert, showCancelRequestByUserAlert };
}

/**
 * Declared below the hook that uses it, which works because it's called only when an alert is
 * shown, long after the module has loaded.
 */
const describePopup = (name: string, type: string) => ({
  popup_name: `mobile pay: ${name}`,
  popup_type: type,
  popup_style: 'bottom sheet',
});
