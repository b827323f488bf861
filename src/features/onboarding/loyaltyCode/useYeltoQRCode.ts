import { useEffect } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Tracing } from '@/identity/tracing/tracing';
import { useYeltoQRCodeData } from './data/useYeltoQRCodeData';
import type { QRCodeRecord } from './domain/validity';
import { useIsQRCodeValid } from './useIsQRCodeValid';
import { useQRSuffix } from './useQRSuffix';

type Result = { isLoading: boolean; qrCode: QRCodeRecord | null };

/** The customer's code, if a till would take it; with `showNewQrCode` it also tells the till about this phone. */
export function useYeltoQRCode({ showNewQrCode = false } = {}): Result {
  const { t } = useTranslation();
  const record = useYeltoQRCodeData({ errorMessage: t('errors:YeltoQRCode.loadFailed') });
  const { isLoading: isSuffixLoading, suffix } = useQRSuffix();
  const { qrCode } = record;
  const isValid = useIsQRCodeValid(qrCode);
  useEffect(() => {
    if (qrCode && !isValid) {
      void Tracing.traceException(new Error('QRCode is not valid'), { qrCode });
    }
  }, [qrCode, isValid]);

  const valid = qrCode && isValid ? qrCode : null;
  if (!showNewQrCode) return { isLoading: record.isLoading, qrCode: valid };
  if (record.isLoading || isSuffixLoading) return { isLoading: true, qrCode: null };
  return {
    isLoading: false,
    qrCode: valid && { ...valid, qrCodeUrl: `${valid.qrCodeUrl}${suffix}` },
  };
}
