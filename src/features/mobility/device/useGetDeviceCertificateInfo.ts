/*
 * Reads this device's certificate enrolment through the query cache, with a message of its own for
 * a failed fetch. The question depends on a mobility function being on, a complete profile and a
 * confirmed e-mail address.
 */
import { allOf } from '@/app/cache/answer';
import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { useIsEmailConfirmed, useIsUserProfileComplete } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { getDeviceCertificateEnrolmentDocument } from '../operations';
import { ONLY_THIS_DEVICE } from './deviceSecurity';
import { DEVICE_SECURITY_KEYS } from './queryKeys';

/** What the server knows of this device, once the customer has secured it. */
export function useGetDeviceCertificateInfo() {
  const { t } = useTranslation();
  const isProfileComplete = useIsUserProfileComplete();
  const isEmailConfirmed = useIsEmailConfirmed();
  // `isSecured` and `getEnrolmentDate` look only at the first entry of the answer, so the
  // variables have to keep the question to the current device.
  return useCreateQuery({
    document: getDeviceCertificateEnrolmentDocument,
    queryKey: DEVICE_SECURITY_KEYS.deviceCertificateEnrolment,
    variables: ONLY_THIS_DEVICE,
    enabled: allOf(isMobilityEnabled().hasSomeMobilityEnabled, isProfileComplete, isEmailConfirmed),
    meta: {
      error: new APIError({
        message: t('errors:DeviceSecurity.GetDeviceCertificateInfo.FetchFailed'),
        tracking: { topic: 'something went wrong while fetching your device certification' },
        withUserFeedback: true,
      }),
    },
  });
}
