/*
 * Fetches all gift cards in one query and hands them out as two lists that can be drawn at once,
 * even before there is an answer.
 */
import type { GiftCardItemFragment } from '@/api/schema';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { EMPTY_ARRAY } from '@/app/helpers/lists';
import { getAllGiftCardsDocument } from '../operations';
import { PAYMENTS_GIFT_CARDS_KEYS } from './giftCardKeys';

export type GiftCard = GiftCardItemFragment;

/** The server says which cards can still be used, and in which order they stand. */
export function useGiftCards() {
  const { data, isError, refetch } = useCreateQuery({
    document: getAllGiftCardsDocument,
    queryKey: PAYMENTS_GIFT_CARDS_KEYS.giftCards,
  });
  const { validGiftCards, invalidGiftCards } = data?.allGiftCards ?? {};
  // `isKnown` tells a customer without cards from an answer that isn't there yet: both give two
  // empty lists.
  return {
    validGiftCards: validGiftCards ?? EMPTY_ARRAY,
    invalidGiftCards: invalidGiftCards ?? EMPTY_ARRAY,
    isKnown: data !== undefined,
    isError,
    refetch,
  };
}
