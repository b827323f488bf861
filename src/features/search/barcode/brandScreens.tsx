/*
 * Builds the scanning and typing screens of three brands from the shared ScanScreen and
 * TypeScreen. A lookup hook for each brand decides where to search and which product page to open,
 * while the screens add the search method and the route of their counterpart. DKM and Rilo go
 * through the store lookup with the same ensign; Pekto has a lookup of its own.
 */
import { useNavigation } from '@react-navigation/native';
import { EnsignCountryCode } from '@/api/schema';
import {
  DkmTransversalYeltoBasicProduct,
  RiloTransversalYeltoBasicProduct,
} from '@/features/products';
import { getPageName } from '@/navigation/pageName';
import { ScanScreen, TypeScreen } from './BarcodeScreen';
import { usePektoBarcodeLookup } from './usePektoBarcodeLookup';
import { type BarcodeSearchMethod, useStoreBarcodeLookup } from './useStoreBarcodeLookup';

/** The second brand knows no barcodes of its own: the main brand's lead to its products. */
const ENSIGNS = [EnsignCountryCode.HarvelBelgium];

/**
 * The search method is only passed along to the lookup; scanned or typed, the same product page
 * opens.
 */
function useDKMLookup(searchMethod: BarcodeSearchMethod) {
  const navigation = useNavigation();
  return useStoreBarcodeLookup({
    ensignCountryCodes: ENSIGNS,
    searchMethod,
    onFound: (product) =>
      navigation.navigate('DKM_PRODUCT_DETAIL_SCREEN', {
        product: DkmTransversalYeltoBasicProduct.fromProductItem(product),
        trackingName: getPageName('DKM_PRODUCT_DETAIL_SCREEN', product.name),
      }),
  });
}

/**
 * Searches under the main brand's ensign but opens the Rilo page, so what is found is first mapped
 * to the Rilo model.
 */
function useRiloLookup(searchMethod: BarcodeSearchMethod) {
  const navigation = useNavigation();
  return useStoreBarcodeLookup({
    ensignCountryCodes: ENSIGNS,
    searchMethod,
    // The price has to come after the spread, or the mapped one would win: a product found at 2.50
    // reaches the page with price undefined.
    onFound: (product) =>
      navigation.navigate('RILO_PRODUCT_DETAIL_SCREEN', {
        product: {
          ...RiloTransversalYeltoBasicProduct.fromProductSearchItem(product),
          // The main brand's: its own comes with the rest.
          price: undefined,
        },
        trackingName: getPageName('RILO_PRODUCT_DETAIL_SCREEN', product.name),
      }),
  });
}

/**
 * Unlike the other two, this one hands the product to its page as it was found.
 */
function usePektoLookup(searchMethod: BarcodeSearchMethod) {
  const navigation = useNavigation();
  return usePektoBarcodeLookup({
    searchMethod,
    onFound: (product) => navigation.navigate('PEKTO_PRODUCT_DETAIL_SCREEN', { product }),
  });
}

/**
 * The hook sits inside the JSX but still runs unconditionally at each render of this component, as
 * React requires.
 */
export const DKMProductSearchByBarcodeScreen = () => (
  <ScanScreen
    lookup={useDKMLookup('barcode scanned')}
    other="DKM_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN"
  />
);
/**
 * The routes of a brand's two screens name each other, so a customer can switch back and forth
 * without leaving the brand.
 */
export const DKMProductSearchManuallyByBarcodeScreen = () => (
  <TypeScreen lookup={useDKMLookup('barcode typed')} other="DKM_PRODUCT_SEARCH_BY_BARCODE_SCREEN" />
);
export const RiloProductSearchByBarcodeScreen = () => (
  <ScanScreen
    lookup={useRiloLookup('barcode scanned')}
    other="RILO_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN"
  />
);
export const RiloProductSearchManuallyByBarcodeScreen = () => (
  <TypeScreen
    lookup={useRiloLookup('barcode typed')}
    other="RILO_PRODUCT_SEARCH_BY_BARCODE_SCREEN"
  />
);
export const PektoProductSearchByBarcodeScreen = () => (
  <ScanScreen
    lookup={usePektoLookup('barcode scanned')}
    other="PEKTO_PRODUCT_SEARCH_MANUALLY_BY_BARCODE_SCREEN"
  />
);
export const PektoProductSearchManuallyByBarcodeScreen = () => (
  <TypeScreen
    lookup={usePektoLookup('barcode typed')}
    other="PEKTO_PRODUCT_SEARCH_BY_BARCODE_SCREEN"
  />
);
