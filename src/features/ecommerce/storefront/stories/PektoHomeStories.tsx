import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { FlatList, View } from 'react-native';
import { COLUMN_WIDTH } from '@/theme/column';
import { DIMENSIONS, Metrics } from '@/theme/metrics';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Skeleton } from '@/ui/loaders/Skeleton';
import { PektoHomeStory } from './PektoHomeStory';
import { getStoriesLike } from './thumbnails';
import { usePektoStories } from './usePektoStories';

const { gridSize } = Metrics;
/** The fourth looks in at the edge. */
const STORIES_ON_SCREEN = 3.3;
const GAP = gridSize;
const PADDING = 2 * gridSize;
const STORY_WIDTH = (COLUMN_WIDTH - 2 * PADDING - STORIES_ON_SCREEN * GAP) / STORIES_ON_SCREEN;

/** Short series of pictures to leaf through. */
export const PektoHomeStories = memo(function PektoHomeStories({
  isLoading,
}: {
  isLoading: boolean;
}) {
  const navigation = useNavigation();
  const { stories, isLoading: isFetching } = usePektoStories();
  if (isLoading || (isFetching && stories.length === 0)) return <PektoHomeStoriesLoader />;
  if (stories.length === 0) return null;
  return (
    <FlatList
      horizontal
      data={stories}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <PektoHomeStory
          story={item}
          width={STORY_WIDTH}
          onPress={() =>
            navigation.navigate('PEKTO_STORIES_SCREEN', {
              storyIds: getStoriesLike(item, stories),
              activeStoryId: item.id,
            })
          }
        />
      )}
      bounces={false}
      decelerationRate="fast"
      snapToAlignment="start"
      snapToInterval={STORY_WIDTH + GAP}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={ROW}
    />
  );
});

const ROW = { gap: GAP, paddingHorizontal: PADDING };

function PektoHomeStoriesLoader() {
  return (
    <View {...accessibilityProps({ accessibilityState: { busy: true } })} style={ROW}>
      <Skeleton width={COLUMN_WIDTH - PADDING} height={HEIGHT} shapes={TILES} />
    </View>
  );
}

const HEIGHT = (STORY_WIDTH * 16) / 9;
const TILES = [0, 1, 2, 3].map((index) => ({
  x: index * (STORY_WIDTH + GAP),
  y: 0,
  width: STORY_WIDTH,
  height: HEIGHT,
  radius: DIMENSIONS.borderRadius.m,
}));
