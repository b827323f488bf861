import type { SeamlessPayTransactionFragment } from '@/api/schema';

/** Who pays how much for what, on which phone. The back end builds the same text to check the signature. */
export const getTextToSign = (
  { requestId, amount, currency, appInstanceId }: SeamlessPayTransactionFragment,
  platformId: string,
): string => [platformId, requestId, amount, currency, appInstanceId].join('|');
