import { onChange } from './onChange.mjs';
import { onUnexpectedEnd, start } from './processes.mjs';

/** It borrows drawings from the app, whose package has no type. */
const UNTYPED_PACKAGES = '--disable-warning=MODULE_TYPELESS_PACKAGE_JSON';

/**
 * Starts the back end at the first free port, and again at the same one whenever its code changes. Who has the port
 * has the app's port of the same rank, and data of its own.
 */
export const startBackEnd = (firstPort, isFresh) =>
  new Promise((resolve) => {
    let port = firstPort;
    let options = isFresh ? ['--fresh'] : [];
    let backEnd;
    const launch = () => {
      backEnd = start('node', [UNTYPED_PACKAGES, 'backend/main.ts', ...options], {
        stdio: ['ignore', 'pipe', 'inherit'],
        env: { ...process.env, YELTO_PORT: String(port) },
      });
      backEnd.stdout.setEncoding('utf8').on('data', (text) => {
        const [, found] = text.match(/http:\/\/127\.0\.0\.1:(\d+)/) ?? [];
        if (!found) return process.stdout.write(text);
        port = Number(found);
        options = [];
        resolve(port);
      });
      // Without a code it was told to end.
      onUnexpectedEnd(backEnd, (code) => {
        if (code !== null) {
          console.error(`The back end ended with ${code}. It starts again once its code changes.`);
        }
      });
    };
    launch();
    onChange('backend', /\.(ts|json)$/, () => {
      if (backEnd.exitCode !== null) return launch();
      backEnd.once('exit', launch);
      backEnd.kill();
    });
  });
