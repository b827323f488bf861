import { useNavigation } from '@react-navigation/native';
import { isPermissionGranted } from '@/app/device/permissionTests';
import { useCameraPermission } from '@/app/device/useCameraPermission';
import { useShowOutcome } from '@/navigation/useShowOutcome';

/** Asks for the camera. Whoever doesn't give it can type the barcode. */
function useCanScan() {
  const { validateCameraPermission } = useCameraPermission();
  return async () => (await validateCameraPermission()) === 'granted';
}

export function useTransversalBarcodeScannerNavigation({
  transversalListId,
}: {
  /** What is found goes on this list. */
  transversalListId?: string;
} = {}) {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const canScan = useCanScan();
  return {
    async navigateToBarcodeScan() {
      const screen = (await canScan())
        ? 'TRANSVERSAL_PRODUCT_SEARCH_BY_BARCODE_SCREEN'
        : 'TRANSVERSAL_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN';
      showOutcome(() =>
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'MODAL_TRANSVERSAL_BARCODE_NAVIGATOR',
          params: { screen, params: { transversalListId } },
        }),
      );
    },
  };
}

export function useDKMBarcodeScannerNavigation() {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const canScan = useCanScan();
  return {
    async navigateToBarcodeScan() {
      const screen = (await canScan())
        ? 'DKM_PRODUCT_SEARCH_BY_BARCODE_SCREEN'
        : 'DKM_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN';
      showOutcome(() =>
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'MODAL_DKM_BARCODE_NAVIGATOR',
          params: { screen },
        }),
      );
    },
  };
}

export function useRiloBarcodeScannerNavigation() {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const canScan = useCanScan();
  return {
    async navigateToBarcodeScan() {
      const screen = (await canScan())
        ? 'RILO_PRODUCT_SEARCH_BY_BARCODE_SCREEN'
        : 'RILO_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN';
      showOutcome(() =>
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'MODAL_RILO_BARCODE_NAVIGATOR',
          params: { screen },
        }),
      );
    },
  };
}

export function usePektoBarcodeScannerNavigation() {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { validateCameraPermission } = useCameraPermission();
  return {
    async navigateToBarcodeScan() {
      const screen = isPermissionGranted(await validateCameraPermission())
        ? 'PEKTO_PRODUCT_SEARCH_BY_BARCODE_SCREEN'
        : 'PEKTO_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN';
      showOutcome(() =>
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'MODAL_PEKTO_BARCODE_NAVIGATOR',
          params: { screen },
        }),
      );
    },
  };
}
