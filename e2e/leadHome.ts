import { URL } from 'node:url';
import type { BrowserContext } from '@playwright/test';

const OUTSIDE = /\.example$/;
/** In front of the paths of Yelto's own part of the real back end. */
const BACK_END_PATH = /^\/yelto(?=\/)/;

/** A build for customers asks the hosts of `src/app/hosts.ts`. Here the local back end answers in their place. */
export function findAtHome(address: string, backEnd: string): string {
  const { hostname, pathname, search } = new URL(address);
  return OUTSIDE.test(hostname)
    ? `${backEnd}${pathname.replace(BACK_END_PATH, '')}${search}`
    : address;
}

/** Leads a browser there too. */
export const leadHome = (context: BrowserContext, backEnd: string) =>
  context.route(
    ({ hostname }) => OUTSIDE.test(hostname),
    async (route) => {
      const { origin: _, ...headers } = route.request().headers();
      const url = findAtHome(route.request().url(), backEnd);
      await route.fulfill({ response: await route.fetch({ url, headers, maxRedirects: 0 }) });
    },
  );
