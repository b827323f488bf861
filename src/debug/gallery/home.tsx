/*
 * Shows the parts of the home screen with fixed content: cards, shortcuts, contact rows and the
 * meal planner. Long texts, absent subtitles, an empty place and days without a meal are mixed in
 * with ordinary content, since that is where these layouts are put to the test. Nothing is fetched
 * or kept in state, and the planner's dates are fixed too, so the examples look the same on any
 * day.
 */
import { View } from 'react-native';
import { addDays } from '@/app/dates/calendarDays';
import { noop } from '@/app/helpers/functions';
import {
  ContactShopListItem,
  FeatureCard,
  FeatureCardGroup,
  HomeScreenMealPlanner,
  ShopShortcuts,
} from '@/features/home';
import {
  imageHomeCarouselDkmList,
  imageHomePassAlongFeatureCardMedium,
} from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

/**
 * Shared by a medium and a small card, so the same overflow can be compared at two sizes.
 */
const LONG = 'A title that is much longer than a card of this size has room for on its two lines';
const LONG_TOO = 'A description that needs more lines than a card of this size has for it as well';

export function FeatureCards() {
  const { styles } = useThemedStyles(themedStyles);
  // Cards within FeatureCardGroup are also given isGrouped themselves; a card added to the group
  // needs both.
  return (
    <View style={styles.list}>
      <FeatureCard
        variant="large"
        image={imageHomeCarouselDkmList}
        title="Shop faster"
        description="With a list you know at once what you spend"
        buttonTitle="See the lists"
        onPress={noop}
      />
      <FeatureCard
        variant="medium"
        image={imageHomePassAlongFeatureCardMedium}
        title={LONG}
        description={LONG_TOO}
        isExternalLink
        onPress={noop}
      />
      <FeatureCard variant="small" icon="ToolsRecipes" title="Alone" onPress={noop} />
      <FeatureCardGroup>
        <FeatureCard isGrouped variant="small" icon="ToolsReceipt" title="Receipts" />
        <FeatureCard
          isGrouped
          variant="small"
          icon="ToolsNews"
          title={LONG}
          description={LONG_TOO}
        />
      </FeatureCardGroup>
    </View>
  );
}

/**
 * The null holds the second of four places, so the shortcuts after it keep their positions in the
 * array.
 */
export const ShopShortcutsWithAGap = () => (
  <ShopShortcuts
    shortcuts={[
      { title: 'Promotions', iconSource: 'ToolsPromotions', onPress: noop },
      null,
      { title: 'Assortment', iconSource: 'ToolsBarcodeScan', onPress: noop },
      { title: 'A long caption', iconSource: 'ToolsRecipes', onPress: noop },
    ]}
  />
);

export const ContactShopListItems = () => (
  <>
    <ContactShopListItem title="Customer service" subtitle="We like to help" onPress={noop} />
    <ContactShopListItem title="Customer service" onPress={noop} />
  </>
);

export function HomeScreenMealPlannerWithThreeMeals() {
  const { styles } = useThemedStyles(themedStyles);
  // Months count from zero, so the days start on 2 March 2026. Noon matters because toISOString
  // below turns the time into UTC: midnight at one hour ahead of UTC would come out as 23:00 on 1
  // March, while noon stays on the 2nd.
  const days = [0, 1, 2, 3, 4].map((count) => addDays(new Date(2026, 2, 2, 12), count));
  // `day` is an index into `days` and has to be 0 to 4; the exclamation mark only quiets the type
  // checker, and 5 would throw on toISOString.
  const meal = (day: number) => ({
    id: String(day),
    calendarDateTime: days[day]!.toISOString(),
    servings: 4,
    warehouses: null,
  });
  const recipe = { id: '1', url: null, name: 'Soup', duration: null, images: null };
  // Days 0, 1 and 3 have a meal: one with a picture, one without, and one that is only a text.
  // Days 2 and 4 stay empty.
  return (
    <View style={styles.list}>
      <HomeScreenMealPlanner
        widgetDays={days}
        mealPlanning={[
          { ...meal(0), recipe: { ...recipe, imageUrl: '/pictures/scenes/dinner-1.png' } },
          { ...meal(1), recipe: { ...recipe, imageUrl: null } },
          { ...meal(3), textItem: { title: 'Leftovers' } },
        ]}
        onPress={noop}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  list: { gap: spacing.m, padding: spacing.m },
}));
