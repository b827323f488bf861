/*
 * Fills the place of a list that could not be loaded with a translated title, an explanation and
 * one button that calls `onRetry`. Whatever `onRetry` returns is dropped, a promise included, so
 * the caller has to show progress and a further failure itself.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/states/EmptyState';

export function ShoppingListErrorView({ onRetry }: { onRetry: () => unknown }) {
  const { t } = useTranslation();
  return (
    <EmptyState
      icon="FunctionalErrorCircle"
      title={t('errors:ShoppingListsErrorScreen.GenericError.HeroMessage')}
      body={t('errors:ShoppingListsErrorScreen.GenericError.BodyCopy')}
    >
      <Button.Tertiary
        title={t('errors:ShoppingListsErrorScreen.GenericError.TertiaryButton')}
        testID={makeTestID('notificationIndexRetryButton')}
        onPress={() => void onRetry()}
      />
    </EmptyState>
  );
}
