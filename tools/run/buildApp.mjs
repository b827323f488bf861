import { run } from './processes.mjs';

/** Builds the app, for the local back end unless its settings say otherwise. */
export const buildApp = (folder, { platform = 'web', settings = {}, options = [] } = {}) =>
  run('expo', ['export', '--platform', platform, '--output-dir', folder, ...options], {
    env: { ...process.env, ...settings, EXPO_NO_TELEMETRY: '1', CI: '1' },
  });
