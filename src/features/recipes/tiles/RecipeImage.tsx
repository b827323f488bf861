/*
 * Shows the picture of a recipe, or an icon on the same ground colour when there is no address for
 * one.
 */
import { memo } from 'react';
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Image } from '@/ui/media/Image';

/**
 * The size has to come from `style`, as neither the picture nor the placeholder sets its own.
 */
type Props = { uri?: string | null; style: StyleProp<ViewStyle & ImageStyle> };

/** The dish, or the sign of recipes where there is no picture. It keeps its place from the beginning. */
export const RecipeImage = memo(function RecipeImage({ uri, style }: Props) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // null, undefined and an empty text all lead to the placeholder. `style` stands last, so the
  // caller can override the ground.
  if (uri) return <Image source={{ uri }} resizeMode="cover" style={[styles.ground, style]} />;
  return (
    <View style={[styles.ground, styles.placeholder, style]}>
      <Icon
        source="ToolsRecipes"
        size={7 * theme.metrics.gridSize}
        color={theme.colors.colorNeutral500}
      />
    </View>
  );
});

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  ground: { backgroundColor: colors.colorNeutral100 },
  placeholder: { alignItems: 'center', justifyContent: 'center' },
}));
