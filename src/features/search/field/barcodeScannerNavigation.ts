/*
 * Opens the barcode search of a brand, or of all brands together, as a modal. A shared hook first
 * asks for the camera permission, then tells the brand's callback whether scanning is possible;
 * the callback picks the scanner or the screen for typing. Each exported hook returns the same
 * navigateToBarcodeScan, so a search field can use any of them alike.
 */
import { useNavigation } from '@react-navigation/native';
import { isPermissionGranted } from '@/app/device/permissionTests';
import { useCameraPermission } from '@/app/device/useCameraPermission';
import { useShowOutcome } from '@/navigation/useShowOutcome';

/** Asks for the camera. Whoever doesn't give it can type the barcode. */
function useBarcodeScannerNavigation(open: (canScan: boolean) => void) {
  const showOutcome = useShowOutcome();
  const { validateCameraPermission } = useCameraPermission();
  return {
    // The permission is asked for at each call, and nothing opens until it is answered. A refusal
    // isn't an error: open then gets false. The navigation itself is handed to showOutcome, since
    // it comes after a wait.
    async navigateToBarcodeScan() {
      const canScan = isPermissionGranted(await validateCameraPermission());
      showOutcome(() => open(canScan));
    },
  };
}

/**
 * The defaults allow a call without arguments. The list id is then undefined, but it is still
 * passed along to whichever of the two screens opens.
 */
export function useTransversalBarcodeScannerNavigation({
  transversalListId,
}: {
  /** What is found goes on this list. */
  transversalListId?: string;
} = {}) {
  const navigation = useNavigation();
  // The names are nested: the modal navigator, in it the navigator for this search, and in that
  // the screen. A granted camera gives the BY_BARCODE screen, a refused one the
  // MANUALLY_BY_BARCODE screen.
  return useBarcodeScannerNavigation((canScan) =>
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_TRANSVERSAL_BARCODE_NAVIGATOR',
      params: {
        screen: canScan
          ? 'TRANSVERSAL_PRODUCT_SEARCH_BY_BARCODE_SCREEN'
          : 'TRANSVERSAL_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN',
        params: { transversalListId },
      },
    }),
  );
}

export function useDKMBarcodeScannerNavigation() {
  const navigation = useNavigation();
  return useBarcodeScannerNavigation((canScan) =>
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_DKM_BARCODE_NAVIGATOR',
      params: {
        screen: canScan
          ? 'DKM_PRODUCT_SEARCH_BY_BARCODE_SCREEN'
          : 'DKM_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN',
      },
    }),
  );
}

export function useRiloBarcodeScannerNavigation() {
  const navigation = useNavigation();
  return useBarcodeScannerNavigation((canScan) =>
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_RILO_BARCODE_NAVIGATOR',
      params: {
        screen: canScan
          ? 'RILO_PRODUCT_SEARCH_BY_BARCODE_SCREEN'
          : 'RILO_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN',
      },
    }),
  );
}

export function usePektoBarcodeScannerNavigation() {
  const navigation = useNavigation();
  return useBarcodeScannerNavigation((canScan) =>
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_PEKTO_BARCODE_NAVIGATOR',
      params: {
        screen: canScan
          ? 'PEKTO_PRODUCT_SEARCH_BY_BARCODE_SCREEN'
          : 'PEKTO_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN',
      },
    }),
  );
}
