import { getPathFromState, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { tabMemory } from '@/platform/tabMemory.web';

type Linking = LinkingOptions<ReactNavigation.RootParamList>;
type Screens = ReturnType<NonNullable<Linking['getStateFromPath']>>;

/**
 * The library gives each screen an entry in the browser's history, but forgets what belongs to the
 * entries when the page is loaded again. This remembers it for as long as the browser tab is open.
 * An entry that the library has forgotten gets a mark in its address for a moment: so the library
 * asks what to show there, as it does for any address it doesn't know.
 */
const MARK = 'remembered';
const KEY = 'screens';
const MOST_ENTRIES = 20;
/** Going back takes the browser a moment, during which the old entry is still the current one. */
const SETTLING_MS = 150;

const screensByEntry = new Map<string, object>();
const knownToLibrary = new Set<string>();
let getScreens: () => object | undefined = () => undefined;
let lastRoot: string | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

const getEntry = (): string | undefined => history.state?.id;

/** Without links of its own the app leaves the address as it is. */
const WITHOUT_LINKS: Linking = {
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: getAddress,
};

export const withBrowserHistory = (linking: Linking = WITHOUT_LINKS): Linking => ({
  ...linking,
  getPathFromState: linking.getPathFromState ?? getPathFromState,
  getStateFromPath(path, options) {
    const remembered = hasMark(path) && screensByEntry.get(getEntry() ?? '');
    // Someone may have copied the address while the mark was in it.
    const read = linking.getStateFromPath ?? getStateFromPath;
    return remembered ? (remembered as Screens) : read(removeMark(path), options);
  },
});

/** Called after each change of the screens. */
export function followScreens(getCurrentScreens: () => object | undefined) {
  getScreens = getCurrentScreens;
  clearTimeout(timer);
  timer = setTimeout(remember, SETTLING_MS);
}

function remember() {
  clearTimeout(timer);
  const screens = getScreens() as { routeNames?: string[] } | undefined;
  const entry = getEntry();
  if (!screens || !entry) return;

  // Someone has signed in or out: what was open before is nobody's business any more.
  const root = String(screens.routeNames);
  if (lastRoot !== undefined && lastRoot !== root) screensByEntry.clear();
  lastRoot = root;

  knownToLibrary.add(entry);
  screensByEntry.delete(entry);
  screensByEntry.set(entry, screens);
}

function markForgottenEntry() {
  const entry = getEntry() ?? '';
  if (knownToLibrary.has(entry) || !screensByEntry.has(entry)) return;
  // From here on the library knows only this one.
  knownToLibrary.clear();
  const url = new URL(location.href);
  url.searchParams.set(MARK, '');
  history.replaceState(history.state, '', url);
}

function getAddress() {
  return removeMark(location.pathname + location.search);
}

const readQuery = (path: string) => new URLSearchParams(path.replace(/^[^?]*/, ''));

const hasMark = (path: string) => readQuery(path).has(MARK);

function removeMark(path: string) {
  const query = readQuery(path);
  if (!query.has(MARK)) return path;
  query.delete(MARK);
  const [base = ''] = path.split('?');
  return [base, String(query)].filter(Boolean).join('?');
}

function keepForNextLoad() {
  remember();
  const entries = [...screensByEntry].slice(-MOST_ENTRIES).filter(([, screens]) => isData(screens));
  tabMemory.set(KEY, JSON.stringify(entries));
}

/** A screen that was given a function couldn't do its work without it. */
function isData(value: unknown): boolean {
  if (typeof value === 'object' && value !== null) return Object.values(value).every(isData);
  return typeof value !== 'function';
}

function takeKept() {
  try {
    for (const [entry, screens] of JSON.parse(tabMemory.get(KEY) ?? '[]')) {
      screensByEntry.set(entry, screens);
    }
  } catch {
    // Torn: the app begins at its first screen.
  }
  tabMemory.remove(KEY);
}

takeKept();
markForgottenEntry();
// This file is read before the library listens, so that we hear of the browser's buttons first.
addEventListener('popstate', markForgottenEntry);
addEventListener('pagehide', keepForNextLoad);
