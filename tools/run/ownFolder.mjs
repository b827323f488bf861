import { mkdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';

/** A folder for this run alone, gone when it ends: runs side by side don't meet in their files. */
export function ownFolder(name) {
  const folder = join('.local', `${name}-${process.pid}`);
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  process.once('exit', () => rmSync(folder, { recursive: true, force: true, maxRetries: 3 }));
  return folder;
}
