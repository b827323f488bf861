/*
 * Offers two screens without a brand, one that scans a barcode and one that takes it typed, around
 * a lookup supplied by the caller. Both pass what they read to the same handleBarcode and show the
 * lookup's progress and error. Switching replaces the screen instead of stacking the other on top,
 * so going back leaves the barcode search.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import type { Route } from '@/navigation/route';
import { BarcodeScannerModal } from '@/ui/scanner/BarcodeScannerModal';
import { productBarcodeScannerSettings } from '@/ui/scanner/barcodes';
import { BarcodeScannerInputView } from './BarcodeScannerInputView';
import type { useBarcodeLookup } from './useBarcodeLookup';

type Props = {
  lookup: ReturnType<typeof useBarcodeLookup>;
  /** Typing instead of scanning, or the other way round. */
  other: Route;
  /**
   * Given to the other screen on switching, as its route starts with no parameters except these.
   */
  parameters?: object;
};

/** A product is found with the camera. */
export function ScanScreen({ lookup, other, parameters }: Props) {
  const { t } = useTranslation();
  useNavTitle(t('accessibility:Shops.DKM.Assortment.BarcodeScan.AccessibilityLabel'));
  const navigation = useNavigation();
  return (
    <BarcodeScannerModal
      error={lookup.error}
      isFetching={lookup.isFetching}
      barcodeScannerSettings={productBarcodeScannerSettings}
      onBarcodeScanned={lookup.handleBarcode}
      onClose={navigation.goBack}
      onSwitchToManuallyPressed={() => navigation.dispatch(StackActions.replace(other, parameters))}
    />
  );
}

/**
 * Kept outside the component so that useNavHeader gets the same object at each render.
 */
const HEADER = { showTitle: false };

/** A product is found by the number on its packaging. */
export function TypeScreen({ lookup, other, parameters }: Props) {
  const { t } = useTranslation();
  useNavTitle(t('BarcodeScanner.TertiaryButton'));
  useNavHeader(HEADER);
  const navigation = useNavigation();
  return (
    <BarcodeScannerInputView
      error={lookup.error}
      isFetching={lookup.isFetching}
      onSubmitPressed={lookup.handleBarcode}
      onSwitchToBarcodePressed={() => navigation.dispatch(StackActions.replace(other, parameters))}
    />
  );
}
