import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { PektoCostActionFragment } from '@/api/schema';
import { richTextToPlainText } from '@/app/text/richTextToPlainText';
import { Pressable } from '@/ui/buttons/Pressable';

type CostActionTileProps = {
  costAction: PektoCostActionFragment;
  onPress: (costAction: PektoCostActionFragment) => void;
  style?: StyleProp<ViewStyle>;
};

/** The action's poster; what is written on it is read aloud. */
export const CostActionTile = ({ costAction, onPress, style }: CostActionTileProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={[costAction.title, richTextToPlainText(costAction.description)]
      .filter(Boolean)
      .join(', ')}
    onPress={() => onPress(costAction)}
    style={style}
  >
    <Image
      source={{ uri: costAction.image ?? undefined }}
      resizeMode="contain"
      style={styles.poster}
    />
  </Pressable>
);

const styles = StyleSheet.create({ poster: { width: '100%', height: '100%' } });
