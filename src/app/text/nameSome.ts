const MOST_NAMES = 3;

/** For a message, which has no room for all of many. */
export function nameSome(all: readonly string[], most = MOST_NAMES): string {
  const names = [...new Set(all)];
  return names.slice(0, most).join(', ') + (names.length > most ? ' …' : '');
}
