/** `npm start`: the back end and the app in the browser, until Ctrl-C. `npm start -- --fresh` forgets what was changed. */
import { existsSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { SEED_CUSTOMERS, SEED_PASSWORD } from '../backend/world/customers.ts';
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

const generated = run('graphql-codegen', ['--config', 'codegen.ts']);

/** The back end takes the first free port; who has it has the app's port of the same rank, and data of its own. */
const backEndPort = await new Promise((resolve) => {
  const backEnd = start('node', ['backend/main.ts', ...(fresh ? ['--fresh'] : [])], {
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, YELTO_PORT: String(BACK_END_PORT) },
  });
  backEnd.stdout.setEncoding('utf8').on('data', (text) => {
    const [, port] = text.match(/http:\/\/127\.0\.0\.1:(\d+)/) ?? [];
    if (port) resolve(Number(port));
    else process.stdout.write(text);
  });
  onUnexpectedEnd(backEnd, (code) => fail(`The back end ended with ${code}.`));
});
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
