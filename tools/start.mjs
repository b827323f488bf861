/** `npm start`: the back end and the app in the browser, until Ctrl-C. */
import { SEED_CUSTOMERS, SEED_PASSWORD } from '../backend/world/customers.ts';
import { freePort, untilAnswering } from './run/ports.mjs';
import { run, start, stopAll } from './run/processes.mjs';

const fail = (what, output) => {
  console.error(`${what} failed:\n${output}`);
  stopAll();
  process.exit(1);
};

const backEndPort = await freePort(4000);
const appPort = await freePort(8081);
const backEnd = `http://localhost:${backEndPort}`;
const address = `http://localhost:${appPort}`;

const generated = run('graphql-codegen', ['--config', 'codegen.ts']);

// Each port keeps its own data: a second run beside the first is a world of its own.
start('node', ['backend/main.ts'], {
  stdio: 'inherit',
  env: {
    ...process.env,
    YELTO_PORT: String(backEndPort),
    YELTO_DATA: `.local/data-${backEndPort}`,
  },
}).once('exit', (code) => code && fail('The back end', `it ended with ${code}`));

const { code, output } = await generated;
if (code !== 0) fail('Generating the documents', output);

const bundler = start('expo', ['start', '--port', String(appPort)], {
  stdio: ['ignore', 'pipe', 'inherit'],
  env: {
    ...process.env,
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
    EXPO_PUBLIC_YELTO_BACKEND: backEnd,
  },
});
bundler.stdout.on('data', (text) => {
  if (/error|failed|warn/i.test(String(text))) process.stdout.write(text);
});
bundler.once('exit', (exitCode) => exitCode && fail('The bundler', `it ended with ${exitCode}`));

// The first bundle takes the longest, so it is made before the address is shown.
const page = await (await untilAnswering(address)).text();
const [, bundle] = page.match(/<script src="([^"]+)"/) ?? [];
if (bundle) await (await fetch(new URL(bundle, address))).arrayBuffer();
await untilAnswering(`${backEnd}/control`);

console.log(`
  Yelto is running.

  App       ${address}
  Back end  ${backEnd}/control   (what it does, and how to make it fail)

  Sign in as ${SEED_CUSTOMERS[0].email} with the password ${SEED_PASSWORD}
  Ctrl-C ends everything.
`);
