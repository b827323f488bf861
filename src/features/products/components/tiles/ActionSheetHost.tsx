import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

type ActionSheetHostProps = {
  children: ReactNode;
  /** An open `ShopsProductActionSheet`. */
  sheet?: ReactNode;
};

/** A row that its quantity sheet can slide over. The row grows when the sheet needs more room. */
export const ActionSheetHost = ({ children, sheet }: ActionSheetHostProps) => (
  <ActionSheetFrame sheet={sheet}>
    <View style={styles.wide}>{children}</View>
  </ActionSheetFrame>
);

/** The same around one view that is `width: '100%'` by itself: long lists count every view. */
export const ActionSheetFrame = ({
  children,
  sheet,
  style,
}: ActionSheetHostProps & { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.frame, style]}>
    {children}
    {sheet && <View style={styles.sheet}>{sheet}</View>}
  </View>
);

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', overflow: 'hidden' },
  wide: { width: '100%' },
  // Beside the row and drawn back over it: unlike an absolute position, this counts for the height.
  sheet: { width: '100%', marginLeft: '-100%' },
});
