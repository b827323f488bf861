import { APIError } from '@/app/cache/APIError';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { MAX_GCTIME, TIME_ONE_DAY, TIME_ONE_MINUTE } from '@/app/configuration/appConstants';
import { useIsUserProfileComplete } from '@/features/profile';
import { getQRCodeDataDocument } from '../../operations';
import { isValidQRCode } from '../domain/validity';
import { QR_KEYS } from './queryKeys';

/** The customer's code as the server keeps it, valid or not. */
export function useYeltoQRCodeData({ errorMessage }: { errorMessage?: string } = {}) {
  const { isFetching, isLoading, status, data, refetch } = useCreateQuery({
    document: getQRCodeDataDocument,
    queryKey: QR_KEYS.qrCodeData,
    enabled: useIsUserProfileComplete(),
    // Once a day is enough, unless it is of no use: somebody may just have mended that at the service desk.
    staleTime: ({ state }) => (isValidQRCode(state.data?.qrCode) ? TIME_ONE_DAY : TIME_ONE_MINUTE),
    gcTime: MAX_GCTIME,
    meta: {
      error: new APIError({
        message: errorMessage,
        tracking: { topic: 'failed to retrieve QR code' },
        withUserFeedback: true,
      }),
    },
  });
  return { isFetching, isLoading, status, qrCode: data?.qrCode, fetchQRCode: refetch };
}
