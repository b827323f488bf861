/** Real towns, so that maps, distances and postal codes agree; the streets are common street names. */
export type City = {
  country: 'BE' | 'LU' | 'FR';
  postcode: string;
  /** In the town's own language. */
  name: string;
  latitude: number;
  longitude: number;
  speaks: 'nl' | 'fr';
};

const city = (
  country: City['country'],
  postcode: string,
  name: string,
  latitude: number,
  longitude: number,
  speaks: City['speaks'] = country === 'BE' ? 'nl' : 'fr',
): City => ({ country, postcode, name, latitude, longitude, speaks });

export const CITIES: readonly City[] = [
  city('BE', '9000', 'Gent', 51.0543, 3.7174),
  city('BE', '2000', 'Antwerpen', 51.2194, 4.4025),
  city('BE', '1000', 'Brussel', 50.8466, 4.3528),
  city('BE', '1500', 'Halle', 50.7338, 4.2345),
  city('BE', '3000', 'Leuven', 50.8798, 4.7005),
  city('BE', '8000', 'Brugge', 51.2093, 3.2247),
  city('BE', '2800', 'Mechelen', 51.0259, 4.4776),
  city('BE', '3500', 'Hasselt', 50.9307, 5.3378),
  city('BE', '8500', 'Kortrijk', 50.828, 3.2649),
  city('BE', '9300', 'Aalst', 50.9383, 4.0392),
  city('BE', '9100', 'Sint-Niklaas', 51.1651, 4.1437),
  city('BE', '8400', 'Oostende', 51.2258, 2.9194),
  city('BE', '8800', 'Roeselare', 50.9465, 3.1227),
  city('BE', '2300', 'Turnhout', 51.3228, 4.9447),
  city('BE', '3600', 'Genk', 50.9661, 5.5021),
  city('BE', '9200', 'Dendermonde', 51.0283, 4.1012),
  city('BE', '9700', 'Oudenaarde', 50.8442, 3.6036),
  city('BE', '9900', 'Eeklo', 51.1858, 3.5563),
  city('BE', '2400', 'Mol', 51.1911, 5.1156),
  city('BE', '3200', 'Aarschot', 50.9878, 4.8329),
  city('BE', '1800', 'Vilvoorde', 50.9281, 4.4245),
  city('BE', '8900', 'Ieper', 50.8503, 2.8779),
  city('BE', '4000', 'Liège', 50.6326, 5.5797, 'fr'),
  city('BE', '5000', 'Namur', 50.4674, 4.8719, 'fr'),
  city('BE', '6000', 'Charleroi', 50.4108, 4.4446, 'fr'),
  city('BE', '7000', 'Mons', 50.4542, 3.9523, 'fr'),
  city('BE', '7500', 'Tournai', 50.6056, 3.3878, 'fr'),
  city('BE', '1300', 'Wavre', 50.7159, 4.6128, 'fr'),
  city('BE', '1400', 'Nivelles', 50.5985, 4.3285, 'fr'),
  city('BE', '4800', 'Verviers', 50.5891, 5.8626, 'fr'),
  city('BE', '6700', 'Arlon', 49.6833, 5.8167, 'fr'),
  city('BE', '6600', 'Bastogne', 50.0034, 5.7184, 'fr'),
  city('BE', '5500', 'Dinant', 50.2581, 4.9124, 'fr'),
  city('BE', '4500', 'Huy', 50.5189, 5.2395, 'fr'),
  city('BE', '7100', 'La Louvière', 50.479, 4.1861, 'fr'),
  city('BE', '1180', 'Uccle', 50.8022, 4.3372, 'fr'),
  city('BE', '1030', 'Schaerbeek', 50.8676, 4.3737, 'fr'),
  city('LU', '1009', 'Luxembourg', 49.6117, 6.1319),
  city('LU', '4001', 'Esch-sur-Alzette', 49.4958, 5.9806),
  city('LU', '9001', 'Ettelbruck', 49.8475, 6.1042),
  city('FR', '59000', 'Lille', 50.6292, 3.0573),
  city('FR', '59100', 'Roubaix', 50.6927, 3.1778),
  city('FR', '59300', 'Valenciennes', 50.358, 3.5235),
  city('FR', '57000', 'Metz', 49.1193, 6.1757),
  city('FR', '54000', 'Nancy', 48.6921, 6.1844),
  city('FR', '62000', 'Arras', 50.291, 2.7775),
  city('FR', '21000', 'Dijon', 47.322, 5.0415),
  city('FR', '69002', 'Lyon', 45.7485, 4.8262),
];

export const STREETS = {
  nl: [
    'Stationsstraat',
    'Kerkstraat',
    'Dorpsstraat',
    'Molenstraat',
    'Nieuwstraat',
    'Schoolstraat',
    'Veldstraat',
    'Lindelaan',
    'Beukenlaan',
    'Kapellestraat',
    'Brugsesteenweg',
    'Kasteeldreef',
    'Sint-Jansplein',
    'Waterstraat',
    'Bosstraat',
    'Leopoldlaan',
    'Zandstraat',
    'Eikenlaan',
    'Groenstraat',
    'Marktplein',
  ],
  fr: [
    'Rue de la Station',
    'Rue de l’Église',
    'Grand-Rue',
    'Rue du Moulin',
    'Rue Neuve',
    'Rue de l’École',
    'Avenue des Tilleuls',
    'Rue des Hêtres',
    'Rue de la Chapelle',
    'Chaussée de Namur',
    'Avenue du Château',
    'Place Saint-Jean',
    'Rue des Champs',
    'Rue du Bois',
    'Avenue Léopold',
    'Rue des Chênes',
    'Place du Marché',
    'Rue Haute',
    'Rue du Pont',
    'Rue Verte',
  ],
} as const;

const plain = (name: string) => name.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

export const begins = (name: string, search: string) =>
  plain(name).startsWith(plain(search.trim()));

export const findCity = (country: string, postcode: string) =>
  CITIES.find((known) => known.country === country && known.postcode === postcode);

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** In kilometres, along the surface of the earth. */
export function distanceBetween(
  from: { latitude: number; longitude: number },
  to: { latitude: number; longitude: number },
): number {
  const a =
    Math.sin(radians(to.latitude - from.latitude) / 2) ** 2 +
    Math.cos(radians(from.latitude)) *
      Math.cos(radians(to.latitude)) *
      Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
  return 2 * 6371 * Math.asin(Math.sqrt(a));
}
