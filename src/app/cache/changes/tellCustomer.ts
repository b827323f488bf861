import { onlineManager } from '@tanstack/react-query';
import type { UserError } from '@/app/store/slices/errorSlice';
import { useStore } from '@/app/store/useStore';
import { nameSome } from '@/app/text/nameSome';
import { translate } from '@/i18n/engine';
import { hideToast } from '@/ui/toasts/useToast';
import { type Change, madeAt, type Refusal } from './change';
import { findDefinition } from './kinds';

/** One message for all that was refused, however much it is. Ends when it is off the screen again. */
export async function tellRefusals(
  refusals: readonly Refusal[],
  makeAgain: (change: Change) => void,
  onSeen?: () => void,
): Promise<void> {
  const [first, ...others] = refusals.filter((refusal) => explain(refusal) !== null);
  if (!first) return onSeen?.();
  const { change, error } = first;
  const definition = findDefinition(change.kind);
  const offersRetry = others.length === 0 && definition?.offersRetry;
  const retryAction = offersRetry ? () => makeAgain(change) : undefined;
  const topic = definition?.topic?.(change.input as never);
  return tell({
    error,
    message: compose([first, ...others]),
    tracking: topic ? { topic } : undefined,
    retryAction,
    onSeen,
  });
}

/** The kind's own words. Nothing: the change is named; null: nobody is told. */
function explain({ change: { kind, input }, error }: Refusal): string | null | undefined {
  const definition = findDefinition(kind);
  const own = definition?.explain?.(error, input as never);
  if (own !== undefined) return own;
  if (!definition?.describe) return null;
  return definition.needsConnection && !onlineManager.isOnline()
    ? translate('errors:GlobalErrorToast.NoInternet.ToastErrorMessage')
    : undefined;
}

function compose(refusals: readonly Refusal[]): string {
  const own = new Set(refusals.flatMap((refusal) => explain(refusal) ?? []));
  const unnamed = refusals.filter((refusal) => explain(refusal) === undefined);
  const isRemoval = ({ change }: Refusal) => Boolean(findDefinition(change.kind)?.isRemoval);
  const nameThose = (those: readonly Refusal[]) =>
    nameSome(
      those.flatMap(({ change, dropped }) => [change, ...dropped].flatMap(describe)),
      MOST_REFUSED,
    );
  const saved = nameThose(unnamed.filter((refusal) => !isRemoval(refusal)));
  const removed = nameThose(unnamed.filter(isRemoval));
  return [
    ...own,
    ...(saved ? [translate('Global.Changes.Refused', { changes: saved })] : []),
    ...(removed ? [translate('Global.Changes.NotRemoved', { changes: removed })] : []),
  ].join('\n');
}

/** What a long time offline can pile up, and a phone's message can hold. */
const MOST_REFUSED = 20;

const LATE = 24 * 60 * 60 * 1_000;

/** What the server has failed to answer for a day goes on waiting, but the customer should know. */
export function tellIfLate(change: Change, error: unknown, onSeen: () => void): void {
  const isLate = Date.now() - madeAt(change.id) > LATE;
  if (!isLate || change.told || !findDefinition(change.kind)?.describe) return;
  const message = translate('Global.Changes.Late', {
    changes: nameSome([change].flatMap(describe)),
  });
  void tell({ error, message, tracking: { topic: `${change.kind} late` }, onSeen });
}

function tell(userError: UserError): Promise<void> {
  // It would cover the message, and may say that all went well.
  hideToast({ delayFinished: true });
  useStore.getState().setUserError(userError);
  return new Promise((resolve) => {
    const stop = useStore.subscribe(({ currentError }) => {
      if (currentError === userError) return;
      stop();
      resolve();
    });
  });
}

const describe = ({ kind, input }: Change) =>
  findDefinition(kind)?.describe?.(input as never) ?? [];
