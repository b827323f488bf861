import { getCustomer } from '@/app/cache/changes/customer';
import type { ShoppingListItem } from '../domain/listTypes';

type Items = readonly ShoppingListItem[];

/** What the server does. Each fails when it hasn't been done. */
type Steps<Kept> = {
  read: () => Promise<Kept>;
  empty: () => Promise<unknown>;
  /** Gives what the list took. */
  add: (items: Items) => Promise<Items>;
  /** Unless the new ones have arrived after all. Gives the way to take it back while it is held. */
  putBack: (kept: Kept, added: Items, hold?: { holdFor: number }) => () => unknown;
};

/** Longer than it takes. Should it take even longer, the list is only fuller than it had to be. */
const UNTIL_DONE = { holdFor: 60_000 };

/** Adds items to a list. One without room for them is emptied, and gets back what it had if that was for nothing. */
export async function bringToList<Kept>(items: Items, hasRoom: boolean, steps: Steps<Kept>) {
  if (hasRoom) return steps.add(items);
  const customer = getCustomer();
  const kept = await steps.read();
  // An app that is closed meanwhile does it at its next start.
  const leaveOut = steps.putBack(kept, items, UNTIL_DONE);
  try {
    await steps.empty();
    const taken = await steps.add(items);
    leaveOut();
    return taken;
  } catch (error) {
    // Whoever has signed in since has another list: this one gets it back when its customer does.
    if (getCustomer() === customer) {
      leaveOut();
      steps.putBack(kept, items);
    }
    throw error;
  }
}
