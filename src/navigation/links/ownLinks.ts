import {
  APP_SCHEME,
  APP_UNIVERSAL_URLS_FR,
  APP_UNIVERSAL_URLS_NL,
} from '@/app/configuration/appConstants';
import { getAppOrigin } from '@/platform/systemLinks';
import { getOrigin, isAllowedOrigin } from './origins';

/** What a link begins with for the app to answer to it. */
export const LINK_PREFIXES = [APP_SCHEME, ...APP_UNIVERSAL_URLS_NL, ...APP_UNIVERSAL_URLS_FR];

/** The path in a link to the app or to one of our own sites, whatever other sites write into theirs. */
export function findPath(link: string): string | undefined {
  if (link.startsWith(APP_SCHEME)) return link.slice(APP_SCHEME.length);
  const origin = getOrigin(link);
  // In a browser the app is a site itself.
  const isOwn = origin !== undefined && origin === getAppOrigin();
  if (!isOwn && !isAllowedOrigin(origin, LINK_PREFIXES)) return undefined;
  const { pathname, search } = new URL(link);
  return pathname + search;
}
