/** How smoothly a thousand rows pass, and whether those that have passed are let go. */
/* oxlint-disable unicorn/consistent-function-scoping -- the page gets one function with all it needs */

const PIXELS_A_FRAME = 200;

/** Runs in the page: one step at each frame, to the end of the list. */
async function scrollToEnd({ testId, pixels }) {
  const frame = () => new Promise((resolve) => requestAnimationFrame(resolve));
  const list = document.querySelector(`[data-testid="${testId}"]`);
  const scroller = [list, ...list.querySelectorAll('*')].find(
    ({ scrollHeight, clientHeight }) => scrollHeight > 10 * clientHeight && clientHeight > 0,
  );
  const rows = () =>
    [...list.querySelectorAll('*')].filter(
      ({ childElementCount, textContent }) =>
        childElementCount === 0 && /^Product \d+$/.test(textContent),
    );

  const frames = [];
  let mountedRows = 0;
  let last = await frame();
  while (scroller.scrollTop + scroller.clientHeight < scroller.scrollHeight - 1) {
    scroller.scrollTop += pixels;
    const now = await frame();
    frames.push(now - last);
    last = now;
    if (frames.length % 20 === 0) {
      mountedRows = Math.max(mountedRows, rows().length);
      last = await frame();
    }
  }
  await frame();
  return {
    longestFrame: Math.round(Math.max(...frames)),
    slowFrames: frames.filter((length) => length > 50).length,
    mountedRows,
    lastRow: rows().at(-1)?.textContent,
  };
}

/** `gallery` has a list of a thousand with that test id. */
export async function measureScrolling(browser, address, { gallery, testId }) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  try {
    const page = await context.newPage();
    await page.goto(`${address}/?gallery=${gallery}`);
    await page.getByText('Product 1', { exact: true }).first().waitFor();
    await page.waitForTimeout(1000);
    return await page.evaluate(scrollToEnd, { testId, pixels: PIXELS_A_FRAME });
  } finally {
    await context.close();
  }
}
