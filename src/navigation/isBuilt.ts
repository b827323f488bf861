import { findNestedStack, STACKS } from './manifest';
import { getFirstScreen } from './prefetch';
import { findScreen } from './registry';
import type { Route } from './route';

/** False where a name would only show the notice that nothing is there yet: menus leave it out until then. */
export function isBuilt(route: Route): boolean {
  const nested = findNestedStack(route);
  return (
    findScreen(route) !== undefined ||
    (nested !== undefined && isBuilt(getFirstScreen(STACKS[nested])))
  );
}
