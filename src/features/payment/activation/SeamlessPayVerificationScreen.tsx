import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, Platform } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { RequestVerificationCode } from '@/features/mobility';
import { useNotificationPermissions } from '@/features/privacy';
import { useTranslation } from '@/i18n/useTranslation';
import { UNSAFE_NAV_REF_STATIC } from '@/navigation/containerReference';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { findPublicKey } from '@/platform/keyStore';
import { afterInteractions } from '@/ui/afterInteractions';
import { useIsSeamlessPayStartFromScratch } from '../data/useIsSeamlessPayStartFromScratch';
import { SIGNING_KEY } from '../domain/signingKey';
import { useSeamlessPayEnrollment } from './useSeamlessPayEnrollment';
import { useSeamlessPayKeyPair } from './useSeamlessPayKeyPair';
import { useSeamlessPayVerifyOTP } from './useSeamlessPayVerifyOTP';

/** The customer proves with a mailed code that this device is theirs, which lets it pay. */
export function SeamlessPayVerificationScreen() {
  const { t } = useTranslation();
  const leadOn = useNextStep();
  const { createPublicKey } = useSeamlessPayKeyPair();
  const { enrollDevice, isLoadingEnrollDeviceInSeamlessPay } = useSeamlessPayEnrollment({
    errorMessage: t('errors:Profile.Payments.SeamlessPay.EnrollDevice.Failed'),
  });
  const { verifyOTP, isLoadingVerifyOTP, validationError } = useSeamlessPayVerifyOTP({
    promptMessage: t('Profile.Payments.LocalAuthentication.PromptMessage'),
    errorMessage: t('errors:Profile.Payments.SeamlessPay.VerifyOTP.Failed'),
  });
  const [isCorrecting, setIsCorrecting] = useState(false);
  const error =
    validationError && !isCorrecting
      ? t(`errors:Profile.Payments.SeamlessPay.VerifyOTP.${validationError}`)
      : '';

  const handleSendVerificationCode = async () => {
    // The lock may have gone since the screen was opened, and the key with it.
    const publicKey = (await findKey()) ?? ((await createPublicKey()) ? await findKey() : null);
    return publicKey !== null && enrollDevice(publicKey);
  };
  const handleChangeOneTimeCode = async (code: string) => {
    if (isLoadingVerifyOTP) return true;
    // In a browser the field would lose the focus, and whoever has mistyped the place to correct it.
    if (Platform.OS !== 'web') Keyboard.dismiss();
    setIsCorrecting(false);
    return verifyOTP(code, leadOn);
  };
  return (
    <RequestVerificationCode
      onSendVerificationCode={handleSendVerificationCode}
      onChangeOneTimeCode={handleChangeOneTimeCode}
      onResetError={() => setIsCorrecting(true)}
      error={error}
      isLoading={isLoadingEnrollDeviceInSeamlessPay || isLoadingVerifyOTP}
    />
  );
}

const findKey = () => findPublicKey(SIGNING_KEY);

/**
 * The code is used up, so the way back leads past this screen. Tills write messages to phones that can pay, so those
 * are next.
 */
function useNextStep() {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const isStartFromScratch = useIsSeamlessPayStartFromScratch();
  const paysAtTill = useFeatureFlag('seamlessPay');
  const { hasDeniedPermission, hasBlockedPermission } = useNotificationPermissions();
  return () =>
    showOutcome(() => {
      if (isStartFromScratch) {
        navigation.dispatch(
          StackActions.replace('PAYMENTS_LINK_ACCOUNT_SELECTION', { operation: 'LinkAccount' }),
        );
      } else navigation.reset({ index: 0, routes: [{ name: 'PAYMENTS_OVERVIEW' }] });
      if (!paysAtTill || !(hasDeniedPermission || hasBlockedPermission)) return;
      const screen = isStartFromScratch
        ? 'MODAL_SEAMLESS_PAY_FROM_SCRATCH_NOTIFICATION_SCREEN'
        : 'MODAL_SEAMLESS_PAY_NOTIFICATION_SCREEN';
      // Once the next step stands, so that the way back from the question leads there.
      afterInteractions(() => UNSAFE_NAV_REF_STATIC.navigate('MODAL_NAVIGATOR', { screen }));
    });
}
