/*
 * Collects the routes of the areas in the order of their list, which counts because the router
 * lets the first fitting route answer.
 */
import { existsSync } from 'node:fs';
import type { Route } from './router.ts';

/** The areas beside the world: each brings its `routes.ts`. */
const AREAS = ['identity', 'services', 'pages', 'app'];

export async function loadAreaRoutes(): Promise<Route[]> {
  const routes: Route[] = [];
  for (const area of AREAS) {
    const file = new URL(`../${area}/routes.ts`, import.meta.url);
    // Only an absent file is passed over; an error while loading an existing one still rejects.
    if (!existsSync(file)) continue;
    const module = (await import(file.href)) as { routes: Route[] };
    routes.push(...module.routes);
  }
  return routes;
}
