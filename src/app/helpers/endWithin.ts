/**
 * Waits for work of which the rest can do without: no longer than that, and a failure is an end like any other. Gives the
 * outcome where there is one in time.
 */
export const endWithin = <Outcome>(
  milliseconds: number,
  work: Promise<Outcome>,
): Promise<Outcome | undefined> =>
  new Promise((resolve) => {
    const timer = setTimeout(() => resolve(undefined), milliseconds);
    const end = (outcome?: Outcome) => {
      clearTimeout(timer);
      resolve(outcome);
    };
    work.then(end, () => end());
  });
