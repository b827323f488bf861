/*
 * Fetches the details of one gift card through the shared query hook. Without a valid `giftCardId`
 * the query stays disabled, so a screen can call this before it has an id.
 */
import type { GetGiftCardDetailsQuery, GetGiftCardDetailsQueryVariables } from '@/api/schema';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isValidString } from '@/app/text/isString';
import { getGiftCardDetailsDocument } from '../operations';
import { PAYMENTS_GIFT_CARDS_KEYS } from './giftCardKeys';

export type GiftCardDetails = NonNullable<GetGiftCardDetailsQuery['giftCardDetails']>;

/** Asked anew each time: something may have been paid with the card. */
export function useGiftCardDetails(variables: GetGiftCardDetailsQueryVariables) {
  const { data, isLoading, isError, refetch } = useCreateQuery({
    document: getGiftCardDetailsDocument,
    queryKey: PAYMENTS_GIFT_CARDS_KEYS.giftCardDetails,
    variables,
    staleTime: 0,
    enabled: isValidString(variables.giftCardId),
  });
  // A null from the server becomes undefined, so callers have one value to check for absence.
  return { giftCardDetails: data?.giftCardDetails ?? undefined, isLoading, isError, refetch };
}
