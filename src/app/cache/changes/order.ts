import { isString } from '@/app/text/isString';
import type { Change } from './change';
import type { ChangeDefinition } from './definition';

/** What the order of changes depends on. Nothing for a kind that isn't known yet: its changes stay in line. */
export type FindKind = (
  name: string,
) => Pick<ChangeDefinition<never, never>, 'touches' | 'isCreation' | 'lastWins'> | undefined;

/** A clock that was set back must not hold a change for longer than anybody asked. */
const LONGEST_HOLD = 60_000;

export function isHeld({ sendFrom = 0 }: Change): boolean {
  const left = sendFrom - Date.now();
  return left > 0 && left <= LONGEST_HOLD;
}

export function createOrder(findKind: FindKind) {
  /** Nothing for an input that its kind can't read: an app of another version has stored it. */
  function findIds({ kind, input }: Change): readonly string[] | undefined {
    try {
      const ids = findKind(kind)?.touches(input as never);
      return ids?.length === 0 || isString(ids?.[0]) ? ids : undefined;
    } catch {
      return undefined;
    }
  }
  const touched = (change: Change) => findIds(change) ?? [];

  /** One is about something that the other touches, so they have to be sent one after the other. */
  const areTied = (one: Change, other: Change) =>
    touched(one).includes(touched(other)[0]!) || touched(other).includes(touched(one)[0]!);

  /** What both make comes to the same place, and stands there in the order in which it was made. */
  function areNeighbours(one: Change, other: Change) {
    const areCreations = [one, other].every(({ kind }) => findKind(kind)?.isCreation);
    const [, ...places] = touched(one);
    return areCreations && places.some((id) => touched(other).includes(id));
  }

  return {
    areTied,
    isAbout: (change: Change, id: string) => touched(change).includes(id),

    /**
     * The first that is free to go: not held, and not tied to an earlier one that has to wait itself. Neighbours pass
     * one that is stuck.
     */
    findNext(
      waiting: readonly Change[],
      isBusy: (id: string) => boolean,
      isStuck: (id: string) => boolean = () => false,
    ) {
      const before: Change[] = [];
      return waiting.find((change) => {
        const isReady = !isHeld(change) && !isBusy(change.id) && findIds(change);
        const mustFollow = (other: Change) =>
          areTied(change, other) || (!isStuck(other.id) && areNeighbours(change, other));
        if (isReady && !before.some(mustFollow)) return true;
        before.push(change);
        return false;
      });
    },

    /** What needn't be sent any more, since this change says it all. */
    findReplaced(waiting: readonly Change[], change: Change) {
      if (!findKind(change.kind)?.lastWins) return [];
      const [subject] = touched(change);
      return waiting.filter(
        (other) =>
          other.id < change.id && other.kind === change.kind && touched(other)[0] === subject,
      );
    },

    /** What makes no sense any more after this one was refused. */
    findDependent(waiting: readonly Change[], refused: Change) {
      const lost = new Set(findKind(refused.kind)?.isCreation ? touched(refused).slice(0, 1) : []);
      return waiting.filter((later) => {
        const ids = touched(later);
        if (later.id <= refused.id || !ids.some((id) => lost.has(id))) return false;
        if (findKind(later.kind)?.isCreation) lost.add(ids[0]!);
        return true;
      });
    },
  };
}
