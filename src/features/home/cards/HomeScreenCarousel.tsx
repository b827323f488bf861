/*
 * Lays out the cards of the home screen as a list that snaps sideways or, for large text, as a
 * plain column. Both ways draw through `renderCard`, so they share the width, the press and the
 * rule for gaps. The width is worked out once for each drawing and then used for the cards, the
 * list's layout and its snapping, which have to agree.
 */
import { memo } from 'react';
import { FlatList, View } from 'react-native';
import { isPhone } from '@/app/device/windowSize';
import { openUrl } from '@/app/links/openUrl';
import { Analytics } from '@/identity/analytics/analytics';
import { withBannerTracking } from '@/identity/analytics/banners/withBannerTracking';
import { Profiler } from '@/identity/tracing/Profiler';
import { linkTo } from '@/navigation/links/linkTo';
import { imageHomeFoodPreferencesHeader } from '@/theme/illustrations/pictures';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';
import type { HomeContentItem } from '../content/dynamicContent';
import { getCardWidth, GAP, SHADOW_ROOM } from './carouselGeometry';
import { HomeScreenFeatureCard } from './HomeScreenFeatureCard';

/**
 * Wrapped once, outside the component: a wrapper made while drawing would be a new component type
 * each time, and React would mount the list afresh and lose its scroll position.
 */
const TrackedList = withBannerTracking(FlatList<HomeContentItem>);

/** Cards side by side, or one below the other for customers with very large letters. */
export const HomeScreenCarousel = memo(function HomeScreenCarousel({
  cards,
}: {
  cards: readonly HomeContentItem[];
}) {
  const { styles } = useThemedStyles(themedStyles);
  const isColumn = useAccessibilityTextSize().isLargeTextUser;
  // A column has no neighbour at the side and a single card has nothing to scroll to, so both get
  // the full width without a peek.
  const hasMore = !isColumn && cards.length > 1;
  // With a grid size of 8, say, a phone 400 wide gives 400 - 2 * 16 = 368 for a single card. With
  // more cards it is 368 - 32 = 336, and the list snaps every 336 + 16 = 352.
  const width = getCardWidth({ windowWidth: Metrics.width, isPhone, hasMore });

  // The last card gets no gap after it. The index serves as the key because an item may come
  // without an id.
  const renderCard = (card: HomeContentItem, index: number) => (
    <View
      key={index}
      style={[{ width }, index < cards.length - 1 && (isColumn ? styles.above : styles.beside)]}
    >
      <HomeScreenFeatureCard
        featureType={card.featureType}
        image={card.imageUrl ?? imageHomeFoodPreferencesHeader}
        title={card.title}
        description={card.subtitle}
        buttonTitle={card.buttonTitle}
        onPress={() => open(card)}
      />
    </View>
  );
  return (
    <Profiler name="HOMESCREEN_CARDS_CAROUSEL" updateProps={{ cards }}>
      {isColumn ? (
        cards.map(renderCard)
      ) : (
        <TrackedList
          horizontal
          data={cards}
          renderItem={({ item, index }) => renderCard(item, index)}
          keyExtractor={(_, index) => String(index)}
          initialNumToRender={5}
          getItemLayout={(_, index) => ({ length: width, offset: (width + GAP) * index, index })}
          scrollEnabled={hasMore}
          snapToAlignment="start"
          snapToInterval={width + GAP}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={styles.row}
        />
      )}
    </Profiler>
  );
});

/**
 * The promise of `openUrl` is dropped on purpose with `void`, so the event is sent without waiting
 * to learn whether the link has opened.
 */
function open({ link }: HomeContentItem) {
  void openUrl(link, { linkTo });
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: 'navigation section: home screen body',
  });
}

/**
 * The padding of `row` gives back inside what the negative margins of `list` take outside, so the
 * two have to change together.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  // From edge to edge, and with room for the shadows that takes none of the page.
  list: { marginHorizontal: -spacing.m, marginBottom: -SHADOW_ROOM },
  row: { paddingHorizontal: spacing.m, paddingBottom: SHADOW_ROOM },
  beside: { marginRight: GAP },
  above: { marginBottom: GAP },
}));
