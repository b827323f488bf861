/*
 * Writes a number in centred, muted text below a QR code. Null and an empty string draw nothing,
 * so callers may pass on a label without looking at it first.
 */
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

/** For a till that can't scan: the cashier types it. */
export function QRCodeNumber({ children }: { children: string | null }) {
  const { styles } = useThemedStyles(themedStyles);
  if (!children) return null;
  return (
    <Text.Body testID={makeTestID('qrCodeNumber')} style={styles.number}>
      {children}
    </Text.Body>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  number: { marginTop: spacing.m, textAlign: 'center', color: colors.colorNeutral600 },
}));
