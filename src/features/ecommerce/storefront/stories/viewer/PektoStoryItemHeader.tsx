/*
 * Draws the top of a story: one bar per item, then the logo, the name and the close button. It
 * holds no state. The index says which bars are full, and the shared progress moves the running
 * one without rendering the header again. Closing goes straight to the navigation, not through the
 * story.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { Image } from '@/ui/media/Image';
import { Text } from '@/ui/text/Text';

type PektoStoryItemHeaderProps = {
  logo: string;
  name: string;
  /** It names the screen: the stories beside it are in the page as well. */
  isTitle: boolean;
  itemIds: readonly string[];
  /**
   * Counted from 0. With -1 no bar is filled.
   */
  activeIndex: number;
  /**
   * From 0 to 1 for the active item; it is only read here.
   */
  progress: SharedValue<number>;
};

/** Whose story it is, how far it has come, and the way out. */
export function PektoStoryItemHeader({
  logo,
  name,
  isTitle,
  itemIds,
  activeIndex,
  progress,
}: PektoStoryItemHeaderProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  // With index 1 of three items, the first bar is full, the second grows and the third stays
  // empty. paddingTop replaces the top side of `padding`, so PADDING is added to the inset again:
  // an inset of 40 puts the bars 56 below the edge.
  return (
    <View style={[styles.header, { paddingTop: top + PADDING }]}>
      <View {...HIDDEN_FROM_SCREEN_READERS} style={styles.bars}>
        {itemIds.map((id, index) => (
          <View key={id} style={styles.track}>
            {index < activeIndex && <View style={[styles.fill, styles.full]} />}
            {index === activeIndex && <RunningBar progress={progress} />}
          </View>
        ))}
      </View>
      <View style={styles.row}>
        <Image source={{ uri: logo }} style={styles.logo} />
        <Text.Body {...(isTitle && TITLE)} medium numberOfLines={1} style={styles.name}>
          {name}
        </Text.Body>
        <CloseButton
          fingerSized
          color="#ffffff"
          accessibilityLabel={t('accessibility:Global.Close')}
          testID={makeTestID('closeStoriesScreen')}
          onClose={navigation.goBack}
        />
      </View>
    </View>
  );
}

/**
 * A component of its own because it needs a hook, and hooks can't be called for just one bar
 * inside the loop.
 */
function RunningBar({ progress }: { progress: SharedValue<number> }) {
  const { styles } = useThemedStyles(themedStyles);
  // 0.25 becomes 25% of the track, whose hidden overflow keeps the ends round.
  const length = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }));
  return <Animated.View style={[styles.fill, length]} />;
}

/**
 * Spread only if the header names the screen; spreading `false` adds no props. `as const` keeps
 * the role a literal, not just any string.
 */
const TITLE = { accessibilityRole: 'header', 'aria-level': 1 } as const;
const PADDING = 16;

/**
 * The header lies over the story's tap zones. With `box-none` it takes no touches itself, so a tap
 * beside the close button still steps through the items, while the button gets its own. The dark
 * gradient keeps the white bars and name readable on a bright image.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, spacing }) => ({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    padding: PADDING,
    pointerEvents: 'box-none',
    backgroundImage: 'linear-gradient(180deg, rgba(0, 0, 0, 0.8), rgba(0, 0, 0, 0))',
  },
  bars: { flexDirection: 'row', gap: spacing.s },
  track: {
    flex: 1,
    height: 4,
    overflow: 'hidden',
    borderRadius: borderRadius.max,
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  fill: { height: '100%', borderRadius: borderRadius.max, backgroundColor: '#ffffff' },
  full: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, marginTop: 12 },
  logo: { width: 32, height: 32, borderRadius: borderRadius.max, backgroundColor: '#ffffff' },
  name: { flex: 1, color: '#ffffff' },
}));
