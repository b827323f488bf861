import { run } from './processes.mjs';

/** Builds the app as customers would get it. */
export const buildApp = (folder, platform = 'web', ...options) =>
  run('expo', ['export', '--platform', platform, '--output-dir', folder, ...options], {
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', CI: '1' },
  });
