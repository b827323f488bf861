import { run } from './processes.mjs';

/** Builds the app for the browser, as customers would get it. */
export const buildApp = (folder) =>
  run('expo', ['export', '--platform', 'web', '--output-dir', folder], {
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', CI: '1' },
  });
