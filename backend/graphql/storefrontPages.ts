import { text, type Text } from '../world/language.ts';
import { promotionPeriod } from '../world/promotions.ts';
import { webProducts, type ShopName } from '../world/webShop.ts';
import { picture, say, type Context } from './context.ts';
import { bySales } from './productAnswer.ts';

/** What the editors of the web shop make: banners, stories, and the pages behind them. */
export const storefrontPageResolvers = {
  pektoHomeScreenBannersYelto: ({ shopName }: { shopName: ShopName }, context: Context) => {
    const { start, end } = promotionPeriod();
    return BANNERS.map(({ id, scene, title, subtitle, link }) => ({
      id,
      shopName,
      title: say(title, context),
      subtitle: say(subtitle, context),
      image: picture(`scenes/${scene}`, context),
      link,
      startDate: start.slice(0, 10),
      endDate: end.slice(0, 10),
    }));
  },
  pektoLandingPageHomeDelivery: (_: object, context: Context) => {
    const { start, end } = promotionPeriod();
    const banner = (situation: string, title: Text, subtitle: Text) => ({
      id: `delivery-${situation.toLowerCase()}`,
      homedelivery: situation,
      shopName: 'REDUZ',
      title: say(title, context),
      subtitle: say(subtitle, context),
      image: picture('scenes/delivery', context),
      link: 'PEKTO_LANDINGPAGE_DELIVERY',
      startDate: start.slice(0, 10),
      endDate: end.slice(0, 10),
    });
    return [
      banner(
        'ELIGIBLEFORHOMEDELIVERY',
        text('We leveren bij jou thuis', 'Nous livrons chez vous', 'We deliver to your door'),
        text('Door onze eigen mensen', 'Par nos propres équipes', 'By our own people'),
      ),
      banner(
        'ELIGIBLEFORHOMEDELIVERYDRIVERS',
        text(
          'Een chauffeur uit je buurt',
          'Un livreur de votre quartier',
          'A driver from your area',
        ),
        text(
          'Brengt je boodschappen vandaag nog',
          'Apporte vos courses aujourd’hui',
          'Brings your groceries today',
        ),
      ),
      banner(
        'NOTELIGIBLEFORHOMEDELIVERY',
        text('Haal je boodschappen op', 'Retirez vos courses', 'Collect your groceries'),
        text(
          'Klaar in een afhaalpunt in de buurt',
          'Prêtes dans un point de retrait proche',
          'Ready at a collection point nearby',
        ),
      ),
    ];
  },
  pektoLandingPage: ({ landingPageId }: { landingPageId: string }, context: Context) =>
    landingPage(landingPageId, context),
  pektoStories: (_: object, context: Context) =>
    STORIES.map(({ id, name, items }) => ({
      id,
      name: say(name, context),
      logo: picture(`icons/${id}`, context),
      items: items.map((title, index) => ({
        id: `${id}-${index + 1}`,
        title: say(title, context),
        image: picture(`stories/${id}-${index + 1}`, context),
        link: 'yeltomxs://pekto/all-actions',
        cta: say(text('Bekijk de acties', 'Voir les actions', 'See the offers'), context),
      })),
    })),
};

const BANNERS = [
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

const PAGES: Record<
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
    recipes: ['R1020', 'R1012', 'R1009'],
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
    recipes: ['R1011', 'R1013', 'R1007'],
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

function landingPage(id: string, context: Context) {
  const page = Object.hasOwn(PAGES, id) ? PAGES[id] : undefined;
  if (!page) return [];
  const products = webProducts('')
    .filter(({ department }) => page.departments.includes(department.id))
    .toSorted(bySales);
  return [
    {
      id: `${id}-1`,
      type: 'image',
      title: say(page.title, context),
      content: {
        __typename: 'LandingPageImageContent',
        image: picture(`scenes/${page.scene}`, context),
        link: null,
      },
    },
    {
      id: `${id}-2`,
      type: 'text',
      title: say(page.title, context),
      content: { __typename: 'LandingPageTextContent', text: `<p>${say(page.body, context)}</p>` },
    },
    {
      id: `${id}-3`,
      type: 'products',
      title: say(text('In de kijker', 'À la une', 'In the spotlight'), context),
      content: {
        __typename: 'LandingPageProductsContent',
        commercialProductIds: products.slice(0, 12).map(({ commercialNumber }) => commercialNumber),
      },
    },
    ...(page.recipes.length > 0
      ? [
          {
            id: `${id}-4`,
            type: 'recipes',
            title: say(text('Lekker mee koken', 'À cuisiner', 'Good to cook with'), context),
            content: { __typename: 'LandingPageRecipesContent', recipeIds: page.recipes },
          },
        ]
      : []),
    {
      id: `${id}-5`,
      type: 'CTA',
      title: null,
      content: {
        __typename: 'LandingPageCTAContent',
        text: say(text('Alle acties', 'Toutes les actions', 'All offers'), context),
        link: 'yeltomxs://pekto/all-actions',
      },
    },
  ];
}

const STORIES = [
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
