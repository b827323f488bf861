/** @jest-environment node */
import { hasRecovered } from './pollingRecovery';

const second = 1_000;
const usual = { unresponsiveSince: 100 * second, reconnectedAt: 0, focusedAt: 90 * second };

test.each([
  ['a good answer soon after', { now: 110 * second }, false],
  ['good answers for a while', { now: 116 * second }, true],
  ['another network', { now: 102 * second, reconnectedAt: 101 * second }, true],
  ['a network that came before', { now: 102 * second, reconnectedAt: 99 * second }, false],
  ['no answer since', { now: 200 * second, lastUpdated: 99 * second }, false],
  ['a customer who has just come back', { now: 200 * second, focusedAt: 196 * second }, false],
])('the warning after %s: gone is %s', (_case, moments, isGone) => {
  expect(hasRecovered({ ...usual, lastUpdated: moments.now, ...moments })).toBe(isGone);
});
