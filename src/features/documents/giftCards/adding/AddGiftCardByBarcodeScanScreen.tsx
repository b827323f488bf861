/*
 * Passes on whatever the camera has read, as a route parameter of ADD_GIFT_CARD. Whether that is
 * the number of a card is decided there; closing goes back without a parameter.
 */
import { useNavigation } from '@react-navigation/native';
import { giftCardBarcodeScannerSettings } from '@/ui/scanner/barcodes';
import { BarcodeScannerModal } from '@/ui/scanner/BarcodeScannerModal';

/** Hands the number to the form below. */
export function AddGiftCardByBarcodeScanScreen() {
  const navigation = useNavigation();
  return (
    <BarcodeScannerModal
      barcodeScannerSettings={giftCardBarcodeScannerSettings}
      onBarcodeScanned={({ data }) => navigation.navigate('ADD_GIFT_CARD', { barcode: data })}
      onClose={navigation.goBack}
    />
  );
}
