import type { Page } from '@playwright/test';
import { lookRound } from './lookRound';
import { readSent } from './readSent';
import { signIn } from './signIn';
import { expect, test } from './test';

const BUTTER = 'Weidehoeve Roomboter 250 g';
const APPLES = 'Terravi Appel Jonagold 1 kg';
const MARKED = 'Verwijderen uit je favoriete producten';

/** The smallest frame round its name that also holds a price. */
const tile = (page: Page, product: string) =>
  page
    .getByRole('link', { name: product })
    .locator('xpath=ancestor::*[.//*[contains(@aria-label, " per ")]][1]');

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
  await page.getByRole('button', { name: 'Verzameling toevoegen' }).click();
  await page.getByRole('textbox', { name: 'Nieuwe verzameling' }).fill('Bakken');
  await page.getByRole('textbox', { name: 'Nieuwe verzameling' }).press('Enter');
  await expect(page.getByRole('dialog')).toBeHidden();
  // By keyboard, for which the amount stays open until it is changed.
  await found.getByRole('button', { name: '1 st.' }).press('Enter');
  await page.getByRole('button', { name: 'Hoeveelheid verhogen' }).press('Enter');

  await page.getByRole('button', { name: 'Filteren' }).click();
  await page.getByRole('switch', { name: /^Alleen bio/ }).click();
  await page.getByRole('button', { name: '1 resultaat' }).click();
  await expect(found).toBeHidden();
  await page.getByRole('searchbox').fill('jonagold');
  await page.getByRole('searchbox').press('Enter');
  const apples = tile(page, APPLES);
  await expect(apples).toBeVisible();
  // What is filtered away stays away.
  await expect(page.getByRole('link', { name: /Jonagold/ })).toHaveCount(1);
  await apples.getByRole('button', { name: 'Toevoegen aan lijstje' }).press('Enter');
  await page.getByRole('button', { name: 'Per stuk' }).press('Enter');
  await page.getByRole('button', { name: 'st.', exact: true }).press('Enter');
  await page.getByRole('button', { name: 'Per kg' }).press('Enter');
  const amount = page.getByRole('group', { name: 'Hoeveelheid' });
  await expect(amount.getByRole('button', { name: 'kg', exact: true })).toBeVisible();
  await amount.getByRole('button', { name: 'Sluiten' }).click();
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
  await expect(apples.getByRole('button', { name: '1 kg' })).toBeVisible();
  // Only rows near the window exist, and how far down this one is depends on what has come by now.
  await page.setViewportSize({ width: 390, height: 3000 });
  const onList = tile(page, BUTTER);
  await expect(onList.getByRole('button', { name: MARKED })).toBeVisible();
  await expect(onList.getByRole('button', { name: '2 st.' })).toBeVisible();
  await expect(onList.getByRole('img', { name: '3.69 per stuk' })).toBeVisible();

  await page.getByRole('link', { name: 'Profiel' }).click();
  await page.getByRole('button', { name: 'Favoriete producten' }).click();
  await expect(page.getByRole('button', { name: 'Bakken, 1 product' })).toBeVisible();
});

test('what is ordered comes from the shop of the list or the product, whichever was looked at since', async ({
  page,
}) => {
  await signIn(page);
  await page.getByRole('link', { name: 'Winkelen' }).click();
  await page.getByRole('button', { name: 'Pikwell', exact: true }).click();
  await lookRound(page, 'Ontdek meer');
  const told = page.waitForResponse((answer) =>
    Boolean(answer.request().postData()?.includes('getBasketContext')),
  );
  await page.getByRole('button', { name: 'Terravi', exact: true }).click();
  await told;
  await page.getByRole('link', { name: 'Lijstjes' }).click();
  await page.getByRole('menuitem', { name: 'Pikwell-winkelwagen' }).click();
  await page.getByRole('button', { name: 'Zoek alternatief' }).first().click();
  await page.getByRole('button', { name: 'In de plaats dit product kiezen' }).first().click();
  await expect(page.getByRole('heading', { name: /^Winkelwagen \(\d+\)$/ })).toBeVisible();
  const { catalogId } = await readSent(page, 'pektoUpdateProductFromBasket');
  expect(await readSent(page, 'pektoAddProductToBasket')).toMatchObject({ catalogId });

  await page.getByRole('link', { name: 'Lijstjes' }).click();
  await page.getByRole('menuitem', { name: 'Harvel-lijstje' }).click();
  await lookRound(page);
  await page.getByRole('button', { name: 'Voeg toe aan winkelwagen' }).click();
  await page.getByRole('button', { name: 'Verder' }).click();
  await page.getByRole('menuitem', { name: /^Toevoegen aan winkelwagen/ }).click();
  await page.getByRole('button', { name: 'Bevestigen' }).click();
  await page.getByRole('button', { name: 'Annuleren' }).waitFor();
  await page.getByRole('button', { name: 'Bevestigen' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Bevestigen' }).click();
  await expect(page.getByRole('heading', { name: /^Winkelwagen \(\d+\)$/ })).toBeVisible();
  expect(await readSent(page, 'listToPektoList')).toMatchObject({ catalogId });
  expect(await readSent(page, 'pektoAddProductsToBasket')).toMatchObject({ catalogId });
});
