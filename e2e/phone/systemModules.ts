/*
 * Builds the table of native modules, by name, that the app's JavaScript looks up. Most entries
 * are proxies that accept a call to any function and answer undefined; real answers are given only
 * where a result matters, such as sizes, links, timers, keys and feature flags. The platform
 * decides both which names exist and what shape some answers have. Two modules put further
 * functions into the global scope, but only when their install function is called.
 */
import { Buffer } from 'node:buffer';
import { readFileSync } from 'node:fs';
import type { Platform } from './declarations.ts';
import { createKeyStore } from './keys.ts';
import { Screen } from './screen.ts';

type Functions = Record<string, unknown>;

/** What other apps are told, and what they tell this one. */
type Links = {
  getInitialURL: () => Promise<string | null>;
  openURL: (link: string) => Promise<void>;
};

type Animation = { toValue?: number };
type AnimationEnd = (result: { finished: boolean; value?: number }) => void;

/** Has the functions that are given; all others may be called too, and answer nothing. */
const silent = (own: Functions = {}): Functions =>
  new Proxy(own, {
    // A name that is present with the value undefined stays undefined, which lets a module deny
    // having a function. The name "then" is passed through as well: otherwise an await would take
    // the proxy for a promise and never end.
    get: (_, name) => (name in own || name === 'then' ? Reflect.get(own, name) : () => undefined),
  });

/**
 * What is given as own comes last, so it could replace getConstants too.
 */
const withConstants = (constants: object, own: Functions = {}) =>
  silent({ getConstants: () => constants, ...own });

const PIXELS = 3;
const WINDOW = { ...Screen.size, scale: PIXELS, fontScale: 1 };
/**
 * In real pixels: 390 × 3 = 1170 wide and 844 × 3 = 2532 high. The density fits the scale, as
 * Android counts 160 dpi as 1 and 3 × 160 = 480. Change PIXELS and densityDpi together.
 */
const PHYSICAL = {
  ...WINDOW,
  width: WINDOW.width * PIXELS,
  height: WINDOW.height * PIXELS,
  densityDpi: 480,
};
/**
 * The top inset is also the height of the status bar, so both places agree.
 */
const INSETS = { top: 47, bottom: 34, left: 0, right: 0 };

/** Which modules only one of the systems has, as far as somebody asks for them. */
const OWN_MODULES: Record<Platform, Record<string, Functions>> = {
  android: {
    AccessibilityInfo: silent(),
    DeviceEventManager: silent(),
    DialogManagerAndroid: withConstants({}),
    PermissionsAndroid: silent(),
    ToastAndroid: withConstants({}),
  },
  ios: {
    AccessibilityManager: silent(),
    ActionSheetManager: silent(),
    AlertManager: silent(),
    SettingsManager: withConstants({ settings: {} }),
  },
};

/**
 * Android gets its dimensions in physical pixels, iOS in points that are already divided by the
 * scale; the keys differ as well.
 */
const CONSTANTS: Record<Platform, { platform: object; dimensions: object }> = {
  android: {
    platform: { Version: 36, Release: '16', Model: 'Phone', Brand: 'Brand', uiMode: 'normal' },
    dimensions: { windowPhysicalPixels: PHYSICAL, screenPhysicalPixels: PHYSICAL },
  },
  ios: {
    platform: { osVersion: '26.0', systemName: 'iOS', interfaceIdiom: 'phone' },
    dimensions: { window: WINDOW, screen: WINDOW },
  },
};

/** The native half of React Native and of the libraries that aren't Expo's. */
export function createSystemModules(
  platform: Platform,
  { manager }: Screen,
  links: Links,
  keyPairs: Map<string, string>,
): Record<string, Functions> {
  // Renamed, since platform is already the parameter.
  const { platform: constants, dimensions } = CONSTANTS[platform];
  // Taken when the modules are made, so they keep these functions even if the app's code later
  // puts its own into the global scope.
  const { queueMicrotask, performance, setTimeout, clearTimeout } = globalThis;
  return {
    ...OWN_MODULES[platform],
    [platform === 'ios' ? 'LinkingManager' : 'IntentAndroid']: silent(links),
    AppState: withConstants({ initialAppState: 'active' }),
    Appearance: silent({ getColorScheme: () => 'light' }),
    BlobModule: withConstants({}),
    DeviceInfo: withConstants({ Dimensions: dimensions }),
    ExceptionsManager: silent(),
    FileReaderModule: silent(),
    I18nManager: withConstants({ isRTL: false, localeIdentifier: 'nl_BE' }),
    ImageLoader: silent({
      // The same size in two shapes: a pair on iOS, an object with named sides on Android.
      getSize: async () => (platform === 'ios' ? [320, 240] : { width: 320, height: 240 }),
    }),
    KeyboardObserver: silent(),
    [platform === 'ios' ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: silent({
      // Without it each call comes by itself.
      queueAndExecuteBatchedOperations: undefined,
      // Jumps to the end without any steps between. The end is told in a later turn, never during
      // the call itself, so the caller has finished starting the animation by then. Without a
      // toValue, the value told is undefined.
      startAnimatingNode: (_id: number, _tag: number, { toValue }: Animation, end: AnimationEnd) =>
        void setTimeout(() => end({ finished: true, value: toValue }), 0),
    }),
    NativeDOMCxx: silent({
      getBoundingClientRect: manager.getBoundingClientRect,
      isConnected: () => true,
      linkRootNode: () => ({}),
      measure: manager.measure,
      measureInWindow: manager.measureInWindow,
      measureLayout: manager.measureLayout,
    }),
    NativeIdleCallbacksCxx: {
      // Waits one millisecond and then claims that 20 are left, however often it is asked. The
      // handle it returns is that of the timer, which is why clearTimeout can serve as the
      // cancelling function.
      requestIdleCallback: (run: (deadline: object) => void) =>
        setTimeout(() => run({ didTimeout: false, timeRemaining: () => 20 }), 1),
      cancelIdleCallback: clearTimeout,
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: silent({
      now: () => performance.now(),
      timeOrigin: () => 0,
      getEventCounts: () => [],
      getSupportedPerformanceEntryTypes: () => [],
    }),
    NativeReactNativeFeatureFlagsCxx: readFeatureFlags(),
    Networking: silent(),
    PlatformConstants: withConstants({
      ...constants,
      isTesting: false,
      reactNativeVersion: { major: 0, minor: 88, patch: 2 },
    }),
    SoundManager: silent(),
    SourceCode: withConstants({ scriptURL: 'file:///app.bundle' }),
    StatusBarManager: withConstants({ HEIGHT: INSETS.top, DEFAULT_BACKGROUND_COLOR: 0 }),
    Vibration: silent(),
    WebSocketModule: silent(),

    FileViewerTurbo: silent(),
    KeyboardController: withConstants(
      { keyboardBorderRadius: 0 },
      { viewPositionInWindow: async () => ({ x: 0, y: 0, ...Screen.size }) },
    ),
    QuickBase64: silent({
      // The copy gives a buffer with exactly the decoded bytes; a small Buffer may lie in a block
      // shared with others.
      base64ToArrayBuffer: (text: string) => Uint8Array.from(Buffer.from(text, 'base64')).buffer,
      base64FromArrayBuffer: (bytes: ArrayBuffer) => Buffer.from(bytes).toString('base64'),
    }),
    ReactNativeBiometrics: silent(createKeyStore(platform, keyPairs)),
    RNCSafeAreaContext: withConstants({
      initialWindowMetrics: { insets: INSETS, frame: { x: 0, y: 0, ...Screen.size } },
    }),
    RNCWebViewModule: silent(),
    RNGestureHandlerModule: silent({ install: () => true }),
    RNMapsAirModule: silent(),
    RNSModule: silent(),
    RNSVGRenderableModule: silent(),
    RNSVGSvgViewModule: silent(),
    RNSentry: silent(),
    ReanimatedModule: installing(
      '__reanimatedModuleProxy',
      silent({ getStaticFeatureFlag: () => false, getSettledUpdates: () => [] }),
    ),
    WorkletsModule: installing('__workletsModuleProxy', worklets),
  };
}

/** Some libraries put their functions into the global scope once they are asked to. */
const installing = (name: string, functions: object) =>
  silent({ installTurboModule: () => Reflect.set(globalThis, name, functions) });

/** Takes what animations are made of. They stay at their beginning: nothing runs beside the app's code here. */
const worklets = new Proxy(
  {},
  { get: (_, name) => () => (String(name).startsWith('create') ? {} : undefined) },
);

/** A phone answers what React Native itself takes for granted. */
function readFeatureFlags(): Functions {
  // Relative to the working directory, so the process has to start where node_modules lies.
  const folder = 'node_modules/react-native/src/private/featureflags';
  const source = readFileSync(`${folder}/ReactNativeFeatureFlags.js`, 'utf8');
  // Reads the defaults out of the source text. A line with createNativeFlagGetter('someFlag',
  // false) gives the name someFlag and the text "false". A getter written in another way is passed
  // over.
  const flags = source.matchAll(/createNativeFlagGetter\('(\w+)', (true|false)\)/g);
  // Compared with the text 'true', because the text "false" would itself count as true. Each flag
  // becomes a function that answers its default.
  return Object.fromEntries(Array.from(flags, ([, name, value]) => [name, () => value === 'true']));
}
