/*
 * Maps the names of the developer screens to components that are loaded lazily. Each entry wraps a
 * dynamic import in a function, so reading this map does not load the screens themselves; their
 * code is asked for when lazyScreen calls that function. The result is typed as the feature's
 * share of the navigation registry.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';

/**
 * A key is the route name by which navigation finds the screen, so renaming one affects whoever
 * navigates to it. The import paths are written out in full in each entry, because the bundler has
 * to read them from the source and could not follow a path put together at run time. The files
 * export their screens by name, and the then step picks that export, so lazyScreen receives the
 * component and not the module around it.
 */
export const screens: FeatureScreens = {
  screens: {
    ENVIRONMENT_SELECTION: lazyScreen(() =>
      import('./environments/EnvironmentSelectionScreen').then(
        (file) => file.EnvironmentSelectionScreen,
      ),
    ),
    DEBUG_OVERVIEW: lazyScreen(() => import('./DebugScreen').then((file) => file.DebugScreen)),
    DEBUG_APP_ACTIONS: lazyScreen(() =>
      import('./actions/AppActions').then((file) => file.AppActions),
    ),
    DEBUG_AUTH: lazyScreen(() =>
      import('./session/Authentication').then((file) => file.Authentication),
    ),
    DEBUG_B2C_CONFIG: lazyScreen(() =>
      import('./session/B2CConfig').then((file) => file.B2CConfig),
    ),
    DEBUG_DYNAMIC_CONTENT: lazyScreen(() =>
      import('./content/DynamicContent').then((file) => file.DynamicContent),
    ),
    DEBUG_ENVS: lazyScreen(() =>
      import('./environments/Environments').then((file) => file.Environments),
    ),
    DEBUG_FEATURE_FLAGS: lazyScreen(() =>
      import('./configuration/FeatureFlags').then((file) => file.FeatureFlags),
    ),
    DEBUG_LINKING: lazyScreen(() => import('./links/Linking').then((file) => file.Linking)),
    MOBILITY_SHOW_DEVICE_SECURITY: lazyScreen(() =>
      import('./device/MobilityShowDeviceSecurityScreen').then(
        (file) => file.MobilityShowDeviceSecurityScreen,
      ),
    ),
    DEBUG_REMOTE_CONFIG: lazyScreen(() =>
      import('./configuration/RemoteConfigScreen').then((file) => file.RemoteConfigScreen),
    ),
    DEBUG_STORAGE: lazyScreen(() => import('./storage/Storage').then((file) => file.Storage)),
    STORYBOOK: lazyScreen(() => import('./gallery/Storybook').then((file) => file.Storybook)),
    DEBUG_TOKEN_PAYLOAD: lazyScreen(() =>
      import('./session/TokenPayload').then((file) => file.TokenPayload),
    ),
    DEBUG_USABILLA: lazyScreen(() =>
      import('./actions/UsabillaCampaigns').then((file) => file.UsabillaCampaigns),
    ),
    DEBUG_WEB_BRIDGE_EVENTS: lazyScreen(() =>
      import('./bridge/WebBridgeEvents').then((file) => file.WebBridgeEvents),
    ),
  },
};
