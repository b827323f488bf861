import { useRef, useState } from 'react';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { getDeviceSignature } from './deviceSignature';
import { useDeviceEnrolment } from './useDeviceEnrolment';

/**
 * Secures this device with a code from the mailbox: everything that `RequestVerificationCode` asks for. `onSecured`
 * leads on once that has worked, also when it took a second try from the message about the first.
 */
export function useSecureDevice(onSecured: () => void) {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  const {
    enrolDeviceWithCertificate,
    sentPincodeForCertificateEnrolment,
    isLoadingEnrolDeviceWithCertificate: isEnrolling,
    isLoadingSentPincodeForCertificateEnrolment: isSending,
  } = useDeviceEnrolment();
  const [isCodeWrong, setIsCodeWrong] = useState(false);

  const running = useRef<Promise<boolean>>(undefined);
  const typedCode = useRef('');
  const check = async (code: string): Promise<boolean> => {
    const { publicKey, encryptedDeviceId } = await getDeviceSignature();
    if (!publicKey || !encryptedDeviceId) {
      setUserError({
        error: {},
        message: t('errors:DeviceSecurity.EnrolDeviceWithCertificate.Failed'),
        tracking: { topic: 'this device has no signature' },
        retryAction: () => void onChangeOneTimeCode(typedCode.current),
      });
      return false;
    }
    const isEnrolled = await enrolDeviceWithCertificate(
      { twoFACode: code, publicKey, encryptedDeviceUniqueId: encryptedDeviceId },
      () => void onChangeOneTimeCode(typedCode.current),
    );
    // Whoever has corrected the code meanwhile hears only about the new one.
    if (!isEnrolled && typedCode.current !== code) return check(typedCode.current);
    // Without an answer the code may be right: the message about that offers to try it again.
    setIsCodeWrong(isEnrolled === false);
    if (isEnrolled) onSecured();
    return Boolean(isEnrolled);
  };
  const onChangeOneTimeCode = (code: string) => {
    typedCode.current = code;
    running.current ??= check(code).finally(() => (running.current = undefined));
    return running.current;
  };
  return {
    onSendVerificationCode: () => sentPincodeForCertificateEnrolment({ resend: true }),
    onChangeOneTimeCode,
    onResetError: () => setIsCodeWrong(false),
    error: isCodeWrong ? t('errors:Profile.SecureDevice.InvalidCode') : '',
    isLoading: isEnrolling || isSending,
  };
}
