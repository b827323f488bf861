let last: Promise<boolean> = Promise.resolve(false);

/** Remembers a run, whichever screen is left before it ends. It tells whether the products are where they should be. */
export function remember(run: Promise<boolean>) {
  last = run;
}

/** For the screen that is left: later ones have runs of their own. */
export function takeRun(): Promise<boolean> {
  const run = last;
  last = Promise.resolve(false);
  return run;
}
