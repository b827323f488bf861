/*
 * Runs an action with the handover point's id, or first sends the customer through the onboarding
 * and runs it afterwards. The action waits in a ref, and a focus effect picks it up when the
 * onboarding has turned completed and an id is there. An id that isn't known is looked up before
 * deciding.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { onlineManager } from '@tanstack/react-query';
import { useCallback, useRef } from 'react';
import type { GetBasketContextQuery } from '@/api/schema';
import { toAnswer } from '@/app/cache/answer';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { getInitialisedContext, useSelectPektoBasketContext } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { usePektoOnboardingCompleted } from '../state/accessors';
import { useOnboardingNavigation } from './useOnboardingNavigation';

type Action = (handoverPointId: string) => void;

/**
 * Null means the customer has no point; undefined is left to mean that the context isn't known. An
 * empty id counts as none.
 */
const selectPointId = (data: GetBasketContextQuery) =>
  getInitialisedContext(data)?.handoverPoint?.id || null;

/** For actions that need a handover point: whoever has none is asked for one first, and the action follows. */
export function usePektoOnboarding() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const tellFailure = useTellFailure();
  const { openWelcome } = useOnboardingNavigation();
  const context = useSelectPektoBasketContext(selectPointId);
  const handoverPointId = context.data;
  const { isPektoOnboardingCompleted: isCompleted } = usePektoOnboardingCompleted();
  const heldAction = useRef<Action>(undefined);
  // Starts at the present value, so an onboarding completed earlier doesn't set off an action when
  // the screen opens.
  const wasCompleted = useRef(isCompleted);

  // Runs on focus and again when the id or the flag changes while focused. If the flag is set
  // before the id arrives, the action therefore follows once it does.
  useFocusEffect(
    useCallback(() => {
      if (!isCompleted) wasCompleted.current = false;
      if (wasCompleted.current || !isCompleted || !handoverPointId) return;
      // Set before the action runs, so a later focus or a changed id doesn't repeat it.
      wasCompleted.current = true;
      heldAction.current?.(handoverPointId);
    }, [handoverPointId, isCompleted]),
  );

  /** Whoever has a point and chose another one here would have the basket moved there: what isn't known is asked first. */
  const findPointId = async () => {
    const point = toAnswer(context);
    if (point.is === 'some') return point.value;
    if (point.is === 'none') return null;
    // Offline, a refetch would by default pause and keep the caller waiting, so the answer is
    // undefined at once. With cancelRefetch false a request already under way is joined, not
    // restarted.
    return onlineManager.isOnline()
      ? (await context.refetch({ cancelRefetch: false })).data
      : undefined;
  };

  const ensurePektoOnboarding = useLatestCallback(async (action: Action) => {
    // Held before the lookup: if action B is pressed while A is still looking, A finds B here and
    // stops.
    heldAction.current = action;
    const pointId = await findPointId();
    // The customer has gone on, or has pressed again.
    if (!navigation.isFocused() || heldAction.current !== action) return;
    // An id runs the action now, null opens the welcome screen with the action still held, and
    // undefined reports a failure without asking for a point.
    if (pointId) action(pointId);
    else if (pointId === null) openWelcome();
    else
      tellFailure(new Error('The handover point is not known'), {
        message: t('pekto:ShopSelection.ErrorState.HeroMessage'),
        topic: 'something went wrong while looking for the handover point',
      });
  });
  return { ensurePektoOnboarding };
}
