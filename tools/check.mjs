/**
 * Checks one folder in seconds: `npm run check -- src/theme`.
 * The type checker always reads the whole project, but only the folder's own mistakes are shown.
 */
import { spawnSync } from 'node:child_process';
import { relative } from 'node:path';

const folders = process.argv.slice(2).map((folder) => relative('.', folder).replace(/\/$/, ''));
if (folders.length === 0) {
  console.error('Usage: npm run check -- <folder> [<folder> …]');
  process.exit(2);
}

const run = (command, args, options = {}) =>
  spawnSync(command, args, {
    encoding: 'utf8',
    stdio: 'inherit',
    shell: process.platform === 'win32',
    ...options,
  });

const failures = [];
const step = (name, isClean) => {
  if (!isClean) failures.push(name);
};

const documents = run('graphql-codegen', ['--config', 'codegen.ts'], { stdio: 'pipe' });
if (documents.status !== 0) console.log(documents.stdout + documents.stderr);
step('documents', documents.status === 0);
const types = run('tsc', ['--noEmit', '--pretty', 'false'], { stdio: 'pipe' });
const mistakes = types.stdout
  .split('\n')
  .filter((line) =>
    folders.some((folder) => line.startsWith(`${folder}/`) || line.startsWith(`${folder}(`)),
  );
if (mistakes.length > 0) console.log(mistakes.join('\n'));
step('types', mistakes.length === 0);

step('lint', run('oxlint', folders).status === 0);
step(
  'format',
  run('oxfmt', ['--write', '--no-error-on-unmatched-pattern', ...folders]).status === 0,
);
step('tests', run('jest', ['--passWithNoTests', ...folders]).status === 0);

console.log(failures.length === 0 ? 'All clean.' : `Not clean: ${failures.join(', ')}`);
process.exit(failures.length === 0 ? 0 : 1);
