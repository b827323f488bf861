/*
 * Builds the function with which the receipt form saves. It brings together the requests to the
 * server, the way to read a stored receipt as form values, and the cached data that a save
 * touches.
 */
import type { CreateReceiptMutationVariables } from '@/api/schema';
import { parseDate } from '@/app/dates/parseDate';
import {
  createReceiptDocument,
  getReceiptDocument,
  getReceiptsDocument,
  updateReceiptDocument,
} from '../../operations';
import { defineDocumentSave } from '../editing/defineDocumentSave';
import { MANUAL_RECEIPTS_KEYS } from '../manualDocumentKeys';
import { MANUAL_PAGES } from '../manualPages';
import { putIn } from '../putIn';
import type { Receipt } from './useManualReceipts';

const { manualReceipts, manualReceipt } = MANUAL_RECEIPTS_KEYS;

type Values = Pick<CreateReceiptMutationVariables, 'storeName' | 'receiptDate' | 'amount'>;

/**
 * In the cached list, a receipt saved without an id goes to the top of the first page, and one
 * with an id replaces its row. The cached single receipt changes only if it has the same id, so
 * another receipt is not overwritten. Without a saved document both stay as they are.
 */
export const saveReceipt = defineDocumentSave<Values, Receipt>({
  name: 'documents.saveReceipt',
  outdates: () => [manualReceipts, manualReceipt()],
  async create(request, variables) {
    const { createReceiptV2 } = await request(createReceiptDocument, variables);
    return { ...createReceiptV2, document: createReceiptV2?.receipt };
  },
  async update(request, variables) {
    const { updateReceiptV2 } = await request(updateReceiptDocument, variables);
    return { ...updateReceiptV2, document: updateReceiptV2?.receipt };
  },
  read: async (request, id) => (await request(getReceiptDocument, { id })).receipt,
  readPage: async (request, page) =>
    (await request(getReceiptsDocument, { ...MANUAL_PAGES.variables, page })).receipts,
  // Gives a stored receipt the same shape as write in the form does. The date goes through
  // toISOString in both places, so that one moment is written in one way.
  getValues: ({ storeName, receiptDate, totalPrice }) => ({
    storeName,
    receiptDate: parseDate(receiptDate)?.toISOString(),
    amount: totalPrice?.amount,
  }),
})
  .showIn(manualReceipts, (data, { id }, saved) =>
    saved?.document ? putIn(data, 'receipts', saved.document, { isNew: id === undefined }) : data,
  )
  .showIn(manualReceipt(), (data, _input, saved) =>
    saved?.document && saved.document.id === data.receipt?.id ? { receipt: saved.document } : data,
  );
