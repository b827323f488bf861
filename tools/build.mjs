/** `npm run build -- web|android|ios`: the app as customers get it. The README explains its settings. */
import { spawnSync } from 'node:child_process';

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
  },
  ios: {
    steps: [
      ['expo', ['prebuild', '--platform', 'ios', '--no-install', '--clean']],
      ['pod', ['install'], 'ios'],
      [
        'xcodebuild',
        '-workspace YELTO.xcworkspace -scheme YELTO -configuration Release -archivePath YELTO archive'.split(
          ' ',
        ),
        'ios',
      ],
    ],
    result: 'ios/YELTO.xcarchive',
  },
};

const [name = 'web'] = process.argv.slice(2);
const platform = PLATFORMS[name];
if (!platform) {
  console.error('Usage: npm run build -- web|android|ios');
  process.exit(2);
}

const env = {
  EXPO_PUBLIC_YELTO_API: 'PROD',
  EXPO_PUBLIC_YELTO_BUILD_TYPE: 'production',
  EXPO_NO_TELEMETRY: '1',
  // Never asks a question.
  CI: '1',
  ...process.env,
};

/** No checkout holds what is made of the schema. */
const documents = ['graphql-codegen', ['--config', 'codegen.ts']];
for (const [command, args, cwd] of [documents, ...platform.steps]) {
  const { status, error } = spawnSync(command, args, {
    cwd,
    env,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (error) console.error(error.message);
  if (status !== 0) process.exit(status ?? 1);
}
console.log(`\nThe app for customers is in ${platform.result}`);
