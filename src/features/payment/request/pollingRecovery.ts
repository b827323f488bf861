/** So long, in milliseconds, may the back end stay silent, and so long the customer looks before a warning goes. */
export const PATIENCE = 5_000;
const SHORTEST_WARNING = 15_000;

type Moments = {
  unresponsiveSince: number;
  lastUpdated: number;
  reconnectedAt: number;
  focusedAt: number;
  now: number;
};

/** One good answer doesn't make a connection stable: the warning stays a while, unless the network has changed. */
export function hasRecovered(moments: Moments): boolean {
  const { unresponsiveSince, lastUpdated, reconnectedAt, focusedAt, now } = moments;
  const isSettled = now - unresponsiveSince > SHORTEST_WARNING || reconnectedAt > unresponsiveSince;
  return isSettled && lastUpdated > unresponsiveSince && now - focusedAt >= PATIENCE;
}
