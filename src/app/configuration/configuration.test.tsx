import type { ApiEnvironment } from '@/app/buildSettings';
import type { RemoteValues } from './defaultRemoteConfig';

let mockTell: ((data: string) => void) | undefined;
jest.mock('@/platform/serverEvents', () => ({
  followServerEvents: (_url: string, tell: (data: string) => void) => {
    mockTell = tell;
  },
}));

type Build = { API?: ApiEnvironment; remoteConfiguration?: string };

/** Starts the app against a service that answers so. */
async function start(
  answer: () => Promise<unknown> = () => Promise.reject(new Error('dead')),
  { API = 'Local', remoteConfiguration }: Build = {},
) {
  jest.resetModules();
  mockTell = undefined;
  const fetchConfiguration = jest.fn(async () => ({ ok: true, json: answer }));
  globalThis.fetch = fetchConfiguration as never;
  const { act, renderHook } = await import('@testing-library/react/pure');
  const { RemoteConfig } = await import('./RemoteConfig');
  Object.assign((await import('@/app/buildSettings')).env, { API });
  Object.assign((await import('@/platform/buildValues')).BUILD_VALUES, { remoteConfiguration });
  const { Tracing } = await import('@/identity/tracing/tracing');
  jest.spyOn(Tracing, 'traceException');
  void RemoteConfig.init();
  await jest.advanceTimersByTimeAsync(2000);
  return {
    act,
    renderHook,
    RemoteConfig,
    Tracing,
    fetchConfiguration,
    tell: (values: RemoteValues) => act(() => mockTell!(JSON.stringify(values))),
    ...(await import('./featureFlags')),
    ...(await import('./combinedFlags')),
    ...(await import('./remoteTexts')),
    ...(await import('./defaultRemoteConfig')),
    ...(await import('@/app/store/useStore')),
    ...(await import('@/app/buildSettings')),
  };
}

const answering = (values: unknown) => () => Promise.resolve(values);

beforeEach(() => {
  localStorage.clear();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('one tab listens to the service, and the others follow it, but not when the storage is emptied', async () => {
  const { getFeatureFlag, act } = await start(answering({ lists: true }));
  const key = 'AppStorage/remote-configuration';
  const changeInOtherTab = (text: string | null) => {
    if (text) localStorage.setItem(key, text);
    else localStorage.removeItem(key);
    act(() => void dispatchEvent(new StorageEvent('storage', { key, storageArea: localStorage })));
  };
  changeInOtherTab(JSON.stringify({ values: { lists: false }, fetchedAt: Date.now() }));
  expect(getFeatureFlag('lists')).toBe(false);
  changeInOtherTab(null);
  expect(getFeatureFlag('lists')).toBe(false);
});

test.each([
  ['dead', undefined],
  ['slow', () => new Promise(() => {})],
  ['talking nonsense', answering(['lists'])],
])('with a %s service the defaults hold', async (_name, answer) => {
  const { getFeatureFlag, RemoteConfig, DEFAULT_REMOTE_CONFIG } = await start(answer);
  expect([getFeatureFlag('lists'), getFeatureFlag('mealplanner')]).toEqual([true, false]);
  expect(DEFAULT_REMOTE_CONFIG).toMatchObject({
    lists_france: false,
    qztPektoUrl_france: '',
    yeltoFaqUrl_france_fr: '',
  });
  expect(DEFAULT_REMOTE_CONFIG).not.toHaveProperty('qztPektoUrl');
  expect(RemoteConfig.getValue('minSupportedVersion').getSource()).toBe('default');
});

test('a wrong value is left out, and reported, while all others hold', async () => {
  const { getFeatureFlag, RemoteConfig, Tracing } = await start(
    answering({ lists: null, receipts: [true], maintenanceMode: true }),
  );
  expect(RemoteConfig.getValue('maintenanceMode').asBoolean()).toBe(true);
  expect([getFeatureFlag('lists'), getFeatureFlag('receipts')]).toEqual([true, true]);
  expect(Tracing.traceException).toHaveBeenCalledWith(
    expect.objectContaining({ message: expect.stringContaining('lists, receipts') }),
  );
});

test('values of the last start hold for an hour without asking, and updates come by themselves', async () => {
  await start(answering({ lists: 'false' }));
  const { getFeatureFlag, useFeatureFlag, fetchConfiguration, tell, renderHook } = await start();
  expect(fetchConfiguration).not.toHaveBeenCalled();
  expect(getFeatureFlag('lists')).toBe(false);

  let drawings = 0;
  const { result } = renderHook(() => {
    drawings += 1;
    return useFeatureFlag('lists');
  });
  tell({ lists: false, receipts: false });
  expect([result.current, drawings]).toEqual([false, 1]);
  tell({ lists: true });
  expect([result.current, drawings]).toEqual([true, 2]);

  jest.setSystemTime(Date.now() + 61 * 60 * 1000);
  expect((await start()).fetchConfiguration).toHaveBeenCalledTimes(1);
});

test('a build for customers asks the address it was given, once an hour, and nobody without one', async () => {
  const remoteConfiguration = 'https://files.example/configuration.json';
  const first = await start(answering({ rilo: true }), { API: 'PROD', remoteConfiguration });
  expect(first.fetchConfiguration.mock.calls).toEqual([[remoteConfiguration, expect.anything()]]);
  expect(first.getFeatureFlag('rilo')).toBe(true);
  expect(mockTell).toBeUndefined();
  const second = await start(undefined, { API: 'PROD', remoteConfiguration });
  expect(second.fetchConfiguration).not.toHaveBeenCalled();
  expect(second.getFeatureFlag('rilo')).toBe(true);

  localStorage.clear();
  const without = await start(answering({ rilo: true }), { API: 'PROD' });
  expect(without.fetchConfiguration).not.toHaveBeenCalled();
  expect(without.getFeatureFlag('rilo')).toBe(false);
});

test('who has never had an answer gets all functions within a minute of the first one', async () => {
  const { fetchConfiguration, getFeatureFlag } = await start();
  fetchConfiguration.mockReturnValueOnce(new Promise(() => {}));
  fetchConfiguration.mockResolvedValue({ ok: true, json: answering({ rilo: true }) });
  // The second request is never answered, and given up after a minute.
  await jest.advanceTimersByTimeAsync(120_000);
  expect(getFeatureFlag('rilo')).toBe(false);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(getFeatureFlag('rilo')).toBe(true);
});

test.each([{ maintenanceMode: true }, { minSupportedVersion: '99.0' }])(
  'what closes the app, %j, is asked for at each start and every minute, until it opens',
  async (closed) => {
    await start(answering(closed));
    jest.clearAllTimers();
    const { fetchConfiguration, RemoteConfig } = await start(answering(closed));
    expect(fetchConfiguration).toHaveBeenCalledTimes(1);
    fetchConfiguration.mockResolvedValue({ ok: true, json: answering({ rilo: true }) });
    await jest.advanceTimersByTimeAsync(60_000);
    expect(RemoteConfig.getValue('rilo').asBoolean()).toBe(true);
    await jest.advanceTimersByTimeAsync(600_000);
    expect(fetchConfiguration).toHaveBeenCalledTimes(2);
  },
);

test('flags set by developers replace all others, in their builds only', async () => {
  const { getFeatureFlag, useStore, env } = await start(answering({ lists: true }));
  const change = env as { canDebug: boolean };
  change.canDebug = true;
  useStore.getState().setDebugFeatureFlags({});
  expect(getFeatureFlag('lists')).toBe(true);
  useStore.getState().setDebugFeatureFlags({ mealplanner: true });
  expect([getFeatureFlag('lists'), getFeatureFlag('mealplanner')]).toEqual([false, true]);
  change.canDebug = false;
  expect([getFeatureFlag('lists'), getFeatureFlag('mealplanner')]).toEqual([true, false]);
});

test('France has flags and links of its own', async () => {
  const { getFeatureFlag, useStore, useRemoteConfigStringValue, act, renderHook, ...app } =
    await start(
      answering({ yeltoFaqUrl_france_fr: 'aide', yeltoFaqUrl_nl: 'hulp', yeltoFaqUrl_en: 'help' }),
    );
  const { result } = renderHook(() => useRemoteConfigStringValue('yeltoFaqUrl'));
  act(() => useStore.getState().setPreferredLanguage('en'));
  expect(result.current).toBe('hulp');
  expect(app.getRemoteConfigStringValue('yeltoFaqUrl', { appLanguage: 'en' })).toBe('help');
  act(() => {
    useStore.getState().setPreferredLanguage('fr');
    useStore.getState().setPreferredAppCountry('FR');
  });
  expect(result.current).toBe('aide');
  expect([getFeatureFlag('lists'), getFeatureFlag('qztPekto')]).toEqual([false, true]);
});

test('without the payment function only the map of charging stations is left', async () => {
  const on = {
    fuellingV1: true,
    mobileCharging: true,
    mobileSessionCharging: true,
    seamlessPay: true,
  };
  const { isMobilityEnabled, isSeamlessPayFeatureEnabled, tell } = await start(answering(on));
  expect(isMobilityEnabled()).toMatchObject({
    hasFuellingEnabled: true,
    hasAllMobilityEnabled: true,
  });
  tell({ ...on, paymentYPF: false });
  expect(isSeamlessPayFeatureEnabled()).toBe(false);
  expect(Object.entries(isMobilityEnabled()).flatMap(([name, isOn]) => (isOn ? name : []))).toEqual(
    ['hasChargingStationsEnabled', 'hasSomeMobilityEnabled'],
  );
});
