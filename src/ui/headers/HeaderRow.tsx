/*
 * Lays its children side by side, centred in height; the caller's style wins.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

export function HeaderRow({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.row, style]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
});
