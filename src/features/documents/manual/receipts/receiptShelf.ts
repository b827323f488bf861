/*
 * Holds the server requests for receipts in the shape that useSaveDocument asks for. Each one gets
 * its send function from the caller and takes the useful part out of the response.
 */
import type { CreateReceiptMutationVariables } from '@/api/schema';
import {
  createReceiptDocument,
  getReceiptDocument,
  getReceiptsDocument,
  updateReceiptDocument,
} from '../../operations';
import type { Shelf } from '../editing/useSaveDocument';
import { MANUAL_RECEIPTS_KEYS } from '../manualDocumentKeys';
import { MANUAL_PAGES } from '../manualPages';
import type { Receipt } from './useManualReceipts';

type ReceiptInput = Pick<CreateReceiptMutationVariables, 'storeName' | 'receiptDate' | 'amount'>;

export const receiptShelf: Shelf<ReceiptInput, Receipt> = {
  // The spread keeps the flags on the file upload and deletion, and the receipt is passed on as
  // document, the name shared with other kinds. If the mutation gives back null, the result has no
  // flags and an undefined document.
  async create(send, variables) {
    const { createReceiptV2 } = await send(createReceiptDocument, variables);
    return { ...createReceiptV2, document: createReceiptV2?.receipt };
  },
  async update(send, variables) {
    const { updateReceiptV2 } = await send(updateReceiptDocument, variables);
    return { ...updateReceiptV2, document: updateReceiptV2?.receipt };
  },
  read: async (send, id) => (await send(getReceiptDocument, { id })).receipt,
  // Uses the same page size as the lists.
  readPage: async (send, page) =>
    (await send(getReceiptsDocument, { ...MANUAL_PAGES.variables, page })).receipts,
  getKeys: (id) => [
    MANUAL_RECEIPTS_KEYS.manualReceipts,
    MANUAL_RECEIPTS_KEYS.manualReceipt({ id }),
  ],
};
