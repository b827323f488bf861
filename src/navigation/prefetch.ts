import { noop } from '@/app/helpers/functions';
import type { LazyScreen } from './lazyScreen';
import { findNestedStack, type StackName, STACKS } from './manifest';
import type { StackDefinition } from './manifest/definitions';
import { findFrame, findScreen } from './registry';
import type { Route } from './route';

/** Fetches the code of screens that are likely to be opened next; for a stack, of its frame and its first screen. */
export function prefetchScreens(routes: readonly Route[] = [], stack?: StackName) {
  for (const route of routes) {
    const screen = findScreen(route, stack);
    const nested = findNestedStack(route);
    if (screen) preload(screen);
    else if (nested) {
      preload(findFrame(nested));
      prefetchScreens([getFirstScreen(STACKS[nested])], nested);
    }
  }
}

/** Nothing is lost if it fails: the code is fetched again when it is needed. */
function preload(component?: object) {
  if (component && 'preload' in component) void (component as LazyScreen).preload().catch(noop);
}

export const getFirstScreen = ({ initial, screens }: StackDefinition): Route =>
  initial ?? (screens[0] as (typeof screens)[number]).route;
