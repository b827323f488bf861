/** `npm start`: the back end and the app in the browser, until Ctrl-C. `npm start -- --fresh` forgets what was changed. */
import { existsSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { SEED_CUSTOMERS, SEED_PASSWORD } from '../backend/world/customers.ts';
import { startBackEnd } from './run/backEnd.mjs';
import { onChange } from './run/onChange.mjs';
import { freePort, untilAnswering } from './run/ports.mjs';
import { onUnexpectedEnd, run, start, stopAll } from './run/processes.mjs';

const BACK_END_PORT = 4000;
const APP_PORT = 8081;

async function fail(message) {
  console.error(message);
  await stopAll();
  process.exit(1);
}

const readArguments = () => {
  try {
    return parseArgs({ options: { fresh: { type: 'boolean', default: false } } }).values;
  } catch (error) {
    console.error(`${error.message}\nUsage: npm start [-- --fresh]`);
    process.exit(2);
  }
};
const { fresh } = readArguments();

const generate = () => run('graphql-codegen', ['--config', 'codegen.ts']);
const generated = generate();

const backEndPort = await startBackEnd(BACK_END_PORT, fresh);
const backEnd = `http://localhost:${backEndPort}`;

// The bundler notices what changes, but not reliably what is new while it starts.
if (!existsSync('src/api/schema/generated')) await generated;

const appPort = await freePort(APP_PORT + backEndPort - BACK_END_PORT);
const app = `http://localhost:${appPort}`;
const bundler = start('expo', ['start', '--port', String(appPort)], {
  stdio: ['ignore', 'pipe', 'inherit'],
  env: {
    ...process.env,
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    // The browser needs neither a debugger from outside nor an announcement in the network.
    EXPO_UNSTABLE_HEADLESS: '1',
    EXPO_PUBLIC_YELTO_BACKEND: backEnd,
  },
});
bundler.stdout.setEncoding('utf8').on('data', (text) => {
  if (/error|failed|warn|unable/i.test(text)) process.stdout.write(text);
});
onUnexpectedEnd(bundler, (exitCode) => fail(`The bundler ended with ${exitCode}.`));

const { code, output } = await generated;
if (code !== 0) await fail(`The documents and types could not be generated:\n${output}`);
onChange('src', /(operations|fragments|enums)\.ts$|\.graphql$/, async () => {
  const again = await generate();
  if (again.code !== 0) console.error(again.output);
});

// The first bundle takes the longest, so it is made before the address is shown.
const page = await (await untilAnswering(app)).text();
const [, bundle] = page.match(/<script src="([^"]+)"/) ?? [];
const answer = bundle && (await fetch(new URL(bundle, app)));
await answer?.arrayBuffer();

console.log(`
  ${answer?.ok ? 'Yelto is running.' : 'Yelto is running, but the app has a mistake: see above, or open it.'}

  App       ${app}
  Back end  ${backEnd}/control   (what it does, and how to make it fail)

  Sign in as ${SEED_CUSTOMERS[0].email} with the password ${SEED_PASSWORD}
  Ctrl-C ends everything.
`);
