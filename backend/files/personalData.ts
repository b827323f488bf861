import { findCustomer } from '../world/customers.ts';
import { pastSessions } from '../world/energyHistory.ts';
import { localDay } from '../world/localTime.ts';
import { filesOf } from '../world/files.ts';
import { euro, LANGUAGES, text, type Language, type Text } from '../world/language.ts';
import { listsOf } from '../world/lists.ts';
import { findProduct, fullName } from '../world/products.ts';
import { guaranteesOf, purchasesOf } from '../world/purchases.ts';
import { findRecipe } from '../world/recipes.ts';
import { readers } from '../world/saved.ts';

/** Kinds that have a heading of their own; the others stand under their own name. */
const HEADINGS: Record<string, Text> = {
  profile: text('Profiel', 'Profil', 'Profile'),
  email: text('E-mailadres', 'Adresse e-mail', 'E-mail address'),
  contacts: text('Leveradressen', 'Adresses de livraison', 'Delivery addresses'),
  terms: text('Aanvaarde voorwaarden', 'Conditions acceptées', 'Accepted terms'),
  choices: text(
    'Voorkeuren en toestemmingen',
    'Préférences et autorisations',
    'Preferences and consents',
  ),
  'partner-consents': text(
    'Gegevens gedeeld met partners',
    'Données partagées avec des partenaires',
    'Data shared with partners',
  ),
  newsletters: text('Nieuwsbrieven en folders', 'Newsletters et dépliants', 'Newsletters'),
  communication: text('Meldingen', 'Notifications', 'Notifications'),
  favorites: text('Favoriete producten', 'Produits favoris', 'Favourite products'),
  'favorite-collections': text('Collecties', 'Collections', 'Collections'),
  'favorite-recipes': text('Favoriete recepten', 'Recettes favorites', 'Favourite recipes'),
  meals: text('Weekplanning', 'Planning de la semaine', 'Meal plan'),
  basket: text('Winkelwagen', 'Chariot', 'Basket'),
  orders: text('Reservaties', 'Réservations', 'Reservations'),
  'gift-cards': text('Cadeaukaarten', 'Cartes-cadeaux', 'Gift cards'),
  payments: text('Betalen met de app', 'Payer avec l’app', 'Paying with the app'),
  mobility: text('Tanken en laden', 'Carburant et recharge', 'Fuel and charging'),
  devices: text('Toestellen', 'Appareils', 'Devices'),
};

const ACCOUNT = text('Account', 'Compte', 'Account');
const LISTS = text('Boodschappenlijstjes', 'Listes de courses', 'Shopping lists');
const PURCHASES = text('Aankopen', 'Achats', 'Purchases');
const GUARANTEES = text('Garanties', 'Garanties', 'Warranties');
const SESSIONS = text(
  'Tankbeurten en laadbeurten',
  'Pleins et recharges',
  'Fuel and charging sessions',
);
const FILES = text('Bestanden', 'Fichiers', 'Files');

const day = (moment: string) => localDay(new Date(moment)).split('-').toReversed().join('/');

/** All that is kept of a customer, under headings. What a later feature keeps comes by itself. */
export function describeAll(sub: string, language: Language) {
  const { password: _password, ...account } = findCustomer(sub)!;
  const sections: [Text | string, string[]][] = [
    [ACCOUNT, [describe(account, language).join('\n')]],
    [
      LISTS,
      listsOf(sub).map(({ name, items }) =>
        [`${name}:`, items.map((item) => item.description).join(', ')].join(' '),
      ),
    ],
    [
      PURCHASES,
      purchasesOf(sub).map(({ at, store, total, lines }) => {
        const articles = lines.map(({ name, quantity }) => `${quantity} x ${name[language]}`);
        return `${day(at)}, ${store}, ${euro(total)}: ${articles.join(', ')}`;
      }),
    ],
    [
      GUARANTEES,
      guaranteesOf(sub).map(
        ({ article, store, price, from, until }) =>
          `${article[language]}, ${store}, ${euro(price)}, ${day(from)} - ${day(until)}`,
      ),
    ],
    [
      SESSIONS,
      pastSessions(sub).map(
        ({ at, station, total }) => `${day(at)}, ${station.name}, ${euro(total)}`,
      ),
    ],
    [FILES, filesOf(sub).map(({ record }) => record.name)],
    ...[...readers].map(([kind, read]): [Text | string, string[]] => [
      HEADINGS[kind] ?? toWords(kind),
      [describe(read(sub), language).join('\n')],
    ]),
  ];
  return sections.flatMap(([heading, paragraphs]) =>
    paragraphs.join('') === ''
      ? []
      : [{ heading: typeof heading === 'string' ? heading : heading[language] }, ...paragraphs],
  );
}

/** A line for each entry that says something. */
const describe = (record: object, language: Language): string[] =>
  Object.entries(record).flatMap(([name, value]) => {
    const said = say(value, language);
    return said ? [Array.isArray(record) ? said : `${toWords(name)}: ${said}`] : [];
  });

function say(value: unknown, language: Language): string {
  if (value === null || value === undefined) return '';
  if (typeof value !== 'object') return sayPlain(String(value), language);
  if (isText(value)) return value[language];
  if (Array.isArray(value)) return value.map((each) => say(each, language)).join('; ');
  // Its number tells the customer nothing.
  const { id: _id, ...rest } = value as { id?: string };
  return describe(rest, language).join(', ');
}

const sayPlain = (value: string, language: Language) => {
  const product = findProduct(value);
  if (product) return fullName(product, language);
  const recipe = findRecipe(value);
  if (recipe) return recipe.name[language];
  return /^\d{4}-\d\d-\d\dT/.test(value) ? day(value) : value;
};

const isText = (value: object): value is Text => LANGUAGES.every((each) => each in value);

/** "updatedAt" and "gift-cards" are names for programs. */
const toWords = (name: string) =>
  /^[a-z]+([-A-Z][a-z]*)*$/.test(name)
    ? name.replace(/-?([A-Z])|-/g, (_, letter = '') => ` ${letter.toLowerCase()}`)
    : name;
