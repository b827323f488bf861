/*
 * Puts the signing keys behind an unlock prompt. `createPublicKey` first runs `promptMessage`;
 * only after a success does it look for keys, create them if there are none and set the flag in
 * the store. Errors thrown by the prompt or the key store end in the same alert and in false, so
 * callers need no catch for them.
 */
import { traceRequestError } from '@/app/server/traceRequestError';
import { useStore } from '@/app/store/useStore';
import { useTranslation } from '@/i18n/useTranslation';
import { askToUnlock, createKeyPair } from '@/platform/keyStore';
import { useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';
import { SIGNING_KEY } from '../domain/signingKey';
import { checkBiometricKeysExist } from './checkBiometricKeysExist';

/** The keys with which the customer signs payments. Both functions answer whether it worked; if not, it was said. */
export function useSeamlessPayKeyPair() {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const showAlert = useAlert();
  const setBiometricsConfigured = useStore((app) => app.setBiometricsConfigured);

  const tellFailure = () =>
    showAlert({
      title: t('Profile.Payments.LocalAuthenticationFailed.HeroMessage'),
      description: t('Profile.Payments.LocalAuthenticationFailed.BodyCopy'),
      icon: 'FunctionalWarningCircle',
      iconColor: colors.errorForeground,
      buttons: [
        {
          text: t('Profile.Payments.LocalAuthenticationFailed.PrimaryButton'),
          style: 'primary',
        },
        { text: t('Profile.Payments.LocalAuthenticationFailed.SecondaryButton'), style: 'cancel' },
      ],
      tracking: {
        topic: 'Payment: authentication with pincode/faceID/biometrics failed for seamless pay',
      },
    });

  /** Who closes the prompt knows why nothing happens. */
  const promptMessage = async (): Promise<boolean> => {
    try {
      const { success } = await askToUnlock(
        t('Profile.Payments.LocalAuthentication.PromptMessage'),
      );
      return success;
    } catch {
      // Only a thrown error lands here. An answer with `success: false` was returned above without
      // an alert.
      tellFailure();
      return false;
    }
  };

  const createPublicKey = async (): Promise<boolean> => {
    // `promptMessage` has already shown the alert where one is due, so a second one here would
    // repeat it.
    if (!(await promptMessage())) return false;
    try {
      // Keys that exist are kept, so a second run doesn't ask for a new pair.
      if (!(await checkBiometricKeysExist())) await createKeyPair(SIGNING_KEY, 'unlocked');
      // Comes after the keys, so that a failed creation never sets the flag.
      setBiometricsConfigured(true);
      return true;
    } catch (error) {
      traceRequestError(error);
      tellFailure();
      return false;
    }
  };
  return { createPublicKey, promptMessage };
}
