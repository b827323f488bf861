/*
 * Cache keys for the customer's code and the temporary one; only the latter is language aware.
 */
import { createQueryKey } from '@/app/cache/queryKeys';

export const QR_KEYS = { qrCodeData: createQueryKey({ name: 'qrCodeData' }) };

export const TEMPORARY_QR_CODE_AEM_KEYS = {
  temporaryQRCode: createQueryKey({ name: 'temporaryQRCode', languageAware: true }),
};
