import type { Page } from '@playwright/test';
import { fullName, PRODUCTS } from '../backend/world/products.ts';
import { webId } from '../backend/world/webShop.ts';
import { lookRound } from './lookRound';
import { pressOnceOffered } from './pressOnceOffered';
import { readSent } from './readSent';
import { readShared } from './readShared';
import { signIn } from './signIn';
import { expect, test } from './test';
import { untilKept } from './untilKept';
import { untilTold } from './untilTold';

const MILK = 'Harvel Halfvolle melk 1 L';
const BREAD = 'Harvel Volkorenbrood 800 g';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

const item = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });

const firstItem = (page: Page) => page.getByRole('checkbox').first();

const find = (name: string) => PRODUCTS.find((each) => fullName(each, 'nl') === name)!;

async function addByBarcode(page: Page, product: string) {
  const { barcode } = find(product);
  const wanted = await countWanted(page);
  await press(page, 'Voeg product toe');
  await press(page, 'Product scannen');
  await page.getByRole('textbox', { name: 'Barcodenummer' }).fill(barcode);
  await press(page, 'Bevestigen');
  await press(page, 'Toevoegen aan lijstje');
  await expect(page.getByRole('textbox', { name: 'Hoeveelheid' })).toHaveValue('1');
  await press(page, 'Terug');
  await press(page, 'Terug');
  await press(page, 'Sluiten');
  await expectWanted(page, wanted + 1);
}

/** Rows out of sight don't exist, but the list says how many products are still to be found. */
const wantedText = (page: Page) => page.getByTestId('listItemsCountText');

const countWanted = async (page: Page) =>
  Number.parseInt((await wantedText(page).textContent())!, 10);

const expectWanted = (page: Page, count: number) =>
  expect(wantedText(page)).toHaveText(`${count} producten`);

/** Late at night it is too late for tomorrow, and on holidays nothing is handed over. */
async function chooseSlot(page: Page) {
  const days = page
    .getByRole('radiogroup', { name: 'Kies een tijdstip', exact: true })
    .getByRole('radio');
  await expect(days.first()).toBeVisible();
  const slot = page.getByRole('radio', { name: /^\d\d:\d\d, /, disabled: false }).first();
  const closed = page.getByRole('heading', { name: 'Geen tijdstip beschikbaar op deze datum' });
  for (const day of (await days.all()).slice(1)) {
    await day.click();
    await expect(day).toBeChecked();
    await expect(slot.or(closed)).toBeVisible();
    if (await closed.isVisible()) continue;
    await slot.click();
    await expect(slot).toBeChecked();
    return;
  }
}

/** In the town of the first address: the postal code doesn't tell them apart. */
async function giveSecondAddress(page: Page) {
  await page.getByRole('textbox', { name: 'Postcode' }).pressSequentially('90');
  await page.getByRole('option', { name: '9000, Gent' }).click();
  await page.getByRole('textbox', { name: 'Straat' }).pressSequentially('Veld');
  await page.getByRole('option', { name: 'Veldstraat' }).click();
  await page.getByRole('textbox', { name: 'Huisnummer' }).fill('3');
}

/** Gives the link that the customer would send. */
async function shareList(page: Page): Promise<string> {
  const shared = await readShared(page);
  await press(page, 'Dit lijstje met iemand delen');
  await press(page, 'Lijstje delen');
  const link = async () => (await shared())?.url ?? '';
  await expect.poll(link).toContain('code=');
  return link();
}

test('a list goes through the shop without a connection, is shared, and becomes an order', async ({
  page,
  browser,
  baseURL,
  contextOptions,
  control,
}) => {
  await signIn(page);
  await untilKept(page);
  await page.getByRole('link', { name: 'Lijstjes' }).click();
  await page.getByText('Harvel-lijstje').click();
  await lookRound(page);
  await addByBarcode(page, MILK);
  await addByBarcode(page, BREAD);

  const wanted = await countWanted(page);
  await page.context().setOffline(true);
  await item(page, MILK).click();
  await expectWanted(page, wanted - 1);
  const isBack = pressOnceOffered(page, 'Ongedaan maken');
  await firstItem(page).press('Delete');
  await isBack;
  await expectWanted(page, wanted - 1);
  await page.getByRole('link', { name: 'Home' }).click();
  await press(page, 'Yelto QR-code');
  await expect(page.getByRole('img', { name: 'Yelto QR-code' })).toBeVisible();
  await page.getByRole('link', { name: 'Lijstjes' }).click();
  await page.context().setOffline(false);

  const partner = await (await browser.newContext({ ...contextOptions, baseURL })).newPage();
  const link = await shareList(page);
  await signIn(partner, 'manyLists');
  await partner.goto(link);
  await press(partner, 'Neem deel aan Harvel-lijstje');
  await lookRound(partner);
  await expectWanted(partner, wanted - 1);
  // The partner sees the tick before the server has it.
  const told = partner.waitForResponse((answer) =>
    Boolean(answer.request().postData()?.includes('updateShoppingListItem')),
  );
  await firstItem(partner).click();
  await expectWanted(partner, wanted - 2);
  await told;
  await page.getByRole('link', { name: 'Home' }).click();
  await page.getByRole('link', { name: 'Lijstjes' }).click();
  await expectWanted(page, wanted - 2);
  await partner.context().close();

  // The way to the basket has gone with the rows above.
  await firstItem(page).hover();
  await page.mouse.wheel(0, -5000);
  await press(page, 'Voeg toe aan winkelwagen');
  await press(page, 'Verder');
  await page.getByRole('menuitem', { name: /^Nieuwe winkelwagen/ }).click();
  await chooseSlot(page);
  // The groceries would still be fetched there: no address has been chosen.
  await press(page, 'Levering aan huis');
  await expect(page.getByRole('button', { name: 'Bevestigen' })).toBeDisabled();
  await press(page, 'Afhaalpunt');
  await press(page, 'Bevestigen');
  await press(page, 'Bevestigen');
  await page.getByRole('dialog').getByRole('button', { name: 'Bevestigen' }).click();
  await expect(page.getByRole('heading', { name: /^Winkelwagen \(\d+\)$/ })).toBeVisible();
  const { products } = await readSent(page, 'pektoAddProductsToBasket');
  expect(products).toContainEqual({
    productId: webId(find(BREAD)),
    orderUnit: 'Piece',
    quantity: 1,
  });

  await press(page, 'Reserveren');
  await page.getByRole('button', { name: 'Toevoegen aan winkelwagen' }).first().click();
  await press(page, 'Verder');
  await page
    .getByRole('button', { name: /^\+ \d/ })
    .first()
    .click();
  await press(page, 'Verder');
  await page.getByRole('checkbox', { name: /Algemene Voorwaarden/ }).click();
  const summary = await page.locator('body').innerText();
  const [, total] = /Totaal:\s*(€\s[\d.,]+)/.exec(summary)!;
  await press(page, 'Reserveren');
  await expect(page.getByRole('heading', { name: 'Reservatie bevestigd' })).toBeVisible();
  await expect(page.getByText(total!, { exact: true })).toBeVisible();
  // Nobody has asked for the reservation at the wine shop.
  expect(await readSent(page, 'pektoCheckoutOrder')).toMatchObject({ nonFoodOrders: [] });
  const calendar = page.waitForEvent('download');
  await press(page, 'Zet in kalender');
  expect((await calendar).suggestedFilename()).toBe('pikwell.ics');

  await press(page, 'Reservatie bekijken');
  await press(page, 'Reservatie wijzigen');
  await press(page, 'Promotiecode');
  await page.getByRole('textbox', { name: 'Je promotiecode' }).fill('YELTO5');
  await press(page, 'Toepassen');
  const toPay = page.getByRole('button', { name: /^€/ });
  await expect(toPay).not.toContainText(total!);
  const [reduced] = /€\s[\d.,]+/.exec((await toPay.textContent())!)!;
  await press(page, 'Bevestigen');
  await expect(page.getByRole('heading', { name: 'Reservatie bevestigd' })).toBeVisible();
  await expect(page.getByText(reduced, { exact: true })).toBeVisible();

  await press(page, 'Reservatie bekijken');
  const order = page.getByRole('heading', { name: /^Reservatie \d/ });
  const number = await order.textContent();
  await control({ faults: { pektoCancelOrder: { kind: 'lost', times: 1 } } });
  await press(page, 'Reservatie annuleren');
  await page.getByRole('dialog').getByRole('button', { name: 'Reservatie annuleren' }).click();
  await expect(order).toBeHidden();
  // The next one that is open.
  await press(page, 'Reservatie wijzigen');
  await expect(order).not.toHaveText(number!);

  await page.getByRole('button', { name: /^Pikwell [A-Z]/ }).click();
  await press(page, 'Levering aan huis');
  await press(page, 'Adres toevoegen');
  await giveSecondAddress(page);
  await press(page, 'Opslaan');
  await page.getByRole('radio', { name: /^Alternatief adres/ }).click();
  await chooseSlot(page);
  await press(page, 'Bevestigen');
  await expect(page.getByRole('heading', { name: /^Bestelling \d/ })).toBeVisible();
  await press(page, 'Bevestigen');
  await expect(page.getByRole('heading', { name: 'Bestelling bevestigd' })).toBeVisible();
  await expect(page.getByRole('main').getByText(/Veldstraat 3/)).toBeVisible();

  // Opened for the list, which has been ordered before, and left without a product more.
  await press(page, 'Klaar');
  await page.getByRole('link', { name: 'Lijstjes' }).click();
  await press(page, 'Voeg toe aan winkelwagen');
  await press(page, 'Verder');
  await page.getByRole('button', { name: 'Toevoegen aan reservatie' }).first().click();
  await press(page, 'Annuleren');
  const isClosed = page.waitForResponse((answer) =>
    Boolean(answer.request().postData()?.includes('pektoCheckoutOrder')),
  );
  await page.getByRole('dialog').getByRole('button', { name: 'Bevestigen' }).click();
  await isClosed;
});

test('a reservation keeps what was changed when another one is opened', async ({
  page,
  control,
}) => {
  await signIn(page);
  const look = async (place: number) => {
    await page.getByRole('link', { name: 'Home' }).click();
    await page.getByRole('button', { name: 'Reservatie bekijken' }).nth(place).click();
  };
  const order = page.getByRole('heading', { name: /^Reservatie \d/ });
  await look(-1);
  await press(page, 'Reservatie wijzigen');
  const number = (await order.textContent())!;
  await page
    .getByRole('button', { name: /^\d+ st\.$/ })
    .first()
    .click();
  // Whoever goes on with something else wants what stands there.
  await page.getByRole('textbox', { name: 'Hoeveelheid' }).fill('9');

  const isOpen = () =>
    expect(page.getByRole('button', { name: 'Voeg producten toe' })).toBeVisible();
  await look(-2);
  // Something has sold out: it stays open, and whoever doesn't go on without it is led there.
  const extensions = { type: 'INVALID_PRODUCTS' };
  await control({ faults: { pektoCheckoutOrder: { kind: 'error', times: 1, extensions } } });
  await press(page, 'Reservatie wijzigen');
  await press(page, 'Annuleren');
  await isOpen();
  await expect(order).toHaveText(number);

  await look(-2);
  await press(page, 'Reservatie wijzigen');
  await isOpen();
  await expect(order).not.toHaveText(number);

  // Whoever was adding a list to another one keeps the list, and the choice.
  await page.getByRole('link', { name: 'Lijstjes' }).click();
  await page.getByText('Harvel-lijstje').click();
  await lookRound(page);
  await press(page, 'Voeg toe aan winkelwagen');
  await press(page, 'Verder');
  await control({ faults: { pektoCheckoutOrder: { kind: 'error', times: 1, extensions } } });
  const isRefused = untilTold(page, ': Onbeschikbare producten');
  await page.getByRole('button', { name: 'Toevoegen aan reservatie' }).last().click();
  await isRefused;
  await press(page, 'Sluiten');

  await page.getByRole('link', { name: 'Home' }).click();
  await press(page, 'Bestelling bekijken');
  await press(page, 'Bestelling wijzigen');
  await page.getByRole('button', { name: '1 st.', exact: true }).first().click();
  await page.getByRole('textbox', { name: 'Hoeveelheid' }).fill('0');
  await page.getByRole('textbox', { name: 'Hoeveelheid' }).press('Enter');
  await look(-1);
  await expect(order).toHaveText(number);
  await expect(page.getByText('9 st.', { exact: true })).toBeVisible();
  // What is too little to be brought home stays open as well.
  const isTooLittle = untilTold(page, 'Minimumbedrag niet bereikt');
  await press(page, 'Reservatie wijzigen');
  await isTooLittle;
  await expect(page.getByRole('heading', { name: /^Bestelling \d/ })).toBeVisible();
});
