import { expectAccessible } from './expectAccessible';
import { lookRound } from './lookRound';
import { pressOnceOffered } from './pressOnceOffered';
import { signIn } from './signIn';
import { expect, test } from './test';

test('a customer plans a meal, moves it and takes that back', async ({ page, control }) => {
  await signIn(page);
  await page.getByRole('menuitem', { name: 'Weekplanning' }).click();
  const days = page.getByRole('radiogroup', { name: 'Weekplanning' }).getByRole('radio');
  await expect(days.first()).toBeChecked();

  // With the keyboard alone.
  await days.first().focus();
  for (let step = 0; step < 5; step++) await page.keyboard.press('ArrowRight');
  await page.keyboard.press('Space');
  await expect(days.nth(5)).toBeChecked();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Voeg eigen maaltijd toe' }).press('Enter');
  const words = page.getByRole('textbox', { name: 'Tekstitem toevoegen' });
  await words.fill('Pizza uit de diepvries');
  // It is planned all the same.
  await control({ faults: { addTextItemMeal: { kind: 'lost', times: 1 } } });
  await words.press('Enter');
  await expect(words).toBeHidden();
  const pizza = page.getByText('Pizza uit de diepvries', { exact: true });
  await expect(pizza).toBeVisible();

  await page.getByRole('button', { name: /^Opties, Pizza/ }).click();
  await page.getByRole('menuitem', { name: 'Verplaats maaltijd' }).click();
  const isBack = pressOnceOffered(page, 'Ongedaan maken');
  await page.getByRole('dialog').getByRole('radio').nth(7).click();
  await isBack;
  await expect(pizza).toBeVisible();

  // A recipe comes to the day that is chosen, once its ingredients are bought.
  await days.nth(6).click();
  await page.getByRole('button', { name: 'Kies recept' }).click();
  await page.getByRole('button', { name: /^Appeltaart, / }).click();
  await page.getByRole('button', { name: /^Voeg \d+ ingrediënten toe aan lijstje$/ }).click();
  await page.getByRole('menuitem', { name: 'Harvel-lijstje' }).click();
  await lookRound(page);
  await page.getByRole('button', { name: /^Voeg \d+ producten toe$/ }).click();
  await page.getByRole('button', { name: 'Terug naar Weekplanning' }).click();
  await expect(days.nth(6)).toBeChecked();
  await expect(page.getByRole('button', { name: /^Opties, Appeltaart/ })).toBeVisible();

  // That day takes something more.
  await page.getByRole('button', { name: 'Maaltijd toevoegen' }).click();
  await page.getByRole('menuitem', { name: 'Voeg eigen maaltijd toe' }).click();
  await words.fill('Tomatensoep');
  await words.press('Enter');
  await expect(page.getByRole('button', { name: /^Opties, Tomatensoep/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Opties, Appeltaart/ })).toBeVisible();
});
