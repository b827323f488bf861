/*
 * Joins the fetched record, the check of its validity and the suffix about this phone into one
 * result. All the hooks run whatever the options say; showNewQrCode only decides what is returned.
 * An invalid record is reported to tracing and handed on as null, so that callers treat it as no
 * code.
 */
import { useEffect } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Tracing } from '@/identity/tracing/tracing';
import { useYeltoQRCodeData } from './data/useYeltoQRCodeData';
import type { QRCodeRecord } from './domain/validity';
import { useIsQRCodeValid } from './useIsQRCodeValid';
import { useQRSuffix } from './useQRSuffix';

type Options = { showNewQrCode?: boolean; isAwaited?: boolean };
type Result = {
  isLoading: boolean;
  qrCode: QRCodeRecord | null;
  fetchQRCode: () => Promise<unknown>;
};

/** The customer's code, if a till would take it; with `showNewQrCode` it also tells the till about this phone. */
export function useYeltoQRCode({ showNewQrCode = false, isAwaited }: Options = {}): Result {
  const { t } = useTranslation();
  const record = useYeltoQRCodeData({
    errorMessage: t('errors:YeltoQRCode.loadFailed'),
    isAwaited,
  });
  const { isLoading: isSuffixLoading, suffix } = useQRSuffix();
  const { qrCode, fetchQRCode } = record;
  const isValid = useIsQRCodeValid(qrCode);
  useEffect(() => {
    if (qrCode && !isValid) {
      void Tracing.traceException(new Error('QRCode is not valid'), { qrCode });
    }
  }, [qrCode, isValid]);

  const valid = qrCode && isValid ? qrCode : null;
  // The plain code doesn't wait for the suffix.
  if (!showNewQrCode) return { isLoading: record.isLoading, qrCode: valid, fetchQRCode };
  // Past this point the suffix is known; without the wait the URL would end in the word
  // "undefined".
  if (record.isLoading || isSuffixLoading) {
    return { isLoading: true, qrCode: null, fetchQRCode };
  }
  // A copy, so that the fetched record keeps its URL without the suffix.
  return {
    isLoading: false,
    qrCode: valid && { ...valid, qrCodeUrl: `${valid.qrCodeUrl}${suffix}` },
    fetchQRCode,
  };
}
