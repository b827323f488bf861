import {
  findFocusedRoute,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
} from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { stopPersisting } from '@/app/cache/persistence';
import { isLoggedIn } from '@/identity/session/predicates';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { beforeFollowing, pressBackButton } from '@/platform/backButton.web';
import { forgetKept } from '@/platform/reloads.web';
import { isStartAfterSignIn } from '@/platform/signInBrowser.web';
import { hasLeftForOtherPage } from '@/platform/systemLinks.web';
import { tabMemory } from '@/platform/tabMemory.web';
import { dropUnsavedWork } from '@/platform/unsavedWork.web';
import { UNSAFE_NAV_REF_STATIC } from './containerReference';
import {
  bringBack,
  completeFront,
  type Entry,
  findPlace,
  keepOpen,
  withKeys,
} from './screenHistory';

type Linking = LinkingOptions<ReactNavigation.RootParamList>;
type Screens = Entry['screens'];
type Kept = { owner: string | null; places: [number, Entry][]; bottom?: number };

/** Without links of its own the app leaves the address as it is. */
const WITHOUT_LINKS: Linking = {
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: () => location.pathname + location.search,
};

const KEY = 'screens';
const MOST_ENTRIES = 20;
/** A browser that doesn't move says nothing. */
const LONGEST_MOVE = 1_000;

const entries = new Map<number, Entry>();
let current = 0;
let links: Linking = WITHOUT_LINKS;
let root: string | undefined;
/** Whose screens these are: who was signed in when they were last followed. */
let owner: string | null = null;
let arrive: (() => void) | undefined;
let isMoving = false;
/** Where a browser tab began that was opened with the app: nothing lies below, and the way back closes the tab. */
let bottom: number | undefined;

/**
 * The browser's buttons lead to where the customer was, tabs included. The library would leave tabs out, and would
 * forget everything when the page is loaded again. Each entry of the browser's history carries its place; what was
 * open there is remembered for as long as the browser tab lives.
 *
 * For the container: what it opens with. From then on the history is kept here.
 */
export function useBrowserHistory(linking: Linking = WITHOUT_LINKS) {
  const [initialState] = useState(() => openPage(linking));
  useLayoutEffect(() => followLinks(linking), [linking]);
  return { linking: { ...linking, enabled: false }, initialState };
}

function openPage(linking: Linking) {
  followLinks(linking);
  takeKept();
  const place = getPlace();
  current = place ?? Math.max(-1, ...entries.keys()) + 1;
  // The sign-in leads back to the page that asked for it.
  const left = isStartAfterSignIn ? [...entries.values()].at(-1) : undefined;
  const kept = place === undefined ? left : entries.get(place);
  if (kept) kept.isStart = true;
  if (history.length === 1) bottom = current;
  else if (place === undefined || history.state.isThreshold) layThreshold();
  return kept?.screens ?? readAddress();
}

/**
 * A page hears nothing of a way back that leads to another one, and what lies above its first screen would go with it.
 * An entry in between hears of it: the threshold. Whoever steps on it
 * - is led up again, if something lay above the screen, which is closed instead;
 * - is led through the app first, if they came back from another page, such as the bank's;
 * - leaves in all other cases. Where nothing lies behind they stay, and the threshold becomes a place like any other
 *   when they go on.
 */
function layThreshold() {
  history.replaceState({ place: current, isThreshold: true, isWayOut: !hasLeftForOtherPage() }, '');
  renumber(current + 1);
  history.pushState({ place: current }, '');
}

/** What is open stands at another place from now on. */
function renumber(place: number) {
  const entry = entries.get(current);
  entries.delete(current);
  if (entry) entries.set(place, entry);
  current = place;
}

/** Called after each change of the screens. */
export function followScreens(): void {
  const screens = getScreens();
  // While the browser moves, it is in between two places.
  if (!screens || isMoving) return;
  forgetOthers(screens);
  const place = findPlace(entries, current, screens);
  if (place < current) return void move(place).then(followScreens);

  const isNew = place > current;
  if (isNew) {
    for (const later of entries.keys()) if (later >= place) entries.delete(later);
    // Whoever goes on from the threshold has stayed.
    if (history.state?.isThreshold) history.replaceState({ place: current }, '');
  }
  const isStart = !isNew && (entries.get(place)?.isStart ?? true);
  entries.delete(place);
  entries.set(place, { screens, isStart });
  current = place;
  history[isNew ? 'pushState' : 'replaceState']({ place }, '', writeAddress(screens));
}

/** The browser's own buttons. */
function followBrowser() {
  if (arrive) return arrive();
  // What was typed counts when its field is left. A field that goes with its screen wouldn't hear of it.
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  const place = getPlace();
  // Only the part after "#" was changed by hand.
  if (place === undefined) return history.replaceState({ place: current }, '');
  const now = getScreens();
  if (!now) return;
  // First goes what lies above the screen. It may take the screen with it.
  const isThreshold = place < current && history.state.isThreshold;
  const answer = place < current && pressBackButton();
  if (isThreshold && answer === 'stays') return leave();
  if (answer) return void move(current).then(followScreens);
  if (isThreshold) return stepBack();
  const from = current;
  const then = entries.get(place)?.screens ?? readAddress();
  const before = UNSAFE_NAV_REF_STATIC.getRootState();
  current = place;
  UNSAFE_NAV_REF_STATIC.resetRoot((then && bringBack(now, then)) as never);
  // A screen may ask first whether it shall go.
  if (UNSAFE_NAV_REF_STATIC.getRootState() === before) void move(from);
}

/** As the header's button would. From the first screen it leads out of the app. */
async function stepBack() {
  if (history.state.isWayOut || !UNSAFE_NAV_REF_STATIC.canGoBack()) return leave();
  await move(current);
  UNSAFE_NAV_REF_STATIC.goBack();
}

/** Who has nothing behind them stays, and the browser's way forward leads to this place again. */
function leave() {
  renumber(getPlace() ?? current);
  history.back();
}

async function move(place: number) {
  isMoving = true;
  await new Promise<void>((resolve) => {
    arrive = resolve;
    setTimeout(resolve, LONGEST_MOVE);
    history.go(place - (getPlace() ?? current));
  });
  arrive = undefined;
  isMoving = false;
  current = place;
}

function getScreens(): Screens | undefined {
  if (!UNSAFE_NAV_REF_STATIC.isReady()) return undefined;
  const screens = UNSAFE_NAV_REF_STATIC.getRootState();
  return screens && completeFront(screens, UNSAFE_NAV_REF_STATIC.getState());
}

/** Someone has signed in or out: what was open before is nobody's business any more. */
function forgetOthers(screens: Screens) {
  const newRoot = String(screens.routeNames);
  const newOwner = getCustomer();
  if (root !== undefined && (root !== newRoot || owner !== newOwner)) {
    entries.clear();
    forgetKept();
  }
  root = newRoot;
  owner = newOwner;
}

function getCustomer(): string | null {
  const session = useEncryptedStore.getState();
  return isLoggedIn(session) ? session.platformID : null;
}

const followLinks = (linking: Linking) => {
  links = linking;
};

const getPlace = (): number | undefined => history.state?.place;

const readLink = (path: string) =>
  (links.getStateFromPath ?? getStateFromPath)(path, links.config) as Screens | undefined;

const readAddress = () => {
  const screens = readLink(location.pathname + location.search);
  return screens && withKeys(screens);
};

/** As the customer typed it, for as long as that is still what shows. */
function writeAddress(screens: Screens): string | undefined {
  const shown = findFocusedRoute(screens);
  const typed = shown?.path && readLink(shown.path);
  const isTyped = typed && describe(findFocusedRoute(typed)) === describe(shown);
  return isTyped
    ? shown.path
    : (links.getPathFromState ?? getPathFromState)(screens as never, links.config);
}

const describe = (route: ReturnType<typeof findFocusedRoute>) =>
  JSON.stringify([route?.name, route?.params]);

function keepForNextLoad() {
  const places = [...entries].slice(-MOST_ENTRIES).filter(([, { screens }]) => isData(screens));
  tabMemory.set(KEY, JSON.stringify({ owner, places, bottom } satisfies Kept));
}

/** A screen that was given a function couldn't do its work without it. */
function isData(value: unknown): boolean {
  if (typeof value === 'object' && value !== null) return Object.values(value).every(isData);
  return typeof value !== 'function';
}

/** Somebody else may have signed in while another site was open in this browser tab. */
function takeKept() {
  const text = tabMemory.get(KEY);
  tabMemory.remove(KEY);
  if (text === null) return;
  try {
    const kept: Kept = JSON.parse(text);
    bottom = kept.bottom;
    owner = getCustomer();
    if (kept.owner !== owner) return forgetKept();
    for (const [place, entry] of kept.places)
      entries.set(place, { ...entry, screens: keepOpen(entry.screens) });
  } catch {
    // Torn: the app begins at its first screen.
  }
}

/**
 * A page that the browser kept asleep can wake with another customer signed in. Its screens, sheets and half-typed forms are
 * not theirs: the app begins anew. Who registers, or signs in after a trial, is the same person and stays.
 */
useEncryptedStore.subscribe((now, before) => {
  const isReplaced = isLoggedIn(before) && !before.unregistered && isLoggedIn(now);
  if (!isReplaced || now.platformID === before.platformID) return;
  // What shows until then belongs to the one before.
  isMoving = true;
  dropUnsavedWork();
  // What it has only just begun to ask breaks off, and would be kept as failed.
  stopPersisting();
  location.replace('/');
});

// With an entry below it a tab would need one more press to be closed, so it waits until there is something to hear of.
beforeFollowing(() => {
  if (!isMoving && current === bottom) layThreshold();
});

addEventListener('popstate', followBrowser);
addEventListener('pageshow', ({ persisted }) => {
  if (persisted && history.state?.isThreshold) layThreshold();
});
addEventListener('pagehide', keepForNextLoad);
