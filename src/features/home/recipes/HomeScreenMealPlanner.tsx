/*
 * Draws a card with a column for each day: the weekday, the day of the month and a square for the
 * meal planned then. The outer component sizes the squares and looks up the meal of each day, and
 * a small inner one picks the picture or icon. The whole card is a single list item with one press
 * handler; the days have none of their own.
 */
import { useWindowDimensions, View } from 'react-native';
import type { MealplanWidgetQuery } from '@/api/schema';
import { isSameDay } from '@/app/dates/calendarDays';
import { formatDate } from '@/app/dates/formatDate';
import { makeTestID } from '@/app/testing/testId';
import { capitalize } from '@/app/text/casing';
import { useTranslation } from '@/i18n/useTranslation';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { COLUMN } from '@/theme/column';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';
import { ListItem } from '@/ui/lists/ListItem';
import { Image } from '@/ui/media/Image';
import { Text } from '@/ui/text/Text';

/**
 * The widget itself can be null or undefined, which has to come off before the type of one entry
 * can be read.
 */
type PlannedMeal = NonNullable<MealplanWidgetQuery['mealplanWidget']>[number];

type Props = {
  /**
   * Sets the columns and their order. Meals planned on other days are not shown.
   */
  widgetDays: readonly Date[];
  /**
   * Left out, it counts as an empty plan: the days appear with empty squares.
   */
  mealPlanning?: readonly PlannedMeal[];
  onPress: () => void;
};

/** What the customer eats in the coming days. */
export function HomeScreenMealPlanner({ widgetDays, mealPlanning = [], onPress }: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // Capped, so the squares stop growing on wide screens. With a width of 390, a grid size of 8 and
  // 5 days, a square would be (390 - 96) / 5 = 58.8.
  const width = Math.min(useWindowDimensions().width, COLUMN.maxWidth);
  // All days fit beside each other, with what is between and around them.
  const size = (width - 12 * theme.metrics.gridSize) / widgetDays.length;
  // Larger letters can make a day's label wider than its square, so the row may then wrap.
  const { isLargeTextUser } = useAccessibilityTextSize();
  const title = t('Home.MealPlanner.Title');
  return (
    <ListItem
      accessibilityLabel={title}
      accessibilityValue={{ text: title }}
      containerStyle={styles.card}
      onPress={onPress}
      testID={makeTestID('homeScreenMealPlanner')}
    >
      <ListItem.Content>
        <Text.Header5>{title}</Text.Header5>
        <View style={[styles.days, isLargeTextUser && styles.wrapped]}>
          {widgetDays.map((day) => (
            <View key={day.toISOString()}>
              <Text.Header6 accessibilityRole="text">
                <Text.Subtext>{capitalize(formatDate(day, { format: 'EEEEEE' }))}</Text.Subtext>{' '}
                {formatDate(day, { format: 'd' })}
              </Text.Header6>
              <View style={[styles.meal, { width: size, height: size }]}>
                <Meal
                  meal={mealPlanning.find(
                    ({ calendarDateTime }) => calendarDateTime && isSameDay(calendarDateTime, day),
                  )}
                />
              </View>
            </View>
          ))}
        </View>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}

/**
 * Gets the first meal found for its day. The order of the checks matters: the in operator would
 * throw on undefined, so a day without a meal leaves first. An entry without a recipe field gets
 * the text icon, and a recipe that is null or has no picture gets the tools icon.
 */
function Meal({ meal }: { meal: PlannedMeal | undefined }) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const color = theme.colors.colorNeutral300;
  if (!meal) return null;
  if (!('recipe' in meal)) return <Icon source="MealplannerTextItem" size={50} color={color} />;
  const { imageUrl } = meal.recipe ?? {};
  if (!imageUrl) return <Icon source="ToolsRecipes" size={30} color={color} />;
  return <Image source={{ uri: imageUrl }} style={styles.picture} />;
}

/**
 * The square hides its overflow, so a picture that fills it takes on the rounded corners.
 */
const themedStyles = ThemedStyleSheet.create((theme) => ({
  card: { backgroundColor: theme.colors.featureCardBackground, ...cardBorderStyles(theme) },
  days: { flexDirection: 'row', gap: theme.spacing.s, marginTop: theme.spacing.m },
  wrapped: { flexWrap: 'wrap' },
  meal: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    marginTop: theme.spacing.xs,
    borderRadius: theme.borderRadius.m,
    backgroundColor: theme.colors.colorNeutral100,
  },
  picture: { width: '100%', height: '100%' },
}));
