/*
 * Shows one item of a story and steps through the others. The id of the shown item is the state;
 * its index, the header's bars and the tracked data are derived from it. A tap and the end of the
 * clock take the same way on, and past either end of the items the screen's callbacks take over.
 * An item counts as seen once it is shown in the active story.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useA11yStore } from '@/app/device/useA11yStore';
import { openUrl } from '@/app/links/openUrl';
import { useStore } from '@/app/store/useStore';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { linkTo } from '@/navigation/links/linkTo';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Image } from '@/ui/media/Image';
import { findUnseenItem } from '../thumbnails';
import { ItemClock } from './ItemClock';
import { PektoStoryItemHeader } from './PektoStoryItemHeader';
import { StepZones } from './StepZones';
import { trackStoryClick, trackStoryImpression } from './storyEvents';
import { getStoryTarget } from './storyTarget';

type PektoStoryProps = {
  storyId: string;
  /** It is the one on the screen. */
  isActive: boolean;
  /** A finger is turning the stories. */
  isHeld: boolean;
  /** On the screen or beside it: the others aren't drawn. */
  isNear: boolean;
  /**
   * Called when no item is left after the shown one.
   */
  onNextStory: () => void;
  /**
   * Called when there is none before it.
   */
  onPreviousStory: () => void;
};

export function PektoStory({
  storyId,
  isActive,
  isHeld,
  isNear,
  onNextStory,
  onPreviousStory,
}: PektoStoryProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const story = useStore((state) => state.stories.byId[storyId]);
  const itemIds = story?.items ?? [];
  // Chosen once, at mount, from a snapshot and not a subscription: what is marked as seen later
  // must not move the customer on. If a1 is seen and a2 isn't, the story opens at a2; if both are
  // seen, at a1.
  const [itemId, setItemId] = useState(
    () => findUnseenItem(story, useStore.getState().storyItems.isSeen) ?? story?.items[0],
  );
  const item = useStore((state) => state.storyItems.byId[itemId ?? '']);
  // An id that is no longer among the items gives -1 too; goOn then leads to the first item.
  const index = itemId ? itemIds.indexOf(itemId) : -1;

  const [isPressed, setIsPressed] = useState(false);
  const isFocused = useIsFocused();
  const wantsLessMotion = useA11yStore((device) => device.reduceMotionEnabled);
  // With two items, index 0 leads to the second; index 1 finds nothing at 2 and hands over to the
  // next story.
  const goOn = () => {
    const next = itemIds[index + 1];
    if (next) setItemId(next);
    else onNextStory();
  };
  const goBack = () => {
    const previous = itemIds[index - 1];
    if (previous) setItemId(previous);
    else onPreviousStory();
  };
  // The clock writes it and the header draws it, so it lives in the parent of both.
  const progress = useSharedValue(0);

  const tracked = {
    id: item?.id,
    name: item?.title,
    brand: story?.name,
    position: String(index + 1),
  };
  const markAsSeen = useStore((state) => state.markStoryItemAsSeen);
  // As an effect event it reads the latest `tracked` without being a dependency. Otherwise each
  // new object would run the effect again and report the same showing twice.
  const show = useEffectEvent((id: string) => {
    markAsSeen(id);
    trackStoryImpression(tracked);
  });
  // A neighbour that is drawn in advance isn't active and so isn't counted. Coming back to a story
  // reports its item again.
  useEffect(() => {
    if (isActive && itemId) show(itemId);
  }, [isActive, itemId]);

  // Has to stay below the last hook, as React needs the same hooks at each render. The state
  // outlives the time in which nothing is drawn.
  if (!isNear || !story || !item) return null;
  // An empty text gets the default as well, which `??` would not do.
  const title = item.cta || t('pekto:Stories.StoryDetail.CTA.Default');
  // The event carries the link as it came, without the parameter that getStoryTarget may add.
  const open = () => {
    void openUrl(getStoryTarget(item.link ?? ''), { linkTo });
    trackStoryClick({ ...tracked, link: item.link ?? '' });
  };
  // The key gives each item a fresh clock that starts at 0. It stands still while the screen is
  // out of focus, a half is held or a finger turns the stories. For those who want less motion it
  // doesn't run, so they step on themselves.
  return (
    <View style={styles.story}>
      {isActive && (
        <ItemClock
          key={itemId}
          progress={progress}
          isRunning={isFocused && !isPressed && !isHeld && !wantsLessMotion}
          onEnd={goOn}
        />
      )}
      <Image
        accessible
        accessibilityRole="image"
        accessibilityLabel={item.title ?? undefined}
        source={{ uri: item.image ?? '' }}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
      />
      <StepZones onNext={goOn} onPrevious={goBack} onHold={setIsPressed} />
      <PektoStoryItemHeader
        logo={story.logo ?? ''}
        name={story.name ?? ''}
        isTitle={isActive}
        itemIds={itemIds}
        activeIndex={index}
        progress={progress}
      />
      <View style={styles.button}>
        <Button.Primary
          title={title}
          accessibilityLabel={title}
          accessibilityHint={t('accessibility:Shops.Pekto.Stories.StoryCTA.AccessibilityHint')}
          testID={makeTestID('storyItemCTA')}
          onPress={open}
        />
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  story: { flex: 1, backgroundColor: '#000000' },
  button: { position: 'absolute', left: spacing.m, right: spacing.m, bottom: spacing.xl },
}));
