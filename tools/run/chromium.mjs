/*
 * Looks for a browser on this machine and, on a Linux with apt-get and root rights, installs one
 * if none is found.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const USUAL_PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

/**
 * The first file that exists wins: CHROMIUM_PATH, then the folders of PATH in their order, then
 * the usual places. A CHROMIUM_PATH that leads nowhere is passed over.
 */
const find = () =>
  [
    process.env.CHROMIUM_PATH,
    ...(process.env.PATH ?? '')
      .split(delimiter)
      .flatMap((folder) => NAMES.map((name) => join(folder, name))),
    ...USUAL_PLACES,
  ].find((file) => file && existsSync(file));

export const WITHOUT_CHROMIUM =
  'A browser is missing. Install Chromium (on Debian: apt install chromium) or name one in CHROMIUM_PATH.';

/** The system's own Chromium; installs Debian's where this user may. Undefined: there is none. */
export function findChromium() {
  const found = find();
  if (found) return found;
  if (process.platform === 'linux' && process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium; this takes a minute.');
    const options = { stdio: 'ignore', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } };
    spawnSync('apt-get', ['update'], options);
    spawnSync('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], options);
  }
  // The installation's outcome isn't read; this second look tells whether it worked.
  return find();
}
