/*
 * Shows a registered customer's gift cards and links a physical card to the account. Linked cards
 * are stored per customer, and so are the failed attempts for each card number. Amount left, days
 * left and status are computed from the card for each answer. Linking runs through a fixed row of
 * checks, each of which ends the request when it refuses.
 */
import {
  attempts,
  cards,
  daysLeft,
  amountLeft,
  LOOSE_CARDS,
  makeCard,
  MOST_ATTEMPTS,
  statusOf,
  type Card,
} from '../world/giftCards.ts';
import { text } from '../world/language.ts';
import { daysAgo } from '../world/localTime.ts';
import { registered, say, type Context } from './context.ts';
import { badRequest, forbidden, notFound } from './refusal.ts';

export const giftCardResolvers = {
  allGiftCards: (_: object, context: Context) => {
    const all = cards.get(registered(context).sub).map((card) => ({
      id: card.id,
      name: say(card.name, context),
      availableAmount: amountLeft(card),
      validUntil: card.until,
      daysUntilExpiration: daysLeft(card),
      status: statusOf(card),
    }));
    // Used and expired cards go to the second list, cards with any other status to the first, so
    // each card appears in exactly one.
    return {
      validGiftCards: all.filter((card) => !isOver(card)),
      invalidGiftCards: all.filter(isOver),
    };
  },
  giftCardList: (_: object, context: Context) =>
    cards.get(registered(context).sub).map((card) => answerCard(card, context)),
  giftCardDetails: (
    { giftCardId, sortOrder }: { giftCardId: string; sortOrder: 'ASC' | 'DESC' },
    context: Context,
  ) => {
    const card =
      cards.get(registered(context).sub).find(({ id }) => id === giftCardId) ??
      notFound('gift card');
    // Built from the card, oldest first, as no single payments are stored: all that was spent
    // appears as one use, dated twelve days ago. A card with nothing spent shows only its receipt.
    const transactions = [
      { action: 'RECEIVED', amount: card.budget, date: card.from, storeName: null },
      ...(card.spent > 0
        ? [
            {
              action: 'USED',
              amount: card.spent,
              date: daysAgo(12),
              storeName: 'Harvel Gent',
            },
          ]
        : []),
    ];
    return {
      id: card.id,
      referenceNumber: card.number,
      name: say(card.name, context),
      description: null,
      originalAmount: card.budget,
      availableAmount: amountLeft(card),
      validFrom: card.from,
      validUntil: card.until,
      daysUntilExpiration: daysLeft(card),
      status: statusOf(card),
      transactions: sortOrder === 'ASC' ? transactions : transactions.toReversed(),
    };
  },
  addGiftCard: (
    {
      physicalGiftCardNumber: number,
      securityCode,
    }: { physicalGiftCardNumber: string; securityCode: string },
    context: Context,
  ) => {
    const { sub } = registered(context);
    // hasOwn keeps names that each object inherits, such as "constructor", from passing as a card
    // number.
    const loose =
      (Object.hasOwn(LOOSE_CARDS, number) ? LOOSE_CARDS[number] : undefined) ??
      notFound('gift card');
    const failed = attempts.get(sub)[number] ?? 0;
    // Comes before the code is compared, so once the attempts are used up even the right code is
    // refused.
    if (failed >= MOST_ATTEMPTS) {
      forbidden('gift-card-blocked', 'The card is blocked.');
    }
    if (loose.code !== securityCode) {
      // The attempt has to be counted before the refusal, which throws and would skip anything
      // after it.
      attempts.change(sub, (record) => (record[number] = failed + 1));
      badRequest('wrong-combination', 'The code does not fit the card.');
    }
    // Reached only with the right code, so a wrong one doesn't reveal that the card is taken. This
    // refusal does not count as a failed attempt.
    if (loose.isTaken || cards.get(sub).some((card) => card.number === number)) {
      badRequest('already-linked', 'The card belongs to an account.');
    }
    const card = makeCard(number.slice(-8), {
      name: text('Cadeaukaart Harvel', 'Carte-cadeau Harvel', 'Harvel gift card'),
      budget: loose.budget,
      daysLeft: 365,
    });
    cards.change(sub, (all) => all.unshift(card));
    return answerCard(card, context);
  },
};

/**
 * Works on the answered status, not on the stored card.
 */
const isOver = ({ status }: { status: string }) => status === 'USED' || status === 'EXPIRED';

const answerCard = (card: Card, context: Context) => ({
  giftCardId: card.id,
  referenceNumber: card.number,
  languageDetails: { name: say(card.name, context), shortDescription: null },
  originalBudget: card.budget,
  availableBudget: amountLeft(card),
  validFrom: card.from,
  validUntil: card.until,
  daysUntilExpiration: daysLeft(card),
  isBlocked: card.isBlocked,
  isArchived: false,
});
