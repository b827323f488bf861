import { useQueryClient } from '@tanstack/react-query';
import type { GetDeviceCertificateEnrolmentQuery } from '@/api/schema';
import { DeviceCertificateEnrolmentStatus } from '@/api/schema/enums';
import { doOnce } from '@/app/cache/doOnce';
import { useRequest } from '@/app/cache/useRequest';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useTranslation } from '@/i18n/useTranslation';
import {
  deleteCertificateEnrolmentDocument,
  enrolDeviceWithCertificateDocument,
  getDeviceCertificateEnrolmentDocument,
  sentPincodeForCertificateEnrolmentDocument,
} from '../operations';
import { DEVICE_SECURITY_KEYS, MOBILITY_FUELING_KEYS } from './queryKeys';
import { useDeviceRequest } from './useDeviceRequest';
import { ONLY_THIS_DEVICE, useGetDeviceCertificateInfo } from './useGetDeviceCertificateInfo';

type Certificate = { twoFACode: string; publicKey: string; encryptedDeviceUniqueId: string };

/** Whether this device is secured for fuelling and charging, and what secures it or takes that back. */
export function useDeviceEnrolment() {
  const { t } = useTranslation();
  const client = useQueryClient();
  const { isLoading, isError, data, refetch } = useGetDeviceCertificateInfo();

  const readCertificate = useRequest(getDeviceCertificateEnrolmentDocument);
  const sendCode = useRequest(sentPincodeForCertificateEnrolmentDocument);
  const enrol = useRequest(enrolDeviceWithCertificateDocument);
  const remove = useRequest(deleteCertificateEnrolmentDocument);

  const refetchStatus = () =>
    Promise.all(
      [DEVICE_SECURITY_KEYS.deviceCertificateEnrolment(), MOBILITY_FUELING_KEYS.fuelStatus()].map(
        // All: whoever has left meanwhile may open the map, which begins with what is known.
        (queryKey) => client.invalidateQueries({ queryKey, refetchType: 'all' }),
      ),
    );

  const [sentPincodeForCertificateEnrolment, isLoadingSentPincodeForCertificateEnrolment] =
    useDeviceRequest({
      mutationKey: DEVICE_SECURITY_KEYS.sentPincodeForCertificateEnrolment,
      send: async ({ resend = false }: { resend?: boolean }) =>
        (await sendCode({ resend, appSignature: getTechnicalContext() }))
          .sentPincodeForCertificateEnrolment,
      errorMessage: t('errors:DeviceSecurity.SentPincodeForCertificateEnrolment.Failed'),
      topic: 'something went wrong while sendingpincode',
    });

  const [enrolDeviceWithCertificate, isLoadingEnrolDeviceWithCertificate] = useDeviceRequest({
    mutationKey: DEVICE_SECURITY_KEYS.enrolDeviceWithCertificate,
    send: ({ publicKey, ...certificate }: Certificate) =>
      doOnce(
        async () => {
          const { enrolDeviceWithCertificate: isEnrolled } = await enrol({
            certificateDetails: { ...certificate, devicePublicKey: publicKey },
            appSignature: getTechnicalContext(),
          });
          return isEnrolled;
        },
        // A code counts once: it would be refused the second time.
        async () => {
          const now = await readCertificate(ONLY_THIS_DEVICE);
          // A device that has lost its key is secured anew, while the server still knows the old one.
          const isNew = isSecured(now) && getEnrolmentDate(now) !== getEnrolmentDate(data);
          return isNew || undefined;
        },
      ),
    onSuccess: (isEnrolled) => isEnrolled && refetchStatus(),
    errorMessage: t('errors:DeviceSecurity.EnrolDeviceWithCertificate.Failed'),
    topic: 'something went wrong while enrolling your device',
  });

  const [deleteCertificateEnrolment, isDeletingCertificateEnrolment] = useDeviceRequest({
    mutationKey: DEVICE_SECURITY_KEYS.deleteCertificateEnrolment,
    send: async (_input: void) =>
      (await remove({ appSignature: getTechnicalContext() })).deleteCertificateEnrolment,
    onSuccess: refetchStatus,
    errorMessage: t('errors:DeviceSecurity.DeleteCertificateEnrolment.Failed'),
    topic: 'something went wrong while deleting your certificate',
  });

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

/** The first entry is this device's. */
const isSecured = (answer?: GetDeviceCertificateEnrolmentQuery): boolean =>
  answer?.deviceCertificateEnrolment?.[0]?.enrollmentStatus ===
  DeviceCertificateEnrolmentStatus.TwoFactorSecure;

const getEnrolmentDate = (answer?: GetDeviceCertificateEnrolmentQuery) =>
  answer?.deviceCertificateEnrolment?.[0]?.deviceApps?.[0]?.deviceEnrollments?.[0]
    ?.enrolledDateTime;
