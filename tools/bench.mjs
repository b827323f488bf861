/** `npm run bench`: measures the built app in a real browser; the medians of several runs count. */
import { chromium } from '@playwright/test';
import { startBackEnd } from '../e2e/backEnd.ts';
import { measureDay, measureLeftovers } from './bench/day.mjs';
import { measureJumps } from './bench/jumps.mjs';
import { measureScrolling } from './bench/scrolling.mjs';
import { measureStart } from './bench/startUp.mjs';
import { buildApp } from './run/buildApp.mjs';
import { findChromium, WITHOUT_CHROMIUM } from './run/chromium.mjs';
import { ownFolder } from './run/ownFolder.mjs';
import { run } from './run/processes.mjs';

const RUNS = 5;

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** All of it takes a quarter of an hour. */
const announce = (what) => console.log(`measuring ${what} …`);

async function medians(measure) {
  const runs = [];
  for (let count = 0; count < RUNS; count += 1) runs.push(await measure());
  return Object.fromEntries(
    Object.keys(runs[0]).map((key) => [key, median(runs.map((measured) => measured[key]))]),
  );
}

const megabytes = (bytes) => `${(bytes / 1e6).toFixed(2)} MB`;
const milliseconds = (time) => `${time} ms`;

const describeScrolling = (what, { longestFrame, slowFrames, mountedRows }) => [
  [`scrolling 1,000 ${what}, longest frame`, milliseconds(longestFrame), '50 ms'],
  ['  frames over 50 ms', String(slowFrames), '0'],
  ['  mounted at most', String(mountedRows), ''],
];

/** Each step of a customer's day: until it is drawn, and the longest frame on the way if that is over 50 ms. */
const describeDay = (days) =>
  days[0].map(({ what }, index) => {
    const medianOf = (key) => Math.round(median(days.map((steps) => steps[index][key])));
    const longestFrame = medianOf('longestFrame');
    return [
      what,
      longestFrame > 0
        ? `${medianOf('time')} ms, frame ${longestFrame} ms`
        : milliseconds(medianOf('time')),
      'frames 50 ms',
    ];
  });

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
/** The seeds come back: a customer agrees to terms once, and every week leaves its traces. */
const startAfresh = () => fetch(`${backEnd.address}/control/reset`, { method: 'POST' });
try {
  // The first visit warms up the back end, not the browser, which begins each run with nothing.
  announce('the start');
  await measureStart(browser, backEnd.address);
  const start = await medians(() => measureStart(browser, backEnd.address));
  const slowStart = await medians(() => measureStart(browser, backEnd.address, { slowdown: 4 }));
  const scroll = (gallery, testId) =>
    medians(() => measureScrolling(browser, backEnd.address, { gallery, testId }));
  announce('scrolling');
  const rows = await scroll('scrolling', 'thousandRows');
  const tiles = await scroll('thousandTiles', 'thousandTiles');
  announce("a customer's week");
  const days = [];
  for (let count = 0; count < RUNS; count += 1) {
    await startAfresh();
    days.push(await measureDay(browser, backEnd.address));
  }
  await startAfresh();
  announce('what stays in memory');
  const left = await measureLeftovers(browser, backEnd.address);
  await startAfresh();
  announce('layout shifts');
  const jumps = await measureJumps(browser, backEnd.address);

  const lines = [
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
    ...describeScrolling('rows', rows),
    ...describeScrolling('product tiles', tiles),
    ...describeDay(days),
    ...jumps.map(({ what, jump }) => [`layout shift: ${what}`, jump.toFixed(2), '0.10']),
    ['memory that a hundred screens leave behind', megabytes(left.memory), '1 MB'],
    ['  and parts of the page', String(left.nodes), '0'],
  ];
  console.log(
    `\n${`Medians of ${RUNS} runs`.padEnd(44)}${'measured'.padStart(24)}${'budget'.padStart(14)}`,
  );
  for (const [name, measured, budget] of lines) {
    console.log(`${name.padEnd(44)}${measured.padStart(24)}${budget.padStart(14)}`);
  }
  console.log(`\n${JSON.stringify({ start, slowStart, rows, tiles, left })}`);
} finally {
  await browser.close();
  await backEnd.stop();
}
