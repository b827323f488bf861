import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { getQRNumberFromURL } from '../domain/cardNumber';
import { useQRCodes } from '../useQRCodes';
import { QRCodeNumber } from './QRCodeNumber';
import { YeltoQRCode } from './YeltoQRCode';

/** The code that a till still takes while the app itself is closed. */
export function UsableQRCodeView() {
  const { styles } = useThemedStyles(themedStyles);
  const { availableQRCodeURL, qrCode } = useQRCodes();
  if (!availableQRCodeURL) return null;
  return (
    <View style={styles.centred}>
      <YeltoQRCode value={availableQRCodeURL} />
      <QRCodeNumber>{qrCode?.qrCodeNumber ?? getQRNumberFromURL(availableQRCodeURL)}</QRCodeNumber>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  centred: { alignItems: 'center', marginTop: spacing.m },
}));
