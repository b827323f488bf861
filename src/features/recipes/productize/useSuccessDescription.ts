/*
 * Chooses the translated sentence for the success screen after a recipe's ingredients were added.
 * Registration, the meal planner flag and the planned date of the selected recipe together decide
 * between three keys under one prefix.
 */
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { formatDate } from '@/app/dates/formatDate';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useSelectedRecipeForProductisation } from '../selectedRecipe';

/** Where the ingredients are, and the recipe too, as far as that is certain. */
export function useSuccessDescription(
  texts: 'AddToBasket' | 'AddToList.Dkm' | 'AddToList.Transversal',
): string {
  const { t } = useTranslation();
  const isRegistered = useIsUserRegistered();
  const isPlanned = useFeatureFlag('mealplanner');
  const { plannedOn } = useSelectedRecipeForProductisation();
  // The const assertion keeps the literal type, so that every key built from it can be checked
  // against the translations.
  const page = `Recipe.Detail.Tabs.Ingredients.${texts}.SuccessScreen` as const;
  if (isRegistered && !isPlanned) return t(`${page}.Description`);
  // The date counts only for a registered customer with the flag on. Without one the last text is
  // used, as for visitors.
  return isRegistered && plannedOn
    ? t(`${page}.DescriptionFromMealplanner`, {
        datum: formatDate(plannedOn, { format: 'EEEE d MMMM' }),
      })
    : t(`${page}.DescriptionWhenNotRegistered`);
}
