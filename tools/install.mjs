/**
 * Installs what is missing before a command runs. Kept to what any Node of the last years
 * understands, because the project's own Node arrives with this very installation.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';

const installed = 'node_modules/.package-lock.json';
const stamp = 'node_modules/.yelto-lock';
const lock = readFileSync('package-lock.json', 'utf8');

// A checkout may touch the lock file without changing it, so the text decides, not the time alone.
const isCurrent =
  existsSync(installed) &&
  (existsSync(stamp)
    ? readFileSync(stamp, 'utf8') === lock
    : statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs);

if (!isCurrent) {
  console.log('Installing packages; this takes a minute or two the first time.');
  const result = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (result.status !== 0) process.exit(result.status ?? 1);
  writeFileSync(stamp, lock);
}
