import { expectAccessible } from './expectAccessible';
import { signIn } from './signIn';
import { expect, test } from './test';

test.use({ permissions: ['geolocation'], geolocation: { latitude: 51.0543, longitude: 3.7174 } });

test('the nearest shop is found on the map, a station with natural gas in the list', async ({
  page,
  control,
}) => {
  await signIn(page);
  await page.getByRole('button', { name: 'Winkels in de buurt' }).click();
  const map = page.getByRole('application', { name: 'Kaart' });
  await map.getByRole('button', { name: 'Rilo Gent' }).press('Enter');
  await expectAccessible(page);
  await page.getByRole('menuitem', { name: /^Rilo Gent, Molenstraat/ }).click();
  await expect(page.getByRole('heading', { name: 'Rilo Gent' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Openingsuren' })).toBeVisible();
  await expectAccessible(page);
  await page.goBack();

  await page.getByRole('button', { name: 'Filteren' }).click();
  await page.getByRole('menuitem', { name: 'Alle winkels en tankstations' }).click();
  await page.getByRole('radio', { name: 'Petrava 24' }).click();
  await page.getByRole('checkbox', { name: 'CNG' }).click();
  await page.getByRole('button', { name: 'Toon resultaten' }).click();
  const places = page.getByRole('menuitem', { name: /, \d{4} / });
  await expect(places.first()).toHaveAccessibleName(/^Petrava 24 Gent/);
  await page.getByRole('searchbox').fill('mechelem');
  await expect(places).toHaveCount(1);
  await expect(places).toHaveAccessibleName(/^Petrava 24 Mechelen/);
  await places.click();
  await expect(page.getByRole('group', { name: 'Leopoldlaan 38, 2800 Mechelen' })).toBeVisible();
  await page.goBack();

  await page.getByRole('button', { name: 'Filteren' }).click();
  await page.getByRole('button', { name: 'Verwijderen (2)' }).click();
  await control({ faults: { getPlaces: { kind: 'failure' } } });
  await page.getByRole('button', { name: 'Toon resultaten' }).click();
  const tryAgain = page.getByRole('main').getByRole('button', { name: 'Opnieuw proberen' });
  await expect(tryAgain).toBeVisible();
  await control({ faults: null });
  await tryAgain.click();
  // What was typed still counts, the filter doesn't.
  await expect(page.getByRole('menuitem', { name: /^Harvel Mechelen/ })).toBeVisible();
});
