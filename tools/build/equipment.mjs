/** What a machine needs to build the apps for phones. */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';

const answers = (command, ...args) => spawnSync(command, args, { stdio: 'ignore' }).status === 0;

/** Where Android Studio puts it, unless it was told another place. */
const ANDROID_SDKS = [
  process.env.ANDROID_HOME,
  process.env.ANDROID_SDK_ROOT,
  join(homedir(), 'Library/Android/sdk'),
  join(homedir(), 'Android/Sdk'),
  join(homedir(), 'AppData/Local/Android/Sdk'),
];

export const findAndroidSdk = () => ANDROID_SDKS.find((folder) => folder && existsSync(folder));

const java = process.env.JAVA_HOME ? join(process.env.JAVA_HOME, 'bin/java') : 'java';

const NEEDED = {
  web: [],
  android: [
    [
      () => findAndroidSdk() !== undefined,
      'Android Studio is missing. Install it, or name the folder of its SDK in ANDROID_HOME.',
    ],
    [
      () => answers(java, '-version'),
      'Java is missing. Name the folder of the one in Android Studio, its "jbr", in JAVA_HOME.',
    ],
  ],
  ios: [
    [() => process.platform === 'darwin', 'The app for iPhones can only be built on a Mac.'],
    [() => answers('xcodebuild', '-version'), 'Xcode is missing. Install it, and open it once.'],
    [() => answers('pod', '--version'), 'CocoaPods is missing: brew install cocoapods'],
  ],
};

/** The first thing that isn't there, in a sentence. */
export const findMissing = (platform) => NEEDED[platform].find(([isThere]) => !isThere())?.[1];
