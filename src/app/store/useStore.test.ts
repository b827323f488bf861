import { Tracing } from '@/identity/tracing/tracing';

/** Starts the app with what the device holds, and waits until the state is restored. */
async function start() {
  jest.resetModules();
  const { useStore } = await import('./useStore');
  await settle();
  return useStore;
}

const settle = () => new Promise((resolve) => setTimeout(resolve));

const store = (record: unknown, key = 'app-state') =>
  localStorage.setItem(
    `AppStorage/${key}`,
    typeof record === 'string' ? record : JSON.stringify(record),
  );
const stored = (key = 'app-state') =>
  JSON.parse(localStorage.getItem(`AppStorage/${key}`) ?? 'null');

beforeEach(() => localStorage.clear());

test('keeps its state between starts, without actions and transient fields', async () => {
  const useStore = await start();
  useStore.getState().setLastSeenHighlightedFeature('summer');
  useStore.getState().setPektoGenericWelcomeCarouselSeen();
  const modal = useStore.getState().addModalInQueue();
  useStore.getState().dkmProductSearch.setSearchTerm('milk');
  expect(useStore.getState().modalQueue).toEqual([modal]);
  expect(stored().version).toBe(2);
  for (const field of ['modalQueue', 'dkmProductSearch', '_hasHydrated', 'addModalInQueue']) {
    expect(stored().state).not.toHaveProperty(field);
  }

  const restored = (await start()).getState();
  expect(restored.lastSeenHighlightedFeature).toBe('summer');
  expect(restored.pektoGenericWelcomeCarouselSeenAt).toMatch(/^\d{4}-.*Z$/);
  expect([restored.modalQueue, restored.dkmProductSearch.searchTerm]).toEqual([[], '']);
});

test.each([
  ['version 1 is migrated', 1, { showWelcomeModalPartners: ['medivo'] }, ['medivo']],
  ['version 0 is used as it is', 0, { showWelcomeModalPartners: ['medivo'] }, []],
  ['a later version is used as it is', 3, { seenOnboardingModalPartners: ['medivo'] }, ['medivo']],
])('%s and stored as version 2', async (_name, version, state, partners) => {
  store({ state, version });
  expect((await start()).getState().seenOnboardingModalPartners).toEqual(partners);
  expect(stored().version).toBe(2);
});

test.each(['{{{', '"text"', '[]', '{"state":"text","version":2}'])(
  'an unreadable record (%s) is set aside and the app starts afresh',
  async (text) => {
    store(text);
    const { _hasHydrated, lastSeenHighlightedFeature } = (await start()).getState();
    expect([_hasHydrated, lastSeenHighlightedFeature]).toEqual([true, '']);
    expect(localStorage.getItem('AppStorage/app-state.unreadable')).toBe(text);
  },
);

test('a stored field never replaces an action', async () => {
  store({ state: { appOpened: 'x', appOpenedCount: 4 }, version: 2 });
  const useStore = await start();
  useStore.getState().appOpened();
  expect(useStore.getState().appOpenedCount).toBe(5);
});

test('a value of another kind than the app writes is left out, the others stay', async () => {
  store({
    state: { cookies: null, seenOnboardingModalPartners: {}, appOpenedCount: 4 },
    version: 2,
  });
  const { cookies, seenOnboardingModalPartners, appOpenedCount } = (await start()).getState();
  expect(cookies).toHaveProperty('Necessary', false);
  expect([seenOnboardingModalPartners, appOpenedCount]).toEqual([[], 4]);
});

test('after the clear flag nothing is kept any more', async () => {
  const useStore = await start();
  useStore.getState().appOpened();
  useStore.setState({ _clearStorage: true });
  useStore.getState().appOpened();
  expect(useStore.getState().appOpenedCount).toBe(2);
  expect(stored()).toEqual({ version: 2 });
  expect((await start()).getState().appOpenedCount).toBe(0);
});

describe('stores of older versions', () => {
  test('are taken over up to the first unreadable one, later ones winning', async () => {
    store({ state: { appOpenedCount: 1, showNewStoreBadge: false } }, 'environment');
    store({ state: { appOpenedCount: 2 } }, 'ui-store');
    store('{{{', 'COOKIE_CONSENTS');
    store({ state: { appOpenedCount: 3 } }, 'DKM_STORE');
    const { appOpenedCount, showNewStoreBadge } = (await start()).getState();
    expect([appOpenedCount, showNewStoreBadge]).toEqual([2, false]);
    const left = Object.keys(localStorage).filter((key) => key.startsWith('AppStorage/'));
    expect(left).toEqual(['AppStorage/app-state']);
  });

  test('are only removed when there is no stored consent', async () => {
    store({ state: { appOpenedCount: 2 } }, 'ui-store');
    expect((await start()).getState().appOpenedCount).toBe(0);
    expect(stored('ui-store')).toBeNull();
  });
});

test('follows what another tab has changed, and writes nothing back', async () => {
  const useStore = await start();
  useStore.getState().setLastSeenHighlightedFeature('summer');
  const modal = useStore.getState().addModalInQueue();

  store({ state: { appOpenedCount: 7 }, version: 2 });
  window.dispatchEvent(
    new StorageEvent('storage', { key: 'AppStorage/app-state', storageArea: localStorage }),
  );
  await settle();
  const { appOpenedCount, lastSeenHighlightedFeature, modalQueue } = useStore.getState();
  expect([appOpenedCount, lastSeenHighlightedFeature, modalQueue]).toEqual([7, '', [modal]]);
  expect(stored().state).toEqual({ appOpenedCount: 7 });
});

test('a date that this tab has just set survives a change of another tab', async () => {
  const useStore = await start();
  useStore.getState().setPektoGenericWelcomeCarouselSeen();
  const { pektoGenericWelcomeCarouselSeenAt: seenAt } = stored().state;
  store({ ...stored(), state: { ...stored().state, appOpenedCount: 7 } });
  window.dispatchEvent(
    new StorageEvent('storage', { key: 'AppStorage/app-state', storageArea: localStorage }),
  );
  await settle();
  expect(useStore.getState().pektoGenericWelcomeCarouselSeenAt).toBe(seenAt);
  expect(stored().state.pektoGenericWelcomeCarouselSeenAt).toBe(seenAt);
});

test('an error is shown, and traced unless it says otherwise', async () => {
  const useStore = await start();
  const { Tracing: freshTracing } = await import('@/identity/tracing/tracing');
  const trace = jest.spyOn(freshTracing as typeof Tracing, 'traceException');
  const error = new Error('no answer');
  useStore.getState().setUserError({ error, skipTracing: true });
  expect(useStore.getState().currentError?.error).toBe(error);
  expect(trace).not.toHaveBeenCalled();
  useStore.getState().setUserError({ error });
  expect(trace).toHaveBeenCalledTimes(1);
});
