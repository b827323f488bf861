/** What a customer waits for who opens the app for the first time. */
/* oxlint-disable unicorn/consistent-function-scoping -- the page gets one function with all it needs */

/**
 * Runs in the page. The start ends with the first control that can be pressed and stays so: one that something slides
 * over, or that is drawn anew, doesn't count. Long tasks count until it has stayed for a second.
 */
function observeStart() {
  const longTasks = [];
  new PerformanceObserver((list) => {
    longTasks.push(...list.getEntries().map(({ duration }) => Math.round(duration)));
  }).observe({ type: 'longtask', buffered: true });

  const isUsable = (control) => {
    const { x, y, width, height } = control.getBoundingClientRect();
    return width > 0 && control.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  };
  let usableSince = new Map();
  const look = () => {
    const now = performance.now();
    const isCovered = document.querySelector('#splash:not([data-leaving])');
    const controls = [...document.querySelectorAll('button, a[href], input, [role="button"]')];
    const usable = isCovered ? [] : controls.filter(isUsable);
    usableSince = new Map(usable.map((control) => [control, usableSince.get(control) ?? now]));
    const firstControl = Math.min(...usableSince.values());
    if (now - firstControl < 1000 || usable.length === 0) return requestAnimationFrame(look);
    const scripts = performance
      .getEntriesByType('resource')
      .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd <= firstControl)
      .map(({ decodedBodySize, encodedBodySize }) => ({
        raw: decodedBodySize,
        gzipped: encodedBodySize,
      }));
    globalThis.startUp = { firstControl: Math.round(firstControl), scripts, longTasks };
  };
  requestAnimationFrame(look);
}

/**
 * Opens the app with nothing cached, on a processor that is slowed as many times as asked. `prepare` gets the browser's
 * context before anything is opened.
 */
export async function measureStart(browser, address, { slowdown = 1, prepare } = {}) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'nl-BE',
  });
  try {
    await prepare?.(context);
    const page = await context.newPage();
    const session = await context.newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    await page.addInitScript(observeStart);
    await page.goto(address);
    const measured = await page.waitForFunction(() => globalThis.startUp, null, {
      timeout: 60_000,
    });
    const { scripts, firstControl, longTasks } = await measured.jsonValue();
    const sum = (key) => scripts.reduce((total, script) => total + script[key], 0);
    return {
      raw: sum('raw'),
      gzipped: sum('gzipped'),
      firstControl,
      longTasks: longTasks.length,
      longestTask: Math.max(0, ...longTasks),
    };
  } finally {
    await context.close();
  }
}
