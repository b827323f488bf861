/*
 * Builds the push inbox of a customer and opens single messages from it. The inbox joins messages
 * that were sent to the customer with fixed seeds, which only customers with a history get. Two
 * saved states, both by subject, lie underneath: one holds what was received, the other which ids
 * were opened or deleted. Listing changes neither of them; openCopy looks a message up in that
 * same inbox and then marks it as opened. Texts are kept in three languages until openCopy picks
 * the one named in the copy id.
 */
import { hasHistory } from './customers.ts';
import { type Language, pickLanguage, text, type Text } from './language.ts';
import { daysAgo } from './localTime.ts';
import { saved } from './saved.ts';

/** A message that the push service keeps in the inbox of its customer. */
type Push = {
  /**
   * The state of opened and deleted messages refers to this id, so two messages in one inbox
   * shouldn't share it.
   */
  id: string;
  type: string;
  topic: string;
  title: Text;
  /**
   * HTML for a message that is a page, plain text for one with a link.
   */
  message: Text;
  button: Text | null;
  link: string | null;
  time: string;
};

/**
 * Holds an age in days instead of a moment. The moment is worked out at each reading, so a seed
 * stays equally old however long the server runs.
 */
type Seed = Omit<Push, 'time'> & { age: number };

/** Who hasn't read them by now never will. */
const OLD = 20;

/**
 * Written from young to old, because pushInboxOf keeps this order and doesn't sort. The ages are
 * 1, 6 and 14, then 21, 28 and so on up to 21 + 25 * 7 = 196. The generated ones are all above OLD
 * and therefore count as opened; only the first three can be unread.
 */
const SEEDS: readonly Seed[] = [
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
  // Enough for a second page.
  ...Array.from({ length: 26 }, (_, week): Seed => ({
    id: `push-week-${week}`,
    type: 're.notifica.notification.URLScheme',
    topic: 'dkm',
    title: text('De weekacties zijn er', 'Les actions de la semaine', 'The offers of the week'),
    message: text(
      'Bekijk wat er deze week in promotie is.',
      'Découvrez les promotions de cette semaine.',
      'See what is on offer this week.',
    ),
    button: null,
    link: 'yeltomxs://dkm/all-actions',
    age: OLD + 1 + 7 * week,
  })),
];

/** As it was sent, in one language. */
export type SentPush = {
  id: string;
  title: string;
  message: string;
  /**
   * Decides in toPush what becomes of the message: with a link it opens that, without one it
   * becomes a page of its own.
   */
  url: string | null;
  time: string;
};

const received = saved<{ messages: SentPush[] }>('received-pushes', () => ({ messages: [] }));

/**
 * Puts the message in front, which keeps the newest first for pushInboxOf. The void drops the new
 * length that unshift returns.
 */
export const receivePush = (sub: string, push: SentPush): void =>
  received.change(sub, ({ messages }) => void messages.unshift(push));

/**
 * Marks a message whose content is its own text. openCopy compares with it to choose between text
 * and link.
 */
const PAGE = 're.notifica.notification.WebView';

/**
 * The ampersand has to go first. The other way round, the one in a fresh &lt; would be replaced
 * again and the reader would see the code instead of the sign. Quotes stay as they are, so the
 * result fits between tags, not in an attribute.
 */
const escapeHtml = (plain: string) => plain.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/** One without a link has only its words to show. */
function toPush({ id, title, message, url, time }: SentPush): Push {
  // Only a page needs HTML. With a link the message stays plain text, where escaped signs would
  // show up as codes.
  const words = url ? message : `<h1>${escapeHtml(title)}</h1><p>${escapeHtml(message)}</p>`;
  return {
    id,
    type: url ? 're.notifica.notification.URLScheme' : PAGE,
    topic: 'yelto',
    title: text(title, title, title),
    message: text(words, words, words),
    button: null,
    link: url,
    time,
  };
}

/**
 * Keeps only ids for each customer. Seeds are constants shared by all, so one can't be removed for
 * a single customer, only left out of that customer's inbox.
 */
export const pushes = saved<{ opened: string[]; deleted: string[] }>('pushes', () => ({
  opened: [],
  deleted: [],
}));

/** Newest first. */
export function pushInboxOf(sub: string): (Push & { isOpened: boolean })[] {
  const { opened, deleted } = pushes.get(sub);
  // A customer without history sees nothing but what was really received.
  const seeds = hasHistory(sub) ? SEEDS : [];
  // Received messages aren't old, whatever their time, so they stay unread until they are opened.
  // For a seed the age decides: one of 20 days can still be unread, one of 21 can't. The filter on
  // deleted ids goes over both kinds.
  return [
    ...received.get(sub).messages.map((sent) => ({ ...toPush(sent), isOld: false })),
    ...seeds.map(({ age, ...seed }) => ({ ...seed, time: daysAgo(age), isOld: age > OLD })),
  ]
    .filter(({ id }) => !deleted.includes(id))
    .map(({ isOld, ...push }) => ({ ...push, isOpened: isOld || opened.includes(push.id) }));
}

/** The push service has a copy for each customer, in the language that was asked for. This is its id. */
export const nameCopy = (push: string, sub: string, language: Language) =>
  [push, sub, language].join('~');

/** The whole message, which the customer has read from then on. */
export function openCopy(copy: string) {
  // Undoes nameCopy: push-week~123~nl gives the message, the subject and the language. The tilde
  // separates the parts, so neither the message id nor the subject may contain one.
  const [id = '', sub = '', asked] = copy.split('~');
  const push = pushInboxOf(sub).find((candidate) => candidate.id === id);
  // Stops before anything is saved, so an id that is unknown or deleted doesn't end up among the
  // opened ones. Below, the Set keeps a message that is opened twice in the list once.
  if (!push) return undefined;
  pushes.change(sub, (state) => {
    state.opened = [...new Set([...state.opened, id])];
  });
  const language = pickLanguage(asked);
  // A page gets its text as content, another type its link. The title isn't in here, nor the plain
  // text of a message with a link; those are in the inbox.
  return {
    type: push.type,
    time: push.time,
    content: push.type === PAGE ? push.message[language] : push.link,
    extra: { type: push.topic, ctaTitle: push.button?.[language] ?? null, ctaDeepLink: push.link },
  };
}
