/** `npm run bench`: measures the built app in a real browser; the medians of several runs count. */
import { chromium } from '@playwright/test';
import { startBackEnd } from '../e2e/backEnd.ts';
import { measureScrolling } from './bench/scrolling.mjs';
import { measureStart } from './bench/startUp.mjs';
import { buildApp } from './run/buildApp.mjs';
import { findChromium, WITHOUT_CHROMIUM } from './run/chromium.mjs';
import { ownFolder } from './run/ownFolder.mjs';
import { run } from './run/processes.mjs';

const RUNS = 5;

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

async function medians(measure) {
  const runs = [];
  for (let count = 0; count < RUNS; count += 1) runs.push(await measure());
  return Object.fromEntries(
    Object.keys(runs[0]).map((key) => [key, median(runs.map((measured) => measured[key]))]),
  );
}

const megabytes = (bytes) => `${(bytes / 1e6).toFixed(2)} MB`;
const milliseconds = (time) => `${time} ms`;

const executablePath = findChromium();
if (!executablePath) {
  console.error(WITHOUT_CHROMIUM);
  process.exit(1);
}
const folder = ownFolder('bench');
for (const step of [
  () => run('graphql-codegen', ['--config', 'codegen.ts']),
  () => buildApp(folder),
]) {
  const { code, output } = await step();
  if (code !== 0) {
    console.error(output);
    process.exit(1);
  }
}

const backEnd = await startBackEnd(folder);
const browser = await chromium.launch({ executablePath });
try {
  // The first visit warms up the back end, not the browser, which begins each run with nothing.
  await measureStart(browser, backEnd.address);
  const start = await medians(() => measureStart(browser, backEnd.address));
  const slowStart = await medians(() => measureStart(browser, backEnd.address, { slowdown: 4 }));
  const scrolling = await medians(() => measureScrolling(browser, backEnd.address));

  const rows = [
    ['start-up JavaScript', megabytes(start.raw), ''],
    ['start-up JavaScript, gzipped', megabytes(start.gzipped), '0.76 MB'],
    ['first control that can be pressed and stays', milliseconds(start.firstControl), '1000 ms'],
    ['  long tasks, the longest', `${start.longTasks}, ${milliseconds(start.longestTask)}`, ''],
    ['  the same, processor 4× slower', milliseconds(slowStart.firstControl), '3000 ms'],
    [
      '  long tasks, the longest',
      `${slowStart.longTasks}, ${milliseconds(slowStart.longestTask)}`,
      '',
    ],
    ['scrolling 1,000 rows, longest frame', milliseconds(scrolling.longestFrame), '50 ms'],
    ['  frames over 50 ms', String(scrolling.slowFrames), '0'],
    ['  rows mounted at most', String(scrolling.mountedRows), ''],
  ];
  console.log(
    `\n${`Medians of ${RUNS} runs`.padEnd(44)}${'measured'.padStart(14)}${'budget'.padStart(12)}`,
  );
  for (const [name, measured, budget] of rows) {
    console.log(`${name.padEnd(44)}${measured.padStart(14)}${budget.padStart(12)}`);
  }
  console.log(`\n${JSON.stringify({ start, slowStart, scrolling })}`);
} finally {
  await browser.close();
  await backEnd.stop();
}
