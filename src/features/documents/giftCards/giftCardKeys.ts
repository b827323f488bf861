/*
 * Holds the cache keys for the list of gift cards and for the details of one, both kept per
 * language.
 */
import type { GetAllGiftCardsQuery, GetGiftCardDetailsQuery } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

export const PAYMENTS_GIFT_CARDS_KEYS = {
  giftCards: createQueryKey<GetAllGiftCardsQuery>({ name: 'giftCards', languageAware: true }),
  giftCardDetails: (variables?: object) =>
    createQueryKey<GetGiftCardDetailsQuery>({
      name: 'giftCardDetails',
      languageAware: true,
      variables,
    }),
};
