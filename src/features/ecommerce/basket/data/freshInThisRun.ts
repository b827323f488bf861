import type { Query } from '@tanstack/react-query';

const START = Date.now();

/**
 * Fresh for so long, unless it was kept from an earlier run: the app may have been closed while a product was on its way
 * into the basket.
 */
export const freshInThisRun = (duration: number) => (query: Pick<Query, 'state'>) =>
  query.state.dataUpdatedAt < START ? 0 : duration;
