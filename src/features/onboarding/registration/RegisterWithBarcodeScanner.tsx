/*
 * Shows the camera for a card's code and sends the customer on by what was read. A usable code
 * skips the number form and goes straight to REGISTER_CARD_INFO; closing and typing by hand both
 * go one screen back.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { productBarcodeScannerSettings } from '@/ui/scanner/barcodes';
import { BarcodeScannerModal } from '@/ui/scanner/BarcodeScannerModal';
import { getQRNumberFromURL } from '../loyaltyCode/domain/cardNumber';

export function RegisterWithBarcodeScanner() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const openCard = (text: string) => {
    // By the tests, '25001234567800000042' gives '250012345678', while the product code
    // '5400141000012' gives nothing and leads to the number form with its error.
    const cardNumber = getQRNumberFromURL(text);
    if (cardNumber) navigation.navigate('REGISTER_CARD_INFO', { cardNumber, barcodeScanned: true });
    else navigation.navigate('REGISTER_CARD', { errorQRCode: true });
  };
  return (
    <BarcodeScannerModal
      barcodeScannerSettings={productBarcodeScannerSettings}
      title={t('Onboarding.Register.BarcodeScanner.BodyTextOne')}
      subTitle={t('Onboarding.Register.BarcodeScanner.BodyTextTwo')}
      tertiaryButtonTitle={t('Onboarding.Register.BarcodeScanner.TertiaryButton')}
      onBarcodeScanned={({ data }) => openCard(data)}
      onSwitchToManuallyPressed={navigation.goBack}
      onClose={navigation.goBack}
    />
  );
}
