import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FuellingTransactionStatus } from '@/api/schema/enums';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { Analytics } from '@/identity/analytics/analytics';
import { useFrontEffect, useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import type { RouteParameters } from '@/navigation/routeParameters';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useFuelStatus } from '../../device/useFuelStatus';
import { FuellingSessionStep } from '../../domain/sessionSteps';
import { fuellingEvent } from './fuellingEvent';
import {
  classifyRefusal,
  DEVICE_NOT_ENROLLED,
  FUELLING_TRANSACTION_ERRORS,
} from './fuellingTransactionErrors';
import {
  type FollowedSession,
  type FuellingSession,
  isRunning,
  useFuellingSession,
} from './useFuellingSession';
import { useFuellingTransactionErrors } from './useFuellingTransactionErrors';
import { type FuelStart, useStartFuelTransaction } from './useStartFuelTransaction';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    FUELLING_TRANSACTION_SCREEN:
      | {
          /** The fuelling that brings the customer here. */
          transactionId?: string;
          /** A start without an answer may still begin one, also after a reload. */
          isExpected?: boolean;
        }
      | undefined;
  }
}

export type Stage = 'selection' | 'activation' | 'fuelling' | 'finished';

/** One fuelling at a pump: from the press that begins it, or from wherever it stands already, to its end. */
export function useFuellingTransaction() {
  const { session, stage, isCanceled, isLost, follow, forget, lookAgain } = useFollowedSession();
  const { mutateAsync, isPending } = useStartFuelTransaction();
  const { hasStartedFuellingFromOtherDevice, retry: refetchStatus } = useFuelStatus();
  useScreenFocusEvent(() => void refetchStatus());
  const showOutcome = useShowOutcome();
  const navigation = useNavigation();
  const handleError = useFuellingTransactionErrors();
  const { performOnline } = useOfflineToast();
  const current: Stage = isPending ? 'activation' : stage;
  useStageEvent(current);

  const startFuelling = useOneAtATime(async (place: FuelStart) => {
    navigation.setParams({ isExpected: true });
    try {
      const { transactionId, interval } = await mutateAsync(place);
      follow({ transactionId, interval: interval || DEFAULT_INTERVAL, since: Date.now() });
      // A browser may drop the page while petrol flows. It comes back to what that came to.
      navigation.setParams({ transactionId });
    } catch (error) {
      const kind = classifyRefusal(error);
      navigation.setParams({ isExpected: kind === FUELLING_TRANSACTION_ERRORS.IN_DOUBT });
      showOutcome(() =>
        kind === DEVICE_NOT_ENROLLED
          ? navigation.navigate('FUELLING_SECURE_YOUR_DEVICE')
          : handleError({ kind, step: STEPS.activation, pumpNumber: place.pumpNumber }),
      );
    }
    // Also after a failure: a fuelling may have begun all the same.
    lookAgain();
  });

  useFrontEffect(isCanceled || isLost, () => {
    forget();
    navigation.setParams({ transactionId: undefined, isExpected: false });
    const { CANCELED, TECH_PROBLEM } = FUELLING_TRANSACTION_ERRORS;
    handleError({ kind: isCanceled ? CANCELED : TECH_PROBLEM, step: STEPS[current] });
  });
  useFrontEffect(hasStartedFuellingFromOtherDevice, () =>
    handleError({
      kind: FUELLING_TRANSACTION_ERRORS.ACTIVATED_FROM_OTHER_DEVICE,
      step: STEPS[current],
    }),
  );
  return {
    stage: current,
    session,
    // Without a connection nothing is wrong with the pump.
    startFuelling: async (place: FuelStart) =>
      performOnline({ onSuccess: () => startFuelling(place) }),
  };
}

/** As the customer counts them. */
export const STEPS: Record<Stage, number> = {
  selection: 1,
  activation: 1,
  fuelling: 2,
  finished: 3,
};

/** In milliseconds, where the server doesn't say. */
const DEFAULT_INTERVAL = 4_000;
/** In milliseconds. The server knows by then what it has begun. */
const PATIENCE = 30_000;

/** Nobody knows its id yet. */
const EXPECTED: FollowedSession = { transactionId: '', interval: DEFAULT_INTERVAL };

/** The fuelling that this screen shows. One that runs already is followed without a press. */
function useFollowedSession() {
  const { params } = useRoute<RouteProp<RouteParameters, 'FUELLING_TRANSACTION_SCREEN'>>();
  const [followed, follow] = useState<(FollowedSession & { since: number }) | null>(null);
  const { session, answeredAt, isLoading, refetch } = useFuellingSession(
    followed ?? (params?.isExpected ? EXPECTED : null),
  );

  const [isFirst, setIsFirst] = useState(true);
  if (answeredAt > 0 && isFirst) setIsFirst(false);
  // Whoever is led here also sees that it has ended meanwhile.
  const isWanted = isFirst && session?.transactionId === params?.transactionId;
  const isFollowed = followed !== null && session?.transactionId === followed.transactionId;
  if (session && !isFollowed && (isWanted || isRunning(session))) {
    const { transactionId } = session;
    follow({ transactionId, interval: DEFAULT_INTERVAL, since: answeredAt });
  }

  const status = isFollowed ? session?.transactionStatus : undefined;
  const isAwaited = followed !== null || (isLoading && params?.transactionId !== undefined);
  return {
    session: isFollowed ? session : undefined,
    stage: findStage(isAwaited, status),
    isCanceled: status === FuellingTransactionStatus.Canceled,
    isLost: followed !== null && !isFollowed && answeredAt > followed.since + PATIENCE,
    follow,
    forget: () => follow(null),
    lookAgain: () => void refetch(),
  };
}

function findStage(isAwaited: boolean, status?: FuellingSession['transactionStatus']): Stage {
  if (!isAwaited) return 'selection';
  if (!status) return 'activation';
  return status === FuellingTransactionStatus.Finished ? 'finished' : 'fuelling';
}

function useStageEvent(stage: Stage) {
  useEffect(() => {
    const { PumpSelection, PumpActivation, Fuelling, Confirmation } = FuellingSessionStep;
    const events = {
      selection: fuellingEvent('step', PumpSelection),
      activation: fuellingEvent('step', PumpActivation),
      fuelling: fuellingEvent('step', Fuelling),
      finished: fuellingEvent('submit', Confirmation),
    };
    Analytics.trackEvent(events[stage]);
  }, [stage]);
}
