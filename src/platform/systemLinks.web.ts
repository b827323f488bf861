import Constants from 'expo-constants';
import { tabMemory } from './tabMemory.web';

/** Read at once: the app soon writes the address of its first screen over it. */
const startLink = globalThis.location?.href ?? null;

const listeners = new Set<(link: string) => void>();

/** No browser knows the app's own links, so they come back to the page directly. */
const isOwnLink = (link: string) =>
  [Constants.expoConfig?.scheme ?? []].flat().some((scheme) => link.startsWith(`${scheme}://`));

export async function openSystemLink(link: string): Promise<void> {
  if (isOwnLink(link)) listeners.forEach((tell) => tell(link));
  else if (/^https?:/.test(link)) await openPage(link);
  // Most browsers do nothing with a place. On phones this page opens the map app.
  else if (link.startsWith('geo:')) await openPage(getWayTo(link));
  // Mail and phone apps open beside the page, which stays.
  else window.location.assign(link);
}

/** Without a fresh press browsers block a new tab, and tell nobody. */
async function openPage(address: string) {
  if (navigator.userActivation?.isActive === false) await openInSameTab(address);
  else window.open(address, '_blank', 'noopener');
}

const HAS_LEFT = 'hasLeft';

/** No browser blocks this, however long after the click it comes. */
export async function openInSameTab(link: string): Promise<void> {
  tabMemory.set(HAS_LEFT, 'true');
  window.location.assign(link);
}

/** Whether another page has taken the app's place in this browser tab before: a new start comes from there. */
export const hasLeftForOtherPage = (): boolean => tabMemory.get(HAS_LEFT) !== null;

const getWayTo = (link: string) =>
  `https://www.google.com/maps/dir/?api=1&destination=${encodeURIComponent(/[\d.,-]+/.exec(link)?.[0] ?? '')}`;

/** No page learns which apps there are. */
export const canOpenSystemLink = async (_link: string): Promise<boolean> => false;

export function followIncomingLinks(tell: (link: string) => void): () => void {
  listeners.add(tell);
  return () => void listeners.delete(tell);
}

export const getStartLink = async (): Promise<string | null> => startLink;

export const getAppOrigin = (): string | undefined => globalThis.location?.origin;
