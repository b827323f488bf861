/**
 * `npm test`: everything that can be proved on this machine. What doesn't need the build runs beside
 * it; a check that fails doesn't stop the others, so that one run tells all.
 */
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { startBackEnd } from '../e2e/backEnd.ts';
import { leadHome } from '../e2e/leadHome.ts';
import { measureStart } from './bench/startUp.mjs';
import { FOR_CUSTOMERS } from './build/settings.ts';
import { buildApp } from './run/buildApp.mjs';
import { findChromium, WITHOUT_CHROMIUM } from './run/chromium.mjs';
import { WITH_TYPES } from './run/lint.mjs';
import { ownFolder } from './run/ownFolder.mjs';
import { tryPhoneApp } from './run/phoneApp.mjs';
import { run } from './run/processes.mjs';
import { readJourneyReport, readUnitReport } from './run/reports.mjs';

/** The start of the app has a budget of 0.76 MB; past this limit something has slipped into it. */
const LARGEST_START = 850_000;

const own = ownFolder('test');
/** Journeys need one that asks the local back end; customers get the other. */
const app = join(own, 'app');
const appForCustomers = join(own, 'app-for-customers');
const unitReport = join(own, 'unit.json');
const journeyReport = join(own, 'journeys.json');
/** Pictures and traces of journeys that failed stay for a look at them. */
const traces = join('.local', `failed-journeys-${process.pid}`);

const RULES = ['--config', '.dependency-cruiser.cjs'];

const total = { passed: 0, failed: 0 };

/** Prints how a step went, and all that its failures say. */
async function step(name, work) {
  const started = performance.now();
  let result;
  try {
    result = await work();
  } catch (error) {
    result = { passed: 0, failed: 1, failures: [String(error?.stack ?? error)] };
  }
  const { passed, failed, failures = [], remark } = result;
  total.passed += passed;
  total.failed += failed;
  const seconds = ((performance.now() - started) / 1000).toFixed(1);
  const counts = passed + failed > 1 ? `: ${passed} passed, ${failed} failed` : '';
  console.log(`${failed === 0 ? '✓' : '✗'} ${name}${counts}${remark ?? ''} (${seconds} s)`);
  if (failures.length > 0) console.log(`\n${failures.join('\n')}`);
  return failed === 0;
}

const outcome = ({ code, output }) =>
  code === 0 ? { passed: 1, failed: 0 } : { passed: 0, failed: 1, failures: [output] };

const check = (name, command, ...args) => step(name, async () => outcome(await run(command, args)));

/** Runs tests that write a report; one that ends badly without a failed test has failed as a whole. */
async function runTests(command, args, read, env = {}) {
  const { code, output } = await run(command, args, { env: { ...process.env, ...env } });
  let report;
  try {
    report = read();
  } catch {
    return { passed: 0, failed: 1, failures: [output] };
  }
  if (report.passed + report.failed === 0 || (code !== 0 && report.failed === 0)) {
    return { ...report, failed: 1, failures: [output] };
  }
  return report;
}

const unitTests = () =>
  runTests('jest', ['--json', `--outputFile=${unitReport}`], () => readUnitReport(unitReport));

const journeys = (executablePath) =>
  runTests('playwright', ['test', '--reporter=json'], () => readJourneyReport(journeyReport), {
    YELTO_APP: app,
    YELTO_RESULTS: traces,
    CHROMIUM_PATH: executablePath,
    PLAYWRIGHT_JSON_OUTPUT_NAME: journeyReport,
  });

const browserBuild = (name, folder, settings) =>
  step(name, async () => outcome(await buildApp(folder, { settings })));

const phoneApp = (platform) =>
  step(`app for ${platform}`, async () =>
    outcome(await tryPhoneApp(platform, join(own, platform))),
  );

async function sizeOfStart(executablePath) {
  const backEnd = await startBackEnd(appForCustomers);
  const browser = await chromium.launch({ executablePath });
  try {
    const { raw, gzipped } = await measureStart(browser, backEnd.address, {
      prepare: (context) => leadHome(context, backEnd.address),
    });
    const remark = `: ${(raw / 1e6).toFixed(2)} MB, gzipped ${(gzipped / 1e6).toFixed(2)} MB`;
    const failures = [
      `It may have ${LARGEST_START / 1e6} MB gzipped: see src/app/start/README.md.`,
    ];
    return gzipped > 0 && gzipped <= LARGEST_START
      ? { passed: 1, failed: 0, remark }
      : { passed: 0, failed: 1, remark, failures };
  } finally {
    await browser.close();
    await backEnd.stop();
  }
}

async function testInBrowser(isBuilt, isBuiltForCustomers) {
  const executablePath = findChromium();
  if (!executablePath) {
    await step('journeys', async () => ({ passed: 0, failed: 1, failures: [WITHOUT_CHROMIUM] }));
    return;
  }
  if (isBuiltForCustomers) await step('start-up JavaScript', () => sizeOfStart(executablePath));
  if (isBuilt && (await step('journeys', () => journeys(executablePath)))) {
    rmSync(traces, { recursive: true, force: true });
  }
}

if (await check('documents and types', 'graphql-codegen', '--config', 'codegen.ts')) {
  const build = browserBuild('browser build', app);
  await Promise.all([
    check('type checks', 'tsc', '--noEmit'),
    check('lint', 'oxlint', '--quiet'),
    check('lint with types', 'oxlint', ...WITH_TYPES),
    check('format', 'oxfmt', '--check'),
    check('import direction and cycles', 'depcruise', 'src', 'backend', ...RULES),
    check('unused files, exports and packages', 'knip'),
  ]);
  await step('unit tests', unitTests);
  const [isBuiltForCustomers] = await Promise.all([
    browserBuild('browser build for customers', appForCustomers, FOR_CUSTOMERS),
    phoneApp('android'),
    phoneApp('ios'),
  ]);
  await testInBrowser(await build, isBuiltForCustomers);
}

console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed === 0 ? 0 : 1);
