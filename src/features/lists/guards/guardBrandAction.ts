type Customer = {
  hasPreferredStore: boolean;
  preferredStorePlace?: { isActive?: boolean | null } | null;
  listId?: string | null;
  isCarouselDue: boolean;
  /** Leads to the brand's invitation, which also tells that a store is closed. */
  openStoreInfo: () => void;
  /** Keeps the action until a store is chosen. */
  hold: (action: () => void) => void;
};

/** Runs what only makes sense with a store and a list of the brand, now or once the customer has them. */
export function guardBrandAction<Result>(
  { hasPreferredStore, preferredStorePlace, listId, isCarouselDue, openStoreInfo, hold }: Customer,
  action: () => Result,
): Result | undefined {
  const isStoreClosed = preferredStorePlace?.isActive === false;
  const isReady = hasPreferredStore && !isCarouselDue;
  if (isReady && !isStoreClosed && listId) return action();
  if (!isReady || !isStoreClosed) hold(() => void action());
  openStoreInfo();
  return undefined;
}
