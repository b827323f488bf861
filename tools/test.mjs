/**
 * `npm test`: everything that can be proved on this machine. What doesn't need the build runs beside
 * it; a check that fails doesn't stop the others, so that one run tells all.
 */
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { findChromium } from './run/chromium.mjs';
import { run } from './run/processes.mjs';

const own = join('.local', `test-${process.pid}`);
const app = join(own, 'app');
const unitReport = join(own, 'unit.json');
const journeyReport = join(own, 'journeys.json');
mkdirSync(own, { recursive: true });

let passed = 0;
let failed = 0;

const tell = (name, isClean, output, counts = isClean ? [1, 0] : [0, 1]) => {
  passed += counts[0];
  failed += counts[1];
  console.log(
    `${isClean ? '✓' : '✗'} ${name}${counts[0] + counts[1] > 1 ? ` (${counts[0]} passed, ${counts[1]} failed)` : ''}`,
  );
  if (!isClean) console.log(output.slice(-20_000));
};

const check = async (name, command, ...args) => {
  const { code, output } = await run(command, args);
  tell(name, code === 0, output);
  return code === 0;
};

const countUnits = () => {
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(
    readFileSync(unitReport, 'utf8'),
  );
  return [numPassedTests, numFailedTests + numRuntimeErrorTestSuites];
};

const countJourneys = () => {
  const { stats, errors } = JSON.parse(readFileSync(journeyReport, 'utf8'));
  return [stats.expected + stats.flaky, stats.unexpected + errors.length];
};

const withCounts = async (name, count, command, args, env = {}) => {
  const { code, output } = await run(command, args, { env: { ...process.env, ...env } });
  let counts;
  try {
    counts = count();
    if (code !== 0 && counts[1] === 0) counts[1] = 1;
  } catch {
    counts = code === 0 ? [0, 1] : undefined;
  }
  tell(name, code === 0 && counts?.[1] === 0, output, counts);
};

try {
  if (
    await check('documents and types are generated', 'graphql-codegen', '--config', 'codegen.ts')
  ) {
    const build = run('expo', ['export', '--platform', 'web', '--output-dir', app], {
      env: { ...process.env, EXPO_NO_TELEMETRY: '1', CI: '1' },
    });
    await Promise.all([
      check('types', 'tsc', '--noEmit'),
      check('lint', 'oxlint'),
      check('format', 'oxfmt', '--check'),
      check(
        'import direction and cycles',
        'depcruise',
        'src',
        'backend',
        '--config',
        '.dependency-cruiser.cjs',
      ),
      check('unused files and packages', 'knip'),
    ]);
    await withCounts('unit tests', countUnits, 'jest', ['--json', `--outputFile=${unitReport}`]);

    const { code, output } = await build;
    tell('browser build', code === 0, output);
    if (code === 0) {
      await withCounts('journeys', countJourneys, 'playwright', ['test', '--reporter=json'], {
        YELTO_APP: app,
        YELTO_RESULTS: join('.local', 'journeys'),
        CHROMIUM_PATH: findChromium(),
        PLAYWRIGHT_JSON_OUTPUT_NAME: journeyReport,
      });
    }
  }
} catch (error) {
  tell('the run itself', false, String(error?.stack ?? error));
} finally {
  rmSync(own, { recursive: true, force: true });
}

console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed === 0 ? 0 : 1;
