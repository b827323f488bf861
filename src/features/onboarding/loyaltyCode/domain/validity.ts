import type { GetQrCodeDataQuery } from '@/api/schema';
import { isScannable } from './scannable';

export type QRCodeRecord = NonNullable<GetQrCodeDataQuery['qrCode']>;

/** Without an end (null) a code is valid for good. An end that is missing altogether makes it unusable. */
export function isValidQRCode(record: QRCodeRecord | null | undefined, now = new Date()): boolean {
  if (!record || record.isBlocked === true) return false;
  const { validUntil, qrCodeNumber, qrCodeUrl } = record;
  const hasEnded = validUntil !== null && !(Date.parse(String(validUntil)) > now.getTime());
  return !hasEnded && Boolean(qrCodeNumber) && isScannable(qrCodeUrl);
}
