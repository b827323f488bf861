/*
 * Leads the customer from the press to the unlinked account: an alert asks for confirmation,
 * `performOnline` guards the next step, and the mutation then runs `unlinkAccount`. Success is
 * passed to the caller, while a failure is shown as a user error with a retry.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { usePaymentAlert } from '../components/usePaymentAlert';
import { PAYMENTS_KEYS, PAYMENTS_YELTO_PAY_KEYS } from '../data/queryKeys';
import { unlinkAccount } from './unlinkAccount';

/** Unlinks the account once the customer has confirmed it. */
export function useDeactivateLinkedAccount(onDeactivated: () => void) {
  const { t } = useTranslation();
  const { showAlert } = usePaymentAlert();
  const { performOnline } = useOfflineToast();
  const setUserError = useSetUserError();
  const client = useQueryClient();
  const { mutate: deactivate, isPending } = useMutation({
    mutationKey: PAYMENTS_YELTO_PAY_KEYS.revokePaymentFunctionMandate,
    // The time is taken when the mutation runs, not when the alert opens, and becomes the date of
    // the progress laid over the payment status.
    mutationFn: () => unlinkAccount({ requestedOn: new Date().toISOString() }),
    onSuccess: onDeactivated,
    onError(error) {
      // Another phone may have done it.
      void client.invalidateQueries({ queryKey: PAYMENTS_KEYS.paymentStatus });
      // Retrying opens the alert again rather than sending at once, so each attempt is confirmed
      // anew. The handler is declared further down, but is read only when an error arrives, after
      // the render has finished.
      setUserError({
        error,
        message: t('errors:Profile.Payments.CardSettings.RevokeMandate.Failed'),
        retryAction: handleDeactivateLinkedAccount,
        tracking: { topic: 'something went wrong while revoking your mandate request' },
      });
    },
  });

  const handleDeactivateLinkedAccount = () =>
    showAlert({
      icon: 'error',
      title: t('Profile.Payments.CardSettings.DeactivateLinkedAccount.AlertTitle'),
      description: t('Profile.Payments.CardSettings.DeactivateLinkedAccount.AlertBodyCopy'),
      buttons: [
        {
          text: t('Profile.Payments.CardSettings.DeactivateLinkedAccount.AlertPrimaryButton'),
          style: 'destructive',
          onPress: () => performOnline({ onSuccess: () => deactivate() }),
        },
        {
          text: t('Profile.Payments.CardSettings.DeactivateLinkedAccount.AlertSecondaryButton'),
          style: 'cancel',
        },
      ],
      tracking: {
        popup_name: 'yelto pay: deactivate account',
        popup_type: 'confirmation request',
        popup_style: 'bottom sheet',
      },
    });
  // Pending covers the request itself, not the time the alert is open.
  return { handleDeactivateLinkedAccount, isDeactivatingAccount: isPending };
}
