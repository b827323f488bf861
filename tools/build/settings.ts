import { existsSync, readdirSync, realpathSync, statSync } from 'node:fs';
import { isIP } from 'node:net';
import { basename, join, relative, sep } from 'node:path';

/** What `npm run build` makes when it is told nothing else. */
export const FOR_CUSTOMERS = {
  EXPO_PUBLIC_YELTO_API: 'PROD',
  EXPO_PUBLIC_YELTO_BUILD_TYPE: 'production',
};

/** Completes "This setting has to …". */
type Rule = { be: string; fits: (value: string) => boolean };

const list = new Intl.ListFormat('en', { type: 'disjunction' });

const oneOf = (...names: string[]): Rule => ({
  be: `be ${list.format(names)}`,
  fits: (value) => names.includes(value),
});

const matching = (be: string, pattern: RegExp): Rule => ({
  be,
  fits: (value) => pattern.test(value),
});

const anything: Rule = { be: 'be a text', fits: () => true };

const isOrigin = (value: string) => /^https?:/.test(value) && new URL(value).origin === value;

const isFile = (path: string) => statSync(path, { throwIfNoEntry: false })?.isFile() === true;

/** As the disk knows it: many don't tell "Android" from "android", and a link may lead there. */
const liesBelow = (folder: string, file: string) => {
  const way = relative(realpathSync.native('.'), realpathSync.native(file));
  return way.startsWith(folder + sep);
};

/** Google Play takes no higher one. */
const HIGHEST_BUILD_NUMBER = 2_100_000_000;

/** What a build can be told; the README explains each. */
const SETTINGS: Record<string, Rule> = {
  EXPO_PUBLIC_YELTO_API: oneOf('PROD', 'SYST', 'TEST', 'Local'),
  EXPO_PUBLIC_YELTO_BUILD_TYPE: oneOf('production', 'release', 'client', 'debug'),
  EXPO_PUBLIC_YELTO_REMOTE_CONFIGURATION: {
    be: 'be an address that begins with https://',
    fits: (value) => value.startsWith('https://') && URL.canParse(value),
  },
  EXPO_PUBLIC_YELTO_CRASH_REPORTS: matching(
    'look like https://key@host/1',
    /^https:\/\/\w+@[\w.:-]+\/(\S+\/)?\d+$/,
  ),
  EXPO_PUBLIC_YELTO_ATTRIBUTION_KEY: anything,
  EXPO_PUBLIC_YELTO_MAP_TILES: {
    be: 'look like https://host/{z}/{x}/{y}.png',
    fits: (value) =>
      value.startsWith('https://') && ['{z}', '{x}', '{y}'].every((part) => value.includes(part)),
  },
  EXPO_PUBLIC_YELTO_MAP_CREDIT: anything,
  EXPO_PUBLIC_YELTO_IOS_MAPS_KEY: anything,
  EXPO_PUBLIC_YELTO_BACKEND: {
    be: 'be an address without a path, such as http://localhost:4000',
    fits: (value) => URL.canParse(value) && isOrigin(value),
  },
  EXPO_PUBLIC_YELTO_MAGIC_TOKEN: anything,
  EXPO_PUBLIC_YELTO_PROFILING_IP: {
    be: 'be the address of a computer, such as 192.168.0.7',
    fits: (value) => value === 'localhost' || isIP(value) === 4,
  },
  YELTO_BUILD_NUMBER: {
    be: `be a whole number from 1 to ${HIGHEST_BUILD_NUMBER}`,
    fits: (value) => /^[1-9]\d*$/.test(value) && Number(value) <= HIGHEST_BUILD_NUMBER,
  },
  YELTO_APPLE_TEAM: matching('be the ten letters and digits of a team', /^[A-Z\d]{10}$/),
  YELTO_ANDROID_MAPS_KEY: anything,
  YELTO_ANDROID_KEYSTORE: {
    be: 'name a file that is there, outside the folder android, which each build empties',
    fits: (value) => isFile(value) && !liesBelow('android', value),
  },
  YELTO_ANDROID_KEYSTORE_PASSWORD: anything,
  YELTO_ANDROID_KEY: anything,
  YELTO_ANDROID_KEY_PASSWORD: anything,
};

/** Without one of them the others are of no use: the app would come out unsigned. */
const SIGNATURE = [
  'YELTO_ANDROID_KEYSTORE',
  'YELTO_ANDROID_KEYSTORE_PASSWORD',
  'YELTO_ANDROID_KEY',
];

/** The back end and the tests have settings of their own. */
const OURS = /^(EXPO_PUBLIC_YELTO|YELTO_(ANDROID|APPLE|BUILD))/;

/** What is wrong with the settings, in a sentence. */
export function findMistake(given: Record<string, string | undefined>): string | undefined {
  for (const [name, value] of Object.entries(given)) {
    if (!value || !OURS.test(name)) continue;
    const rule = SETTINGS[name];
    if (!rule) return `There is no setting ${name}: the README lists all.`;
    if (!rule.fits(value)) return `${name} has to ${rule.be}, and is "${value}".`;
  }
  const present = SIGNATURE.find((name) => given[name]);
  const missing = SIGNATURE.find((name) => !given[name]);
  return present && missing ? `${present} needs ${missing} as well.` : undefined;
}

/** A key that somebody has put where the build would delete it, in a sentence. No checkout holds another copy. */
export function findKeyInDanger(): string | undefined {
  const files = existsSync('android') ? readdirSync('android', { recursive: true }) : [];
  const key = files
    .map(String)
    .find((file) => /\.(keystore|jks|p12)$/i.test(file) && basename(file) !== 'debug.keystore');
  return key && `Move ${join('android', key)} first: each build empties the folder android.`;
}
