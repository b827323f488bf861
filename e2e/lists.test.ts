import { readSent } from './readSent';
import { signIn } from './signIn';
import { expect, test } from './test';
import { untilKept } from './untilKept';

test('a shop without reception: what is ticked off stays so in an app that is opened again, and is sent once; then the list is emptied', async ({
  page,
  context,
}) => {
  await signIn(page);
  await page.getByRole('link', { name: 'Lijstjes' }).click();
  await page.getByRole('menuitem', { name: 'Verjaardag Lou' }).click();
  const name = (await page.getByRole('checkbox').first().getAttribute('aria-label'))!;
  await untilKept(page, 'changeKinds');

  await context.setOffline(true);
  await page.getByRole('checkbox', { name }).click();
  // It slides away before it counts.
  await expect(page.getByTestId('listItemsCountText')).toHaveText('5 producten');
  await page.reload();
  await expect(page.getByRole('checkbox', { name })).toBeChecked();

  await context.setOffline(false);
  const countSent = async () => {
    const answer = await page.request.get('/control/requests?operation=updateShoppingListItem');
    return (await answer.json()).length;
  };
  await expect.poll(countSent).toBe(1);
  await page.reload();
  await expect(page.getByRole('checkbox', { name })).toBeChecked();
  expect(await countSent()).toBe(1);

  await page.getByRole('button', { name: 'Opties' }).click();
  await page.getByRole('menuitem', { name: 'Lijstje leegmaken' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Leegmaken' }).click();
  await expect(page.getByRole('heading', { name: 'Je lijstje is leeg' })).toBeVisible();
  await expect(async () => {
    expect(await readSent(page, 'removeAllListItems')).toMatchObject({ completedOnly: false });
  }).toPass();
});
