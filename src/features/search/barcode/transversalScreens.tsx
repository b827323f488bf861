/*
 * Finds products by barcode under two ensigns and opens their page together with the list for
 * which the search was opened. Both screens use one lookup hook, which also returns the route's
 * parameters so that ScanScreen and TypeScreen can hand them on when switching. The scanner stays
 * blank until the camera is allowed, and a refusal replaces it with the typing screen.
 */
import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { EnsignCountryCode } from '@/api/schema';
import { useCameraPermission } from '@/app/device/useCameraPermission';
import { TransversalYeltoProduct } from '@/features/products';
import { sendCampaignEvent } from '@/identity/feedback/sendCampaignEvent';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { ScanScreen, TypeScreen } from './BarcodeScreen';
import { type BarcodeSearchMethod, useStoreBarcodeLookup } from './useStoreBarcodeLookup';

const ENSIGNS = [EnsignCountryCode.TerraviBelgium, EnsignCountryCode.HarvelBelgium];

/**
 * The typing screen reads its parameters through this type too, so both routes have to keep the
 * list under the same name.
 */
type ScannerRoute = RouteProp<RouteParameters, 'TRANSVERSAL_PRODUCT_SEARCH_BY_BARCODE_SCREEN'>;

/** What is found goes on the list for which the search was opened. */
function useLookup(searchMethod: BarcodeSearchMethod) {
  const navigation = useNavigation();
  const { params: parameters } = useRoute<ScannerRoute>();
  const lookup = useStoreBarcodeLookup({
    ensignCountryCodes: ENSIGNS,
    searchMethod,
    // Without parameters on the route listId is undefined, and the page still opens.
    onFound(product) {
      navigation.navigate('TRANSVERSAL_PRODUCT_DETAIL_SCREEN', {
        product: TransversalYeltoProduct.fromFavoriteProduct(product),
        listId: parameters?.transversalListId,
      });
      // Counts scans only; a typed code opens the same page without this event.
      if (searchMethod === 'barcode scanned') sendCampaignEvent('BarcodeScanned');
    },
  });
  return { lookup, parameters };
}

export function TransversalBarcodeScannerScreen() {
  // Both hooks come before the return, so their order is the same with and without permission.
  // Returning null keeps the camera from being mounted too early.
  const isAllowed = useBarcodeScannerGuard();
  const search = useLookup('barcode scanned');
  if (!isAllowed) return null;
  return <ScanScreen {...search} other="TRANSVERSAL_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN" />;
}

export const TransversalProductSearchManuallyByBarcodeScreen = () => (
  <TypeScreen
    {...useLookup('barcode typed')}
    other="TRANSVERSAL_PRODUCT_SEARCH_BY_BARCODE_SCREEN"
  />
);

/** A link opens the scanner without asking for the camera first. Whoever refuses it types. */
function useBarcodeScannerGuard(): boolean {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { validateCameraPermission } = useCameraPermission();
  const [isAllowed, setIsAllowed] = useState(false);
  // As an effect event it sees the latest navigation and showOutcome, although the effect that
  // uses it has no dependencies.
  const decide = useEffectEvent((permission?: string) => {
    // A missing answer counts as a refusal, just like one that differs from 'granted'.
    if (permission === 'granted') setIsAllowed(true);
    else
      showOutcome(() =>
        navigation.dispatch(
          StackActions.replace('TRANSVERSAL_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN'),
        ),
      );
  });
  const ask = useEffectEvent(validateCameraPermission);
  // Asks when the screen is mounted and not at later renders.
  useEffect(() => void ask().then((permission) => decide(permission)), []);
  return isAllowed;
}
