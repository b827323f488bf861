/*
 * Saves a warranty against a small fake server and checks what is sent and whether the save counts
 * as done. `stored` is what the server has and answers each read, while `send` takes every other
 * request. The cases cover edits on two phones, deleted photos, and answers that get lost after
 * the request was made.
 */
import { onlineManager } from '@tanstack/react-query';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { getWarrantyDocument } from '../../operations';
import { saveWarranty } from '../warranties/saveWarranty';

const BEFORE = {
  storeName: 'Fietsen Tom',
  productName: 'Fiets',
  brand: '',
  serialNumber: '',
  purchasedAt: '2026-01-01T11:00:00.000Z',
  validBefore: '2028-01-01T11:00:00.000Z',
  amount: 400,
};
/** As another phone has left it. */
const NEWER = {
  ...BEFORE,
  brand: 'Vlieg',
  purchasedAt: '2026-02-02T11:00:00.000Z',
  validBefore: '2029-02-02T11:00:00.000Z',
  amount: 450,
};
const photo = { uri: 'blob:1', name: 'image.jpg', type: 'image/jpeg' };
const OLD_PHOTO = { url: 'https://files/1?signed', name: 'image.jpg', type: 'image/jpeg' };
const OTHER_PHOTO = { ...OLD_PHOTO, url: 'https://files/2?signed' };

const untouched = { isFileDelete: false };
const withNewPhoto = { file: photo, isFileDelete: false, formerUrl: OLD_PHOTO.url };
/**
 * Differs from the address of `OLD_PHOTO` only after the question mark, so it still means the same
 * file.
 */
const withoutPhoto = { file: null, isFileDelete: true, formerUrl: 'https://files/1?earlier' };

/**
 * Turns form values into the shape that the server returns, with the amount inside `totalPrice`.
 * `updatedAt` is fixed and isn't the moment of the save, so a lost save has to be recognised by
 * its contents.
 */
const store = ({ amount, ...values }: typeof BEFORE, fileInfo: object | null = OLD_PHOTO) => ({
  ...values,
  id: 'a',
  totalPrice: { amount, currency: 'EUR' },
  updatedAt: '2026-03-03T11:00:00.000Z',
  fileInfo,
});

const send = jest.fn();
let stored: ReturnType<typeof store>;

beforeEach(() => {
  send.mockReset().mockResolvedValue({ updateWarrantyV2: {} });
  onlineManager.setOnline(true);
  openChangesOf('emma');
  // Reads are told from writes by the identity of the document, so `send` records only writes.
  sendChangesWith(async (document, variables) =>
    (document as unknown) === getWarrantyDocument ? { warranty: stored } : send(variables),
  );
});

// In the second case only `validBefore` was edited, yet `purchasedAt` is sent from the form too,
// because the two are tied. Brand and amount still come from the server: "Vlieg" and 450.
test.each([
  ['a new name', { storeName: 'Tom & co' }, { ...NEWER, storeName: 'Tom & co' }],
  [
    'another end, with the day from which it was counted',
    { validBefore: '2027-01-01T11:00:00.000Z' },
    { ...NEWER, purchasedAt: BEFORE.purchasedAt, validBefore: '2027-01-01T11:00:00.000Z' },
  ],
])('%s leaves the rest as another phone has saved it', async (_case, change, sent) => {
  stored = store(NEWER);
  await saveWarranty({
    id: 'a',
    values: { ...BEFORE, ...change },
    before: BEFORE,
    file: untouched,
  });
  expect(send).toHaveBeenCalledWith(expect.objectContaining(sent));
});

// The customer threw away `files/1`. If the server holds `files/2` by now, the deletion must not
// be sent.
test.each([
  ['the photo that was thrown away', OLD_PHOTO, true],
  ['a newer one of another phone', OTHER_PHOTO, false],
])('%s goes: %s', async (_case, fileInfo, isGone) => {
  stored = store(BEFORE, fileInfo);
  await saveWarranty({ id: 'a', values: BEFORE, before: BEFORE, file: withoutPhoto });
  expect(send).toHaveBeenCalledWith(expect.objectContaining({ isFileDelete: isGone }));
});

const renamed = { ...BEFORE, storeName: 'Tom & co' };

// In the last two cases the old and new photo share the name "image.jpg". Only the address tells
// whether the upload arrived: `files/2` is new, `files/1` is still the former one.
test.each([
  ['is there, though another phone has saved since', renamed, untouched, store(renamed), true],
  ['isn’t there', renamed, untouched, store(BEFORE), false],
  ['has its new photo', BEFORE, withNewPhoto, store(BEFORE, OTHER_PHOTO), true],
  ['has the old photo of the same name', BEFORE, withNewPhoto, store(BEFORE, OLD_PHOTO), false],
])('after a lost answer, what %s', async (_case, values, file, found, isSaved) => {
  jest.useFakeTimers();
  stored = store(BEFORE);
  // The server's state changes before the error is thrown, as when a request arrives but its
  // answer doesn't. With `store(BEFORE)` the request itself had no effect.
  send.mockImplementation(() => {
    stored = found;
    throw new TypeError('Network request failed');
  });
  // Both handlers are attached before the clock moves, so a rejection during the wait is already
  // handled.
  const outcome = saveWarranty({ id: 'a', values, before: BEFORE, file }).then(
    () => true,
    () => false,
  );
  // Moves the faked clock on by a minute, so that waits within the save pass without real time.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await outcome).toBe(isSaved);
  jest.useRealTimers();
});
