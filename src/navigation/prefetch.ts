import { findNestedStack, type StackName, STACKS } from './manifest';
import type { StackDefinition } from './manifest/definitions';
import { findScreen } from './registry';
import type { Route } from './route';

/** Fetches the code of screens that are likely to be opened next; for a stack, of its first screen. */
export function prefetchScreens(routes: readonly Route[] = [], stack?: StackName) {
  for (const route of routes) {
    const screen = findScreen(route, stack);
    const nested = findNestedStack(route);
    // Nothing is lost if it fails: the screen is fetched again when it is opened.
    if (screen && 'preload' in screen) screen.preload().catch(() => undefined);
    else if (!screen && nested) prefetchScreens([getFirstScreen(STACKS[nested])], nested);
  }
}

export const getFirstScreen = ({ initial, screens }: StackDefinition): Route =>
  initial ?? (screens[0] as (typeof screens)[number]).route;
