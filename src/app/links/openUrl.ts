import { Analytics } from '@/identity/analytics/analytics';
import { openInSameTab, openSystemLink } from '@/platform/systemLinks';
import { ignoreSecondPress } from '@/ui/presses/blindPresses';
import { isObjectAndIsNotEmpty } from '../helpers/values';
import { URL } from './URL';

/** For links that begin the way to a store or station. */
export type TrackedStore = {
  name?: string | null;
  brand?: string | null;
  zipcode?: string | null;
  city?: string | null;
  distance?: number | string | null;
};

export type OpenUrlOptions = {
  /** Escapes what may not stand in a link. */
  encodeURI?: boolean;
  /** Browsers put the page in the app's place: for pages that lead back, and links that open late after the press. */
  inSameTab?: boolean;
  /** Opens a path inside the app, for links to web pages that the app has screens for. */
  linkTo?: (path: string) => void;
  trackParams?: TrackedStore;
  /** What analytics gets to see of a link that carries personal data. */
  trackedLink?: string;
};

type OpensInApp = (link: string) => boolean;

let opensInApp: OpensInApp = () => false;

/** The start of the app hands in which web pages have a screen: navigation knows screens, links don't. */
export function provideOpensInApp(provided: OpensInApp): void {
  opensInApp = provided;
}

/** Opens a link in the app or in another one, and never fails: it tells whether something took the link. */
export async function openUrl(
  link: string,
  options: OpenUrlOptions = { encodeURI: true },
): Promise<boolean> {
  if (!URL.hasScheme(link)) return false;
  // Whoever presses twice would also be counted twice, by who has called this.
  ignoreSecondPress();
  if (isPressedAgain(link)) return true;
  try {
    Analytics.trackEvent(describeClick(options.trackedLink ?? link, options.trackParams));
    if (options.linkTo && URL.hasWebScheme(link) && opensInApp(link)) {
      options.linkTo(URL.getPath(link));
      return true;
    }
    const open = options.inSameTab ? openInSameTab : openSystemLink;
    await open(options.encodeURI ? escapeLink(link) : link);
    return true;
  } catch {
    // No app on the device can open it.
    return false;
  }
}

/** Links of editors and of web pages hold some escapes already: "%20" must not become "%2520", which no page answers to. */
const escapeLink = (link: string) => encodeURI(link).replace(/%25([\da-f]{2})/gi, '%$1');

/** In milliseconds. */
const DOUBLE_PRESS = 500;
const last = { link: '', openedAt: 0 };

/** The second press of a double one would open the same page twice. */
function isPressedAgain(pressed: string): boolean {
  const now = Date.now();
  // Each message to customer service has a number of its own.
  const link = pressed.startsWith('mailto:') ? pressed.split('?')[0]! : pressed;
  if (link === last.link && Math.abs(now - last.openedAt) < DOUBLE_PRESS) return true;
  Object.assign(last, { link, openedAt: now });
  return false;
}

const EVENTS = [
  { scheme: 'tel:', event_name: 'phone link click', field: 'link_phone' },
  { scheme: 'geo:', event_name: 'geo link click', field: 'link_geo' },
  { scheme: 'mailto:', event_name: 'mail link click', field: 'link_email' },
];

/** The first "words.with.dots" of a link, without the "www." in front. */
const HOST = /(?!w+\.)\w+(?:\.\w+)+/;

function describeClick(link: string, store: TrackedStore | undefined) {
  const special = EVENTS.find(({ scheme }) => link.startsWith(scheme));
  if (special) {
    const { event_name, field, scheme } = special;
    return { event_name, [field]: link.slice(scheme.length) };
  }
  const click = { event_name: 'outbound link click', link_href: link };
  if (!store || !isObjectAndIsNotEmpty(store)) {
    return { ...click, link_hostname: HOST.exec(link)?.[0] ?? '' };
  }
  const { name, brand, zipcode, city, distance } = store;
  return { ...click, stores: [{ name, brand, zipcode, city, distance }] };
}
