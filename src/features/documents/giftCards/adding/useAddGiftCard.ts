import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import type { AddGiftCardMutationVariables } from '@/api/schema';
import { doOnce } from '@/app/cache/doOnce';
import { useRequest } from '@/app/cache/useRequest';
import { addGiftCardDocument, getGiftCardListDocument } from '../../operations';
import { PAYMENTS_GIFT_CARDS_KEYS } from '../giftCardKeys';

/** Links a physical card to the account, now or not at all. The promise settles once the list of cards is up to date. */
export function useAddGiftCard() {
  const client = useQueryClient();
  const add = useRequest(addGiftCardDocument);
  const readCards = useRequest(getGiftCardListDocument);
  return useCallback(
    async (card: AddGiftCardMutationVariables): Promise<void> => {
      const findCard = async () =>
        (await readCards({})).giftCardList?.find(
          ({ referenceNumber }) => referenceNumber === card.physicalGiftCardNumber,
        );
      try {
        await doOnce<unknown>(() => add(card), findCard);
      } finally {
        await client.invalidateQueries({ queryKey: PAYMENTS_GIFT_CARDS_KEYS.giftCards });
      }
    },
    [client, add, readCards],
  );
}
