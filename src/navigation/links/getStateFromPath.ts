import { getStateFromPath as readPath } from '@react-navigation/native';
import { getValidPath } from './getValidPath';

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

/** The screens that a link opens; nothing for links that the app doesn't follow. */
export function getStateFromPath(path: string, config?: object) {
  const validPath = getValidPath(path.replace(/#.*$/s, ''));
  return validPath ? readPath(clean(validPath), config as Config) : undefined;
}

/**
 * Each parameter once, as a text. The path begins with a slash: it is kept with the screen and becomes the
 * browser's address.
 */
function clean(path: string): string {
  const [, base = '', query = ''] = /^\/*([^?]*)\??(.*)$/s.exec(path) ?? [];
  const parameters = new URLSearchParams(query);
  const values = new Map([...parameters].filter(([name]) => !NAVIGATION_PARAMETERS.includes(name)));
  const cleanQuery = new URLSearchParams([...values]).toString();
  return `/${base}${cleanQuery && `?${cleanQuery}`}`;
}
