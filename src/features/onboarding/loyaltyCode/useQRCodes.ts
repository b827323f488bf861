import { useTemporaryQRCode } from './data/useTemporaryQRCode';
import { useYeltoQRCode } from './useYeltoQRCode';

/** The customer's own code, else the one for everybody. */
export function useQRCodes() {
  const { qrCode } = useYeltoQRCode();
  const { temporaryQRCode, isExpected } = useTemporaryQRCode({ isAwaited: !qrCode });
  return {
    availableQRCodeURL: qrCode?.qrCodeUrl || temporaryQRCode?.qrCodeURL,
    isExpected,
    qrCode,
  };
}
