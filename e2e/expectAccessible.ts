import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { FAINT_PAIRS } from './faintColours';
import { expect } from './test';

/** What our components do on purpose: the rule, and how the elements begin that may break it. */
const KNOWN: Record<string, RegExp> = {
  // A row stands in a list, without a menu around it.
  'aria-required-parent': /^<[^>]* role="menuitem"/,
  // It is named by its title, and described by what else it shows.
  'label-content-name-mismatch': /^<[^>]* aria-describedby="/,
};

/** Call it where a journey comes to something new: what is on the page then breaks no rule of accessibility. */
export async function expectAccessible(page: Page) {
  let violations = await findViolations(page);
  // What fades in is too faint for a moment. What stays the same for a second is meant so.
  for (let before = ''; violations.length > 0 && before !== violations.join();) {
    before = violations.join();
    await page.waitForTimeout(1_000);
    violations = await findViolations(page);
  }
  expect(violations).toEqual([]);
}

async function findViolations(page: Page) {
  const { violations } = await new AxeBuilder({ page }).setLegacyMode().analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes
      .map(({ html, any: [reason] }) => ({ html, colours: toPair(reason?.data) }))
      .filter(({ html, colours }) => !FAINT_PAIRS.has(colours) && !KNOWN[id]?.test(html))
      .map(({ html, colours }) => `${id}: ${colours} ${html}`),
  );
}

const toPair = (data?: { fgColor?: string; bgColor?: string }) =>
  data?.fgColor ? `${data.fgColor} ${data.bgColor}` : '';
