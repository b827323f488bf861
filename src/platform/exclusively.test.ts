/*
 * Checks that an action still gives its result where tabs can't lock one another out.
 */
import { runExclusively } from './exclusively';

test.each([
  ['has no locks', undefined],
  ['refuses them, as it keeps no site data', { query: () => Promise.reject(new Error('denied')) }],
])('the action runs all the same where the browser %s', async (_name, locks) => {
  // Configurable, so that the second case can define the property again.
  Object.defineProperty(navigator, 'locks', { value: locks, configurable: true });
  expect(await runExclusively('changes', async () => 'sent')).toBe('sent');
});
