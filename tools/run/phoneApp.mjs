import { join } from 'node:path';
import { globSync } from 'node:fs';
import { FOR_CUSTOMERS } from '../build/settings.ts';
import { buildApp } from './buildApp.mjs';
import { run } from './processes.mjs';

const COMPILER = `node_modules/hermes-compiler/hermesc/${
  { darwin: 'osx', win32: 'win64' }[process.platform] ?? 'linux64'
}-bin/hermesc`;

/** Its address leads to the local back end, as all others do. */
const REMOTE_CONFIGURATION = 'https://configuration.yelto.example/remote-configuration';

/** Builds the app for a phone, has the phones' compiler read it, and goes through it as a customer would. */
export async function tryPhoneApp(platform, folder) {
  // Readable, so that a failure tells where it happened.
  const options = ['--no-bytecode', '--no-minify'];
  const settings = {
    ...FOR_CUSTOMERS,
    EXPO_PUBLIC_YELTO_REMOTE_CONFIGURATION: REMOTE_CONFIGURATION,
  };
  const build = await buildApp(folder, { platform, settings, options });
  if (build.code !== 0) return build;
  const [bundle] = globSync(join(folder, `_expo/static/js/${platform}/*.js`));
  const program = join(folder, 'program');
  const compilation = await run(COMPILER, ['-w', '-emit-binary', '-out', program, bundle]);
  return compilation.code === 0
    ? run('node', [...process.execArgv, 'e2e/phone/journey.ts', platform, bundle])
    : compilation;
}
