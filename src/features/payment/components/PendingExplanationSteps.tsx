import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { type ExplanationStep, ExplanationSteps } from './ExplanationSteps';
import { PendingMessageItem } from './PendingMessageItem';

type Props = {
  /** It is the first account: until then the customer can't pay at all. */
  isActivationPending: boolean;
  steps: readonly ExplanationStep[];
};

/** What is still to happen before the customer can pay with the account. */
export function PendingExplanationSteps({ isActivationPending, steps }: Props) {
  const { t } = useTranslation();
  const isAccelerated = useFeatureFlag('paymentActivationAcceleration');
  return (
    <>
      {isActivationPending && (
        <PendingMessageItem
          title={t(
            isAccelerated
              ? 'Profile.Payments.AcceleratedActivationSteps.Pending.TopMessage'
              : 'Profile.Payments.ActivationSteps.Pending.TopMessage',
          )}
        />
      )}
      <ExplanationSteps
        steps={steps}
        listTitle={t('Profile.Payments.ActivationSteps.Pending.Title')}
      />
    </>
  );
}
