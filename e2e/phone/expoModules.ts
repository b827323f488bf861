import { createHash, randomFillSync, randomUUID } from 'node:crypto';
import { findAtHome } from '../leadHome.ts';
import { type Platform, readDeclarations } from './declarations.ts';
import { ask } from './network.ts';

type Listener = (...values: unknown[]) => void;

class EventEmitter {
  private readonly listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    const listeners = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, listeners.add(listener));
    return { remove: () => void listeners.delete(listener) };
  }
  emit(event: string, ...values: unknown[]) {
    this.listeners.get(event)?.forEach((listener) => listener(...values));
  }
  listenerCount = (event: string) => this.listeners.get(event)?.size ?? 0;
  removeAllListeners = (event: string) => void this.listeners.delete(event);
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

class MissingFile extends SharedObject {
  exists = false;
  validatePath() {}
}

class NativeResponse extends SharedObject {
  received = new Uint8Array();
  status = 0;
  statusText = '';
  url = '';
  redirected = false;
  _rawHeaders: [string, string][] = [];

  startStreaming = async () => this.received;
  cancelStreaming() {}
  arrayBuffer = async () => Uint8Array.from(this.received).buffer;
  text = async () => new TextDecoder().decode(this.received);
}

type RequestInit = { method: string; headers: [string, string][] };

const createNativeRequest = ({ isOnline, backEnd }: ExpoSettings) =>
  class extends SharedObject {
    private readonly response: NativeResponse;
    constructor(response: NativeResponse) {
      super();
      this.response = response;
    }
    async start(url: string, { method, headers }: RequestInit, body: Uint8Array | null) {
      if (!isOnline) throw new Error('The phone is offline');
      const sent = { method, headers: Object.fromEntries(headers), body: body ?? undefined };
      const { status, headers: received, body: bytes } = await ask(findAtHome(url, backEnd), sent);
      return Object.assign(this.response, {
        url,
        status,
        _rawHeaders: Object.entries(received).map(([name, value]) => [name, String(value)]),
        received: bytes,
      });
    }
    cancel() {}
  };

export type ExpoSettings = {
  platform: Platform;
  backEnd: string;
  isOnline: boolean;
  secrets: Map<string, string>;
  /** What opens pages for the app: each system has its own ways. */
  browser: object;
  /** The shortcut of the home screen that started the app. */
  quickAction: string | null;
  /** The app has something to show. */
  uncover: () => void;
};

/** The native half of Expo: each module has the functions that its sources declare for the platform, and no other. */
export function installExpo(settings: ExpoSettings): void {
  const declarations = readDeclarations(settings.platform);
  const answers = createAnswers(settings);
  const modules = Object.fromEntries(
    Array.from(declarations, ([name, functions]) => {
      const known = answers[name] ?? {};
      const invented = Object.entries(known).find(
        ([own, value]) => typeof value === 'function' && !(own in functions) && !/^[A-Z]/.test(own),
      );
      if (invented) throw new Error(`${name} has no ${invented[0]} on ${settings.platform}`);
      const quiet = Object.entries(functions).map(([own, isLater]) => [
        own,
        isLater ? async () => undefined : () => undefined,
      ]);
      return [name, Object.assign(new NativeModule(), Object.fromEntries(quiet), known)];
    }),
  );
  const expo = {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules,
    uuidv4: randomUUID,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    installOnUIRuntime() {},
  };
  Object.assign(globalThis, { expo });
}

type Service = { keychainService: string };
const placeOf = (name: string, { keychainService }: Service) => `${keychainService} ${name}`;

const granted = async () => ({ granted: true, canAskAgain: true, status: 'granted' });

function createAnswers(settings: ExpoSettings): Record<string, object> {
  const { platform, isOnline, secrets, browser, quickAction, uncover } = settings;
  const network = { type: 'WIFI', isConnected: isOnline, isInternetReachable: isOnline };
  return {
    ExponentConstants: { manifest: { name: 'YELTO', version: '1.0.0' }, systemFonts: [] },
    ExpoApplication: {
      applicationId: 'be.harvel.yelto',
      applicationName: 'YELTO',
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
      ...(platform === 'android'
        ? { androidId: 'a1b2c3d4e5f60718' }
        : { getIosIdForVendorAsync: async () => '5A1B2C3D-4E5F-4071-8293-A4B5C6D7E8F9' }),
    },
    ExpoCamera: { getCameraPermissionsAsync: granted, requestCameraPermissionsAsync: granted },
    ExpoCrypto: {
      digestStringAsync: async (name: string, text: string, { encoding }: { encoding: 'hex' }) =>
        createHash(name.replace('-', '')).update(text).digest(encoding),
      getRandomValues: randomFillSync,
    },
    ExpoCryptoAES: { EncryptionKey: SharedObject, SealedData: SharedObject },
    ExpoDevice: { isDevice: true, brand: 'Brand', designName: 'phone', osVersion: '16' },
    ExpoFetchModule: { NativeRequest: createNativeRequest(settings), NativeResponse },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: 'nl-BE', languageCode: 'nl', regionCode: 'BE' }],
      getCalendars: () => [{ uses24hourClock: true }],
    },
    ExpoNetwork: { getNetworkStateAsync: async () => network },
    ExpoQuickActions: { initial: quickAction && { id: quickAction, title: quickAction } },
    ExpoSecureStore: {
      getValueWithKeySync: (name: string, service: Service) =>
        secrets.get(placeOf(name, service)) ?? null,
      setValueWithKeySync: (secret: string, name: string, service: Service) =>
        secrets.set(placeOf(name, service), secret).has(placeOf(name, service)),
      deleteValueWithKeyAsync: async (name: string, service: Service) =>
        void secrets.delete(placeOf(name, service)),
    },
    ExpoSplashScreen: { hide: uncover, hideAsync: async () => uncover() },
    ExpoWebBrowser: browser,
    FileSystem: {
      cacheDirectory: 'file:///cache/',
      FileSystemDirectory: MissingFile,
      FileSystemFile: MissingFile,
    },
  };
}
