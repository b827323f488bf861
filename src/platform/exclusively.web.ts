/** After another tab has finished, its last write to the storage still has to be told to this one. */
const NEWS_TAKE = 100;

/** Runs the action while no other tab of the app runs one of the same name. */
export async function runExclusively<Result>(
  name: string,
  action: () => Promise<Result>,
): Promise<Result> {
  const { locks } = globalThis.navigator ?? {};
  if (!locks || (await areRefused(locks))) return action();
  const atOnce = await locks.request(name, { ifAvailable: true }, async (lock) =>
    lock ? { result: await action() } : null,
  );
  if (atOnce) return atOnce.result;
  return locks.request(name, async () => {
    await new Promise((resolve) => setTimeout(resolve, NEWS_TAKE));
    return action();
  });
}

/** By browsers that keep no site data. */
const areRefused = (locks: LockManager): Promise<boolean> =>
  locks.query().then(
    () => false,
    () => true,
  );
