import { judge } from '@/app/cache/changes/judge';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useValidatedForm } from '@/ui/forms/useValidatedForm';

type Options = {
  /** Whether another code counts already. */
  hasCode: boolean;
  /** What stands below a code that the server doesn't know. */
  refusal: string;
  request: (code: string) => Promise<unknown>;
  onRequested: () => void;
};

/** Asks for a code with which each fuelling is cheaper. */
export function useDiscountCodeForm({ hasCode, refusal, request, onRequested }: Options) {
  const { t } = useTranslation();
  const tellFailure = useTellFailure();
  return useValidatedForm({
    defaultValues: { code: '' },
    async onSubmit({ code }, { setError }) {
      try {
        await request(code);
      } catch (error) {
        // Only the server knows which codes there are: without its answer nothing is wrong with this one.
        if (judge(error) === 'refused') return setError('code', { message: refusal });
        return tellFailure(error, {
          message: t('errors:GlobalErrorToast.GenericError.ToastErrorMessage'),
          topic: 'failed to request a fuelling discount code',
        });
      }
      Analytics.trackEvent({
        event_name: 'interaction',
        interaction_name: hasCode ? 'click: update discount code' : 'click: add discount code',
        interaction_details1: code,
      });
      onRequested();
    },
  });
}
