import { appLinks } from './appLinks';
import { mapAemModalToDeeplink } from './paths/documentLinks';
import { getPektoMarketingPath } from './paths/ecommerceLinks';
import { getNewAccountSetupPath } from './paths/profileLinks';

/** The first that changes a path decides about it. */
const REWRITES = [
  getPektoMarketingPath,
  getNewAccountSetupPath,
  mapAemModalToDeeplink,
  appLinks.transformToActivePath,
];

/** The path to follow for a link, or null when the app has none. */
export function getValidPath(path: string): string | null {
  const rewritten = REWRITES.map((rewrite) => rewrite(path)).find((result) => result !== path);
  const result = rewritten ?? path;
  return appLinks.isLinkSupported(result.replace(/\?.*$/s, '')) ? result : null;
}
