/** Child processes that never outlive the command that started them. */
import { spawn } from 'node:child_process';
import { stripVTControlCharacters } from 'node:util';

const isWindows = process.platform === 'win32';
const running = new Set();

/** Starts a command in a group of its own, so that everything it starts ends with it. */
export function start(command, args, options = {}) {
  const child = spawn(command, args, { detached: !isWindows, shell: isWindows, ...options });
  running.add(child);
  child.once('exit', () => {
    signal(child, 'SIGKILL');
    running.delete(child);
  });
  return child;
}

/**
 * Runs a command to its end and answers its exit code with all it printed. However slow the machine, one that goes on
 * says so: only what has been silent for that many minutes is ended.
 */
export function run(command, args, { minutes = 15, ...options } = {}) {
  return new Promise((resolve) => {
    const child = start(command, args, { stdio: ['ignore', 'pipe', 'pipe'], ...options });
    let output = '';
    const limit = setTimeout(() => {
      output += `\nEnded after ${minutes} minutes of silence.\n`;
      signal(child, 'SIGKILL');
    }, minutes * 60_000);
    for (const stream of [child.stdout, child.stderr]) {
      stream.setEncoding('utf8').on('data', (text) => {
        output += text;
        limit.refresh();
      });
    }
    const end = (code) => {
      clearTimeout(limit);
      resolve({ code, output: stripVTControlCharacters(output) });
    };
    child.once('error', (error) => {
      output += `${error.message}\n`;
      end(1);
    });
    child.once('close', (code) => end(code ?? 1));
  });
}

let isStopping = false;

/** Calls back when something ends that should have gone on, not when everything is told to end. */
export const onUnexpectedEnd = (child, report) =>
  child.once('exit', (code) => isStopping || report(code));

/** Asks everything to end, and ends what hasn't within three seconds. */
export async function stopAll() {
  isStopping = true;
  const ended = [...running].map((child) => new Promise((resolve) => child.once('exit', resolve)));
  for (const child of running) signal(child, 'SIGTERM');
  await Promise.race([
    Promise.all(ended),
    new Promise((resolve) => setTimeout(resolve, 3000).unref()),
  ]);
  killAll();
}

const killAll = () => running.forEach((child) => signal(child, 'SIGKILL'));

function signal(child, name) {
  try {
    if (isWindows) child.kill(name);
    else process.kill(-child.pid, name);
  } catch {
    // It ended by itself in the meantime.
  }
}

for (const name of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.once(name, async () => {
    await stopAll();
    process.exit(130);
  });
}
process.once('exit', killAll);
