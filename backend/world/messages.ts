/*
 * Puts together the inbox of a customer, with each title and body in three languages. The messages
 * are built anew at every call, because the months in the expenses messages move along with today.
 * Which ones were read is kept apart, as a list of ids for each customer. The ids therefore have
 * to come out the same every time, and they are made from fixed arguments, never from the date.
 */
import { hasHistory } from './customers.ts';
import { monthName, text, type Text } from './language.ts';
import { addDays, localDay } from './localTime.ts';
import { saved } from './saved.ts';

/** A message of the app's own inbox. */
type Message = { id: string; category: string; name: string; title: Text; body: Text; age: number };

/**
 * The age in days is part of the id, so two receipts of the same age would be marked as read
 * together.
 */
const receiptOf = (store: string, age: number): Message => ({
  id: `inbox-receipt-${age}`,
  category: 'Receipts',
  name: 'receipt_available',
  title: text('Je kasticket staat klaar', 'Votre ticket est prêt', 'Your receipt is ready'),
  body: text(
    `Het kasticket van je bezoek aan ${store} staat bij je kasticketten.`,
    `Le ticket de votre passage chez ${store} se trouve parmi vos tickets.`,
    `The receipt of your visit to ${store} is among your receipts.`,
  ),
  age,
});

function expensesOf(monthsAgo: number): Message {
  // Falls in the middle of a 30-day stretch: 15 days for 1, 45 days for 2. `seedInbox` isn't
  // sorted by code, so its entries have to be placed by hand to fit these ages.
  const age = 30 * monthsAgo - 15;
  // Looks 30 days further back than the day of the message. On 20 March 2026 with `monthsAgo` 1,
  // the message dates from 5 March, and 45 days back is 3 February: it tells of February.
  const month = addDays(localDay(), -age - 30).slice(0, 7);
  // The names on the left must keep the order of the languages on the right, or a title would get
  // the month in another language.
  const [nl, fr, en] = (['nl', 'fr', 'en'] as const).map((each) => monthName(month, each));
  return {
    id: `inbox-expenses-${monthsAgo}`,
    category: 'PurchaseStatistics',
    name: 'purchase_statistics',
    title: text(`Je uitgaven van ${nl}`, `Vos dépenses en ${fr}`, `Your expenses of ${en}`),
    body: text(
      'Bekijk per winkel waar je geld naartoe ging.',
      'Voyez, magasin par magasin, où est allé votre argent.',
      'See for each store where your money went.',
    ),
    age,
  };
}

/**
 * The device names come without an article and follow "je", "votre" and "your", which are the same
 * for every gender. Each device needs its own `id`, since that alone sets its message apart.
 */
const warrantyOf = (id: string, age: number, nl: string, fr: string, en: string): Message => ({
  id: `inbox-warranty-${id}`,
  category: 'Warranties',
  name: 'warranty_expires',
  title: text(
    `De garantie op je ${nl} loopt af`,
    `La garantie de votre ${fr} expire`,
    `The warranty of your ${en} expires`,
  ),
  body: text(
    'Werkt er iets niet goed? Breng het toestel binnen de 30 dagen naar de winkel.',
    'Un défaut ? Rapportez l’appareil au magasin dans les 30 jours.',
    'Is anything wrong with it? Bring it to the store within 30 days.',
  ),
  age,
});

/** Newest first. Twelve of them are unread: more than a badge counts. */
const seedInbox = (): readonly Message[] => [
  {
    id: 'inbox-receipt',
    category: 'Receipts',
    name: 'receipt_available',
    title: text('Je kasticket staat klaar', 'Votre ticket est prêt', 'Your receipt is ready'),
    body: text(
      'Het kasticket van je laatste bezoek aan Harvel Gent staat bij je kasticketten.',
      'Le ticket de votre dernier passage chez Harvel Gent se trouve parmi vos tickets.',
      'The receipt of your last visit to Harvel Gent is among your receipts.',
    ),
    age: 1,
  },
  receiptOf('Terravi Halle', 2),
  {
    id: 'inbox-gift-card',
    category: 'GiftCards',
    name: 'gift_card_expires',
    title: text(
      'Je cadeaukaart vervalt binnenkort',
      'Votre carte-cadeau expire bientôt',
      'Your gift card expires soon',
    ),
    body: text(
      'Er staat nog € 12,50 op je cadeaukaart. Gebruik ze binnen de 20 dagen.',
      'Il reste € 12,50 sur votre carte-cadeau. Utilisez-la dans les 20 jours.',
      'There is still € 12.50 on your gift card. Use it within 20 days.',
    ),
    age: 3,
  },
  receiptOf('Harvel Gent', 5),
  warrantyOf('toaster', 7, 'broodrooster', 'grille-pain', 'toaster'),
  {
    id: 'inbox-list',
    category: 'ShoppingLists',
    name: 'list_shared',
    title: text(
      'Er is een lijstje met je gedeeld',
      'Une liste est partagée avec vous',
      'A list is shared with you',
    ),
    body: text(
      'Jullie kunnen er nu samen aan werken.',
      'Vous pouvez maintenant la compléter ensemble.',
      'You can now work on it together.',
    ),
    age: 9,
  },
  receiptOf('Harvel Leuven', 12),
  expensesOf(1),
  receiptOf('Petrava Halle', 18),
  warrantyOf('kettle', 24, 'waterkoker', 'bouilloire', 'kettle'),
  receiptOf('Harvel Gent', 29),
  {
    id: 'inbox-welcome',
    category: 'Default',
    name: 'welcome',
    title: text('Welkom bij Yelto', 'Bienvenue chez Yelto', 'Welcome to Yelto'),
    body: text(
      'Toon je code aan de kassa en je voordelen gaan er vanzelf af.',
      'Montrez votre code à la caisse et vos avantages sont déduits automatiquement.',
      'Show your code at the checkout and your benefits are deducted by themselves.',
    ),
    age: 40,
  },
  expensesOf(2),
];

/** Ids of the messages that were read. */
export const readMessages = saved<string[]>('read-messages', () => ['inbox-welcome']);

/**
 * Customers without a history get the welcome message alone. `readMessages` starts with its id, so
 * they begin with nothing unread. The read marks aren't applied here: a caller has to compare the
 * ids itself.
 */
export const inboxOf = (sub: string) =>
  hasHistory(sub) ? seedInbox() : seedInbox().filter(({ name }) => name === 'welcome');
