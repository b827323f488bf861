/*
 * Saves a warranty kept by hand and brings the cached queries up to date with the result. Input
 * values go to the create or the update mutation, and both answers are brought to one shape, with
 * the saved warranty under `document`. The two `showIn` steps read that shape to patch the cached
 * list and the cached single warranty.
 */
import type { CreateWarrantyMutationVariables } from '@/api/schema';
import { parseDate } from '@/app/dates/parseDate';
import {
  createWarrantyDocument,
  getWarrantyDocument,
  getWarrantiesDocument,
  updateWarrantyDocument,
} from '../../operations';
import { defineDocumentSave } from '../editing/defineDocumentSave';
import { MANUAL_WARRANTIES_KEYS } from '../manualDocumentKeys';
import { MANUAL_PAGES } from '../manualPages';
import { putIn } from '../putIn';
import type { Warranty } from './useManualWarranties';

const { manualWarranties, manualWarranty } = MANUAL_WARRANTIES_KEYS;

/**
 * The create mutation also requires a currency and a creation time, so both have to be joined to
 * these values before the request goes out.
 */
type Values = Omit<CreateWarrantyMutationVariables, 'currency' | 'createdAt' | 'file'>;

export const saveWarranty = defineDocumentSave<Values, Warranty>({
  name: 'documents.saveWarranty',
  // Without an id this key doesn't say which warranty is cached, so the last `showIn` compares ids
  // before it replaces one.
  outdates: () => [manualWarranties, manualWarranty()],
  async create(request, variables) {
    const { createWarrantyV2 } = await request(createWarrantyDocument, variables);
    // The upload flag stays beside `document`. A null payload spreads to nothing and leaves
    // `document` undefined, and then both `showIn` steps return the cached data unchanged.
    return { ...createWarrantyV2, document: createWarrantyV2?.warranty };
  },
  async update(request, variables) {
    const { updateWarrantyV2 } = await request(updateWarrantyDocument, variables);
    return { ...updateWarrantyV2, document: updateWarrantyV2?.warranty };
  },
  read: async (request, id) => (await request(getWarrantyDocument, { id })).warranty,
  readPage: async (request, page) =>
    (await request(getWarrantiesDocument, { ...MANUAL_PAGES.variables, page })).warranties,
  // A missing brand or serial number becomes an empty string, and dates become ISO strings in UTC,
  // or undefined where `parseDate` gives nothing.
  getValues: ({ storeName, brand, productName, serialNumber, ...warranty }) => ({
    storeName,
    productName,
    brand: brand ?? '',
    serialNumber: serialNumber ?? '',
    purchasedAt: parseDate(warranty.purchasedAt)?.toISOString(),
    validBefore: parseDate(warranty.validBefore)?.toISOString(),
    amount: warranty.totalPrice?.amount,
  }),
  tied: ['purchasedAt', 'validBefore'],
})
  .showIn(manualWarranties, (data, { id }, saved) =>
    saved?.document ? putIn(data, 'warranties', saved.document, { isNew: id === undefined }) : data,
  )
  .showIn(manualWarranty(), (data, _input, saved) =>
    saved?.document && saved.document.id === data.warranty?.id
      ? { warranty: saved.document }
      : data,
  );
