import { useState } from 'react';
import { toAnswer } from '@/app/cache/answer';
import { APIError } from '@/app/cache/APIError';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import {
  MAX_GCTIME,
  TIME_ONE_DAY,
  TIME_ONE_MINUTE,
  TIME_TWO_WEEKS,
} from '@/app/configuration/appConstants';
import { useIsUserProfileComplete } from '@/features/profile';
import { getQRCodeDataDocument } from '../../operations';
import { isValidQRCode } from '../domain/validity';
import { QR_KEYS } from './queryKeys';

type Options = {
  errorMessage?: string;
  /** Somebody stands at the till and waits: asks again and again until there is a valid code. */
  isAwaited?: boolean;
};

const NEXT_TRY = 10_000;

/** The customer's code as the server keeps it, valid or not. */
export function useYeltoQRCodeData({ errorMessage, isAwaited = false }: Options = {}) {
  const query = useCreateQuery({
    document: getQRCodeDataDocument,
    queryKey: QR_KEYS.qrCodeData,
    enabled: useIsUserProfileComplete(),
    // Once a day is enough, unless it is of no use: somebody may just have mended that at the service desk.
    staleTime: ({ state }) => (isValidQRCode(state.data?.qrCode) ? TIME_ONE_DAY : TIME_ONE_MINUTE),
    refetchInterval: ({ state }) =>
      isAwaited && !isValidQRCode(state.data?.qrCode) ? NEXT_TRY : false,
    gcTime: MAX_GCTIME,
    meta: {
      // Stores often have no network, and many customers come once a week.
      keepFor: TIME_TWO_WEEKS,
      error: new APIError({
        message: errorMessage,
        tracking: { topic: 'failed to retrieve QR code' },
        withUserFeedback: true,
        shouldIgnoreError: hasFailedBefore,
      }),
    },
  });
  const { isError, isFetching, isLoading, status, data, refetch } = query;
  // Whoever has been told that there is no code keeps reading so during the next tries.
  const [isToldMissing, setIsToldMissing] = useState(false);
  if (isError && !isToldMissing) setIsToldMissing(true);
  return {
    answer: toAnswer(query),
    isFetching,
    isLoading: isLoading && !isToldMissing,
    status,
    qrCode: data?.qrCode,
    fetchQRCode: refetch,
  };
}

/** The customer hears of a missing code once. After that the screen says so, for as long as it lasts. */
function hasFailedBefore(): boolean {
  const state = UNSAFE_QUERY_CLIENT_REF.getQueryState(QR_KEYS.qrCodeData);
  return state !== undefined && !state.data && state.errorUpdateCount > 1;
}
