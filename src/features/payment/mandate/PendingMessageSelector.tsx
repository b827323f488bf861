/*
 * Turns the payment status into at most one message about a request under way. The date of the
 * progress is the entry condition; after it the kinds are tried in a fixed order: deactivation,
 * PIN reset, change of IBAN. A status that fits none of them renders nothing.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { PendingDeactivationMessage } from '../components/PendingDeactivationMessage';
import { PendingExplanationSteps } from '../components/PendingExplanationSteps';
import { PendingMessageItem } from '../components/PendingMessageItem';
import { usePendingDate } from '../components/usePendingDate';
import {
  isChangingIban,
  isDeactivating,
  isResettingPin,
  type PaymentStatus,
} from '../domain/paymentStatus';

/**
 * The collapsible option reaches only the message about a change of IBAN; the other two ignore it.
 */
type Props = { paymentStatus: PaymentStatus; isIbanChangeBannerCollapsible?: boolean };

/** Says what is happening to the payment function, if anything is. */
export function PendingMessageSelector({
  paymentStatus,
  isIbanChangeBannerCollapsible = true,
}: Props) {
  const { t } = useTranslation();
  const requestedOn = paymentStatus.progress?.date;
  const date = usePendingDate(requestedOn);
  // Stands below the hooks, which have to run in the same order on each render. Both values are
  // needed: the deactivation message takes the raw date, the other titles the formatted one.
  if (!requestedOn || !date) return null;
  if (isDeactivating(paymentStatus)) return <PendingDeactivationMessage date={requestedOn} />;
  if (isResettingPin(paymentStatus)) {
    return (
      <PendingMessageItem
        title={t('Profile.Payments.ResendPin.Pending.Title', { date })}
        subtitle={t('Profile.Payments.ResendPin.Pending.Subtitle')}
      />
    );
  }
  if (!isChangingIban(paymentStatus)) return null;
  // Becomes part of the text key. A SeamlessPay user's first step reads
  // Profile.Payments.ChangedIbanSteps.SeamlessPay.PendingAsOwner.Step1.
  const way = paymentStatus.seamlessPay.isSeamlessPayUser ? 'SeamlessPay' : 'PayWithYelto';
  return (
    <PendingMessageItem
      isCollapsible={isIbanChangeBannerCollapsible}
      title={t('Profile.Payments.IbanChangeOwner.Pending.Title', { date })}
      subtitle={t('Profile.Payments.IbanChangeOwner.Pending.Subtitle')}
    >
      <PendingExplanationSteps
        isActivationPending={false}
        steps={(['Step1', 'Step2', 'Step3'] as const).map((step) => ({
          step: t(`Profile.Payments.ChangedIbanSteps.${way}.PendingAsOwner.${step}`),
        }))}
      />
    </PendingMessageItem>
  );
}
