import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type ActionSheetHostProps = {
  children: ReactNode;
  /** An open `ShopsProductActionSheet`. */
  sheet?: ReactNode;
};

/** A row that its quantity sheet can slide over. The row grows when the sheet needs more room. */
export function ActionSheetHost({ children, sheet }: ActionSheetHostProps) {
  return (
    <View style={styles.host}>
      <View style={styles.row}>{children}</View>
      {sheet && <View style={styles.sheet}>{sheet}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  host: { flexDirection: 'row', overflow: 'hidden' },
  row: { width: '100%' },
  // Beside the row and drawn back over it: unlike an absolute position, this counts for the height.
  sheet: { width: '100%', marginLeft: '-100%' },
});
