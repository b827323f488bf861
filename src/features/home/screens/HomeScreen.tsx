/*
 * Lays out the home tab: a scrolling feed of sections, with a floating code button before it and a
 * feedback button after it. The outer component owns the scroll view, its ref and its scroll
 * handlers, which also drive how far the floating button is expanded. The inner feed reads the
 * home content and puts the sections in order, some of them behind a feature flag. Sections stand
 * apart from each other, so one can be moved or left out without touching the rest.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { refetchFailed } from '@/app/cache/refetchFailed';
import { FeatureFlag } from '@/app/configuration/FeatureFlag';
import { Section } from '@/app/errors/Section';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { BannerTrackingProvider } from '@/identity/analytics/banners/BannerTrackingProvider';
import { useUsabilla } from '@/identity/feedback/useUsabilla';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import { RawSvg } from '@/theme/icons/RawSvg';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useFabExpansion } from '@/ui/lists/useFabExpansion';
import { HomeScreenCarousel } from '../cards/HomeScreenCarousel';
import { HomeScreenMostUsedTools } from '../cards/HomeScreenMostUsedTools';
import { useHomeContent } from '../content/useHomeContent';
import { HomeScreenFeedbackCard } from '../feedbackCard/HomeScreenFeedbackCard';
import { HomeScreenMiniShops } from '../miniShops/HomeScreenMiniShops';
import { HomeScreenMealPlannerSection } from '../recipes/HomeScreenMealPlannerSection';
import { HomeScreenRecipesSwimlane } from '../recipes/HomeScreenRecipesSwimlane';
import { FeedbackButton } from '../sections/FeedbackButton';
import { HighlightedFeature } from '../sections/HighlightedFeature';
import { HomeScreenAd } from '../sections/HomeScreenAd';
import { HomeScreenConfirmEmailBanner } from '../sections/HomeScreenConfirmEmailBanner';
import { HomeScreenDivider } from '../sections/HomeScreenDivider';
import { HomeScreenHeader } from '../sections/HomeScreenHeader';
import { HomeScreenNotification } from '../sections/HomeScreenNotification';
import { HomeScreenSearchBar } from '../sections/HomeScreenSearchBar';
import { HomeScreenTitle } from '../sections/HomeScreenTitle';
import { SeamlessPayDeactivatedNotification } from '../sections/SeamlessPayDeactivatedNotification';
import { FloatingCodeButton, InlineCodeButton } from '../sections/YeltoCodeButton';
import { HomeScreenShopAction } from '../shopAction/HomeScreenShopAction';

/** The first tab: one feed of sections, of which each decides whether it has anything for this customer. */
export function HomeScreen() {
  const { styles } = useThemedStyles(themedStyles);
  // Shared by two users: the scroll view fills it, and useScrollToTop uses it to scroll up when
  // the tab that is already active is pressed again.
  const feed = useRef<ScrollViewInstance>(null);
  useScrollToTop(feed);
  // An imported function rather than an inline one, so it keeps its identity between renders.
  useScreenFocusEvent(refetchFailed);
  // Split in two: expansion goes to the floating button, and whatever else the hook returns is
  // spread onto the scroll view. Props written after that spread, such as scrollEventThrottle, win
  // over it.
  const { expansion, ...scrolling } = useFabExpansion({ collapseOffset: 40, expandOffset: 20 });
  return (
    <SafeAreaView edges={TOP} style={styles.screen}>
      {/* First, as it stands on top: the keyboard and screen readers needn't go through the feed to get there. */}
      <FloatingCodeButton expansion={expansion} />
      <BannerTrackingProvider
        Component={ScrollView}
        ref={feed}
        {...scrolling}
        scrollEventThrottle={200}
        maintainVisibleContentPosition={FIRST_VISIBLE}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.feed}
      >
        <Feed />
      </BannerTrackingProvider>
      <FeatureFlag flag="usabilla">
        <FeatureFlag flag="getfeedback_button">
          <Feedback />
        </FeatureFlag>
      </FeatureFlag>
    </SafeAreaView>
  );
}

/**
 * Stands outside the component, like the constant below, so that a render doesn't pass a new array
 * or object. Only the top inset is applied.
 */
const TOP = ['top'] as const;
/**
 * Counting from the first child, the scroll view holds what is visible in place when something
 * above it appears or goes, so a section that arrives late doesn't make the feed jump.
 */
const FIRST_VISIBLE = { minIndexForVisible: 0 };

/**
 * A component of its own, so that useUsabilla runs only where both feature flags let it render.
 * Called in HomeScreen, the hook would run regardless.
 */
function Feedback() {
  const { showFeedbackForm } = useUsabilla();
  return <FeedbackButton onPress={showFeedbackForm} />;
}

/**
 * Kept apart from the scroll view, so that new home content renders the feed again and not what
 * surrounds it. The highlighted features and the cards are checked here and not just in their
 * components, because a title or divider comes with them and has to go as well.
 */
function Feed() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The highlighted features may lack data and are then skipped, whereas cards.data is read for
  // its length and so has to be a list at all times. The notification is passed on whole, of the
  // tools only the data.
  const { notification, highlightedFeature1, highlightedFeature2, cards, mostUsedTools } =
    useHomeContent();
  return (
    <>
      <InlineCodeButton />
      <HomeScreenHeader />
      <FeatureFlag flag="transversalSearch">
        <HomeScreenSearchBar />
      </FeatureFlag>
      <Section>
        <HomeScreenMiniShops />
      </Section>
      <HomeScreenDivider.Large />
      <Section>
        <HomeScreenNotification notification={notification} />
      </Section>
      <View style={styles.frame}>
        <Section>
          <HomeScreenConfirmEmailBanner />
        </Section>
        <FeatureFlag flag="seamlessPay">
          <Section>
            <SeamlessPayDeactivatedNotification />
          </Section>
        </FeatureFlag>
        <FeatureFlag flag="feedbackCard">
          <Section>
            <HomeScreenFeedbackCard />
          </Section>
        </FeatureFlag>
        <FeatureFlag flag="lists">
          <Section>
            <HomeScreenShopAction />
          </Section>
        </FeatureFlag>
        <Section>
          <HomeScreenMealPlannerSection />
        </Section>
        {highlightedFeature1.data && (
          <Section>
            <HomeScreenDivider.Medium />
            <HighlightedFeature feature={highlightedFeature1.data} place={1} />
          </Section>
        )}
        <HomeScreenDivider.Large />
      </View>
      <FeatureFlag flag="recipes">
        <Section>
          <HomeScreenRecipesSwimlane />
        </Section>
      </FeatureFlag>
      {cards.data.length > 0 && (
        <View style={styles.frame}>
          <Section>
            <HomeScreenTitle title={t('Home.SectionTitle.MakeShoppingEasier')} />
            <HomeScreenDivider.Medium />
            <HomeScreenCarousel cards={cards.data} />
            <HomeScreenDivider.Large />
          </Section>
        </View>
      )}
      <Section>
        <HomeScreenAd />
      </Section>
      <View style={styles.frame}>
        {highlightedFeature2.data && (
          <Section>
            <HighlightedFeature feature={highlightedFeature2.data} place={2} />
            <HomeScreenDivider.Large />
          </Section>
        )}
        <Section>
          <HomeScreenMostUsedTools mostUsedTools={mostUsedTools.data} />
        </Section>
        <GroupLogo />
      </View>
    </>
  );
}

/**
 * The width follows the grid: a grid size of 8 would make it 16 * 8 = 128. The height comes from
 * the spacing scale instead.
 */
function GroupLogo() {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <RawSvg
      source="LogoFreeFormHarvelGroupGray"
      width={16 * theme.metrics.gridSize}
      height={theme.spacing.l}
      testID={makeTestID('harvelGroupLogo')}
      style={styles.groupLogo}
    />
  );
}

/**
 * The frame gives side padding to the parts of the feed inside it. The mini shops, the
 * notification, the recipes and the ad stand outside, so they can reach the edges of the screen
 * and must bring their own margins where they want them.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.homeScreenBackground },
  /** Its end can be scrolled out from under the feedback tab, with large letters too. */
  feed: { paddingBottom: spacing.xl },
  frame: { paddingHorizontal: spacing.m },
  groupLogo: { alignSelf: 'center', marginBottom: spacing.l },
}));
