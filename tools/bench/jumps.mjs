/** How far what a customer already sees moves while screens open: 0 is nothing, 1 the whole window by its own height. */
/* oxlint-disable unicorn/consistent-function-scoping -- the page gets one function with all it needs */
import { openApp } from './day.mjs';

/** In Dutch: the screen, and what is pressed for it. Steps without a name lead on; `leave` goes back afterwards. */
const SCREENS = [
  { what: 'the greeting of Harvel', press: 'Harvel$' },
  { press: 'Volgende' },
  { press: 'Volgende' },
  { press: 'Verder' },
  { press: 'Home' },
  { what: 'Harvel', press: 'Harvel$' },
  { what: 'promotions', press: 'Acties$', leave: true },
  { what: 'favourites', press: 'Favorieten$', leave: true },
  { what: 'assortment', press: 'Assortiment$', leave: true },
  { what: 'profile', press: 'Profiel' },
  { what: 'receipts', press: 'Kastickets$', leave: true },
  { what: 'statistics', press: 'Uitgaven$', leave: true },
  { what: 'vouchers', press: 'Waardebonnen$', leave: true },
  { what: 'payments', press: 'Betalen via Yelto', leave: true },
  { what: 'fuelling', press: 'Tanken en laden', leave: true },
];

/** Long enough for the answers of a slow connection. */
const REST = 3000;

/** Runs in the page. Presses by script don't count as the customer's, after which any jump would be forgiven. */
function watchJumps() {
  globalThis.jumps = 0;
  new PerformanceObserver((list) => {
    for (const { value } of list.getEntries()) globalThis.jumps += value;
  }).observe({ type: 'layout-shift', buffered: true });
}

/** Runs in the page. */
async function press(name) {
  const start = performance.now();
  for (;;) {
    const control = [...document.querySelectorAll('button, a, [role]')].findLast(
      (found) =>
        new RegExp(`^${name}`).test(found.ariaLabel ?? found.textContent) &&
        found.checkVisibility() &&
        !found.closest('[inert], [aria-hidden="true"]'),
    );
    if (control) {
      globalThis.jumps = 0;
      return control.click();
    }
    if (performance.now() - start > 30_000) throw new Error(`"${name}" doesn't appear.`);
    await new Promise((resolve) => requestAnimationFrame(resolve));
  }
}

/** Each answer takes its time, and they come in another order than they were asked for. */
async function slowDown(context, address) {
  let count = 0;
  await context.route(`${address}/graphql*`, async (route) => {
    count += 1;
    await new Promise((resolve) => setTimeout(resolve, 300 + ((count * 370) % 1900)));
    await route.continue().catch(() => {});
  });
}

/** Each screen, opened for the first time, with how far it jumped. */
export async function measureJumps(browser, address) {
  const page = await openApp(browser, address, 'complete', watchJumps);
  const readJumps = async () => {
    await page.waitForTimeout(REST);
    return page.evaluate(() => globalThis.jumps);
  };
  const measured = [];
  for (const { what, press: name, leave } of SCREENS) {
    await page.evaluate(press, name);
    const jump = await readJumps();
    if (what) measured.push({ what, jump });
    if (leave) await page.goBack();
  }
  await slowDown(page.context(), address);
  await page.evaluate(press, 'Home');
  await page.reload();
  await page.waitForTimeout(REST);
  measured.push({ what: 'home, on a slow connection', jump: await readJumps() });
  await page.context().close();
  return measured;
}
