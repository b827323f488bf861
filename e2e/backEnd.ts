/*
 * Runs backend/main.ts as a child process with a temporary data folder, and gives back its address
 * and a way to stop it. Whoever starts it must call stop, which also removes the folder.
 */
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

export type BackEnd = { address: string; stop: () => Promise<void> };

/** A back end of its own with fresh data, which also serves the built app. */
export async function startBackEnd(appFolder: string): Promise<BackEnd> {
  const data = mkdtempSync(join(tmpdir(), 'yelto-'));
  const quiet = '--disable-warning=MODULE_TYPELESS_PACKAGE_JSON';
  const child = spawn(process.execPath, [quiet, 'backend/main.ts'], {
    env: { ...process.env, YELTO_PORT: '0', YELTO_DATA: data, YELTO_APP: appFolder },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const ended = new Promise((resolve) => child.once('exit', resolve));
  const stop = async () => {
    child.kill();
    // The folder goes after the process has ended, as it may use its files until then.
    await ended;
    rmSync(data, { recursive: true, force: true });
  };
  // Port 0 lets the system choose a free one, so the real number has to be read from the output.
  const port = await new Promise<string>((resolve, reject) => {
    child.stdout.on('data', (text: Buffer) => {
      const [, found] = String(text).match(/http:\/\/127\.0\.0\.1:(\d+)/) ?? [];
      if (found) resolve(found);
    });
    // An end before the address is printed fails the start; later on, this rejection has no
    // effect.
    void ended.then((code) => reject(new Error(`The back end ended with ${code}.`)));
  });
  return { address: `http://localhost:${port}`, stop };
}
