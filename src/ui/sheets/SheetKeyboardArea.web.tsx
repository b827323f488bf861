import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { useKeyboardHeight } from '../keyboard/useKeyboardHeight';

export function SheetKeyboardArea({ style, ...props }: ViewProps) {
  const keyboardHeight = useKeyboardHeight();
  useEffect(() => {
    // In the little room that is left on its side, a phone shows the top of the sheet only.
    if (keyboardHeight > 0) document.activeElement?.scrollIntoView({ block: 'nearest' });
  }, [keyboardHeight]);
  return <View {...props} style={[style, { paddingBottom: keyboardHeight }]} />;
}
