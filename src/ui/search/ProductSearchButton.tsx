/*
 * Sets a search bar and, where scanning is allowed, a scan button side by side so that they look
 * like one box.
 */
import { StyleSheet, View } from 'react-native';
import { ScanButton } from './ScanButton';
import { SearchBar, type SearchBarProps } from './SearchBar';

export type ProductSearchButtonProps = SearchBarProps & {
  /**
   * True when left out: the scan button then appears even if no `onPressBarcodeScan` is given.
   */
  isBarcodeScanningAllowed?: boolean;
  onPressBarcodeScan?: () => void;
  accessibilityLabelScan?: string;
  accessibilityHintScan?: string;
  testIDBarcodeScan?: string;
};

/** Leads to the product search, or straight to the scanner. */
export function ProductSearchButton({
  isBarcodeScanningAllowed = true,
  onPressBarcodeScan,
  accessibilityLabelScan,
  accessibilityHintScan,
  testIDBarcodeScan,
  ...props
}: ProductSearchButtonProps) {
  // The caller's props come after the defaults, so a `containerStyle` or `inputContainerStyle`
  // from outside replaces the one here entirely, straight corners included.
  return (
    <View style={styles.row}>
      <SearchBar
        showSearchIcon
        capturePointerEvents
        containerStyle={styles.withoutInset}
        inputContainerStyle={isBarcodeScanningAllowed && styles.joined}
        {...props}
      />
      {isBarcodeScanningAllowed && (
        <ScanButton
          fingerSized
          accessibilityLabel={accessibilityLabelScan}
          accessibilityHint={accessibilityHintScan}
          testID={testIDBarcodeScan}
          onPress={onPressBarcodeScan}
        />
      )}
    </View>
  );
}

/**
 * `joined` squares the right corners, where the scan button continues the box.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  withoutInset: { padding: 0 },
  joined: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
});
