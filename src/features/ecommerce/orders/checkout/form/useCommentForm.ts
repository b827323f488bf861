import { object, string } from 'yup';
import { useTranslation } from '@/i18n/useTranslation';
import { useValidatedForm } from '@/ui/forms/useValidatedForm';

export const COMMENT_MAX_LENGTH = 240;

type Options = { comment?: string; onSubmit: (comment: string) => unknown };

export type CommentForm = ReturnType<typeof useCommentForm>;

/** Words for the delivery person. */
export function useCommentForm({ comment = '', onSubmit }: Options) {
  const { t } = useTranslation();
  return useValidatedForm({
    defaultValues: { comment },
    validationSchema: object({
      comment: string()
        .trim()
        .max(COMMENT_MAX_LENGTH, t('errors:Shops.Pekto.Checkout.Summary.ErrorMessage.MaxLength')),
    }),
    onSubmit: (values) => onSubmit(values.comment),
  });
}
