/*
 * Decides with which screen the stack opens, once two guards have let the customer through. The
 * stack is drawn only when the status is known, a restored stack has been cleared away and no
 * request is still being sent; until then an indicator takes its place. A failed load leaves the
 * screen instead.
 */
import { RightOfAccessProgress } from '@/api/schema/enums';
import { StepUpGuard } from '@/identity/guards/StepUpGuard';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import { useTranslation } from '@/i18n/useTranslation';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import type { Frame } from '@/navigation/registry';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Offline } from '@/ui/states/Offline';
import { useFreshStack } from './useFreshStack';
import { useIsAnswered } from './useIsAnswered';
import { useRightOfAccessStatus } from './useRightOfAccessStatus';

const SCREENS = {
  [RightOfAccessProgress.Idle]: 'RIGHT_OF_ACCESS_REQUEST',
  [RightOfAccessProgress.InProgress]: 'RIGHT_OF_ACCESS_IN_PROGRESS',
  [RightOfAccessProgress.Ready]: 'RIGHT_OF_ACCESS_READY',
  [RightOfAccessProgress.Aborted]: 'RIGHT_OF_ACCESS_ABORTED',
  [RightOfAccessProgress.Expired]: 'RIGHT_OF_ACCESS_EXPIRED',
} as const;

/** Begins with the screen for the status that is known at the opening; a later one doesn't change screens. */
export const RightOfAccessFrame: Frame = ({ Stack }) => {
  const { t } = useTranslation();
  const leave = useLeaveScreen();
  // False at first if a reload has brought back nested routes, which would otherwise win over
  // `initialRoute`.
  const isFresh = useFreshStack();
  // Once true, this stays true while the frame is mounted. A request sent from within the stack
  // therefore doesn't swap the stack for the indicator.
  const isAnswered = useIsAnswered();
  // An answer without a status counts as known too. It falls back to `Idle` and so opens the
  // request screen.
  const { isLoadingError, isKnown, status } = useRightOfAccessStatus();
  useFrontEffect(isLoadingError, leave);

  // Has to stay below the hooks, as React needs the same hooks in the same order at each render.
  if (isLoadingError) return null;
  return (
    <UnconfirmedGuard
      title={t('Profile.Privacy.MyData.UnauthorizedState.RightOfAccess.Unconfirmed.HeroMessage')}
      description={t('Profile.Privacy.MyData.UnauthorizedState.RightOfAccess.Unconfirmed.BodyCopy')}
    >
      <StepUpGuard
        title={t('GlobalComponents.StepUpAuth.Modal.Title')}
        description={t('GlobalComponents.StepUpAuth.Modal.Description')}
        onClose={leave}
      >
        <Offline.State>
          {isKnown && isFresh && isAnswered ? (
            <Stack initialRoute={SCREENS[status?.requestStatus ?? RightOfAccessProgress.Idle]} />
          ) : (
            <ActivityIndicator />
          )}
        </Offline.State>
      </StepUpGuard>
    </UnconfirmedGuard>
  );
};
