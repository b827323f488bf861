/*
 * Picks what to draw while something loads and swaps it once the time is over. The caller renders
 * LoadingComponent itself and can read hasTimedOut to react to the change.
 */
import type { ComponentType } from 'react';
import { useHasPassed } from '@/app/helpers/useHasPassed';
import { useTranslation } from '@/i18n/useTranslation';
import { EmptyState } from './EmptyState';
import { Loader, LoadingStep, type LoadingStepProps } from './Loader';

const DEFAULT_TIMEOUT = 15_000;

type LoadingTimeoutOptions = {
  /**
   * This one and timedOutComponent should be defined outside of rendering: a function made anew
   * each time is a new type to React, which would mount it afresh and lose its state.
   */
  activeLoadingComponent?: ComponentType<LoadingStepProps>;
  timedOutComponent?: ComponentType<LoadingStepProps>;
  /** In milliseconds. */
  timeout?: number;
};

/** The component to draw while something loads: a spinner that gives up after a time, for good. */
export function useLoadingTimeout({
  activeLoadingComponent = Loader,
  timedOutComponent = LoadingTimeout,
  timeout,
}: LoadingTimeoutOptions = {}) {
  // With || instead of ?? a timeout of 0 gets the default as well.
  const hasTimedOut = useHasPassed(timeout || DEFAULT_TIMEOUT);
  return {
    hasTimedOut,
    LoadingComponent: hasTimedOut ? timedOutComponent : activeLoadingComponent,
  };
}

function LoadingTimeout({ loadingStep }: LoadingStepProps) {
  const { t } = useTranslation();
  return (
    <EmptyState
      icon="FunctionalWarningCircle"
      title={t('errors:GlobalErrorScreen.GenericError.HeroMessage')}
      body={t('errors:GlobalErrorScreen.GenericError.BodyCopy')}
    >
      <LoadingStep announcement="⚠️ Timed out trying to load step: " loadingStep={loadingStep} />
    </EmptyState>
  );
}
