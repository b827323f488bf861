/**
 * Installs what is missing before a command runs. Kept to what any Node of the last years
 * understands, because the project's own Node arrives with this very installation.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';

const LOCK = 'package-lock.json';
const INSTALLED = 'node_modules/.package-lock.json';
const STAMP = 'node_modules/.yelto-lock';
const BUSY = '.local/installing';

const lock = readFileSync(LOCK, 'utf8');

/** A checkout may touch the lock file without changing it; `npm install` changes it and all else, but not our stamp. */
const isCurrent = () =>
  existsSync(INSTALLED) &&
  ((existsSync(STAMP) && readFileSync(STAMP, 'utf8') === lock) ||
    statSync(INSTALLED).mtimeMs >= statSync(LOCK).mtimeMs);

/** Two commands that start together would empty the folder that the other one is filling. */
function waitForOthers() {
  mkdirSync('.local', { recursive: true });
  for (let isTold = false; ; isTold = true) {
    try {
      writeFileSync(BUSY, String(process.pid), { flag: 'wx' });
      return;
    } catch (error) {
      if (error.code !== 'EEXIST') throw error;
    }
    if (isOwnerGone()) rmSync(BUSY, { force: true });
    else {
      if (!isTold) console.log(`Another command is installing packages (see ${BUSY}); waiting.`);
      Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 500);
    }
  }
}

function isOwnerGone() {
  try {
    const owner = Number(readFileSync(BUSY, 'utf8'));
    // Between its first moment and its first line the file is empty.
    if (owner > 0) process.kill(owner, 0);
    return false;
  } catch (error) {
    return error.code === 'ESRCH';
  }
}

function install() {
  console.log('Installing packages; this takes a minute or two the first time.');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status === 0) writeFileSync(STAMP, lock);
  return status ?? 1;
}

if (!isCurrent()) {
  waitForOthers();
  try {
    process.exitCode = isCurrent() ? 0 : install();
  } finally {
    rmSync(BUSY, { force: true });
  }
}
