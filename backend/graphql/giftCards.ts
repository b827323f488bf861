import { now } from '../control/state.ts';
import { hasHistory } from '../world/customers.ts';
import { text, type Text } from '../world/language.ts';
import { addDays, atLocal, DAY, daysAgo, localDay } from '../world/localTime.ts';
import { round } from '../world/products.ts';
import { saved } from '../world/saved.ts';
import { registered, say, type Context } from './context.ts';
import { badRequest, forbidden, notFound } from './refusal.ts';

type Card = {
  id: string;
  number: string;
  name: Text;
  budget: number;
  spent: number;
  from: string;
  until: string;
  isBlocked: boolean;
};

/** Cards that can be linked with their scratch code; the third one always answers that it is taken. */
const LOOSE_CARDS: Record<string, { code: string; budget: number; isTaken?: boolean }> = {
  '6299000000000017': { code: '1234', budget: 25 },
  '6299000000000025': { code: '4321', budget: 50 },
  '6299000000000033': { code: '1111', budget: 10, isTaken: true },
};

const MOST_ATTEMPTS = 3;
const attempts = saved<Record<string, number>>('gift-card-attempts', () => ({}));

const makeCard = (
  id: string,
  name: Text,
  budget: number,
  spent: number,
  days: number,
  isBlocked = false,
): Card => ({
  id,
  number: `62990000${id.slice(-8).padStart(8, '0')}`,
  name,
  budget,
  spent,
  from: atLocal(addDays(localDay(), days - 365), '00:00').toISOString(),
  until: atLocal(addDays(localDay(), days), '00:00').toISOString(),
  isBlocked,
});

const cards = saved<Card[]>('gift-cards', (sub) => {
  if (!hasHistory(sub)) return [];
  return [
    makeCard(
      'gift-10000101',
      text('Cadeaukaart Harvel', 'Carte-cadeau Harvel', 'Harvel gift card'),
      50,
      12.4,
      240,
    ),
    makeCard(
      'gift-10000102',
      text('Feestcheque', 'Chèque-fête', 'Celebration voucher'),
      20,
      7.5,
      20,
    ),
    makeCard(
      'gift-10000103',
      text('Cadeaukaart Wondrix', 'Carte-cadeau Wondrix', 'Wondrix gift card'),
      30,
      0,
      300,
      true,
    ),
    makeCard('gift-10000104', text('Verjaardag', 'Anniversaire', 'Birthday'), 25, 25, 90),
    makeCard(
      'gift-10000105',
      text('Welkomstcheque', 'Chèque de bienvenue', 'Welcome voucher'),
      10,
      0,
      -30,
    ),
  ];
});

export const giftCardResolvers = {
  allGiftCards: (_: object, context: Context) => {
    const all = cards.get(registered(context).sub).map((card) => ({
      id: card.id,
      name: say(card.name, context),
      availableAmount: left(card),
      validUntil: card.until,
      daysUntilExpiration: daysLeft(card),
      status: statusOf(card),
    }));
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
      availableAmount: left(card),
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
    const loose =
      (Object.hasOwn(LOOSE_CARDS, number) ? LOOSE_CARDS[number] : undefined) ??
      notFound('gift card');
    const failed = attempts.get(sub)[number] ?? 0;
    if (failed >= MOST_ATTEMPTS) {
      forbidden('gift-card-blocked', 'The card is blocked.');
    }
    if (loose.code !== securityCode) {
      attempts.change(sub, (record) => (record[number] = failed + 1));
      badRequest('wrong-combination', 'The code does not fit the card.');
    }
    if (loose.isTaken || cards.get(sub).some((card) => card.number === number)) {
      badRequest('already-linked', 'The card belongs to an account.');
    }
    const card: Card = {
      id: `gift-${number.slice(-8)}`,
      number,
      name: text('Cadeaukaart Harvel', 'Carte-cadeau Harvel', 'Harvel gift card'),
      budget: loose.budget,
      spent: 0,
      from: now().toISOString(),
      until: atLocal(addDays(localDay(), 365), '00:00').toISOString(),
      isBlocked: false,
    };
    cards.change(sub, (all) => all.unshift(card));
    return answerCard(card, context);
  },
};

const isOver = ({ status }: { status: string }) => status === 'USED' || status === 'EXPIRED';
const left = ({ budget, spent }: Card) => round(budget - spent);
const daysLeft = ({ until }: Card) =>
  Math.max(0, Math.ceil((Date.parse(until) - now().getTime()) / DAY));

function statusOf(card: Card) {
  if (card.isBlocked) return 'BLOCKED';
  if (Date.parse(card.until) <= now().getTime()) return 'EXPIRED';
  if (left(card) === 0) return 'USED';
  return daysLeft(card) <= 30 ? 'EXPIRES_SOON' : 'VALID';
}

const answerCard = (card: Card, context: Context) => ({
  giftCardId: card.id,
  referenceNumber: card.number,
  languageDetails: { name: say(card.name, context), shortDescription: null },
  originalBudget: card.budget,
  availableBudget: left(card),
  validFrom: card.from,
  validUntil: card.until,
  daysUntilExpiration: daysLeft(card),
  isBlocked: card.isBlocked,
  isArchived: false,
});
