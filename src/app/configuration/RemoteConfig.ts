import { env } from '@/app/buildSettings';
import { endWithin } from '@/app/helpers/endWithin';
import { isObject } from '@/app/helpers/values';
import { createLogger } from '@/app/logging/logger';
import { AppStorage } from '@/app/storage/appStorage';
import { Tracing } from '@/identity/tracing/tracing';
import { BUILD_VALUES } from '@/platform/buildValues';
import { runExclusively } from '@/platform/exclusively';
import { followServerEvents } from '@/platform/serverEvents';
import { TIME_ONE_HOUR, TIME_ONE_MINUTE } from './appConstants';
import { ConfigValue } from './ConfigValue';
import { DEFAULT_REMOTE_CONFIG, type RemoteValues } from './defaultRemoteConfig';
import { isNewerThanInstalled } from './maintenance/installedVersion';

const logger = createLogger('🔥 Firebase/remote_config');

const STORAGE_KEY = 'remote-configuration';

type Fetched = { values: RemoteValues; fetchedAt: number };

const NOTHING_FETCHED: Fetched = { values: {}, fetchedAt: 0 };

/**
 * What the business can change without a release. Values stay on the device, so that a start within the
 * hour asks nobody, unless they close the app. Features read them through the accessors beside this file.
 */
class RemoteConfigService {
  private defaults = DEFAULT_REMOTE_CONFIG;
  private fetched: Fetched = readStored();
  private readonly listeners = new Set<() => void>();

  /** Never fails: without an answer the last values or the defaults stand. */
  init = async (): Promise<void> => {
    if (await this.forceRefetch()) Tracing.breadcrumb('new remote config loaded');
    this.followUpdates();
    void this.awaitAnswer();
  };

  setDefaults = async (defaults: RemoteValues): Promise<void> => {
    this.defaults = defaults;
  };

  getValue = (key: string): ConfigValue => {
    const remote = this.fetched.values[key];
    return new ConfigValue(remote ?? this.defaults[key], remote !== undefined);
  };

  getAll = (): Record<string, ConfigValue> =>
    Object.fromEntries(
      Object.keys({ ...this.defaults, ...this.fetched.values }).map((key) => [
        key,
        this.getValue(key),
      ]),
    );

  /** The service has answered at least once on this device. */
  hasAnswered = (): boolean => this.fetched.fetchedAt > 0;

  /** True when new values hold from now on, false when they did already, nothing when it failed. */
  forceRefetch = async (): Promise<boolean | undefined> => {
    const address = getAddress();
    const age = Date.now() - this.fetched.fetchedAt;
    // Younger than nothing is what came while the device's clock was ahead.
    const isFresh = age >= 0 && age < TIME_ONE_HOUR;
    if (!address || (isFresh && !this.closesApp())) return false;
    // A file server may let browsers keep it for days. And who never answers is asked again.
    const answer = await endWithin(TIME_ONE_MINUTE, fetch(address, { cache: 'no-cache' }));
    if (!answer) return undefined;
    try {
      if (!answer.ok) throw new Error(`The configuration service answered ${answer.status}`);
      return this.activate(await answer.json());
    } catch (error) {
      // Customers notice nothing, so whoever keeps the file has to hear of it.
      void Tracing.traceException(error);
      return undefined;
    }
  };

  /** Maintenance, or a version that is no longer served: this counts for no hour. */
  private closesApp(): boolean {
    return (
      this.getValue('maintenanceMode').asBoolean() ||
      isNewerThanInstalled(this.getValue('minSupportedVersion').asString())
    );
  }

  /** The customer may leave the app open until it works again, or until it has heard which functions there are. */
  private async awaitAnswer() {
    while (this.closesApp() || (getAddress() && !this.hasAnswered())) {
      await new Promise((resolve) => setTimeout(resolve, TIME_ONE_MINUTE));
      await this.forceRefetch();
    }
  }

  /** Calls back whenever new values hold. Returns how to stop. */
  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /**
   * The local back end sends the values themselves, so that developers needn't wait for the hour to pass. Browsers
   * keep few connections open, so one tab listens and the others hear of it through the storage.
   */
  private followUpdates() {
    if (env.API !== 'Local') return;
    AppStorage.storeInstance.addOnValueChangedListener((key, isByAnotherTab) => {
      if (key !== STORAGE_KEY || !isByAnotherTab) return;
      const stored = readStored();
      // An emptied storage is no news of the service.
      if (stored !== NOTHING_FETCHED) this.hold(stored);
    });
    void runExclusively('remote configuration', () => new Promise(this.listen));
  }

  /** For as long as the app runs. */
  private readonly listen = () => {
    followServerEvents(`${env.localBackend}/remote-configuration/live`, (data) => {
      try {
        this.activate(JSON.parse(data));
      } catch (error) {
        logger.error('Failed to activate remote config:', error);
      }
    });
  };

  /** One wrong value costs itself only: a switch for maintenance may stand beside it. */
  private activate(answer: unknown): boolean {
    if (!isObject(answer)) throw new TypeError('No remote configuration');
    const values = Object.fromEntries(Object.entries(answer).filter(isRemoteValue));
    const wrong = Object.keys(answer).filter((key) => !Object.hasOwn(values, key));
    if (wrong.length > 0) {
      const names = wrong.join(', ');
      void Tracing.traceException(new TypeError(`No value of the remote configuration: ${names}`));
    }
    const fetched = { values, fetchedAt: Date.now() };
    AppStorage.setString(STORAGE_KEY, JSON.stringify(fetched));
    return this.hold(fetched);
  }

  private hold(fetched: Fetched): boolean {
    const hasChanged = JSON.stringify(fetched.values) !== JSON.stringify(this.fetched.values);
    this.fetched = fetched;
    if (hasChanged) this.listeners.forEach((listener) => listener());
    return hasChanged;
  }
}

/** A build without an address runs on the defaults. */
const getAddress = () =>
  env.API === 'Local'
    ? `${env.localBackend}/remote-configuration`
    : BUILD_VALUES.remoteConfiguration;

const isRemoteValue = (entry: [string, unknown]): entry is [string, RemoteValues[string]] =>
  ['boolean', 'number', 'string'].includes(typeof entry[1]);

function readStored(): Fetched {
  try {
    const stored = JSON.parse(AppStorage.getString(STORAGE_KEY) ?? '{}');
    if (isObject(stored.values) && typeof stored.fetchedAt === 'number') return stored;
  } catch {
    // Torn: as on a first start.
  }
  return NOTHING_FETCHED;
}

export const RemoteConfig = new RemoteConfigService();
