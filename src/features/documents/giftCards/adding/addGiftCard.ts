/*
 * Defines the saving of a card together with its effect on the cached list. send links the card,
 * find looks it up in the account by its number, and withCard puts the answer into the list under
 * the same key that the save marks as outdated.
 */
import type {
  AddGiftCardMutation,
  AddGiftCardMutationVariables,
  GetAllGiftCardsQuery,
} from '@/api/schema';
import { GiftCardStatus } from '@/api/schema/enums';
import { defineSave } from '@/app/cache/defineSave';
import { addGiftCardDocument, getGiftCardListDocument } from '../../operations';
import { PAYMENTS_GIFT_CARDS_KEYS } from '../giftCardKeys';

type Added = AddGiftCardMutation['addGiftCard'];

/** Links a physical card to the account. */
export const addGiftCard = defineSave<AddGiftCardMutationVariables, Added>({
  name: 'documents.addGiftCard',
  isPatient: true,
  send: async (card, { request }) => (await request(addGiftCardDocument, card)).addGiftCard,
  // Compares strings, so '0042' and '42' are different cards. Without a list or a match the result
  // is undefined.
  async find({ physicalGiftCardNumber }, { request }) {
    const { giftCardList } = await request(getGiftCardListDocument, {});
    return giftCardList?.find(({ referenceNumber }) => referenceNumber === physicalGiftCardNumber);
  },
  outdates: () => [PAYMENTS_GIFT_CARDS_KEYS.giftCards],
}).showIn(PAYMENTS_GIFT_CARDS_KEYS.giftCards, (data, _input, added) => withCard(data, added));

function withCard(
  { allGiftCards, ...data }: GetAllGiftCardsQuery,
  added: Added | undefined,
): GetAllGiftCardsQuery {
  const known = allGiftCards?.validGiftCards ?? [];
  // Without this check a card that the list already has would appear twice.
  if (!added || known.some(({ id }) => id === added.giftCardId)) return { allGiftCards, ...data };
  const card = {
    id: added.giftCardId,
    name: added.languageDetails?.name ?? null,
    availableAmount: added.availableBudget,
    validUntil: added.validUntil,
    daysUntilExpiration: added.daysUntilExpiration,
    status: added.isBlocked ? GiftCardStatus.Blocked : GiftCardStatus.Valid,
  };
  // The order of the spreads matters: the empty invalidGiftCards is only a default that an
  // existing list overrides, while validGiftCards must come last to win. The new card goes first.
  return {
    ...data,
    allGiftCards: { invalidGiftCards: [], ...allGiftCards, validGiftCards: [card, ...known] },
  };
}
