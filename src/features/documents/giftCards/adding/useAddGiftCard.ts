import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import type { AddGiftCardMutationVariables } from '@/api/schema';
import { doOnce } from '@/app/cache/doOnce';
import { useRequest } from '@/app/cache/useRequest';
import { addGiftCardDocument, getGiftCardListDocument } from '../../operations';
import { PAYMENTS_GIFT_CARDS_KEYS } from '../giftCardKeys';

/** Links a physical card to the account, now or not at all. The promise is kept once the list has the card. */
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
      const refresh = () =>
        client.invalidateQueries({ queryKey: PAYMENTS_GIFT_CARDS_KEYS.giftCards });
      try {
        await doOnce<unknown>(() => add(card), findCard);
      } catch (error) {
        // Whoever has mistyped the code needn't wait for it.
        void refresh();
        throw error;
      }
      await refresh();
    },
    [client, add, readCards],
  );
}
