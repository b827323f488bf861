import { join } from 'node:path';
import { globSync } from 'node:fs';
import { buildApp } from './buildApp.mjs';
import { run } from './processes.mjs';

const COMPILER = `node_modules/hermes-compiler/hermesc/${
  { darwin: 'osx', win32: 'win64' }[process.platform] ?? 'linux64'
}-bin/hermesc`;

/** Builds the app for a phone, has the phones' compiler read it, and goes through it as a customer would. */
export async function tryPhoneApp(platform, folder) {
  // Readable, so that a failure tells where it happened.
  const build = await buildApp(folder, platform, '--no-bytecode', '--no-minify');
  if (build.code !== 0) return build;
  const [bundle] = globSync(join(folder, `_expo/static/js/${platform}/*.js`));
  const program = join(folder, 'program');
  const compilation = await run(COMPILER, ['-w', '-emit-binary', '-out', program, bundle]);
  return compilation.code === 0
    ? run('node', [...process.execArgv, 'e2e/phone/journey.ts', platform, bundle])
    : compilation;
}
