/*
 * Shows an error with a button to try again, for both the list of cards and a single card.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/states/EmptyState';
import { Offline } from '@/ui/states/Offline';

/** In place of cards that didn't come. */
export function GiftCardsFailure({ onRetry }: { onRetry: () => unknown }) {
  const { t } = useTranslation();
  // `onRetry` may return anything, a promise included. `void` drops it, so a failure has to come
  // back through the caller's own state.
  return (
    <Offline.State>
      <EmptyState
        title={t('errors:Profile.GiftCards.Overview.ErrorState.HeroMessage')}
        body={t('errors:Profile.GiftCards.Overview.ErrorState.BodyCopy')}
      >
        <Button.Tertiary
          title={t('errors:Profile.GiftCards.Overview.ErrorState.TertiaryButton')}
          onPress={() => void onRetry()}
          testID={makeTestID('tryAgainButton')}
        />
      </EmptyState>
    </Offline.State>
  );
}
