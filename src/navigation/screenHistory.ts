import type { NavigationState, PartialState } from '@react-navigation/native';
import { createUUID } from '@/app/helpers/createUUID';

type Screens = NavigationState | PartialState<NavigationState>;
type ShownRoute = Screens['routes'][number];

/** What was open when the customer was at that place of the browser's history. */
export type Entry = {
  screens: Screens;
  /** The page was loaded here: what lies before may belong to another visit. */
  isStart: boolean;
};

const getFocused = ({ routes, index = routes.length - 1 }: Screens) => routes[index];

/** The keys of the screen in front and of the stacks around it, outermost first. */
export function getFront(screens: Screens | undefined): (string | undefined)[] {
  const route = screens && getFocused(screens);
  return route ? [route.key, ...getFront(route.state)] : [];
}

export const getAll = (screens: Screens | undefined): (string | undefined)[] =>
  (screens?.routes ?? []).flatMap((route: ShownRoute) => [route.key, ...getAll(route.state)]);

/**
 * Where in the history the open screens belong: one place further for a new screen or another tab, back to its own
 * place for a screen that was below. What has been closed leaves its place to what comes instead.
 */
export function findPlace(
  entries: ReadonlyMap<number, Entry>,
  current: number,
  screens: Screens,
): number {
  const front = getFront(screens);
  const all = getAll(screens);
  const isAmong = (keys: typeof all, place: number) =>
    keys.includes(getFront(entries.get(place)?.screens).at(-1));
  // A stack that has only just begun counts as its first screen.
  if (isAmong(front, current)) return current;

  let place = current;
  while (entries.has(place) && !isAmong(all, place)) place -= 1;
  if (entries.has(place)) return isAmong(front, place) ? place : place + 1;

  // Nothing is open any more of what was: the visit begins anew, where the page was loaded.
  place = current;
  while (entries.get(place)?.isStart === false && entries.has(place - 1)) place -= 1;
  return place;
}

/** The library leaves out what a link has opened in a stack whose code is still being fetched. */
export function completeFront(screens: Screens, planned: Screens | undefined): Screens {
  const route = getFocused(screens);
  const plannedRoute = planned?.routes.find(
    ({ key, name }) => key === route?.key && name === route?.name,
  );
  if (!route || !plannedRoute?.state) return screens;
  const state = route.state ? completeFront(route.state, plannedRoute.state) : plannedRoute.state;
  if (state === route.state) return screens;
  const routes = screens.routes.map((each: ShownRoute) =>
    each === route ? { ...route, state } : each,
  );
  return { ...screens, routes } as Screens;
}

/**
 * For a page that is loaded again. The screen that a stack was opened with counts once: without this the library would
 * go back to it, wherever the customer has gone since.
 */
export function keepOpen(screens: Screens): Screens {
  const routes = screens.routes.map((route: ShownRoute) =>
    route.state
      ? {
          ...route,
          params: route.params && { ...route.params, initial: false, state: undefined },
          state: keepOpen(route.state),
        }
      : route,
  );
  return { ...screens, routes, stale: true } as Screens;
}

/**
 * For what an address opens, which names screens only. The library would give them other keys as soon as the customer
 * goes on: they would begin anew, and have lost their place in the history.
 */
export function withKeys(screens: Screens): Screens {
  const routes = screens.routes.map((route: ShownRoute) => ({
    ...route,
    key: `${route.name}-${createUUID()}`,
    state: route.state && withKeys(route.state),
  }));
  return { ...screens, routes } as Screens;
}

/** Opens again what was open then. Tabs that the customer wasn't looking at stay as they are now. */
export function bringBack(now: Screens, then: Screens): Screens {
  const routes: ShownRoute[] = now.routes;
  const merge = (route: ShownRoute) => {
    const open = routes.find(({ key }) => key === route.key);
    return open?.state && route.state
      ? { ...route, state: bringBack(open.state, route.state) }
      : route;
  };
  if (then.type !== 'tab') return { ...then, routes: then.routes.map(merge) } as Screens;
  const focused = getFocused(then);
  return {
    ...then,
    routes: then.routes.map((route: ShownRoute) =>
      route === focused ? merge(route) : (routes.find(({ key }) => key === route.key) ?? route),
    ),
  } as Screens;
}
