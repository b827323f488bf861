import { useStore } from '@/app/store/useStore';
import { translate } from '@/i18n/engine';
import type { Change } from './change';
import type { ChangeDefinition } from './definition';
import type { News } from './outbox';

type Refusal = Extract<News, { type: 'refused' }>;
type FindDefinition = (kind: string) => ChangeDefinition<never, unknown> | undefined;

/** One message for a refused change and for all that went with it. */
export function tellRefusal({ change, error, dropped }: Refusal, find: FindDefinition): void {
  const own = find(change.kind)?.explain?.(error, change.input as never);
  if (own === null) return;
  const describe = ({ kind, input }: Change) => find(kind)?.describe?.(input as never);
  const names = new Set([change, ...dropped].map(describe).filter(Boolean));
  useStore.getState().setUserError({
    error,
    message: own ?? translate('Global.Changes.Refused', { changes: [...names].join(', ') }),
    tracking: { topic: `${change.kind} refused` },
  });
}
