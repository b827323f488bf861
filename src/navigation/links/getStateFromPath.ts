import { getStateFromPath as readPath } from '@react-navigation/native';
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
  const isOn = state && findPaths(state, screens).every(appLinks.pathHasValidFeatureFlags);
  return isOn ? state : undefined;
}

/** What the screen in front and the stacks around it are registered with. */
function findPaths({ routes }: Screens, screens: LinkScreens, parentPath = ''): string[] {
  const route = routes.at(-1)!;
  const entry = screens[route.name as keyof LinkScreens];
  const { path, screens: inner = {} } = typeof entry === 'string' ? { path: entry } : (entry ?? {});
  const ownPath = [parentPath, path].filter(Boolean).join('/');
  return [ownPath, ...(route.state ? findPaths(route.state, inner, ownPath) : [])];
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
