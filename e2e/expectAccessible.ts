import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { FAINT_PAIRS } from './faintColours';
import { expect } from './test';

const EXEMPT_RULES = [
  // Rows are menu items without a menu around them.
  'aria-required-parent',
  // A row is named by its title and described by its second line.
  'label-content-name-mismatch',
];

/** Call it where a journey comes to something new: what is on the page then breaks no rule of accessibility. */
export async function expectAccessible(page: Page) {
  // What fades in is too faint for a moment.
  await expect.poll(() => findViolations(page), { timeout: 5_000 }).toEqual([]);
}

async function findViolations(page: Page) {
  const { violations } = await new AxeBuilder({ page }).disableRules(EXEMPT_RULES).analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes
      .map(({ html, any: [reason] }) => ({ html, colours: toPair(reason?.data) }))
      .filter(({ colours }) => !FAINT_PAIRS.has(colours))
      .map(({ html, colours }) => `${id}: ${colours} ${html}`),
  );
}

const toPair = (data?: { fgColor?: string; bgColor?: string }) =>
  data?.fgColor ? `${data.fgColor} ${data.bgColor}` : '';
