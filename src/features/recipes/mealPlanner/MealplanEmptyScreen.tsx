/*
 * Fills a day without plans with a title and two ways to plan something: choosing a recipe or
 * writing a text. The selected date goes into one hook, which returns both actions already bound
 * to that day, so the buttons pass on only their labels. The title has one wording for today and
 * another that names the day.
 */
import { View } from 'react-native';
import { isSameDay } from '@/app/dates/calendarDays';
import { formatDate } from '@/app/dates/formatDate';
import { useToday } from '@/app/dates/useToday';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { useAddMeal } from './useAddMeal';

/** A free day invites to plan something. */
export function MealplanEmptyScreen({ selectedDate }: { selectedDate: Date }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // Called again with each new date, so the buttons act on the day that is shown now.
  const { chooseRecipe, writeTextItem } = useAddMeal(selectedDate);
  // Each label is both the button's title and the argument of its action, so it is translated once
  // and the two stay equal.
  const recipe = t('Mealplanner.EmptyScreen.RecipeChoose');
  const textItem = t('Mealplanner.EmptyScreen.AddTextItem');
  // Weekday, day and month without a year, such as "Friday 3 May" in English. It is used only when
  // the day isn't today.
  const day = formatDate(selectedDate, { format: 'EEEE d MMMM' });
  return (
    <View style={styles.page}>
      <View style={styles.sign}>
        <Icon source="ToolsRecipes" size={theme.spacing.xxl} color={theme.colors.colorPrimary600} />
      </View>
      <Text.Header5 style={styles.title}>
        {isSameDay(selectedDate, useToday())
          ? t('Mealplanner.EmptyScreen.Title')
          : t('Mealplanner.EmptyScreen.TitleOfDay', { day })}
      </Text.Header5>
      <View style={styles.buttons}>
        <Button.Primary
          title={recipe}
          testID={makeTestID('recipeChoose')}
          onPress={() => chooseRecipe(recipe)}
        />
        <Button.Tertiary
          title={textItem}
          testID={makeTestID('addTextItem')}
          onPress={() => writeTextItem(textItem)}
        />
      </View>
    </View>
  );
}

/**
 * The page centres its children, which would shrink the buttons to their text; alignSelf stretch
 * gives them the full width less the margins.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.m,
    paddingVertical: spacing.m,
  },
  sign: {
    padding: spacing.m,
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorPrimary100,
  },
  title: { marginHorizontal: spacing.l, textAlign: 'center' },
  buttons: { alignSelf: 'stretch', marginHorizontal: spacing.m },
}));
