/*
 * Lays all stories on top of each other and lets one carousel motion turn them. The finger's pan
 * and the calls to moveTo drive the same `position`, from which each side works out its own place.
 * `active` is set through onSnapToItem and decides which story runs and which ones are drawn. A
 * story asks for its neighbour through callbacks, and the last one leaves the screen instead.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useHiddenTabBar } from '@/navigation/tabs/useHiddenTabBar';
import { useEscapeKey } from '@/navigation/useEscapeKey';
import { useLightStatusBar } from '@/theme/statusBar';
import { useCarouselMotion } from '@/ui/carousels/useCarouselMotion';
import { CubeSide } from './CubeSide';
import { PektoStory } from './PektoStory';

const TURNING_TIME = 1000;

/** Stories on the whole screen, one after another. After the last the customer is back where they came from. */
export function PektoStoriesScreen() {
  const navigation = useNavigation();
  const { storyIds, activeStoryId } =
    useRoute<RouteProp<RouteParameters, 'PEKTO_STORIES_SCREEN'>>().params;
  useLightStatusBar({ isTranslucent: true });
  useHiddenTabBar();
  useEscapeKey();

  const { width } = useWindowDimensions();
  // indexOf gives -1 for an id that isn't in the list; the viewer then starts with the first
  // story.
  const first = Math.max(0, storyIds.indexOf(activeStoryId));
  // `first` counts only at mount; from then on the carousel sets the value.
  const [active, setActive] = useState(first);
  const { pan, position, isHeld, moveTo } = useCarouselMotion({
    count: storyIds.length,
    width,
    loop: false,
    initialSlide: first,
    moveDuration: TURNING_TIME,
    onSlideChange: ignore,
    onSnapToItem: setActive,
  });
  // Each story stays mounted and so keeps the item it had reached, but only the active one and its
  // neighbours draw: with 2 active, those are 1, 2 and 3.
  return (
    <GestureDetector gesture={pan}>
      <View style={styles.screen}>
        {storyIds.map((storyId, index) => (
          <CubeSide key={storyId} index={index} position={position} width={width}>
            <PektoStory
              storyId={storyId}
              isActive={index === active}
              isHeld={isHeld}
              isNear={Math.abs(index - active) <= 1}
              onNextStory={() =>
                index === storyIds.length - 1 ? navigation.goBack() : moveTo(index + 1)
              }
              onPreviousStory={() => moveTo(index - 1)}
            />
          </CubeSide>
        ))}
      </View>
    </GestureDetector>
  );
}

/**
 * Kept outside the component, so the carousel gets the same function at each render.
 */
const ignore = () => {};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    // The keyboard's way through the controls scrolls what is only hidden.
    overflow: Platform.select({ web: 'clip' as 'hidden', default: 'hidden' }),
    backgroundColor: '#000000',
  },
});
