/*
 * Brings together what the cache holds of this device's certificate and the requests that mail a
 * code, enrol with it or remove the enrolment. They go through useDeviceRequest, so a failure is
 * reported with an offer to retry and resolves to undefined, whereas the false for a wrong code
 * comes through as an answer. Enrolling and removing also update the cached certificate, and
 * `isSecurelyEnrolled` follows from that.
 */
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useRequest } from '@/app/cache/useRequest';
import { useTranslation } from '@/i18n/useTranslation';
import { getDeviceCertificateEnrolmentDocument } from '../operations';
import {
  getEnrolmentDate,
  isSecured,
  mailCode,
  ONLY_THIS_DEVICE,
  secureDevice,
  unsecureDevice,
} from './deviceSecurity';
import { DEVICE_SECURITY_KEYS } from './queryKeys';
import { useDeviceRequest } from './useDeviceRequest';
import { useGetDeviceCertificateInfo } from './useGetDeviceCertificateInfo';

type Certificate = { twoFACode: string; publicKey: string; encryptedDeviceUniqueId: string };

/** Whether this device is secured for fuelling and charging, and what secures it or takes that back. */
export function useDeviceEnrolment() {
  const { t } = useTranslation();
  const certificate = useGetDeviceCertificateInfo();
  const { data } = certificate;
  const askCertificate = useRequest(getDeviceCertificateEnrolmentDocument);
  const { isLoading, isError, refetch } = getAnswerState(certificate);

  const [sentPincodeForCertificateEnrolment, isLoadingSentPincodeForCertificateEnrolment] =
    useDeviceRequest({
      mutationKey: DEVICE_SECURITY_KEYS.sentPincodeForCertificateEnrolment,
      // `resend` falls back to false when left out; useSecureDevice passes true even for the first
      // code.
      send: ({ resend = false }: { resend?: boolean }) => mailCode({ resend }),
      errorMessage: t('errors:DeviceSecurity.SentPincodeForCertificateEnrolment.Failed'),
      topic: 'something went wrong while sendingpincode',
    });

  // The date read before enrolling lets `find` judge a lost answer. If 2026-01-01 is read here and
  // 2026-02-02 afterwards, the code has worked; an unchanged date proves nothing.
  const [enrolDeviceWithCertificate, isLoadingEnrolDeviceWithCertificate] = useDeviceRequest({
    mutationKey: DEVICE_SECURITY_KEYS.enrolDeviceWithCertificate,
    // Asked anew: the server may know this device when nothing has come of it here yet.
    send: async (details: Certificate) =>
      secureDevice({
        ...details,
        securedBefore: getEnrolmentDate(await askCertificate(ONLY_THIS_DEVICE)),
      }),
    errorMessage: t('errors:DeviceSecurity.EnrolDeviceWithCertificate.Failed'),
    topic: 'something went wrong while enrolling your device',
  });

  const [deleteCertificateEnrolment, isDeletingCertificateEnrolment] = useDeviceRequest({
    mutationKey: DEVICE_SECURITY_KEYS.deleteCertificateEnrolment,
    // The `void` input lets callers leave out the argument, while the save itself takes an object.
    send: (_input: void) => unsecureDevice({}),
    errorMessage: t('errors:DeviceSecurity.DeleteCertificateEnrolment.Failed'),
    topic: 'something went wrong while deleting your certificate',
  });

  // Undefined as long as there is no answer. `isSecurelyEnrolled` is then false too, so look at
  // `isLoadingCertificate` and `isFetchError` before taking that for an unsecured device.
  const deviceCertificateEnrolment = data?.deviceCertificateEnrolment;
  return {
    isLoadingCertificate: isLoading,
    isFetchError: isError,
    deviceCertificateEnrolment,
    currentDeviceInfo: deviceCertificateEnrolment?.[0]?.deviceInfo ?? null,
    isSecurelyEnrolled: isSecured(data),
    refetchCertificate: refetch,
    sentPincodeForCertificateEnrolment,
    isLoadingSentPincodeForCertificateEnrolment,
    enrolDeviceWithCertificate,
    isLoadingEnrolDeviceWithCertificate,
    deleteCertificateEnrolment,
    isDeletingCertificateEnrolment,
  };
}
