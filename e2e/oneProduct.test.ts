import type { Page } from '@playwright/test';
import { lookRound } from './lookRound';
import { signIn } from './signIn';
import { expect, test } from './test';

const BUTTER = 'Weidehoeve Roomboter 250 g';
const MARKED = 'Verwijderen uit je favoriete producten';

/** The smallest frame round its name that also holds a price. */
const tile = (page: Page, product: string) =>
  page
    .getByRole('link', { name: product })
    .locator('xpath=ancestor::*[.//*[contains(@aria-label, " per stuk")]][1]');

test('a heart, an amount and another store show wherever the product is', async ({ page }) => {
  await signIn(page);
  await page.getByRole('link', { name: 'Winkelen' }).click();
  await page.getByRole('button', { name: 'Harvel', exact: true }).click();
  await lookRound(page);
  // In the strip of favourites, as on every list.
  await expect(page.getByText('Niet beschikbaar in deze winkel')).toBeVisible();

  await page.getByRole('button', { name: 'Zoek een product' }).click();
  await page.getByRole('searchbox').fill('roomboter');
  await page.getByRole('searchbox').press('Enter');
  const found = tile(page, BUTTER);
  await found.getByRole('button', { name: 'Toevoegen aan je favoriete producten' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sluiten' }).nth(1).click();
  // By keyboard, for which the amount stays open until it is changed.
  await found.getByRole('button', { name: '1 st.' }).press('Enter');
  await page.getByRole('button', { name: 'Hoeveelheid verhogen' }).press('Enter');
  await page.getByRole('button', { name: 'Terug' }).click();

  const inStrip = tile(page, BUTTER);
  await expect(inStrip.getByRole('button', { name: MARKED })).toBeVisible();
  await expect(inStrip.getByRole('button', { name: '2 st.' })).toBeVisible();
  await expect(inStrip.getByRole('img', { name: '3.49 per stuk' })).toBeVisible();

  await page.getByRole('menuitem', { name: /^Mijn Harvel-winkel/ }).click();
  await page.getByRole('button', { name: 'Winkel kiezen' }).click();
  await page.getByRole('searchbox').fill('Antwerpen');
  await page.getByRole('menuitem', { name: /^Harvel Antwerpen,/ }).click();
  await expect(inStrip.getByRole('img', { name: '3.69 per stuk' })).toBeVisible();

  await page.getByRole('link', { name: 'Lijstjes' }).click();
  await page.getByRole('menuitem', { name: 'Harvel-lijstje' }).click();
  const onList = tile(page, BUTTER);
  await expect(onList.getByRole('button', { name: MARKED })).toBeVisible();
  await expect(onList.getByRole('button', { name: '2 st.' })).toBeVisible();
  await expect(onList.getByRole('img', { name: '3.69 per stuk' })).toBeVisible();
});
