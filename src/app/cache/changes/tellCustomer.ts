import { onlineManager } from '@tanstack/react-query';
import type { UserError } from '@/app/store/slices/errorSlice';
import { useStore } from '@/app/store/useStore';
import { nameSome } from '@/app/text/nameSome';
import { translate } from '@/i18n/engine';
import { hideToast } from '@/ui/toasts/useToast';
import { type Change, madeAt, type Refusal } from './change';
import { findDefinition } from './kinds';

/** One message for a refused change and for all that went with it. Ends when it is off the screen again. */
export async function tellRefusal(
  refusal: Refusal,
  makeAgain: (change: Change) => void,
  onSeen?: () => void,
): Promise<void> {
  const { change, error, dropped } = refusal;
  const definition = findDefinition(change.kind);
  const own = definition?.explain?.(error, change.input as never);
  if (own === null || (own === undefined && !definition?.describe)) return onSeen?.();
  const message =
    own ??
    (definition?.needsConnection && !onlineManager.isOnline()
      ? translate('errors:GlobalErrorToast.NoInternet.ToastErrorMessage')
      : translate('Global.Changes.Refused', { changes: nameAll([change, ...dropped]) }));
  const retryAction = definition?.offersRetry ? () => makeAgain(change) : undefined;
  const tracking = { topic: `${change.kind} refused` };
  return tell({ error, message, tracking, retryAction, onSeen });
}

const LATE = 24 * 60 * 60 * 1_000;

/** What the server has failed to answer for a day goes on waiting, but the customer should know. */
export function tellIfLate(change: Change, error: unknown, onSeen: () => void): void {
  const isLate = Date.now() - madeAt(change.id) > LATE;
  if (!isLate || change.told || !findDefinition(change.kind)?.describe) return;
  const message = translate('Global.Changes.Late', { changes: nameAll([change]) });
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

const nameAll = (changes: readonly Change[]) => nameSome(changes.flatMap(describe));
