import { useQueryClient } from '@tanstack/react-query';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { useSetUserError } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { addTextItemMealDocument } from '../operations';
import { refreshPlan } from './mealChanges';
import { MEALPLANNING_KEYS } from './queryKeys';

/** Plans the customer's own words. The server would plan them twice if this was tried again, so it fails at once. */
export function useAddTextItem() {
  const { t } = useTranslation();
  const client = useQueryClient();
  const setUserError = useSetUserError();
  const { mutateAsync } = useCreateMutation({
    mutationKey: MEALPLANNING_KEYS.addTextItem,
    document: addTextItemMealDocument,
    onSuccess: () => refreshPlan(client),
    onError: (error) =>
      setUserError({
        error,
        message: t('Mealplanner.TextItem.Add.Error'),
        tracking: { topic: 'mealplanner' },
      }),
  });
  return { addTextItem: mutateAsync };
}
