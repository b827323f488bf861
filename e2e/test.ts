import { test as base } from '@playwright/test';
import { startBackEnd } from './backEnd';

type Control = (change: Record<string, unknown>) => Promise<void>;

/**
 * What every journey gets: a phone-sized window, and a back end that no other worker touches.
 * `control` forces faults, flags and the time of day; each journey starts without any.
 */
export const test = base.extend<{ control: Control }, { backEnd: string }>({
  backEnd: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, use) => {
      const backEnd = await startBackEnd(process.env.YELTO_APP ?? 'dist');
      await use(backEnd.address);
      await backEnd.stop();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ backEnd }, use) => use(backEnd),
  control: [
    async ({ backEnd }, use) => {
      const send = async (path: string, body: unknown) => {
        const answer = await fetch(`${backEnd}/control${path}`, {
          method: 'POST',
          headers: { 'content-type': 'application/json' },
          body: JSON.stringify(body),
        });
        if (!answer.ok) throw new Error(`The back end refused a control: ${await answer.text()}`);
      };
      await send('/reset', {});
      await use((change) => send('', change));
    },
    { auto: true },
  ],
});

export { expect } from '@playwright/test';
