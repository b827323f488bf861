/*
 * Hands out a fresh random token at two addresses, after a delay read from the control state at
 * each request. Forbidding storage keeps caches from serving the same token twice.
 */
import { randomBytes } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import { controlState } from '../control/state.ts';
import type { HttpAnswer, Route } from '../http/router.ts';

async function answer(): Promise<HttpAnswer> {
  await wait(controlState().antiBotDelay);
  return {
    headers: { 'cache-control': 'no-store' },
    body: { token: randomBytes(24).toString('base64url') },
  };
}

export const antiBotRoutes: Route[] = [
  { method: 'GET', path: '/anti-bot/token', handle: answer },
  // The address that the app derives for its environment.
  { method: 'GET', path: '/:segment/v1/challenge', handle: answer },
];
