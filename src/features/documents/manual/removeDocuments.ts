/*
 * Defines the removal of a receipt and of a warranty as changes that send a delete request and
 * take the row out of the cached list pages with takeOut. Both spread REMOVAL and differ in their
 * document, their list and the event that is tracked once the removal is accepted.
 */
import { defineChange } from '@/app/cache/changes/defineChange';
import { Analytics } from '@/identity/analytics/analytics';
import { deleteReceiptDocument, deleteWarrantyDocument } from '../operations';
import { MANUAL_RECEIPTS_KEYS, MANUAL_WARRANTIES_KEYS } from './manualDocumentKeys';
import { describeReceipt } from './receipts/receiptEvents';
import type { Receipt } from './receipts/useManualReceipts';
import { takeOut } from './takeOut';

/** The name is for the customer, should the server refuse. */
type Removal = { id: string; name: string };

const REMOVAL = {
  isRemoval: true,
  offersRetry: true,
  touches: ({ id }: Removal) => [id],
  describe: ({ name }: Removal) => name,
};

/** The pages that follow begin one row earlier. */
const IN_PAGES = { hasCounts: true };

/**
 * The receipt is optional because only the analytics event uses it; the request and the list need
 * no more than the id.
 */
export const removeReceipt = defineChange<Removal & { receipt?: Receipt }>({
  ...REMOVAL,
  name: 'documents.removeReceipt',
  send: ({ id }, { request }) => request(deleteReceiptDocument, { id }),
  // Without a receipt the event is still tracked, with its content undefined.
  onAccepted: ({ receipt }) =>
    Analytics.trackEvent({
      event_name: 'list removal',
      list_name: 'receipt list',
      list_method: 'click: button',
      content: receipt && [describeReceipt(receipt)],
    }),
}).showIn(
  MANUAL_RECEIPTS_KEYS.manualReceipts,
  (data, { id }) => takeOut(data, 'receipts', id),
  IN_PAGES,
);

export const removeWarranty = defineChange<Removal>({
  ...REMOVAL,
  name: 'documents.removeWarranty',
  send: ({ id }, { request }) => request(deleteWarrantyDocument, { id }),
  onAccepted: () =>
    Analytics.trackEvent({
      event_name: 'list removal',
      list_name: 'warranty list',
      list_method: 'click: button',
    }),
}).showIn(
  MANUAL_WARRANTIES_KEYS.manualWarranties,
  (data, { id }) => takeOut(data, 'warranties', id),
  IN_PAGES,
);
