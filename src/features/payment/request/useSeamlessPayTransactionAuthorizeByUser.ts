/*
 * Has the device sign the text and hands the signature on to be sent. If signing throws, the
 * request sheet closes and an alert offers a second try with the same transaction and text. If
 * that throws too, the activation is revoked. A customer who cancels the unlocking stays where
 * they were and can press again.
 */
import type { SeamlessPayTransactionFragment } from '@/api/schema';
import { traceRequestError } from '@/app/server/traceRequestError';
import { useTranslation } from '@/i18n/useTranslation';
import { signAfterUnlocking } from '@/platform/keyStore';
import { useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { useRevokeSeamlessPayActivation } from '../data/useRevokeSeamlessPayActivation';
import { isBiometricsCancelledByUser, SIGNING_KEY } from '../domain/signingKey';
import { useSendAuthorization } from './data/useSendAuthorization';
import { isAwaitingAnswer } from './isAwaitingAnswer';

type Confirmation = {
  transaction: SeamlessPayTransactionFragment;
  textToSign: string;
  /** The device failed to sign before: when it fails again, mobile payment ends on it. */
  isRetry?: boolean;
};

/** The customer confirms: the device signs, and the signature goes to the back end. */
export function useSeamlessPayTransactionAuthorizeByUser() {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const showAlert = useAlert();
  const { closeBottomSheet, onBottomSheetClosed } = useBottomSheetActions();
  const { mutate: revoke } = useRevokeSeamlessPayActivation();
  const { sendAuthorization, isSending } = useSendAuthorization();

  async function authorizeTransaction({ transaction, textToSign, isRetry = false }: Confirmation) {
    // While an answer is being sent, another press does nothing, and no second prompt appears.
    if (isSending()) return;
    try {
      const prompt = t(
        'Yeltocard.SeamlessPayTransaction.AuthorizePaymentRequestByUser.PromptMessage',
      );
      const signing = await signAfterUnlocking(SIGNING_KEY, textToSign, prompt);
      // A signing that reports failure without throwing is only traced: the sheet stays open, and
      // no retry is offered.
      if (!signing.success) return traceRequestError(signing.error);
      sendAuthorization({ transaction, signature: signing.signature });
    } catch (error) {
      // Has to come before the check of isRetry, or cancelling the prompt in the second try would
      // end mobile payment.
      if (isBiometricsCancelledByUser(error)) return;
      if (isRetry) {
        traceRequestError(error);
        return revoke('invalid configuration');
      }
      // Registered before the sheet is told to close, so the closing can't be missed. By then the
      // request may have been settled or timed out, and a retry would be pointless.
      onBottomSheetClosed(() => {
        if (isAwaitingAnswer(transaction)) offerRetry({ transaction, textToSign });
      });
      closeBottomSheet();
    }
  }

  const offerRetry = (confirmation: Confirmation) =>
    showAlert({
      title: t('Yeltocard.SeamlessPayTransaction.LocalAuthenticationFailed.HeroMessage'),
      description: t('Yeltocard.SeamlessPayTransaction.LocalAuthenticationFailed.BodyCopy'),
      icon: 'FunctionalWarningCircle',
      iconColor: colors.errorForeground,
      buttons: [
        {
          text: t('Yeltocard.SeamlessPayTransaction.LocalAuthenticationFailed.PrimaryButton'),
          style: 'primary',
          // isRetry comes after the spread, so it is true whatever the confirmation held; the next
          // throw then revokes.
          onPress: () => void authorizeTransaction({ ...confirmation, isRetry: true }),
        },
        {
          text: t('Yeltocard.SeamlessPayTransaction.LocalAuthenticationFailed.SecondaryButton'),
          style: 'cancel',
        },
      ],
      tracking: {
        topic:
          'Payment: authentication with pincode/faceID/biometrics failed while authorizing seamless pay transaction',
      },
    });

  return { authorizeTransaction };
}
