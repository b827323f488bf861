import { readFileSync } from 'node:fs';
import process from 'node:process';
import { setTimeout as startTimer } from 'node:timers';
import { inspect } from 'node:util';
import { runInThisContext } from 'node:vm';
import type { Platform } from './declarations.ts';
import { becomePhoneEngine } from './engine.ts';
import { installExpo } from './expoModules.ts';
import type { KeptData } from './keptData.ts';
import { scheduler } from './scheduler.ts';
import { Screen } from './screen.ts';
import { createSystemModules } from './systemModules.ts';

export type Phone = {
  platform: Platform;
  /** The app as one file, made for this platform. */
  bundle: string;
  backEnd: string;
  data: KeptData;
  isOnline?: boolean;
  /** The link or the shortcut of the home screen that starts the app. */
  startLink?: string;
  quickAction?: string;
  /** What the customer does on a page of the web. Answers the link by which it leads back. */
  usePage: (address: string) => Promise<string>;
};

export type App = {
  screen: Screen;
  /** Presses Android's back button. */
  goBack: () => void;
  /** The customer goes to another app. */
  leave: () => void;
};

type Module = Record<string, (...values: unknown[]) => void>;

/** Starts the app as a phone does. Can't be undone: every start needs a process of its own. */
export function startApp(phone: Phone): App {
  const { platform, bundle, backEnd, data, isOnline = true } = phone;
  const code = readFileSync(bundle, 'utf8');
  const screen = new Screen();
  const links = {
    getInitialURL: async () => phone.startLink ?? null,
    // The system hands the app its own links.
    openURL: async (url: string) =>
      void startTimer(() => {
        if (url.startsWith('http')) void leaveForPage(url);
        else tellApp('url', { url });
      }, 0),
  };
  const system = createSystemModules(platform, screen, links, data.keyPairs);
  const NitroModulesProxy = {
    version: readVersion('react-native-nitro-modules'),
    createHybridObject: data.createHybridObject,
  };
  system.NitroModules = { install: () => void Object.assign(globalThis, { NitroModulesProxy }) };

  const registered = new Map<string, () => Module>();
  const tellApp = (event: string, content?: object) =>
    registered.get('RCTDeviceEventEmitter')!().emit!(event, content);
  /** The app leaves the screen, and the address comes in as a link. */
  const leaveForPage = async (address: string) => {
    tellApp('appStateDidChange', { app_state: 'background' });
    const url = await phone.usePage(address);
    tellApp('url', { url });
    tellApp('appStateDidChange', { app_state: 'active' });
  };

  becomePhoneEngine();
  installExpo({
    platform,
    backEnd,
    isOnline,
    secrets: data.secrets,
    quickAction: phone.quickAction ?? null,
    browser: createBrowser(phone, leaveForPage),
    uncover: () => {
      screen.isCovered = false;
    },
  });
  Object.assign(globalThis, {
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () => ({ RNSScreen: {} }),
    RN$handleException: fail,
    RN$registerCallableModule: (name: string, find: () => Module) => registered.set(name, find),
    nativeFabricUIManager: screen.manager,
    nativeLoggingHook: () => {},
    nativeModuleProxy: system,
    nativeRuntimeScheduler: scheduler,
    // Libraries ask whether the phone knows a view; it draws any.
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: (name: string) => system[name] ?? null,
  });
  runInThisContext(code, { filename: bundle });
  registered.get('AppRegistry')!().runApplication!('main', { rootTag: 1, initialProps: {} });
  return {
    screen,
    goBack: () => tellApp('hardwareBackPress'),
    leave: () => tellApp('appStateDidChange', { app_state: 'background' }),
  };
}

/** For signing in, iOS answers with the address. Android shows the page as any other. */
function createBrowser(
  { platform, usePage }: Phone,
  leaveForPage: (address: string) => Promise<void>,
): object {
  if (platform === 'ios') {
    return {
      openAuthSessionAsync: async (address: string) => ({
        type: 'success',
        url: await usePage(address),
      }),
    };
  }
  return {
    openBrowserAsync: async (address: string) => {
      setTimeout(() => void leaveForPage(address), 0);
      return { type: 'opened' };
    },
  };
}

const readVersion = (name: string): string =>
  JSON.parse(readFileSync(`node_modules/${name}/package.json`, 'utf8')).version;

const TIME_FOR_THE_CAUSE = 500;

/** On a phone the app would end here. What a module met while it loaded is reported after what came of it. */
function fail(error: unknown): true {
  process.stderr.write(`${inspect(error)}\n`);
  startTimer(() => process.exit(1), TIME_FOR_THE_CAUSE);
  return true;
}
