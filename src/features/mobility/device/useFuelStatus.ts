import { APIError } from '@/app/cache/APIError';

import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useIsUserProfileComplete } from '@/features/profile';
import { getFuelStatusDocument } from '../operations';
import { useDeviceSignature } from './deviceSignature';
import { MOBILITY_FUELING_KEYS } from './queryKeys';

const error = new APIError();

/** Whether this customer can fuel with this device. Loading for as long as the device has no signature. */
export function useFuelStatus() {
  const { encryptedDeviceId = '' } = useDeviceSignature();
  const isFuellingOn = useFeatureFlag('fueling');
  const isProfileComplete = useIsUserProfileComplete();
  const variables = { encryptedDeviceUniqueId: encryptedDeviceId };
  const { data, isLoading } = useCreateQuery({
    document: getFuelStatusDocument,
    queryKey: MOBILITY_FUELING_KEYS.fuelStatus,
    variables,
    enabled: isFuellingOn && isProfileComplete && encryptedDeviceId !== '',
    meta: { error },
  });
  const status = data?.fuelStatus;
  return {
    isLoading: isLoading || encryptedDeviceId === '',
    hasFuellingSetup: Boolean(
      status?.activeFuelFunction && status.activePaymentFunction && status.securelyEnrolled,
    ),
  };
}
