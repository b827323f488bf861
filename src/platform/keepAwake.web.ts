let isWanted = false;
let lock: Promise<WakeLockSentinel> | undefined;

/** A browser takes the lock away with each change of tab, so it is asked for again. */
const renew = () => {
  if (isWanted && document.visibilityState === 'visible') {
    lock = navigator.wakeLock.request('screen');
    lock.catch(() => undefined);
  }
};

/** A browser may know no such thing, and a device with little power refuses. */
export const keepAwake = {
  async request(): Promise<void> {
    isWanted = true;
    document.addEventListener('visibilitychange', renew);
    try {
      lock = navigator.wakeLock.request('screen');
      await lock;
    } catch (error) {
      await keepAwake.release();
      throw error;
    }
  },
  async release(): Promise<void> {
    isWanted = false;
    document.removeEventListener?.('visibilitychange', renew);
    const held = await lock?.catch(() => undefined);
    lock = undefined;
    await held?.release();
  },
};
