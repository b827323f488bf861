import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { usePaymentAlert } from '../components/usePaymentAlert';
import { useRevokePaymentFunctionMandate } from './useRevokePaymentFunctionMandate';

/** Unlinks the account once the customer has confirmed it. */
export function useDeactivateLinkedAccount(onDeactivated: () => void) {
  const { t } = useTranslation();
  const { showAlert } = usePaymentAlert();
  const { performOnline } = useOfflineToast();
  const setUserError = useSetUserError();
  const { mutateAsync: revoke, isPending } = useRevokePaymentFunctionMandate();

  const tellFailure = (error: unknown) =>
    setUserError({
      error,
      message: t('errors:Profile.Payments.CardSettings.RevokeMandate.Failed'),
      retryAction: handleDeactivateLinkedAccount,
      tracking: { topic: 'something went wrong while revoking your mandate request' },
    });
  const deactivate = async () => {
    try {
      if (await revoke()) onDeactivated();
      else tellFailure(new Error('The server did not unlink the account'));
    } catch (error) {
      tellFailure(error);
    }
  };
  const handleDeactivateLinkedAccount = () =>
    showAlert({
      icon: 'error',
      title: t('Profile.Payments.CardSettings.DeactivateLinkedAccount.AlertTitle'),
      description: t('Profile.Payments.CardSettings.DeactivateLinkedAccount.AlertBodyCopy'),
      buttons: [
        {
          text: t('Profile.Payments.CardSettings.DeactivateLinkedAccount.AlertPrimaryButton'),
          style: 'destructive',
          onPress: () => performOnline({ onSuccess: () => void deactivate() }),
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
  return { handleDeactivateLinkedAccount, isDeactivatingAccount: isPending };
}
