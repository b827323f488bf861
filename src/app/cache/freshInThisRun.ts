import type { Query } from '@tanstack/react-query';

const START = Date.now();

/**
 * Fresh for so long, unless it was kept from an earlier run: since then the customer may have changed it on another
 * device, or closed the app while a change was on its way.
 */
export const freshInThisRun = (duration: number) => (query: Pick<Query, 'state'>) =>
  query.state.dataUpdatedAt < START ? 0 : duration;
