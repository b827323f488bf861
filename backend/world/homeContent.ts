import { text, type Text } from './language.ts';

export type Feature = {
  id: string;
  title: Text;
  subtitle: Text | null;
  type: string;
  link: string;
  scene?: string;
};

export const FEATURES: Record<'1' | '2', Feature> = {
  1: {
    id: 'highlight-preferences',
    title: text('Vertel ons wat je eet', 'Dites-nous ce que vous mangez', 'Tell us what you eat'),
    subtitle: text(
      'En zie meteen welke producten bij je passen.',
      'Et voyez tout de suite quels produits vous conviennent.',
      'And see at once which products suit you.',
    ),
    type: 'food_preferences',
    link: 'yeltomxs://food-preferences',
    scene: 'preferences',
  },
  2: {
    id: 'highlight-charging',
    title: text(
      'Tank en laad met je telefoon',
      'Faites le plein avec votre téléphone',
      'Fuel and charge with your phone',
    ),
    subtitle: text(
      'Zoek een station in de buurt en start vanuit de app.',
      'Trouvez une station proche et démarrez depuis l’app.',
      'Find a station nearby and start from the app.',
    ),
    type: 'fuelling_and_charging',
    link: 'yeltomxs://mobility',
    scene: 'charging',
  },
};

/** Closed once, it stays away until `lastUpdatedAt` is another one. */
export const NOTICE = {
  title: text('Vrijdag langer open', 'Ouvert plus longtemps le vendredi', 'Open longer on Fridays'),
  description: text(
    'De meeste winkels sluiten op vrijdag om 21 uur.',
    'La plupart des magasins ferment à 21 heures le vendredi.',
    'Most stores close at 9 p.m. on Fridays.',
  ),
  type: 'info',
  lastUpdatedAt: '2026-01-05T08:00:00.000Z',
};

export const TOOLS: readonly Feature[] = [
  {
    id: 'tool-scanner',
    title: text('Barcodescanner', 'Scanner de codes-barres', 'Barcode scanner'),
    subtitle: text(
      'Scan een product en zie de prijs',
      'Scannez un produit et voyez son prix',
      'Scan a product and see its price',
    ),
    type: 'home_barcode_scanner',
    link: 'yeltomxs://home/barcode-scanner',
  },
  {
    id: 'tool-stores',
    title: text('Winkels in de buurt', 'Magasins proches', 'Stores nearby'),
    subtitle: text(
      'Openingsuren en drukte',
      'Horaires et affluence',
      'Opening hours and how busy it is',
    ),
    type: 'store_finder',
    link: 'yeltomxs://store-finder',
  },
  {
    id: 'tool-recipes',
    title: text('Recepten', 'Recettes', 'Recipes'),
    subtitle: text(
      'Wat eten we vandaag?',
      'Qu’est-ce qu’on mange aujourd’hui ?',
      'What shall we eat today?',
    ),
    type: 'recipes',
    link: 'yeltomxs://home/recipes',
  },
  {
    id: 'tool-gift-cards',
    title: text('Cadeaukaarten', 'Cartes-cadeaux', 'Gift cards'),
    subtitle: text('Bekijk je saldo', 'Consultez votre solde', 'See your balance'),
    type: 'gift_cards',
    link: 'yeltomxs://vouchers',
  },
  {
    id: 'tool-news',
    title: text('Nieuws en tips', 'Actualités et conseils', 'News and tips'),
    subtitle: text('Slim winkelen', 'Acheter malin', 'Shop smart'),
    type: 'news_blog',
    link: 'yeltomxs://home/news',
  },
];

export const ONBOARDING = [
  {
    about: 'list',
    title: text(
      'Je lijstje, altijd bij je',
      'Votre liste, toujours avec vous',
      'Your list, always with you',
    ),
    description: text(
      'Maak je boodschappenlijstje en loop de winkel in één keer door.',
      'Préparez votre liste de courses et parcourez le magasin en une fois.',
      'Write your shopping list and walk through the store in one go.',
    ),
  },
  {
    about: 'offers',
    title: text('Nooit een actie missen', 'Ne manquez aucune action', 'Never miss an offer'),
    description: text(
      'Alle promoties van jouw winkel, met de producten die je vaak koopt bovenaan.',
      'Toutes les promotions de votre magasin, avec vos produits habituels en premier.',
      'All promotions of your store, with the products you often buy on top.',
    ),
  },
  {
    about: 'recipes',
    title: text(
      'Inspiratie voor elke dag',
      'De l’inspiration chaque jour',
      'Inspiration for every day',
    ),
    description: text(
      'Kies een recept en zet de ingrediënten meteen op je lijstje.',
      'Choisissez une recette et ajoutez les ingrédients à votre liste.',
      'Choose a recipe and put the ingredients straight on your list.',
    ),
  },
];
