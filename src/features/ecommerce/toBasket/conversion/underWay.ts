let last: Promise<unknown> = Promise.resolve();

/** Remembers a run, whichever screen is left before it ends. */
export function remember(run: Promise<unknown>) {
  last = run.catch(() => undefined);
}

export const waitForRun = () => last;
