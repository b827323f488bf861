/*
 * Stacks a title, a QR code, its number and an explaining text for a bottom sheet. It keeps no
 * state. The code and the number each decide whether to draw, so an unscannable `qrValue` or a
 * null `label` leaves out just that part.
 */
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import { QRCodeNumber } from './QRCodeNumber';
import { YeltoQRCode } from './YeltoQRCode';

type Props = { title: string; body: string; label: string | null; qrValue: string };

export function QRCodeSheet({ title, body, label, qrValue }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.sheet}>
      <Text.Header4 style={styles.title}>{title}</Text.Header4>
      <YeltoQRCode value={qrValue} />
      <QRCodeNumber>{label}</QRCodeNumber>
      <Text.Body style={styles.body}>{body}</Text.Body>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  sheet: { alignItems: 'center', padding: spacing.l },
  title: { marginBottom: spacing.l, textAlign: 'center' },
  body: { marginTop: spacing.m, textAlign: 'center', color: colors.colorNeutral600 },
}));
