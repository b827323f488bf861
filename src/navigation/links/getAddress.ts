import type { NavigationState, PartialState } from '@react-navigation/native';
import { NAVIGATION_PARAMETERS } from './getStateFromPath';
import type { LinkingConfig } from './linkingConfig';
import type { LinkScreens } from './linkScreens';

type State = NavigationState | Omit<PartialState<NavigationState>, 'stale'>;
type Place = { path: string; params: Readonly<Record<string, unknown>> };

/**
 * What a browser shows as the address: the link to the screen, or to the nearest one below it that has a link. The
 * library would write the names of screens and whatever they were given.
 */
export function getAddress(state: State, config?: object): string {
  const { screens = {} } = (config ?? {}) as Partial<LinkingConfig>;
  for (const place of findPlaces(state, screens)) {
    const address = write(place);
    if (address) return address;
  }
  return '/';
}

/** From the screen that shows down to the lowest of the outermost stack. */
function findPlaces(state: State, screens: LinkScreens, parentPath = ''): Place[] {
  const shown = state.routes.slice(0, (state.index ?? state.routes.length - 1) + 1);
  // Other tabs aren't below this one.
  const pile = state.type === 'tab' ? shown.slice(-1) : shown.toReversed();
  return pile.flatMap((route) => {
    const entry = screens[route.name as keyof LinkScreens];
    if (!entry) return [];
    const { path = '', screens: inner = {} } = typeof entry === 'string' ? { path: entry } : entry;
    const ownPath = [parentPath, path].filter(Boolean).join('/');
    const own = path ? [{ path: ownPath, params: { ...route.params } }] : [];
    return [...(route.state ? findPlaces(route.state, inner, ownPath) : []), ...own];
  });
}

/** For the stack around a screen or for whoever counts screens, not for the screen itself. */
const UNSPOKEN = new Set([
  ...NAVIGATION_PARAMETERS,
  'disableNavigatorTransition',
  'showBanner',
  'trackingName',
  'envBrand',
  'trackingPartnerName',
  // No link may bring it.
  'externalCheckedConsentCode',
  // What the customer has set on the receipts and warranties: the address leads to all of them.
  'filters',
]);

/** A screen that was given more than texts couldn't be opened again from its address. */
function write({ path, params }: Place): string | undefined {
  const rest = new Map<string, string>();
  for (const [name, value] of Object.entries(params)) {
    if (value === undefined || UNSPOKEN.has(name)) continue;
    const text = toText(value);
    if (text === undefined) return undefined;
    rest.set(name, text);
  }

  const parts = path.split('/').map((part) => {
    if (!part.startsWith(':')) return part;
    const name = part.slice(1);
    const value = rest.get(name);
    rest.delete(name);
    return value === undefined ? undefined : encodeURIComponent(value);
  });
  if (parts.includes(undefined)) return undefined;
  const query = new URLSearchParams([...rest]);
  return `/${parts.join('/')}${rest.size > 0 ? `?${query}` : ''}`;
}

function toText(value: unknown): string | undefined {
  if (typeof value === 'number' || typeof value === 'boolean') return String(value);
  if (Array.isArray(value)) return value.every(isText) ? value.join(',') : undefined;
  return isText(value) ? value : undefined;
}

const isText = (value: unknown) => typeof value === 'string';
