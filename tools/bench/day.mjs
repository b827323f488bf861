/** A customer's days, step by step: how soon each is drawn, and for how long the screen stands still on the way. */
/* oxlint-disable unicorn/consistent-function-scoping -- the page gets one function with all it needs */
import { signIn } from '../../e2e/signIn.ts';

/** In Dutch: what the customer does, what is pressed or typed for it, and what then has to be there. Steps without a name lead on. */
const DAY = [
  { what: 'see the shops', press: 'Winkelen', until: 'Harvel' },
  { what: 'home, complete', press: 'Home', until: 'Appeltaart, ' },
  { what: 'open a recipe', press: 'Appeltaart, ', until: 'Voeg \\d+ ingrediënten toe aan' },
  { what: 'for one more', press: 'Aantal porties verhogen', until: 'Voeg \\d+ ingrediënten' },
  { what: 'choose a list', press: 'Voeg \\d+ ingrediënten toe aan', until: 'Harvel-lijstje' },
  { what: 'look round', press: 'Harvel-lijstje', until: 'Volgende' },
  { press: 'Volgende', until: 'Volgende' },
  { press: 'Volgende', until: 'Verder' },
  { what: 'see its products', press: 'Verder', until: 'Voeg \\d+ producten toe$' },
  { what: 'put them on the list', press: 'Voeg \\d+ producten toe$', until: 'Terug naar Recepten' },
  { press: 'Terug naar Recepten', until: 'Lijstjes' },
  { what: 'all lists', press: 'Lijstjes', until: 'Harvel-lijstje' },
  { what: 'open a list of 250', press: 'Harvel-lijstje', until: 'checkbox' },
  { what: 'tick something off', press: 'checkbox', until: 'checkbox' },
  { what: 'look for one more product', press: 'Voeg product toe', until: 'Product scannen' },
  { what: 'scan it', press: 'Product scannen', until: 'Bevestigen' },
  { press: 'Barcodenummer', until: 'Bevestigen' },
  { what: 'type its number', type: '2000106090002', until: 'Bevestigen' },
  { what: 'find it', press: 'Bevestigen', until: 'Meer info' },
  { what: 'back to the list', press: 'Terug', until: 'Bevestigen' },
  { press: 'Terug', until: 'Sluiten' },
  { press: 'Sluiten', until: 'checkbox' },
  { what: 'all lists', press: 'Lijstjes', until: 'Pikwell-winkelwagen' },
  { what: 'open the basket', press: 'Pikwell-winkelwagen', until: '\\d+ st\\.' },
  { what: 'change an amount', press: '\\d+ st\\.', until: 'Hoeveelheid verhogen' },
  { what: 'one more', press: 'Hoeveelheid verhogen', until: 'Hoeveelheid verhogen' },
  { press: 'Home', until: 'Home' },
  { what: 'home again', press: 'Home', until: 'Zoek een product' },
  { what: 'search', press: 'Zoek een product', until: 'Volgende' },
  { press: 'Volgende', until: 'Ontdek meer' },
  { press: 'Ontdek meer', until: 'Rilo' },
  { what: 'type a letter', type: 'm', until: 'Rilo' },
  { what: 'type three more', type: 'elk', until: 'Rilo' },
  { what: 'see what is found', type: '\n', until: 'Terravi ' },
];

/** What the week brings besides: the customer's own side. */
const WEEK = [
  { what: 'who I am', press: 'Profiel', until: 'Kastickets' },
  { what: 'my account', press: 'Emma Verlinden', until: 'Persoonlijke gegevens' },
  { press: 'Terug', until: 'Kastickets' },
  { what: 'my receipts', press: 'Kastickets', until: 'Harvel Gent' },
  { press: 'Terug', until: 'Uitgaven' },
  { what: 'what I have spent', press: 'Uitgaven', until: 'Gemiddeld' },
  { what: 'on what, in a month', press: 'menuitem', until: 'slider' },
  { press: 'Terug', until: 'Gemiddeld' },
  { press: 'Terug', until: 'Waardebonnen' },
  { what: 'my vouchers', press: 'Waardebonnen', until: 'Cadeaukaart Harvel' },
  { what: 'what is on one', press: 'Cadeaukaart Harvel', until: 'Yelto QR-code tonen' },
  { press: 'Terug', until: 'Waardebon toevoegen' },
  { press: 'Terug', until: 'Meldingen' },
  { what: 'my messages', press: 'Meldingen', until: 'menuitem' },
  { press: 'Terug', until: 'Tanken en laden' },
  { what: 'fuel and charge', press: 'Tanken en laden', until: 'Activeer' },
];

/** Five screens and the ways back. */
const ROUND = [
  { press: 'Appeltaart, ', until: 'Voeg \\d+ ingrediënten' },
  { press: 'Terug', until: 'Zoek een product' },
  { press: 'Zoek een product', until: 'Rilo' },
  { press: 'Terug', until: 'Barcode scannen' },
  { press: 'Weekplanning', until: 'radio' },
  { press: 'Terug', until: 'Zoek een product' },
  { press: 'Lijstjes', until: 'Harvel-lijstje' },
  { press: 'Harvel-lijstje', until: 'checkbox' },
  { press: 'Terug', until: 'Pikwell-winkelwagen' },
  { press: 'Pikwell-winkelwagen', until: '\\d+ st\\.' },
  { press: 'Terug', until: 'Harvel-lijstje' },
  { press: 'Home', until: 'Zoek een product' },
];
const SCREENS_OF_ROUND = 5;

/** What search and lists show only once. */
const FIRST_VISIT = [
  { press: 'Zoek een product', until: 'Volgende' },
  { press: 'Volgende', until: 'Ontdek meer' },
  { press: 'Ontdek meer', until: 'Rilo' },
  { press: 'Terug', until: 'Barcode scannen' },
  { press: 'Lijstjes', until: 'Harvel-lijstje' },
  { press: 'Harvel-lijstje', until: 'Volgende' },
  { press: 'Volgende', until: 'Volgende' },
  { press: 'Volgende', until: 'Verder' },
  { press: 'Verder', until: 'checkbox' },
  { press: 'Terug', until: 'Pikwell-winkelwagen' },
  { press: 'Home', until: 'Zoek een product' },
];

/** Runs in the page, which then notes each frame that takes longer than 50 ms. */
function watchFrames() {
  globalThis.slowFrames = [];
  new PerformanceObserver((list) => {
    globalThis.slowFrames.push(...list.getEntries());
  }).observe({ type: 'long-animation-frame' });
}

/** Runs in the page: presses as a hand would, waits for what comes of it, and for what still follows. */
async function takeStep({ press, until, rest }) {
  const frame = () => new Promise((resolve) => requestAnimationFrame(resolve));
  const find = (name) =>
    [...document.querySelectorAll('button, a, input, [role]')].findLast(
      (control) =>
        (control.getAttribute('role') === name ||
          new RegExp(`^${name}`).test(control.ariaLabel ?? control.textContent)) &&
        control.checkVisibility() &&
        !control.closest('[inert], [aria-hidden="true"]'),
    );
  // Kept, they would count as left behind by the app.
  globalThis.slowFrames.length = 0;
  const start = performance.now();
  const appear = async (name) => {
    for (;;) {
      const control = find(name);
      if (control) return control;
      if (performance.now() - start > 30_000) throw new Error(`"${name}" doesn't appear.`);
      await frame();
    }
  };
  if (press) {
    const control = await appear(press);
    control.focus();
    control.click();
    await frame();
  }
  await appear(until);
  const time = performance.now() - start;
  await new Promise((resolve) => setTimeout(resolve, rest));
  // A frame is told of once it has ended, and may have begun within the rest.
  await frame();
  await frame();
  // One in which nothing ran was put off by the browser, not by the app.
  const frames = globalThis.slowFrames.filter(
    ({ startTime, scripts, blockingDuration }) =>
      startTime > start - 50 && (scripts.length > 0 || blockingDuration > 0),
  );
  return { time, longestFrame: Math.max(0, ...frames.map(({ duration }) => duration)) };
}

/** `watch` runs in the page, from its first moment on. */
export async function openApp(browser, address, customer, watch = watchFrames) {
  const context = await browser.newContext({
    baseURL: address,
    viewport: { width: 390, height: 844 },
    locale: 'nl-BE',
    timezoneId: 'Europe/Brussels',
  });
  const page = await context.newPage();
  await page.addInitScript(watch);
  await signIn(page, customer);
  await page.waitForTimeout(1000);
  return page;
}

async function walk(page, steps, rest) {
  const taken = [];
  for (const { what, press, type, until } of steps) {
    const step = page.evaluate(takeStep, { press, until, rest });
    if (type) await page.keyboard.type(type);
    const { time, longestFrame } = await step;
    if (what) taken.push({ what, time, longestFrame });
    else if (taken.length > 0) {
      taken.at(-1).longestFrame = Math.max(taken.at(-1).longestFrame, longestFrame);
    }
  }
  return taken;
}

/** What the page holds once everything that can be forgotten is. */
async function countHeld(page) {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  const { nodes } = await session.send('Memory.getDOMCounters');
  await session.detach();
  return { memory: usedSize, nodes };
}

/** Each step with its time and its longest frame over 50 ms. */
export async function measureDay(browser, address) {
  const steps = [];
  for (const [customer, way] of [
    // Her list and her basket are full.
    ['manyLists', DAY],
    ['complete', WEEK],
  ]) {
    const page = await openApp(browser, address, customer);
    steps.push(...(await walk(page, way, 1000)));
    await page.context().close();
  }
  return steps;
}

/** Until then the browser still compiles what is used often, and the app's own notes of what happened grow to their limits. */
const WARM_UP = 4;

/** What a hundred opened screens leave behind, once the caches are full. */
export async function measureLeftovers(browser, address) {
  const page = await openApp(browser, address, 'manyLists');
  const openHundredScreens = async () => {
    for (let screens = 0; screens < 100; screens += SCREENS_OF_ROUND) await walk(page, ROUND, 100);
  };
  await walk(page, FIRST_VISIT, 500);
  for (let hundreds = 0; hundreds < WARM_UP; hundreds += 1) await openHundredScreens();
  const before = await countHeld(page);
  await openHundredScreens();
  const after = await countHeld(page);
  await page.context().close();
  return { memory: after.memory - before.memory, nodes: after.nodes - before.nodes };
}
