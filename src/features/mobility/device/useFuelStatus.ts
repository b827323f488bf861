import { allOf, type Answer, asAnswer, mapAnswer } from '@/app/cache/answer';
import { APIError } from '@/app/cache/APIError';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useIsUserProfileComplete } from '@/features/profile';
import { getFuelStatusDocument } from '../operations';
import { signDevice, useDeviceSignature } from './deviceSignature';
import { MOBILITY_FUELING_KEYS } from './queryKeys';

/** Who may ask the server about fuelling: customers of whom it knows enough, with a device that has a signature. */
export function useIsFuellingEnabled(): Answer<boolean> {
  const isFuellingOn = useFeatureFlag('fueling');
  const isProfileComplete = useIsUserProfileComplete();
  const hasSignature = useDeviceSignature((signature) => Boolean(signature.encryptedDeviceId));
  return allOf(isFuellingOn, isProfileComplete, hasSignature);
}

/** Whether this customer can fuel with this device. Without a signature that is an error, which `retry` may end. */
export function useFuelStatus({ withUserFeedback = false } = {}) {
  const { encryptedDeviceId, loading: isSigning } = useDeviceSignature();
  const query = useCreateQuery({
    document: getFuelStatusDocument,
    queryKey: MOBILITY_FUELING_KEYS.fuelStatus,
    variables: mapAnswer(asAnswer(encryptedDeviceId), (id) => ({ encryptedDeviceUniqueId: id })),
    enabled: useIsFuellingEnabled(),
    refetchOnWindowFocus: 'always',
    meta: { error: new APIError({ withUserFeedback }) },
  });
  const { isLoading, isError } = getAnswerState(query);
  const fuelStatus = query.data?.fuelStatus;
  const busyDevice = fuelStatus?.busyTransactionId
    ? fuelStatus.busyTransactionIdInitiatedFromDeviceId
    : undefined;
  return {
    fuelStatus,
    isLoading: isLoading || isSigning,
    /** What was known before still holds. */
    isError: isError || (!isSigning && !encryptedDeviceId),
    retry: () => (encryptedDeviceId ? query.refetch() : signDevice()),
    hasFuellingSetup: Boolean(
      fuelStatus?.activeFuelFunction &&
      fuelStatus.activePaymentFunction &&
      fuelStatus.securelyEnrolled,
    ),
    /** As of now: an old answer tells nothing about it. */
    hasStartedFuellingFromOtherDevice:
      busyDevice !== undefined && busyDevice !== getTechnicalContext().deviceId && !query.isStale,
  };
}
