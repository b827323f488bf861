/*
 * Draws the code that `useQRCodes` reports as available, a spinner while one may still come, and
 * nothing when none is expected.
 */
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { getQRNumberFromURL } from '../domain/cardNumber';
import { useQRCodes } from '../useQRCodes';
import { QRCodeNumber } from './QRCodeNumber';
import { BRANDMARK_SIZE, YeltoQRCode } from './YeltoQRCode';

/** The code that a till still takes while the app itself is closed. */
export function UsableQRCodeView() {
  const { styles } = useThemedStyles(themedStyles);
  const { availableQRCodeURL, isExpected, qrCode } = useQRCodes();
  // The text above speaks of a code below.
  if (!availableQRCodeURL) return isExpected ? <ActivityIndicator style={styles.expected} /> : null;
  // The number from the customer's own record comes first. Only when that is null or undefined are
  // the twelve digits read out of the URL.
  return (
    <View style={styles.centred}>
      <YeltoQRCode value={availableQRCodeURL} />
      <QRCodeNumber>{qrCode?.qrCodeNumber ?? getQRNumberFromURL(availableQRCodeURL)}</QRCodeNumber>
    </View>
  );
}

/**
 * The spinner is as tall as the brand mark, so the room for the code is already kept.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  centred: { alignItems: 'center', marginTop: spacing.m },
  expected: { height: BRANDMARK_SIZE, marginTop: spacing.m },
}));
