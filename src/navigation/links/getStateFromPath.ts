import { getStateFromPath as readPath } from '@react-navigation/native';
import type { ScreenParameters } from '../routeParameters';
import { appLinks } from './appLinks';
import { getValidPath } from './getValidPath';
import { HANDED_OVER } from './handedOver';
import type { LinkingConfig } from './linkingConfig';
import type { LinkScreens } from './linkScreens';

type Screens = Pick<NonNullable<ReturnType<typeof readPath>>, 'routes'>;
type Config = Parameters<typeof readPath>[1];

/** What the library reads itself. With these in its query, a link could reach screens that have no link. */
export const NAVIGATION_PARAMETERS = [
  'screen',
  'params',
  'state',
  'initial',
  'path',
  'merge',
  'pop',
];

const NOT_FROM_OUTSIDE = [...NAVIGATION_PARAMETERS, ...HANDED_OVER];

/** The screens that a link opens; nothing for links that the app doesn't follow, or whose screen is switched off. */
export function getStateFromPath(path: string, config?: object) {
  const validPath = getValidPath(path.replace(/#.*$/s, ''));
  const state = validPath ? readPath(clean(validPath), config as Config) : undefined;
  const { screens = {} } = (config ?? {}) as Partial<LinkingConfig>;
  const isOn = state && appLinks.pathHasValidFeatureFlags(findPath(state, screens));
  return isOn ? withoutIncomplete(state) : undefined;
}

/** A screen that doesn't know what it is about stays away, and what lies below it opens. */
const NEEDED: { readonly [Name in keyof ScreenParameters]?: readonly string[] } = {
  PEKTO_ORDER_DETAIL_SCREEN: ['orderId'],
  PEKTO_COMBINE_PROMOTIONS_SCREEN: ['promotionId', 'shopName', 'version'],
  PEKTO_ASSORTMENT_RESULTS_SCREEN: ['categoryId'],
};

function withoutIncomplete<State extends Screens>(state: State): State | undefined {
  const front = state.routes.at(-1)!;
  const below = state.routes.slice(0, -1);
  const inner = front.state && withoutIncomplete(front.state as Screens);
  const needed = NEEDED[front.name as keyof ScreenParameters] ?? [];
  const isComplete = needed.every((name) => (front.params as Record<string, unknown>)?.[name]);
  if (isComplete && inner === front.state) return state;
  const routes = inner ? [...below, { ...front, state: inner }] : below;
  return routes.length > 0 ? { ...state, routes, index: routes.length - 1 } : undefined;
}

/** What the screen in front is registered with, or else the stack around it. */
function findPath({ routes }: Screens, screens: LinkScreens, parentPath = ''): string {
  const route = routes.at(-1)!;
  const entry = screens[route.name as keyof LinkScreens];
  const { path, screens: inner = {} } = typeof entry === 'string' ? { path: entry } : (entry ?? {});
  const ownPath = [parentPath, path].filter(Boolean).join('/');
  return route.state ? findPath(route.state, inner, ownPath) : ownPath;
}

/**
 * Each parameter once, as a text. The path begins with a slash: it is kept with the screen and becomes the
 * browser's address.
 */
function clean(path: string): string {
  const [, base = '', query = ''] = /^\/*([^?]*)\??(.*)$/s.exec(path) ?? [];
  const parameters = new URLSearchParams(query);
  const values = new Map([...parameters].filter(([name]) => !NOT_FROM_OUTSIDE.includes(name)));
  const cleanQuery = new URLSearchParams([...values]).toString();
  return `/${base}${cleanQuery && `?${cleanQuery}`}`;
}
