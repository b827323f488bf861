import type { ShoppingListItem } from '../domain/listTypes';

type Items = readonly ShoppingListItem[];

/** What the server does. Each fails when it hasn't been done. */
type Steps<Kept> = {
  read: () => Promise<Kept>;
  empty: () => Promise<unknown>;
  /** Gives what the list took. */
  add: (items: Items) => Promise<Items>;
  putBack: (kept: Kept) => void;
};

/** Adds items to a list. One without room for them is emptied, and gets back what it had if that was for nothing. */
export async function bringToList<Kept>(items: Items, hasRoom: boolean, steps: Steps<Kept>) {
  if (hasRoom) return steps.add(items);
  const kept = await steps.read();
  try {
    await steps.empty();
    return await steps.add(items);
  } catch (error) {
    steps.putBack(kept);
    throw error;
  }
}
