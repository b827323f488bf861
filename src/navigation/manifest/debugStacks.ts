import { defineStack } from './definitions';

/** Developers read English. Their overview keeps this order: that of the components behind the names. */
export const DebugNavigator = defineStack({
  catchesErrors: true,
  screens: [
    { route: 'DEBUG_OVERVIEW', fixedTitle: 'Debug' },
    { route: 'DEBUG_APP_ACTIONS', fixedTitle: 'App actions' },
    { route: 'DEBUG_AUTH', fixedTitle: 'Authentication' },
    { route: 'DEBUG_B2C_CONFIG', fixedTitle: 'B2C Config' },
    { route: 'DEBUG_DYNAMIC_CONTENT', fixedTitle: 'Dynamic Content' },
    { route: 'DEBUG_ENVS', fixedTitle: 'Environments' },
    { route: 'DEBUG_FEATURE_FLAGS', fixedTitle: 'Feature flags' },
    { route: 'DEBUG_LINKING', fixedTitle: 'Deep links & Universal links' },
    { route: 'MOBILITY_SHOW_DEVICE_SECURITY', fixedTitle: 'Device security' },
    { route: 'DEBUG_REMOTE_CONFIG', fixedTitle: 'Remote Config' },
    { route: 'DEBUG_STORAGE', fixedTitle: 'Storage' },
    { route: 'STORYBOOK', fixedTitle: 'Storybook' },
    { route: 'DEBUG_TOKEN_PAYLOAD', fixedTitle: 'Token Payload' },
    { route: 'DEBUG_USABILLA', fixedTitle: 'Send Usabilla Events' },
    { route: 'DEBUG_WEB_BRIDGE_EVENTS', fixedTitle: 'Web Bridge Events' },
  ],
});
