/*
 * Checks the recent terms rule against a fixed present.
 */
import { hasRecentWebShopTerms } from './recentTerms';

const now = new Date('2026-03-31T12:00:00Z');
const pikwell = (acceptDate?: string) => ({ tcCode: 'X_TC_PIKWELL2', acceptDate });

// From 1 March it is exactly 30 days, still recent; from 28 February it is 31. In the fourth row
// the first matching entry decides, though a later one is recent.
test.each([
  [[pikwell('2026-03-01T12:00:00Z')], true],
  [[pikwell('2026-02-28T12:00:00Z')], false],
  [[pikwell('no date')], false],
  [[pikwell(), pikwell('2026-03-30T12:00:00Z')], false],
  [[{ tcCode: 'X_TC_YELTO', acceptDate: '2026-03-30T12:00:00Z' }], false],
  [[], false],
])('%j are recent: %s', (accepted, expected) => {
  expect(hasRecentWebShopTerms(accepted, now)).toBe(expected);
});
