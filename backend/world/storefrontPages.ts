/*
 * Holds the texts and references for the storefront: banners, the pages they open, and short
 * stories. A banner leads to its page through `link`, which is a key of `PAGES`; the page then
 * names departments and recipes by id. Stories stand apart and link to nothing here.
 */
import { text, type Text } from './language.ts';

/**
 * The compiler doesn't check `link`, because `PAGES` accepts any string as a key: a typing error
 * compiles and finds no page. Rename a link and its key together. A banner shares its scene with
 * the page it opens, also where the titles differ, as for the first order. The 30% is only
 * wording; no price is worked out from it.
 */
export const BANNERS = [
  {
    id: 'banner-fresh',
    scene: 'offers-fresh',
    title: text('Vers in je mandje', 'Du frais dans votre panier', 'Fresh in your basket'),
    subtitle: text(
      'Groenten en fruit van het seizoen',
      'Fruits et légumes de saison',
      'Fruit and vegetables in season',
    ),
    link: 'PEKTO_LANDINGPAGE_FRESH',
  },
  {
    id: 'banner-breakfast',
    scene: 'offers-breakfast',
    title: text('Ontbijtweken', 'Semaines du petit-déjeuner', 'Breakfast weeks'),
    subtitle: text(
      'Tot 30 % op brood, beleg en granen',
      'Jusqu’à 30 % sur le pain, les tartinables et les céréales',
      'Up to 30% off bread, spreads and cereals',
    ),
    link: 'PEKTO_LANDINGPAGE_BREAKFAST',
  },
  {
    id: 'banner-first',
    scene: 'delivery',
    title: text('Je eerste bestelling?', 'Votre première commande ?', 'Your first order?'),
    subtitle: text('Zo werkt het', 'Voici comment ça marche', 'This is how it works'),
    link: 'PEKTO_LANDINGPAGE_DELIVERY',
  },
];

/**
 * Ids of departments and recipes are plain strings too, so a wrong one goes unnoticed until it is
 * looked up. The departments are not shelves: '1675' doesn't occur in `SHELVES`, where fruit and
 * vegetables start at '1676'. A page without recipes has an empty list, as the delivery page does,
 * because the type requires the field. That page's body also contains bold tags, in all three
 * languages; the other two bodies are plain text.
 */
export const PAGES: Record<
  string,
  { title: Text; body: Text; scene: string; departments: string[]; recipes: string[] }
> = {
  PEKTO_LANDINGPAGE_FRESH: {
    title: text('Vers in je mandje', 'Du frais dans votre panier', 'Fresh in your basket'),
    body: text(
      'Vandaag geplukt, morgen in je afhaalpunt. We kiezen elk stuk met de hand.',
      'Cueilli aujourd’hui, demain dans votre point de retrait. Nous choisissons chaque pièce à la main.',
      'Picked today, at your collection point tomorrow. We choose every piece by hand.',
    ),
    scene: 'offers-fresh',
    departments: ['1675'],
    recipes: ['R1074', 'R1082', 'R1020', 'R1012', 'R1009'],
  },
  PEKTO_LANDINGPAGE_BREAKFAST: {
    title: text('Ontbijtweken', 'Semaines du petit-déjeuner', 'Breakfast weeks'),
    body: text(
      'Alles voor een rustige ochtend, met extra korting deze twee weken.',
      'Tout pour un matin tranquille, avec une remise supplémentaire ces deux semaines.',
      'Everything for a quiet morning, with an extra discount these two weeks.',
    ),
    scene: 'offers-breakfast',
    departments: ['1700'],
    recipes: ['R1088', 'R1080', 'R1064', 'R1011', 'R1013', 'R1007'],
  },
  PEKTO_LANDINGPAGE_DELIVERY: {
    title: text('Zo werkt Pikwell', 'Comment fonctionne Pikwell', 'How Pikwell works'),
    body: text(
      '<b>1.</b> Vul je mandje. <b>2.</b> Kies een afhaalpunt of je adres en een moment. <b>3.</b> Wij doen de rest.',
      '<b>1.</b> Remplissez votre panier. <b>2.</b> Choisissez un point de retrait ou votre adresse et un moment. <b>3.</b> Nous faisons le reste.',
      '<b>1.</b> Fill your basket. <b>2.</b> Choose a collection point or your address and a time. <b>3.</b> We do the rest.',
    ),
    scene: 'delivery',
    departments: ['1880'],
    recipes: [],
  },
};

/**
 * Items have no id, only a text, so within a story they can be told apart just by their position.
 */
export const STORIES = [
  {
    id: 'season',
    name: text('Van het seizoen', 'De saison', 'In season'),
    items: [
      text('Appels en peren', 'Pommes et poires', 'Apples and pears'),
      text('Wintergroenten', 'Légumes d’hiver', 'Winter vegetables'),
    ],
  },
  {
    id: 'dinner',
    name: text('Snel op tafel', 'Vite prêt', 'Quick dinners'),
    items: [
      text('Pasta in 20 minuten', 'Pâtes en 20 minutes', 'Pasta in 20 minutes'),
      text('Een pan, klaar', 'Une casserole, c’est prêt', 'One pan, done'),
    ],
  },
  {
    id: 'party',
    name: text('Feest', 'Fête', 'Party'),
    items: [text('Hapjes', 'Amuse-bouches', 'Nibbles'), text('Bubbels', 'Bulles', 'Bubbles')],
  },
];
