/** `npm run build -- web|android|ios`: the app as customers get it. The README explains its settings. */
import { spawnSync } from 'node:child_process';
import { findAndroidSdk, findMissing } from './build/equipment.mjs';
import { findKeyInDanger, findMistake, FOR_CUSTOMERS } from './build/settings.ts';
import { ENVIRONMENTS } from '../src/app/hosts.ts';

const fail = (message, code = 1) => {
  console.error(message);
  process.exit(code);
};

/** An empty one counts as not set. */
const given = Object.fromEntries(Object.entries(process.env).filter(([, value]) => value !== ''));

const signing = given.YELTO_APPLE_TEAM ? '-allowProvisioningUpdates' : 'CODE_SIGNING_ALLOWED=NO';

/** What is made of each platform's project, and where it then lies. The first step that fails ends the build. */
const PLATFORMS = {
  web: {
    steps: [['expo', ['export', '--platform', 'web', '--output-dir', 'dist']]],
    result: 'dist/',
  },
  android: {
    steps: [
      ['expo', ['prebuild', '--platform', 'android', '--no-install', '--clean']],
      [process.platform === 'win32' ? 'gradlew.bat' : './gradlew', ['bundleRelease'], 'android'],
    ],
    result: 'android/app/build/outputs/bundle/release/',
    wishes: {
      YELTO_ANDROID_KEYSTORE: "it isn't signed",
      YELTO_ANDROID_MAPS_KEY: 'its map is empty',
    },
  },
  ios: {
    steps: [
      ['expo', ['prebuild', '--platform', 'ios', '--no-install', '--clean']],
      ['pod', ['install'], 'ios'],
      [
        'xcodebuild',
        `-workspace YELTO.xcworkspace -scheme YELTO -configuration Release -archivePath YELTO ${signing} archive`.split(
          ' ',
        ),
        'ios',
      ],
    ],
    result: 'ios/YELTO.xcarchive',
    wishes: { YELTO_APPLE_TEAM: "it isn't signed" },
  },
};

const [name = 'web'] = process.argv.slice(2);
if (!Object.hasOwn(PLATFORMS, name)) fail('Usage: npm run build -- web|android|ios', 2);
const problem =
  findMistake(given) ?? (name === 'android' ? findKeyInDanger() : undefined) ?? findMissing(name);
if (problem) fail(problem);

const env = {
  ...FOR_CUSTOMERS,
  EXPO_NO_TELEMETRY: '1',
  // A setting in a file would go past the check.
  EXPO_NO_DOTENV: '1',
  // Never asks a question.
  CI: '1',
  ...given,
  ANDROID_HOME: findAndroidSdk(),
};

/** No checkout holds what is made of the schema. */
const documents = ['graphql-codegen', ['--config', 'codegen.ts']];
const { steps, result, wishes } = PLATFORMS[name];
for (const [command, args, cwd] of [documents, ...steps]) {
  const { status, error } = spawnSync(command, args, {
    cwd,
    env,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (error) console.error(error.message);
  if (status !== 0) process.exit(status ?? 1);
}
console.log(`\nThe app for customers is in ${result}`);

/** What nobody would notice before customers do. */
const gaps = { EXPO_PUBLIC_YELTO_REMOTE_CONFIGURATION: 'many features are off', ...wishes };
for (const [setting, gap] of Object.entries(gaps)) {
  if (!env[setting]) console.log(`Without ${setting} ${gap}.`);
}
if (ENVIRONMENTS[env.EXPO_PUBLIC_YELTO_API]?.api.endsWith('.example')) {
  console.log('Its hosts are placeholders: see src/app/hosts.ts.');
}
