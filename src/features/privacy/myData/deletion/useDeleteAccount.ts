/*
 * Leads from a question to the customer to one of three endings. The alert's destructive button
 * goes by way of the connection check to the mutation, which sends the request. A thrown error or
 * an answer without acceptance is told as a failure. After an acceptance, registered customers
 * leave the screen and see a toast, while for the others the app is reset and then reloaded.
 */
import { useMutation } from '@tanstack/react-query';
import { doOnce } from '@/app/cache/doOnce';
import { useCommand } from '@/app/cache/useRequest';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { useResetApp } from '@/app/store/reset/useResetApp';
import { useSetUserError } from '@/app/store/useUserError';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useTranslation } from '@/i18n/useTranslation';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { reloadApp } from '@/platform/reloadApp';
import { useAlert } from '@/ui/alerts/useAlert';
import { useToast } from '@/ui/toasts/useToast';
import { deleteAccountDocument } from '../../operations';
import { useUserContext } from '../useUserContext';

const tracking = { topic: 'account deletion' };

/**
 * Asks whether it is meant, then has everything deleted. An account goes within days; who has none is without data at
 * once, on the device too.
 */
export function useDeleteAccount() {
  const { t } = useTranslation();
  const userContext = useUserContext();
  const isRegistered = useIsUserRegistered();
  const showAlert = useAlert();
  const { showToast } = useToast();
  const { performOnline } = useOfflineToast();
  const setUserError = useSetUserError();
  const leave = useLeaveScreen();
  const resetApp = useResetApp('hard');

  // Serves both the mutation's errors and a refusal. The refusal passes an empty object, as
  // nothing was thrown, and the customer reads the same message either way.
  const tellFailure = (error: unknown) =>
    setUserError({
      error,
      message: t('Profile.Privacy.MyData.RightOfDeletion.ErrorMessage', userContext).trim(),
      tracking,
    });

  const request = useCommand(deleteAccountDocument);
  // Both the deed and the question about it: after a lost answer the same request is sent again,
  // and its answer is the one that counts.
  const askServer = () => request({});
  // `networkMode: 'always'` keeps the library from pausing the mutation when it takes the device
  // to be offline. The connection is dealt with earlier, by `performOnline`.
  const { mutate, isPending } = useMutation({
    // Nothing is deleted twice: asked again, the server says what has come of it.
    mutationFn: () => doOnce(askServer, askServer),
    networkMode: 'always',
    onError: tellFailure,
    async onSuccess({ accountDeleted }) {
      // A missing `accountDeleted` counts as a refusal too. Returning here keeps the customer on
      // the screen and the device's data untouched.
      if (!accountDeleted?.isAccepted) return tellFailure({});
      if (!isRegistered) {
        // Awaited, so that the reload begins only when the reset is through.
        await resetApp();
        // Until it has started anew, the app would forget whoever signs in.
        return reloadApp();
      }
      leave();
      showToast({ text: t('Profile.Privacy.MyData.RightOfDeletion.SuccessMessage'), tracking });
    },
  });

  const handleDeleteAccount = () =>
    showAlert({
      icon: 'error',
      title: t('Profile.Privacy.MyData.RightOfDeletion.AlertTitle', userContext),
      description: t('Profile.Privacy.MyData.RightOfDeletion.AlertDescription', userContext),
      buttons: [
        {
          text: t('Profile.Privacy.MyData.RightOfDeletion.AlertPrimaryButton', userContext),
          style: 'destructive',
          // `mutate` is wrapped so that nothing handed to `onSuccess` can end up as the mutation's
          // variables.
          onPress: () => performOnline({ onSuccess: () => mutate() }),
        },
        { text: t('Profile.Privacy.MyData.RightOfDeletion.AlertSecondaryButton'), style: 'cancel' },
      ],
      tracking,
    });

  return { handleDeleteAccount, isDeleting: isPending };
}
