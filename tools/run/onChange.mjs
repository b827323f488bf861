import { watch } from 'node:fs';

/** In milliseconds: editors write a file in several steps, and a change of branch writes many. */
const PAUSE = 300;

/** Calls back after a change in such files, once for all that change together. */
export function onChange(folder, files, report) {
  let pause;
  watch(folder, { recursive: true }, (_event, file) => {
    if (!files.test(file)) return;
    clearTimeout(pause);
    pause = setTimeout(report, PAUSE);
  });
}
