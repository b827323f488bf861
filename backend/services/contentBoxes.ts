/*
 * Builds the content boxes that the app asks for by name, in one language. Each entry of the table
 * is a function from language to a plain object, so nothing is put together until a box is
 * requested. Texts are held in all languages and picked by key at that moment. Pictures are given
 * as paths, which the picture routes draw when they are fetched.
 */
import { ADVERTISEMENTS, type AdvertisementId } from '../world/advertisements.ts';
import { text, type Language } from '../world/language.ts';
import { PRODUCTS } from '../world/products.ts';

/**
 * Targeted content: what the tag manager fetches for the app. Each box has a name, and a form of its own
 * that the screen which shows it expects.
 */
type Box = (language: Language) => object;

/**
 * The name has to be a key of SCENES in pictures/scenes.ts, or the address answers 404. This holds
 * for the picture field of the cards too.
 */
const scene = (name: string) => `/pictures/scenes/${name}.png`;

/**
 * Values of a product's drawing field, not product numbers. Their order is the order of the
 * numbers in the link.
 */
const BREAKFAST = ['croissant', 'honey-pot', 'egg'];

/** A banner can lead to the products that it advertises. */
const breakfastLink = (language: Language) => {
  // Takes the first product with each drawing. One has to exist for every entry: otherwise reading
  // its number throws, and the whole request for boxes fails with it.
  const productIds = BREAKFAST.map(
    (drawing) => PRODUCTS.find((product) => product.drawing === drawing)!.commercialNumber,
  );
  const title = text('Ontbijt', 'Petit-déjeuner', 'Breakfast')[language];
  // The title is encoded because it can hold letters that do not belong in an address:
  // Petit-déjeuner becomes Petit-d%C3%A9jeuner.
  return `yeltomxs://transversal-ads?productIds=${productIds.join(',')}&title=${encodeURIComponent(title)}`;
};

/**
 * Called in two steps: id and link are fixed when the table is built, the language comes with each
 * request. A link given as a function is worked out only then. The language is part of the
 * picture's name, so ad-fresh in fr gives ad-fresh.fr.png, and the picture route cuts off only the
 * last ending and passes ad-fresh.fr to the artist.
 */
const mediaBanner =
  (id: AdvertisementId, link: string | ((language: Language) => string)): Box =>
  (language) => ({
    id,
    text: ADVERTISEMENTS[id].says[language],
    media: `/pictures/banners/${id}.${language}.png`,
    appPageLink: typeof link === 'string' ? link : link(language),
    width: 800,
    height: 450,
  });

/**
 * The order counts: the position here becomes the number in the carousel's keys, so moving a card
 * changes the key it is sent under.
 */
const CARDS = [
  {
    id: 'card-recipes',
    title: text('Wat eten we vandaag?', 'On mange quoi ce soir ?', 'What’s for dinner?'),
    subtitle: text(
      'Recepten met wat nu in promotie is',
      'Des recettes avec les promotions du moment',
      'Recipes with what is on offer now',
    ),
    buttonTitle: text('Naar de recepten', 'Voir les recettes', 'See the recipes'),
    featureType: 'recipes',
    link: 'yeltomxs://home/recipes',
    picture: 'onboarding-recipes',
  },
  {
    id: 'card-stores',
    title: text(
      'Jouw winkel in de buurt',
      'Votre magasin tout près',
      'Your store around the corner',
    ),
    subtitle: text(
      'Openingsuren en de rustigste momenten',
      'Les horaires et les moments calmes',
      'Opening hours and the quiet moments',
    ),
    buttonTitle: text('Zoek een winkel', 'Trouver un magasin', 'Find a store'),
    featureType: 'store_finder',
    link: 'yeltomxs://store-finder',
    picture: 'offers-fresh',
  },
  {
    id: 'card-statistics',
    title: text('Waar gaat je geld naartoe?', 'Où va votre argent ?', 'Where does your money go?'),
    subtitle: text(
      'Je aankopen per maand en per winkel',
      'Vos achats par mois et par magasin',
      'Your purchases by month and store',
    ),
    buttonTitle: text('Bekijk je cijfers', 'Voir vos chiffres', 'See your figures'),
    featureType: 'purchase_statistics',
    link: 'yeltomxs://purchase-stats',
    picture: 'folder-week',
  },
];

/**
 * The keys are the names that the app asks for, and the fields differ from box to box, so a change
 * to either has to be matched by the screen that reads it.
 */
const BOXES: Readonly<Record<string, Box>> = {
  feature_splash: (language) => ({
    id: 'Notifications-1',
    title: text(
      'Mis geen enkele actie meer',
      'Ne manquez plus aucune action',
      'Never miss an offer again',
    )[language],
    image: scene('onboarding-offers'),
    features: [
      text(
        'Een seintje als je favorieten in promotie zijn',
        'Un signal quand vos favoris sont en promotion',
        'A hint when your favourites are on offer',
      ),
      text('Nieuws over je bestelling', 'Des nouvelles de votre commande', 'News about your order'),
      text('Jij kiest waarover', 'C’est vous qui choisissez', 'You choose what about'),
    ].map((line) => line[language]),
    cancelButtonLabel: text('Nu niet', 'Pas maintenant', 'Not now')[language],
    actionButtonLabel: text('Meldingen aanzetten', 'Activer', 'Turn on notifications')[language],
    actionButtonLink: 'yeltomxs://home',
  }),
  // Gives an object with numbered keys, not a list. The fields taken out by name are replaced by
  // their text in one language, and picture becomes imageUrl; id, featureType and link pass
  // through as they are. The first card is sent as card1, with the image
  // /pictures/scenes/onboarding-recipes.png.
  home_carousel_cards_list: (language) =>
    Object.fromEntries(
      CARDS.map(({ title, subtitle, buttonTitle, picture, ...card }, index) => [
        `card${index + 1}`,
        {
          ...card,
          title: title[language],
          subtitle: subtitle[language],
          buttonTitle: buttonTitle[language],
          imageUrl: scene(picture),
        },
      ]),
    ),
  home_mediasellingbanner_belowfold: mediaBanner('ad-breakfast', breakfastLink),
  homepage_dkm_mediabanner: mediaBanner('ad-fresh', 'List-functionality'),
  home_highlighted_feature_1: (language) => ({
    id: 'highlight-statistics',
    title: text(
      'Hou je uitgaven in het oog',
      'Gardez un œil sur vos dépenses',
      'Keep an eye on what you spend',
    )[language],
    subtitle: text(
      'Je aankopen per maand, in één oogopslag.',
      'Vos achats par mois, d’un seul coup d’œil.',
      'Your purchases by month, at a glance.',
    )[language],
    featureType: 'purchase_statistics',
    link: 'yeltomxs://purchase-stats',
    external: false,
    imageUrl: scene('folder-stock'),
  }),
  qrcode_featurebanner: (language) => ({
    title: text('Recepten', 'Recettes', 'Recipes')[language],
    subtitle: text('Wat eten we vandaag?', 'On mange quoi ce soir ?', 'What’s for dinner?')[
      language
    ],
    deeplink: 'yeltomxs://home/recipes',
    iconImageSVG: '/pictures/bare-icons/recipes.svg',
  }),
  qrcode_mediasellingbanner: mediaBanner('ad-stock', 'List-functionality'),
  recipe_detail_mediasellingbanner: mediaBanner('ad-party', 'List-functionality'),
  recipe_landing_mediasellingbanner: mediaBanner(
    'ad-preferences',
    'Voedingsvoorkeuren-functionality',
  ),
};

/**
 * Unknown names are left out without an error, so the result can hold fewer boxes than were asked
 * for, or none. A name given twice yields one entry. The own-key check keeps inherited names such
 * as constructor from being called as boxes.
 */
export const fillBoxes = (names: readonly string[], language: Language) =>
  Object.fromEntries(
    names
      .filter((name) => Object.hasOwn(BOXES, name))
      .map((name) => [name, BOXES[name]!(language)]),
  );
