import { useState } from 'react';
import { brightness } from '@/platform/brightness';

/** One change after the other, so that the last one asked for is the one that stays. */
function createBrightnessControl() {
  let before: number | undefined;
  let last = Promise.resolve();
  const then = (change: () => Promise<void>) => {
    last = last.then(change).catch(() => {});
  };
  return {
    setScreenBrightness: (value: number) =>
      then(async () => {
        before ??= await brightness.read();
        await brightness.set(value);
      }),
    resetScreenBrightness: () =>
      then(async () => {
        if (before !== undefined) await brightness.set(before).catch(() => {});
        await brightness.followSystem();
      }),
  };
}

/** Remembers the brightness from before its first change. A device that refuses stays as it is. */
export const useScreenBrightness = () => useState(createBrightnessControl)[0];
