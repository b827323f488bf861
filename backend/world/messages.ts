import { findCustomer } from './customers.ts';
import { type Language, pickLanguage, text, type Text } from './language.ts';
import { daysAgo } from './localTime.ts';
import { saved } from './saved.ts';

type Message = { id: string; category: string; name: string; title: Text; body: Text; age: number };

const INBOX: readonly Message[] = [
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
  {
    id: 'inbox-list',
    category: 'ShoppingLists',
    name: 'list_shared',
    title: text(
      'Thomas deelt een lijstje met je',
      'Thomas partage une liste avec vous',
      'Thomas shares a list with you',
    ),
    body: text(
      'Jullie kunnen er nu samen aan werken.',
      'Vous pouvez maintenant la compléter ensemble.',
      'You can now work on it together.',
    ),
    age: 9,
  },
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
];

/** Ids of the messages that were read. */
export const readMessages = saved<string[]>('read-messages', () => ['inbox-welcome']);

export const inboxOf = (sub: string) =>
  findCustomer(sub)?.state === 'new' ? INBOX.filter(({ name }) => name === 'welcome') : INBOX;

export const PUSHES = [
  {
    id: 'push-week',
    type: 're.notifica.notification.URLScheme',
    topic: 'dkm',
    title: text(
      'De nieuwe acties zijn er',
      'Les nouvelles actions sont là',
      'The new offers are here',
    ),
    message: text(
      'Deze week 25 % op verse pasta, appels en koffie.',
      'Cette semaine, 25 % sur les pâtes fraîches, les pommes et le café.',
      'This week 25 % off fresh pasta, apples and coffee.',
    ),
    button: text('Bekijk de acties', 'Voir les actions', 'See the offers'),
    link: 'yeltomxs://dkm/all-actions',
    age: 1,
  },
  {
    id: 'push-order',
    type: 're.notifica.notification.URLScheme',
    topic: 'pekto',
    title: text('Je bestelling is klaar', 'Votre commande est prête', 'Your order is ready'),
    message: text(
      'Je kunt ze ophalen tussen 16 en 18 uur.',
      'Vous pouvez la retirer entre 16 et 18 heures.',
      'You can collect it between 4 and 6 p.m.',
    ),
    button: text('Naar je bestelling', 'Vers votre commande', 'Go to your order'),
    link: 'yeltomxs://pekto',
    age: 6,
  },
  {
    id: 'push-tips',
    type: 're.notifica.notification.WebView',
    topic: 'yelto',
    title: text(
      'Vijf tips voor je lijstje',
      'Cinq astuces pour votre liste',
      'Five tips for your list',
    ),
    message: text(
      '<h1>Sneller door de winkel</h1><p>Sorteer je lijstje op looproute en deel het met je gezin.</p>',
      '<h1>Plus vite en magasin</h1><p>Triez votre liste selon le parcours et partagez-la avec votre famille.</p>',
      '<h1>Faster through the store</h1><p>Sort your list by walking route and share it with your family.</p>',
    ),
    button: null,
    link: null,
    age: 14,
  },
];

export const pushes = saved<{ opened: string[]; deleted: string[] }>('pushes', () => ({
  opened: [],
  deleted: [],
}));

/** The push service has a copy for each customer, in the language that was asked for. This is its id. */
export const nameCopy = (push: string, sub: string, language: Language) =>
  [push, sub, language].join('~');

/** The whole message, which the customer has read from then on. */
export function openCopy(copy: string) {
  const [id, sub = '', asked] = copy.split('~');
  const push = PUSHES.find((candidate) => candidate.id === id);
  if (!push || !findCustomer(sub) || pushes.get(sub).deleted.includes(push.id)) return undefined;
  pushes.change(sub, (state) => {
    state.opened = [...new Set([...state.opened, push.id])];
  });
  const language = pickLanguage(asked);
  return {
    type: push.type,
    time: daysAgo(push.age),
    content: push.type.endsWith('.WebView') ? push.message[language] : push.link,
    extra: { type: push.topic, ctaTitle: push.button?.[language] ?? null, ctaDeepLink: push.link },
  };
}
