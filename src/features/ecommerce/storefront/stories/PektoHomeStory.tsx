import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Image } from '@/ui/media/Image';
import type { PektoStoryThumbnail } from './thumbnails';

type Props = { story: PektoStoryThumbnail; width: number; onPress: () => void };

export function PektoHomeStory({ story, width, onPress }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <PressableArea
      accessibilityRole="imagebutton"
      accessibilityLabel={story.name}
      onPress={onPress}
      style={[styles.tile, { width }]}
    >
      <Image
        source={{ uri: story.activeStoryItemImage }}
        style={[styles.picture, story.isFullySeen && styles.seen]}
      />
      <View style={styles.shade} />
      <View style={styles.ring}>
        <View style={styles.disc}>
          <Image source={{ uri: story.logo }} style={styles.logo} />
        </View>
      </View>
    </PressableArea>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, metrics, spacing }) => ({
  tile: {
    aspectRatio: 9 / 16,
    overflow: 'hidden',
    borderRadius: metrics.gridSize,
    backgroundColor: colors.colorNeutral100,
  },
  picture: { width: '100%', height: '100%' },
  seen: { opacity: 0.5 },
  /** The logo stands out from any picture. */
  shade: {
    position: 'absolute',
    top: '50%',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundImage: 'linear-gradient(180deg, rgba(0, 0, 0, 0), rgba(0, 0, 0, 0.5))',
  },
  ring: {
    position: 'absolute',
    left: spacing.s,
    bottom: spacing.s,
    width: 48,
    height: 48,
    padding: 2,
    borderRadius: borderRadius.max,
    backgroundImage: `linear-gradient(45deg, ${colors.colorPrimary500}, ${colors.colorPrimary200})`,
  },
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.max,
    backgroundColor: '#ffffff',
  },
  logo: { width: 24, height: 24, borderRadius: borderRadius.max },
}));
