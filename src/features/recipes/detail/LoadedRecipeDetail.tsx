/*
 * Draws a recipe from its summary at once and fills in the tabs when the whole recipe is there.
 * The picture stays fixed at the back while the content scrolls over it. The scroll offset is the
 * one shared value behind all movement: it darkens the picture, fades the buttons out, brings in
 * the bar with the name and switches the icons of the status bar. With reduced motion the same
 * thresholds hold, but things appear at once instead of fading.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import type { RecipeSummaryFragment } from '@/api/schema';
import { useA11yStore } from '@/app/device/useA11yStore';
import { getStoreLogoIcon, STORE_TYPE_LABELS } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { BannerTrackingProvider } from '@/identity/analytics/banners/BannerTrackingProvider';
import { Icon } from '@/theme/icons/Icon';
import { Shadows } from '@/theme/shadows';
import { useLightStatusBar } from '@/theme/statusBar';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { Text } from '@/ui/text/Text';
import type { useRecipeDetail } from '../data/useRecipeDetail';
import { trackRecipeContentViewEvent } from '../recipeEvents';
import { RecipeImage } from '../tiles/RecipeImage';
import { RecipeInfo } from '../tiles/RecipeInfo';
import {
  FavoriteAndShareButtons,
  RECIPE_BUTTON_SIZE,
  RecipeBackButton,
} from './RecipeDetailButtons';
import { RecipeDetailContentLoader } from './RecipeDetailContentLoader';
import { RecipeDetailTabs } from './RecipeDetailTabs';

/**
 * `isPending` and `refetch` concern the whole recipe; the summary is there in any case.
 */
type LoadedProps = Pick<ReturnType<typeof useRecipeDetail>, 'recipe' | 'isPending' | 'refetch'> & {
  /**
   * Becomes the recipe itself once that has loaded, as the screen passes it.
   */
  summary: RecipeSummaryFragment;
};

/**
 * Also the padding above the scrolled content, so the two must stay equal for the words to begin
 * just below the picture.
 */
const PICTURE_HEIGHT = 300;
/**
 * 40 + 32 = 72, without the inset of the status bar. The bar therefore fades in between 228 and
 * 258.
 */
const BAR_HEIGHT = RECIPE_BUTTON_SIZE + 32;
/** In scrolled pixels. Over the last of the picture, so that no word passes below the buttons. */
const BAR_COMES = [PICTURE_HEIGHT - BAR_HEIGHT, PICTURE_HEIGHT - BAR_HEIGHT + 30];
/**
 * Stands for the last line of the name when the bar works out where its own copy has to appear.
 */
const NAME_LINE_HEIGHT = 34;

export function LoadedRecipeDetail({ recipe, summary, isPending, refetch }: LoadedProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { top } = useSafeAreaInsets();
  const isStill = useA11yStore((device) => device.reduceMotionEnabled);

  // The weekly plan doesn't know the course of a recipe, nor whose it is.
  const shownId = recipe || summary.storeType ? summary.id : undefined;
  // Reads the newest summary without making it a reason to run the effect again.
  const track = useEffectEvent(() => trackRecipeContentViewEvent(summary));
  // Sent once for each id. A summary with a store type counts at once, and the recipe that follows
  // has the same id and isn't counted again. Without a store type, it waits for the recipe.
  useEffect(() => {
    if (shownId) track();
  }, [shownId]);

  // Written by the scroll view and read by the animated styles, so scrolling moves them without
  // rendering the screen again.
  const scrollY = useSharedValue(0);
  // Reaches its darkest, 0.7, when the content has covered the whole height of the picture;
  // halfway, at 150, it is 0.35.
  const darkening = useAnimatedStyle(() => ({
    opacity: isStill ? 0 : interpolate(scrollY.value, [0, PICTURE_HEIGHT], [0, 0.7], 'clamp'),
  }));
  // For the favorite and share buttons only; the back button lies outside of this view and stays.
  const leaving = useAnimatedStyle(() => {
    // Gone after 220 scrolled pixels, and half visible at 110.
    const opacity = interpolate(scrollY.value, [0, PICTURE_HEIGHT - 80], [1, 0], 'clamp');
    // Names `display` as well, so that a switch to reduced motion brings back buttons that were
    // hidden before.
    if (isStill) return { opacity: 1, display: 'flex' };
    // What can't be seen can't be pressed either.
    return { opacity, display: opacity === 0 ? 'none' : 'flex' };
  });
  // The inset is added because the bar is higher by it and meets the content sooner. With an inset
  // of 48, it begins to show at a scroll of 180 and is complete at 210.
  const barStyle = useAnimatedStyle(() => {
    const opacity = interpolate(scrollY.value + top, BAR_COMES, [0, 1], 'clamp');
    // At zero it is taken out of the layout, so it can't catch touches meant for what lies below.
    // With reduced motion this is the only switch: the bar stands there in full as soon as the
    // fading would have begun.
    return { opacity: isStill ? 1 : opacity, display: opacity === 0 ? 'none' : 'flex' };
  });
  /** The name comes into the bar while its last line slips under it. */
  const headingHeight = useSharedValue(2 * NAME_LINE_HEIGHT);
  // The heading starts at the picture's height plus one spacing, and the bar ends at the inset
  // plus 72. The heading's lower edge thus meets the bar's when scroll and inset add up to `end`.
  // For a heading of 68 that is 296 plus the spacing, and the name begins to show 34 earlier. The
  // measured height replaces the first guess after layout, so names of any length fit.
  const barNameStyle = useAnimatedStyle(() => {
    const end = PICTURE_HEIGHT - BAR_HEIGHT + theme.spacing.m + headingHeight.value;
    const leaves = [end - NAME_LINE_HEIGHT, end];
    const opacity = interpolate(scrollY.value + top, leaves, [0, 1], 'clamp');
    // Rounding up turns the smallest part of the fade into the full name, so nothing is half
    // visible with reduced motion.
    return { opacity: isStill ? Math.ceil(opacity) : opacity };
  });
  return (
    <View style={styles.page}>
      <StatusBarOnPicture scrollY={scrollY} />
      <RecipeImage uri={summary.images?.[0]} style={styles.picture} />
      <Animated.View style={[styles.picture, styles.shade, darkening]} />
      {/* First for the keyboard, above all for the eye. */}
      <View style={[styles.buttons, { top: top + theme.spacing.m }]}>
        <RecipeBackButton />
        <Animated.View style={[styles.right, leaving]}>
          <FavoriteAndShareButtons recipe={summary} />
        </Animated.View>
      </View>
      <BannerTrackingProvider
        Component={ScrollView}
        onScroll={({ nativeEvent }) => scrollY.set(nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
        bounces={false}
        contentContainerStyle={styles.content}
        style={styles.scroll}
      >
        <View style={styles.paper}>
          <View style={styles.card}>
            <View
              onLayout={({ nativeEvent }) => headingHeight.set(nativeEvent.layout.height)}
              style={styles.heading}
            >
              <RecipeInfo
                duration={
                  summary.duration
                    ? t('Recipes.Detail.Duration', { duration: summary.duration })
                    : undefined
                }
                course={summary.course}
              />
              <Text.Header3 accessibilityRole="header" aria-level={1}>
                {summary.name}
              </Text.Header3>
            </View>
            {recipe && <Brand storeType={recipe.storeType} />}
          </View>
          <View style={styles.rest}>
            {recipe ? (
              <RecipeDetailTabs recipe={recipe} />
            ) : isPending ? (
              <Offline.State>
                <RecipeDetailContentLoader />
              </Offline.State>
            ) : (
              <FailureState onRetry={refetch} />
            )}
          </View>
        </View>
      </BannerTrackingProvider>
      <Animated.View
        {...HIDDEN_FROM_SCREEN_READERS}
        style={[
          styles.bar,
          // Where nothing fades, the buttons stay.
          isStill && styles.barWithButtons,
          { paddingTop: top, minHeight: top + BAR_HEIGHT },
          barStyle,
        ]}
      >
        <Animated.View style={barNameStyle}>
          <Text.Header4 numberOfLines={2}>{summary.name}</Text.Header4>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

/**
 * Needs the whole recipe, so it isn't drawn from a summary alone.
 */
function Brand({ storeType }: Pick<RecipeSummaryFragment, 'storeType'>) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const label = storeType && STORE_TYPE_LABELS[storeType];
  // Neither a missing store type nor one without a label leaves an empty row.
  if (!label) return null;
  return (
    <View style={styles.store}>
      <Icon source={getStoreLogoIcon(storeType, 'freeform')} color={theme.colors.colorNeutral800} />
      <Text.Label style={styles.storeLabel}>{t(label)}</Text.Label>
    </View>
  );
}

/** Its icons are light on the picture, and those of other screens on the bar. */
function StatusBarOnPicture({ scrollY }: { scrollY: SharedValue<number> }) {
  const { top } = useSafeAreaInsets();
  const [isOnPicture, setIsOnPicture] = useState(true);
  // Compares with the end of the bar's fading, so the icons stay light until the bar is fully
  // there.
  useAnimatedReaction(
    () => scrollY.value + top < BAR_COMES[1]!,
    (isNow, wasBefore) => {
      // The first run has no earlier value and is skipped, as the state already starts on the
      // picture. After that, only a crossing of the threshold reaches React. The reaction runs on
      // the UI thread, so the state has to be set by way of `scheduleOnRN`.
      if (wasBefore !== null && isNow !== wasBefore) scheduleOnRN(setIsOnPicture, isNow);
    },
  );
  return isOnPicture && <LightStatusBar />;
}

/**
 * A hook can't be called under a condition, but a component can be mounted under one. This one
 * draws nothing and exists for that.
 */
function LightStatusBar() {
  useLightStatusBar({ isTranslucent: true });
  return null;
}

/**
 * The bar's paddings keep the name clear of the buttons above it. On the left there is room for
 * one button with a gap on either side; `barWithButtons` makes room on the right for two buttons
 * and three gaps.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, height: PICTURE_HEIGHT },
  shade: { backgroundColor: colors.colorNeutral999, pointerEvents: 'none' },
  scroll: { flex: 1 },
  content: { paddingTop: PICTURE_HEIGHT },
  /** It covers the picture, in wide windows beside the words as well. */
  paper: { backgroundColor: colors.colorNeutral000 },
  card: { ...COLUMN, gap: spacing.sm, padding: spacing.m },
  heading: { gap: spacing.sm },
  store: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  storeLabel: { color: colors.colorNeutral600 },
  rest: { ...COLUMN, minHeight: 400 },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'center',
    paddingLeft: RECIPE_BUTTON_SIZE + 2 * spacing.m,
    paddingRight: spacing.m,
    backgroundColor: colors.colorNeutral000,
    ...Shadows.shadowCard,
  },
  barWithButtons: { paddingRight: 2 * RECIPE_BUTTON_SIZE + 3 * spacing.m },
  buttons: {
    position: 'absolute',
    zIndex: 1,
    left: spacing.m,
    right: spacing.m,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  right: { flexDirection: 'row', gap: spacing.m },
}));
