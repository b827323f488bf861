import type { Query } from '@tanstack/react-query';

/** In milliseconds. */
const NEXT_TRY = 10_000;

/** A `refetchInterval` for where somebody stands and waits: what couldn't be read is asked for again until it is there. */
export const untilThere = ({ state }: Pick<Query, 'state'>): number | false =>
  state.data === undefined && NEXT_TRY;
