/*
 * Opens a barcode scanner on request and shows what it read. One flag decides whether the scanner
 * or the button is mounted, and the last code is kept outside both, so it survives the switch
 * between them.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { productBarcodeScannerSettings } from '@/ui/scanner/barcodes';
import { BarcodeScanner } from '@/ui/scanner/BarcodeScanner';
import { Text } from '@/ui/text/Text';

/** The camera starts when asked to, and not because somebody leafs through the gallery. */
export function BarcodeScannerForProducts() {
  const { styles } = useThemedStyles(themedStyles);
  const [isOpen, setIsOpen] = useState(false);
  // Empty means that nothing has been scanned yet, and then no text is drawn. Closing without a
  // scan keeps the earlier code.
  const [code, setCode] = useState('');
  return isOpen ? (
    <View style={styles.window}>
      <BarcodeScanner
        barcodeScannerSettings={productBarcodeScannerSettings}
        accessibilityLabelClose="Close"
        onClose={() => setIsOpen(false)}
        onBarcodeScanned={({ type, data }) => {
          setCode(`${type} ${data}`);
          // Closing on the first result unmounts the scanner, so the code becomes visible beside
          // the button. Without this the scanner would stay open over the result.
          setIsOpen(false);
        }}
      />
    </View>
  ) : (
    <View style={styles.closed}>
      <Button.Secondary title="Scan a product" onPress={() => setIsOpen(true)} />
      {code !== '' && <Text.Body>{code}</Text.Body>}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  window: { height: 640 },
  closed: { gap: spacing.m, padding: spacing.m },
}));
