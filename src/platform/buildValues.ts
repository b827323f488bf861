/**
 * What whoever makes a build can tell the app; the README's table explains each. A static `process.env.EXPO_PUBLIC_…`
 * is replaced by its value while the build is made, so these names can't be put together.
 */
export const BUILD_VALUES = {
  api: process.env.EXPO_PUBLIC_YELTO_API,
  buildType: process.env.EXPO_PUBLIC_YELTO_BUILD_TYPE,
  localBackend: process.env.EXPO_PUBLIC_YELTO_BACKEND,
  magicToken: process.env.EXPO_PUBLIC_YELTO_MAGIC_TOKEN,
  mapTiles: process.env.EXPO_PUBLIC_YELTO_MAP_TILES,
  mapCredit: process.env.EXPO_PUBLIC_YELTO_MAP_CREDIT,
  iosMapsKey: process.env.EXPO_PUBLIC_YELTO_IOS_MAPS_KEY,
  remoteConfiguration: process.env.EXPO_PUBLIC_YELTO_REMOTE_CONFIGURATION,
  crashReports: process.env.EXPO_PUBLIC_YELTO_CRASH_REPORTS,
  attributionKey: process.env.EXPO_PUBLIC_YELTO_ATTRIBUTION_KEY,
};
