/*
 * Two messages for when there is nothing to choose from. The one for missing days offers a button
 * that asks again; the one for a day without times has no button, since the row of days above it
 * stays in reach.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/states/EmptyState';

/** The point has no days. */
export function PektoEmptyHandoverWindow({
  refetchHandoverWindows,
}: {
  refetchHandoverWindows: () => void;
}) {
  const { t } = useTranslation();
  return (
    <EmptyState
      title={t('pekto:HandoverWindows.ErrorState.Title')}
      body={t('pekto:HandoverWindows.ErrorState.Body')}
    >
      <Button.Tertiary
        title={t('pekto:HandoverWindows.ErrorState.TertiaryButton')}
        testID={makeTestID('tryAgainButton')}
        onPress={refetchHandoverWindows}
      />
    </EmptyState>
  );
}

/** Nothing on that day. */
export function PektoEmptyTimeSlots() {
  const { t } = useTranslation();
  return (
    <EmptyState
      title={t('pekto:HandoverWindows.EmptyTimeSlots.Title')}
      body={t('pekto:HandoverWindows.EmptyTimeSlots.Body')}
    />
  );
}
