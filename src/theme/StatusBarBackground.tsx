import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { create } from 'zustand';

export const useStatusBarBackgroundStore = create<{ color: string; isTranslucent: boolean }>(
  () => ({
    color: 'transparent',
    isTranslucent: false,
  }),
);

/**
 * Android no longer colours its status bar: apps always draw under it. This view is the colour.
 * It belongs above all screens, once, at the root of the app.
 */
export function StatusBarBackground() {
  const { top } = useSafeAreaInsets();
  const { color, isTranslucent } = useStatusBarBackgroundStore();
  if (isTranslucent || top === 0) return null;
  return <View style={[styles.background, { height: top, backgroundColor: color }]} />;
}

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
