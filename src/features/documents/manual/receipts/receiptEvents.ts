/*
 * Describes a receipt for analytics and reports that one was saved. useDocumentForm calls the
 * tracking once a save has returned a document, even if its file failed to upload.
 */
import { formatDate } from '@/app/dates/formatDate';
import { Analytics } from '@/identity/analytics/analytics';
import type { Receipt } from './useManualReceipts';

export const describeReceipt = ({ id, storeName, createdAt, totalPrice }: Receipt) => ({
  id,
  name: storeName,
  type: 'receipt',
  receipt_date: formatDate(createdAt, { format: 'yyyy-MM-dd' }),
  receipt_value: totalPrice?.amount,
  receipt_addition_method: 'manual',
});

/**
 * The last detail tells only whether there is a file, wherever it was picked from.
 */
export function trackSavedReceipt(receipt: Receipt, isNew: boolean) {
  Analytics.trackEvent({
    event_name: isNew ? 'list addition' : 'list item update',
    list_name: 'receipt list',
    list_method: 'click: button',
    content: [{ ...describeReceipt(receipt), details1: receipt.fileInfo ? 'yes: camera' : 'no' }],
  });
}
