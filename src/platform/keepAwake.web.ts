let isWanted = false;
let lock: Promise<WakeLockSentinel> | undefined;

/** A browser takes the lock away with each change of tab, so it is asked for again. */
const renew = () => {
  if (isWanted && document.visibilityState === 'visible') {
    lock = navigator.wakeLock.request('screen');
    lock.catch(() => undefined);
  }
};

/** Browsers that can't keep the screen lit leave that to the customer's own settings. */
export const keepAwake = {
  async request(): Promise<void> {
    if (!('wakeLock' in navigator)) return;
    isWanted = true;
    document.addEventListener('visibilitychange', renew);
    lock = navigator.wakeLock.request('screen');
    // A busy device may refuse; the customer then keeps it awake.
    await lock.catch(() => undefined);
  },
  async release(): Promise<void> {
    isWanted = false;
    document.removeEventListener?.('visibilitychange', renew);
    const held = await lock?.catch(() => undefined);
    lock = undefined;
    await held?.release();
  },
};
