import type { IconSource } from '@/theme/icons/iconSource';

export type Slice = { amount: number; icon: IconSource; description: string };

type Limits = {
  /** The rest included. */
  maxSlices?: number;
  /** What is smaller joins the rest, in percent of the whole. */
  minSlicePercent: number;
};

/** Without the noise of adding up: 0.1 + 0.2 is 0.3. */
export const calculateTotal = (slices: readonly Pick<Slice, 'amount'>[]) =>
  Math.round(slices.reduce((total, { amount }) => total + amount, 0) * 100) / 100;

/**
 * The largest first, and what is too small to be seen as one slice at the end. Money that came back is no part of what
 * was spent: it can't be drawn, and counts in the total alone.
 */
export function limitToNumSlices(
  rows: readonly Slice[],
  { maxSlices = Infinity, minSlicePercent }: Limits,
): Slice[] {
  const sorted = rows
    .filter(({ amount }) => amount > 0)
    .toSorted((one, other) => other.amount - one.amount);
  const kept = sorted.length > maxSlices ? sorted.slice(0, maxSlices - 1) : sorted;
  const smallest = (calculateTotal(sorted) * minSlicePercent) / 100;
  const slices = kept.filter(({ amount }) => amount >= smallest);
  const rest = [...kept.slice(slices.length), ...sorted.slice(kept.length)];
  if (rest.length === 0) return slices;
  return [...slices, { amount: calculateTotal(rest), icon: 'FunctionalOther', description: '' }];
}

export type Arc = {
  /** In turns, clockwise from the top. */
  start: number;
  end: number;
};

export function toArcs(slices: readonly Slice[]): Arc[] {
  const total = slices.reduce((sum, { amount }) => sum + amount, 0);
  let end = 0;
  return slices.map(({ amount }) => {
    const start = end;
    end += amount / total;
    return { start, end };
  });
}

/** Where the labels stand on the rim, in turns: in the middle of their arcs, but never one on the other. */
export function placeLabels(arcs: readonly Arc[], distance: number): number[] {
  const places = arcs.map(({ start, end }) => (start + end) / 2);
  if (places.length < 2) return places;
  // Each pair that is too close moves apart by half of what is missing; a few rounds settle all of them.
  for (let round = 0; round < 20; round++) {
    places.forEach((place, index) => {
      const isLast = index === places.length - 1;
      const next = isLast ? 0 : index + 1;
      const missing = distance - (places[next]! + (isLast ? 1 : 0) - place);
      if (missing <= 0) return;
      places[index]! -= missing / 2;
      places[next]! += missing / 2;
    });
  }
  return places;
}
