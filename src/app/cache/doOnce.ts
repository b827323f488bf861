import { onlineManager } from '@tanstack/react-query';
import { hasStatus, isClientError } from '@/app/server/clientError';
import { translate } from '@/i18n/engine';
import { hideToast, showToast } from '@/ui/toasts/useToast';
import { getCustomer } from './changes/customer';
import { judge } from './changes/judge';

/** Nobody could tell in time whether it has happened: neither a success nor a failure may be told. */
export class InDoubtError extends Error {
  override name = 'InDoubtError';
  /** Who waits for it. Somebody who has signed in since isn't concerned. */
  readonly customer: string;
  constructor(customer = getCustomer()) {
    super();
    this.customer = customer;
  }
}

/** Gives what has come of it; nothing when the server has nothing of the kind. Fails when it can't be asked. */
type Find<Found> = () => Promise<Found | undefined>;

type Options = {
  /** What the customer reads while we look, if that takes long. */
  doubtText?: string;
  /**
   * In milliseconds since 1970. The server isn't at it any more from then on: what isn't there hasn't happened. Earlier
   * nobody knows, not even when the server says that it has failed.
   */
  overAt?: number;
  /** For what does harm when it passes for undone, such as an order: a very slow server gets its time as well. */
  isPatient?: boolean;
};

/** The server says itself that it has failed. A gateway that waits no longer (504) can't know. */
export const isFailure = (error: unknown) =>
  isClientError(error) && Boolean(error.response.errors?.length) && !hasStatus(error, 504);

/**
 * Does what must happen once or not at all, such as an order, and what the customer shouldn't be told a failure of that is
 * none. When the answer is lost nothing is sent again: `find` looks at the server until it is known what has come of it.
 */
export async function doOnce<Result, Found = Result>(
  act: () => Promise<Result>,
  find: Find<Found>,
  options?: Options,
): Promise<Result | Found> {
  const isSent = onlineManager.isOnline();
  const customer = getCustomer();
  try {
    return await act();
  } catch (error) {
    if (getCustomer() !== customer) throw new InDoubtError(customer);
    if (!isSent || judge(error) !== 'unanswered') throw error;
    const found = await lookUntilKnown(find, {
      overAt: isFailure(error) ? 0 : undefined,
      ...options,
    });
    if (found === undefined) throw error;
    return found;
  }
}

/** For what the server takes twice without harm: a lost answer is asked for by doing it again. */
export async function doUntilAnswered<Result>(act: () => Promise<Result>): Promise<Result> {
  let hasFailed = false;
  const { result, refusal } = await doOnce<{ result?: Result; refusal?: unknown }>(
    async () => {
      try {
        return { result: await act() };
      } catch (error) {
        hasFailed = isFailure(error);
        throw error;
      }
    },
    () =>
      act().then(
        (found) => ({ result: found }),
        (error) => {
          // Failing twice it hasn't done it, either time.
          const isOver = hasFailed && isFailure(error);
          if (judge(error) === 'unanswered' && !isOver) throw error;
          return { refusal: error };
        },
      ),
  );
  if (refusal !== undefined) throw refusal;
  return result as Result;
}

/** Before each look, in seconds. Together as long as a train may be in a tunnel. */
const PAUSES = [0, 1, 2, 2, 2, 4, 4, 15, 30, 60, 60, 60];
/** A slow server has ended by this look: what isn't there now hasn't happened. */
const DECISIVE = 4;
/** And by this one, after a quarter of a minute, the slowest of all. */
const DECISIVE_FOR_PATIENT = 6;
/** So many looks are what a customer takes for slowness. */
const PATIENCE = 2;
/** So many, during some seconds, are worth it when the server has failed. */
const LOOKS_AFTER_FAILURE = 6;

/** The same for what was sent earlier, for instance before a reload. */
export async function lookUntilKnown<Found>(
  find: Find<Found>,
  { doubtText = translate('Global.Changes.InDoubt'), overAt, isPatient = false }: Options = {},
): Promise<Found | undefined> {
  const customer = getCustomer();
  let stopTelling: (() => void) | undefined;
  try {
    const isOver = () => overAt !== undefined && Date.now() >= overAt;
    const decisive = isPatient ? DECISIVE_FOR_PATIENT : DECISIVE;
    const pauses = isOver() ? PAUSES.slice(0, LOOKS_AFTER_FAILURE) : PAUSES;
    for (const [look, seconds] of pauses.entries()) {
      if (look === PATIENCE) stopTelling = tell(doubtText);
      await wait(seconds * 1_000);
      // Whoever has signed in since has other orders and lists.
      if (getCustomer() !== customer) break;
      const isDecisive = isOver() || (overAt === undefined && look >= decisive);
      const answer = await find().then(
        (found) => ({ found }),
        () => undefined,
      );
      if (answer && (answer.found !== undefined || isDecisive)) return answer.found;
      // Who waits would rather hear that nobody knows yet.
      if (answer && look >= decisive) break;
    }
    throw new InDoubtError(customer);
  } finally {
    stopTelling?.();
  }
}

function tell(text: string) {
  let isShown = true;
  const onClose = () => {
    isShown = false;
  };
  showToast({ text, autoClose: 0, onClose, tracking: { topic: 'looking for a lost answer' } });
  return () => {
    if (isShown) hideToast({ delayFinished: true });
  };
}

/** Shorter when the connection comes back meanwhile. */
const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    const stop = onlineManager.subscribe((isOnline) => isOnline && end());
    const timer = setTimeout(() => end(), milliseconds);
    const end = () => {
      stop();
      clearTimeout(timer);
      resolve();
    };
  });
