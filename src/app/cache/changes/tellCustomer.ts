import { onlineManager } from '@tanstack/react-query';
import { useStore } from '@/app/store/useStore';
import { nameSome } from '@/app/text/nameSome';
import { translate } from '@/i18n/engine';
import { hideToast } from '@/ui/toasts/useToast';
import { type Change, madeAt } from './change';
import { findDefinition } from './kinds';

type Refusal = { change: Change; error: unknown; dropped: readonly Change[] };

/** One message for a refused change and for all that went with it. */
export function tellRefusal({ change, error, dropped }: Refusal): void {
  const definition = findDefinition(change.kind);
  const own = definition?.explain?.(error, change.input as never);
  if (own === null || (own === undefined && !definition?.describe)) return;
  const message =
    own ??
    (onlineManager.isOnline()
      ? translate('Global.Changes.Refused', { changes: nameAll([change, ...dropped]) })
      : translate('errors:GlobalErrorToast.NoInternet.ToastErrorMessage'));
  tell(error, message, `${change.kind} refused`);
}

const LATE = 24 * 60 * 60 * 1_000;
const told = new Set<string>();

/** What the server has failed to answer for a day goes on waiting, but the customer should know. */
export function tellIfLate(change: Change, error: unknown): void {
  const isLate = Date.now() - madeAt(change.id) > LATE;
  if (!isLate || told.has(change.id) || !findDefinition(change.kind)?.describe) return;
  told.add(change.id);
  const message = translate('Global.Changes.Late', { changes: nameAll([change]) });
  tell(error, message, `${change.kind} late`);
}

function tell(error: unknown, message: string, topic: string): void {
  // It would cover the message, and may say that all went well.
  hideToast({ delayFinished: true });
  useStore.getState().setUserError({ error, message, tracking: { topic } });
}

const describe = ({ kind, input }: Change) =>
  findDefinition(kind)?.describe?.(input as never) ?? [];

const nameAll = (changes: readonly Change[]) => nameSome(changes.flatMap(describe));
