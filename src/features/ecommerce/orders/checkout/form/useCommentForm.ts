import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { object, string } from 'yup';
import { useTranslation } from '@/i18n/useTranslation';
import { getKept, keepForReload } from '@/platform/reloads';
import { useValidatedForm } from '@/ui/forms/useValidatedForm';

export const COMMENT_MAX_LENGTH = 240;

type Options = { comment?: string; onSubmit: (comment: string) => unknown };

export type CommentForm = ReturnType<typeof useCommentForm>;

/** Words for the delivery person. */
export function useCommentForm({ comment = '', onSubmit }: Options) {
  const { t } = useTranslation();
  const keptAs = `${useRoute().key} comment`;
  const form = useValidatedForm({
    defaultValues: { comment: (getKept(keptAs) as string | undefined) ?? comment },
    validationSchema: object({
      comment: string()
        .trim()
        .max(COMMENT_MAX_LENGTH, t('errors:Shops.Pekto.Checkout.Summary.ErrorMessage.MaxLength')),
    }),
    onSubmit: (values) => onSubmit(values.comment),
  });
  const { getValues } = form;
  useEffect(() => keepForReload(keptAs, () => getValues('comment')), [getValues, keptAs]);
  return form;
}
