import { useMobilityFunction } from '../activation/useMobilityFunction';
import { RequestVerificationCode } from './RequestVerificationCode';
import { useSecureDevice } from './useSecureDevice';

/** On the way to fuelling and charging: the device is secured, and the next missing step follows. */
export function MobilitySecureDeviceScreen() {
  const { handleMobilityActivation, isActivatingMobility } = useMobilityFunction();
  const { isLoading, ...verification } = useSecureDevice(
    () => void handleMobilityActivation({ isSecuritySetupSuccessful: true }),
  );
  return (
    <RequestVerificationCode {...verification} isLoading={isLoading || isActivatingMobility} />
  );
}
