import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { addTextItemMealDocument } from '../operations';
import { isTextItemMeal } from './plannedMeal';
import { MEALPLANNING_KEYS } from './queryKeys';
import { usePlanMeal } from './usePlanMeal';

/** Plans the customer's own words. */
export function useAddTextItem() {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  const { mutateAsync } = usePlanMeal({
    mutationKey: MEALPLANNING_KEYS.addTextItem,
    document: addTextItemMealDocument,
    readMeal: ({ addTextItemMeal }) => addTextItemMeal,
    isLike: (meal, { title }) =>
      isTextItemMeal(meal) && meal.textItem?.title?.trim() === title.trim(),
    onError: (error) =>
      setUserError({
        error,
        message: t('Mealplanner.TextItem.Add.Error'),
        tracking: { topic: 'mealplanner' },
      }),
  });
  return { addTextItem: mutateAsync };
}
