import { now } from '../control/state.ts';
import { hasHistory } from './customers.ts';
import { text, type Text } from './language.ts';
import { addDays, atLocal, DAY, localDay } from './localTime.ts';
import { round } from './products.ts';
import { saved } from './saved.ts';

export type Card = {
  id: string;
  number: string;
  name: Text;
  budget: number;
  spent: number;
  from: string;
  until: string;
  isBlocked: boolean;
};

export const cards = saved<Card[]>('gift-cards', (sub) => {
  if (!hasHistory(sub)) return [];
  return [
    makeCard('10000101', {
      name: text('Cadeaukaart Harvel', 'Carte-cadeau Harvel', 'Harvel gift card'),
      budget: 50,
      spent: 12.4,
      daysLeft: 240,
    }),
    makeCard('10000102', {
      name: text('Feestcheque', 'Chèque-fête', 'Celebration voucher'),
      budget: 20,
      spent: 7.5,
      daysLeft: 20,
    }),
    makeCard('10000103', {
      name: text('Cadeaukaart Wondrix', 'Carte-cadeau Wondrix', 'Wondrix gift card'),
      budget: 30,
      daysLeft: 300,
      isBlocked: true,
    }),
    makeCard('10000104', {
      name: text('Verjaardag', 'Anniversaire', 'Birthday'),
      budget: 25,
      spent: 25,
      daysLeft: 90,
    }),
    makeCard('10000105', {
      name: text('Welkomstcheque', 'Chèque de bienvenue', 'Welcome voucher'),
      budget: 10,
      daysLeft: -30,
    }),
  ];
});

type NewCard = Pick<Card, 'name' | 'budget'> &
  Partial<Pick<Card, 'spent' | 'isBlocked'>> & { daysLeft: number };

/** Cards are good for a year. */
export const makeCard = (end: string, { daysLeft: days, ...card }: NewCard): Card => ({
  id: `gift-${end}`,
  number: `62990000${end}`,
  spent: 0,
  isBlocked: false,
  from: atLocal(addDays(localDay(), days - 365), '00:00').toISOString(),
  until: atLocal(addDays(localDay(), days), '00:00').toISOString(),
  ...card,
});

/** Cards that can be linked with their scratch code; the third one always answers that it is taken. */
export const LOOSE_CARDS: Record<string, { code: string; budget: number; isTaken?: boolean }> = {
  '6299000000000017': { code: '1234', budget: 25 },
  '6299000000000025': { code: '4321', budget: 50 },
  '6299000000000033': { code: '1111', budget: 10, isTaken: true },
};

export const MOST_ATTEMPTS = 3;
export const attempts = saved<Record<string, number>>('gift-card-attempts', () => ({}));

export function statusOf(card: Card) {
  if (card.isBlocked) return 'BLOCKED';
  if (Date.parse(card.until) <= now().getTime()) return 'EXPIRED';
  if (amountLeft(card) === 0) return 'USED';
  return daysLeft(card) <= 30 ? 'EXPIRES_SOON' : 'VALID';
}

export const amountLeft = ({ budget, spent }: Card) => round(budget - spent);
export const daysLeft = ({ until }: Card) =>
  Math.max(0, Math.ceil((Date.parse(until) - now().getTime()) / DAY));
