import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

const NAME = 'yelto';

/** Keeps the screen lit while nobody touches it. */
export const keepAwake = {
  request: () => activateKeepAwakeAsync(NAME),
  release: async () => deactivateKeepAwake(NAME),
};
