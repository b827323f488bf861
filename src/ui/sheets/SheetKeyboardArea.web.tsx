import { View, type ViewProps } from 'react-native';
import { useKeyboardHeight } from '../keyboard/useKeyboardHeight';

export function SheetKeyboardArea({ style, ...props }: ViewProps) {
  return <View {...props} style={[style, { paddingBottom: useKeyboardHeight() }]} />;
}
