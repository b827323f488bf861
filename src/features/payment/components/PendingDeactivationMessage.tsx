import { useTranslation } from '@/i18n/useTranslation';
import { PendingMessageItem } from './PendingMessageItem';
import { usePendingDate } from './usePendingDate';

/** The account is about to be unlinked. `date` is the day on which the customer asked for it. */
export function PendingDeactivationMessage({ date }: { date: string }) {
  const { t } = useTranslation();
  return (
    <PendingMessageItem
      title={t('Profile.Payments.DeactivateLinkedAccount.Pending.Title', {
        date: usePendingDate(date),
      })}
      subtitle={t('Profile.Payments.DeactivateLinkedAccount.Pending.Subtitle')}
    />
  );
}
