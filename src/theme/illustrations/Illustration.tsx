/*
 * Looks up the drawing for a name and centres it in a box hidden from screen readers.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IllustrationSource } from './illustrationSource';
import { vectorIllustrations } from './vectorIllustrations';

type IllustrationProps = {
  source: IllustrationSource;
  /** The width follows. */
  height?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function Illustration({ source, height, style, testID }: IllustrationProps) {
  // A name without an entry leaves the box empty but in place, with its style and testID.
  const Drawing = vectorIllustrations[source];
  return (
    // Decoration: what it is about stands beside it.
    <View aria-hidden style={[styles.container, style]} testID={testID}>
      {Drawing && <Drawing height={height} />}
    </View>
  );
}

const styles = StyleSheet.create({ container: { alignItems: 'center', justifyContent: 'center' } });
