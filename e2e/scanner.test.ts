import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';
import { lookRound } from './lookRound';
import { showToCamera } from './showToCamera';
import { signIn } from './signIn';
import { expect, test } from './test';

const MILK = '2000106090002';
const UNKNOWN = '5400141009996';

/** As it is printed on the packaging. */
async function print(barcode: string): Promise<Buffer> {
  const writer = createRequire(__filename).resolve('zxing-wasm/writer/zxing_writer.wasm');
  const wasmBinary = new Uint8Array(await readFile(writer)).buffer;
  await prepareZXingModule({ overrides: { wasmBinary }, fireImmediately: true });
  const { image } = await writeBarcode(barcode, { format: 'EAN13', scale: 4 });
  return Buffer.from(await image!.arrayBuffer());
}

test('a product held before the camera opens, however often', async ({
  page,
  context,
  control,
}) => {
  await context.grantPermissions(['camera']);
  await signIn(page);
  await showToCamera(page, await print(UNKNOWN));
  await page.getByRole('button', { name: 'Barcode scannen' }).click();
  await expect(page.getByText('We vonden geen product met dit barcodenummer')).toBeVisible();
  await page.getByRole('button', { name: 'Sluiten' }).click();

  await showToCamera(page, await print(MILK));
  await page.getByRole('button', { name: 'Barcode scannen' }).click();
  const product = page.getByRole('heading', { name: 'Harvel | Halfvolle melk' });
  await expect(product).toBeVisible();
  // It is still in sight, and would be back before anybody sees that it was gone.
  await control({ faults: { getProductDetailByBarcode: { kind: 'none', delay: 3_000 } } });
  await page.getByRole('button', { name: 'Terug' }).click();
  await expect(product).toBeHidden();
  await expect(product).toBeVisible();
});

test('a scanned product can go into the basket of the web shop', async ({ page, context }) => {
  await context.grantPermissions(['camera']);
  await signIn(page);
  await showToCamera(page, await print(MILK));
  await page.getByRole('link', { name: 'Winkelen' }).click();
  await page.getByRole('button', { name: 'Pikwell', exact: true }).click();
  await lookRound(page, 'Ontdek meer');
  await page.getByRole('button', { name: 'Product scannen' }).click();
  await expect(page.getByRole('heading', { name: 'Harvel | Halfvolle melk' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Toevoegen aan winkelwagen' })).toBeVisible();
});
