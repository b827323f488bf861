/*
 * Returns a function that asks for the camera permission and then either opens the scanner screen
 * or shows an alert.
 */
import { useNavigation } from '@react-navigation/native';
import { isPermissionGranted } from '@/app/device/permissionTests';
import { useCameraPermission } from '@/app/device/useCameraPermission';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useCameraPermissionAlerts } from '@/ui/scanner/useCameraPermissionAlerts';

/** Opens the camera once the customer allows it, or tells where to allow it. */
export function useOpenCardScanner() {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { validateCameraPermission } = useCameraPermission();
  const { showNoCameraPermissionForBarcodeAlert } = useCameraPermissionAlerts();
  return async () => {
    if (isPermissionGranted(await validateCameraPermission())) {
      // The permission answer comes after an await, so the navigation is handed to showOutcome as
      // a callback and not run directly.
      showOutcome(() => navigation.navigate('REGISTER_WITH_BARCODE_SCANNER'));
    } else {
      showNoCameraPermissionForBarcodeAlert();
    }
  };
}
