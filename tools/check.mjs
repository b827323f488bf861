/**
 * Checks one folder in seconds: `npm run check -- src/theme`.
 * Types and imports are always read in the whole project, but only the folder's own mistakes are shown.
 */
import { spawnSync } from 'node:child_process';
import { relative } from 'node:path';
import { WITH_TYPES } from './run/lint.mjs';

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

const isOwn = (file) => folders.some((folder) => file === folder || file.startsWith(`${folder}/`));

const failures = [];
const step = (name, isClean) => {
  if (!isClean) failures.push(name);
};

const documents = run('graphql-codegen', ['--config', 'codegen.ts'], { stdio: 'pipe' });
if (documents.status !== 0) console.log(documents.stdout + documents.stderr);
step('documents', documents.status === 0);
const types = run('tsc', ['--noEmit', '--pretty', 'false'], { stdio: 'pipe' });
const mistakes = types.stdout.split('\n').filter((line) => isOwn(line.split('(')[0]));
if (mistakes.length > 0) console.log(mistakes.join('\n'));
step('types', mistakes.length === 0);

const imports = run('depcruise', ['src', 'backend', '--output-type', 'json'], {
  stdio: 'pipe',
  maxBuffer: Infinity,
});
const wrongImports = readViolations(imports).filter(({ importers }) => importers.some(isOwn));
for (const { rule, path } of wrongImports) console.log(`${rule}:\n  ${path.join('\n  → ')}`);
step('imports', wrongImports.length === 0);

step('lint', run('oxlint', folders).status === 0);
step('lint with types', run('oxlint', [...WITH_TYPES, ...folders]).status === 0);
step(
  'format',
  run('oxfmt', ['--write', '--no-error-on-unmatched-pattern', ...folders]).status === 0,
);
// Others work on this machine as well.
step('tests', run('jest', ['--passWithNoTests', '--maxWorkers=2', ...folders]).status === 0);

console.log(failures.length === 0 ? 'All clean.' : `Not clean: ${failures.join(', ')}`);
process.exit(failures.length === 0 ? 0 : 1);

/** Each broken rule with the files on its way, and those whose import breaks it: all of a circle, else the last. */
function readViolations({ stdout, stderr }) {
  if (!stdout) return [{ rule: stderr, path: [], importers: folders }];
  return JSON.parse(stdout).summary.violations.map(({ rule, from, to, cycle, via }) => {
    const path = [from, ...(cycle ?? via ?? [{ name: to }]).map(({ name }) => name)];
    return { rule: rule.name, path, importers: cycle ? path : path.slice(-2, -1) };
  });
}
