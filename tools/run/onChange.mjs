import { watch } from 'node:fs';

/** In milliseconds: editors write a file in several steps, and a change of branch writes many. */
const PAUSE = 300;

/** Calls back after changes in such files, once for all that come together, and one call after the other. */
export function onChange(folder, files, report) {
  let pause;
  let last = Promise.resolve();
  watch(folder, { recursive: true }, (_event, file) => {
    if (!files.test(file)) return;
    clearTimeout(pause);
    pause = setTimeout(() => {
      last = last.then(report);
    }, PAUSE);
  });
}
