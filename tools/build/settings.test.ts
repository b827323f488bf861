/** @jest-environment node */
import { mkdirSync, mkdtempSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { findKeyInDanger, findMistake } from './settings';

const README = readFileSync('README.md', 'utf8');

const ANY_TEXT = [
  'EXPO_PUBLIC_YELTO_ATTRIBUTION_KEY',
  'EXPO_PUBLIC_YELTO_MAP_CREDIT',
  'EXPO_PUBLIC_YELTO_IOS_MAPS_KEY',
  'EXPO_PUBLIC_YELTO_MAGIC_TOKEN',
  'YELTO_ANDROID_MAPS_KEY',
  'YELTO_ANDROID_KEY_PASSWORD',
];

const SIGNATURE = {
  YELTO_ANDROID_KEYSTORE: 'package.json',
  YELTO_ANDROID_KEYSTORE_PASSWORD: 'a',
  YELTO_ANDROID_KEY: 'b',
};

const CASES: [name: string, right: string[], wrong: string[]][] = [
  ['EXPO_PUBLIC_YELTO_API', ['PROD', 'Local'], ['prod', 'LOCAL']],
  ['EXPO_PUBLIC_YELTO_BUILD_TYPE', ['debug'], ['Debug']],
  [
    'EXPO_PUBLIC_YELTO_REMOTE_CONFIGURATION',
    ['https://a.example/app.json'],
    ['a.example', 'http://a.example'],
  ],
  [
    'EXPO_PUBLIC_YELTO_CRASH_REPORTS',
    ['https://5f1c@reports.example/1'],
    ['https://reports.example/1', 'yes'],
  ],
  [
    'EXPO_PUBLIC_YELTO_MAP_TILES',
    ['https://a.example/{z}/{x}/{y}.png'],
    ['https://a.example/{x}/{y}.png', 'https://a.example'],
  ],
  [
    'EXPO_PUBLIC_YELTO_BACKEND',
    ['http://192.168.0.7:4000'],
    ['http://localhost:4000/', 'localhost:4000', '4000'],
  ],
  [
    'EXPO_PUBLIC_YELTO_PROFILING_IP',
    ['192.168.0.7', 'localhost'],
    ['http://192.168.0.7', '192.168.0.7:8097'],
  ],
  ['YELTO_BUILD_NUMBER', ['1', '2100000000'], ['0', '1.2', '2100000001', 'x']],
  ['YELTO_APPLE_TEAM', ['A1B2C3D4E5'], ['Harvel']],
  ['YELTO_ANDROID_KEYSTORE', [], ['nowhere.keystore', 'tools']],
];

test.each(CASES)('%s', (name, right, wrong) => {
  for (const value of ['', ...right]) expect(findMistake({ [name]: value })).toBeUndefined();
  for (const value of wrong) expect(findMistake({ [name]: value })).toContain(`${name} has to `);
});

test.each(Object.keys(SIGNATURE))('no app comes out unsigned because %s is missing', (name) => {
  expect(findMistake(SIGNATURE)).toBeUndefined();
  expect(findMistake({ ...SIGNATURE, [name]: '' })).toContain(`needs ${name} as well`);
});

test('a key that the build would delete is refused', () => {
  const project = process.cwd();
  const folder = mkdtempSync(join(tmpdir(), 'yelto-'));
  process.chdir(folder);
  try {
    mkdirSync('android/app', { recursive: true });
    for (const path of ['android/app/our.keystore', 'our.keystore']) writeFileSync(path, '');
    const refusal = expect.stringContaining('which each build empties');
    const given = (path: string) => ({ ...SIGNATURE, YELTO_ANDROID_KEYSTORE: path });
    expect(findMistake(given('android/app/our.keystore'))).toEqual(refusal);
    expect(findMistake(given(join(folder, 'android/app/our.keystore')))).toEqual(refusal);
    expect(findMistake(given('our.keystore'))).toBeUndefined();
    expect(findKeyInDanger()).toContain('our.keystore');
    renameSync('android/app/our.keystore', 'android/app/debug.keystore');
    expect(findKeyInDanger()).toBeUndefined();
  } finally {
    process.chdir(project);
    rmSync(folder, { recursive: true });
  }
});

test('a misspelt setting is noticed; those of the back end and of tests are none of a build’s', () => {
  for (const name of ['EXPO_PUBLIC_YELTO_APPI', 'EXPO_PUBLIC_YELTOAPI', 'YELTO_BUILDNUMBER']) {
    expect(findMistake({ [name]: '1' })).toContain(name);
  }
  expect(findMistake({ YELTO_PORT: '4000', YELTO_APP: 'dist' })).toBeUndefined();
});

test('the README explains every setting, and no other', () => {
  const explained = Array.from(README.matchAll(/^\| `(\w+)`/gm), ([, name]) => name);
  const known = new Set([...CASES.map(([name]) => name), ...ANY_TEXT, ...Object.keys(SIGNATURE)]);
  expect(explained.toSorted()).toEqual([...known].toSorted());
  for (const name of ANY_TEXT) expect(findMistake({ [name]: 'x' })).toBeUndefined();
});
