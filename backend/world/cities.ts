import type { Language } from './language.ts';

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
  // Quarters of the cities, so that several shops of one brand are near each other; then smaller towns.
  city('BE', '9050', 'Gentbrugge', 51.037, 3.765),
  city('BE', '9050', 'Ledeberg', 51.039, 3.745),
  city('BE', '9040', 'Sint-Amandsberg', 51.059, 3.749),
  city('BE', '9030', 'Mariakerke', 51.075, 3.683),
  city('BE', '9032', 'Wondelgem', 51.087, 3.709),
  city('BE', '9820', 'Merelbeke', 50.994, 3.746),
  city('BE', '2600', 'Berchem', 51.19, 4.433),
  city('BE', '2140', 'Borgerhout', 51.21, 4.435),
  city('BE', '2100', 'Deurne', 51.221, 4.466),
  city('BE', '2170', 'Merksem', 51.246, 4.449),
  city('BE', '2610', 'Wilrijk', 51.167, 4.395),
  city('BE', '2640', 'Mortsel', 51.167, 4.451),
  city('BE', '3001', 'Heverlee', 50.864, 4.696),
  city('BE', '3010', 'Kessel-Lo', 50.885, 4.737),
  city('BE', '8790', 'Waregem', 50.889, 3.428),
  city('BE', '8700', 'Tielt', 50.999, 3.327),
  city('BE', '8300', 'Knokke-Heist', 51.35, 3.267),
  city('BE', '8660', 'De Panne', 51.098, 2.594),
  city('BE', '8600', 'Diksmuide', 51.032, 2.864),
  city('BE', '9800', 'Deinze', 50.982, 3.531),
  city('BE', '9160', 'Lokeren', 51.104, 3.993),
  city('BE', '9500', 'Geraardsbergen', 50.773, 3.882),
  city('BE', '9400', 'Ninove', 50.828, 4.027),
  city('BE', '9620', 'Zottegem', 50.87, 3.811),
  city('BE', '2500', 'Lier', 51.131, 4.57),
  city('BE', '2220', 'Heist-op-den-Berg', 51.075, 4.728),
  city('BE', '2200', 'Herentals', 51.177, 4.832),
  city('BE', '2440', 'Geel', 51.166, 4.989),
  city('BE', '3290', 'Diest', 50.989, 5.051),
  city('BE', '3300', 'Tienen', 50.807, 4.938),
  city('BE', '3800', 'Sint-Truiden', 50.817, 5.186),
  city('BE', '3700', 'Tongeren', 50.781, 5.465),
  city('BE', '3680', 'Maaseik', 51.098, 5.784),
  city('BE', '3920', 'Lommel', 51.231, 5.313),
  city('BE', '1730', 'Asse', 50.91, 4.198),
  city('BE', '1050', 'Ixelles', 50.833, 4.367, 'fr'),
  city('BE', '1060', 'Saint-Gilles', 50.828, 4.344, 'fr'),
  city('BE', '1070', 'Anderlecht', 50.836, 4.315, 'fr'),
  city('BE', '1080', 'Molenbeek-Saint-Jean', 50.85, 4.312, 'fr'),
  city('BE', '1040', 'Etterbeek', 50.833, 4.388, 'fr'),
  city('BE', '1020', 'Laeken', 50.884, 4.348, 'fr'),
  city('BE', '1190', 'Forest', 50.817, 4.328, 'fr'),
  city('BE', '1090', 'Jette', 50.873, 4.334, 'fr'),
  city('BE', '1140', 'Evere', 50.874, 4.399, 'fr'),
  city('BE', '4100', 'Seraing', 50.584, 5.501, 'fr'),
  city('BE', '4040', 'Herstal', 50.664, 5.623, 'fr'),
  city('BE', '4430', 'Ans', 50.662, 5.52, 'fr'),
  city('BE', '5100', 'Jambes', 50.456, 4.872, 'fr'),
  city('BE', '6041', 'Gosselies', 50.469, 4.433, 'fr'),
  city('BE', '6001', 'Marcinelle', 50.392, 4.444, 'fr'),
  city('BE', '1410', 'Waterloo', 50.715, 4.399, 'fr'),
  city('BE', '1340', 'Ottignies', 50.665, 4.567, 'fr'),
  city('BE', '7060', 'Soignies', 50.579, 4.071, 'fr'),
  city('BE', '7800', 'Ath', 50.629, 3.778, 'fr'),
  city('BE', '7700', 'Mouscron', 50.745, 3.206, 'fr'),
  city('BE', '5590', 'Ciney', 50.294, 5.1, 'fr'),
  city('BE', '6900', 'Marche-en-Famenne', 50.227, 5.344, 'fr'),
  city('BE', '6800', 'Libramont', 49.917, 5.373, 'fr'),
  city('BE', '4960', 'Malmedy', 50.426, 6.028, 'fr'),
  city('BE', '4700', 'Eupen', 50.628, 6.036, 'fr'),
  city('BE', '4900', 'Spa', 50.484, 5.867, 'fr'),
  city('LU', '1855', 'Kirchberg', 49.624, 6.149),
  city('LU', '2163', 'Limpertsberg', 49.621, 6.122),
  city('LU', '1260', 'Bonnevoie', 49.601, 6.144),
  city('LU', '1617', 'Gasperich', 49.586, 6.123),
  city('LU', '8009', 'Strassen', 49.621, 6.073),
  city('LU', '5801', 'Hesperange', 49.568, 6.151),
  city('FR', '59000', 'Lille', 50.6292, 3.0573),
  city('FR', '59100', 'Roubaix', 50.6927, 3.1778),
  city('FR', '59300', 'Valenciennes', 50.358, 3.5235),
  city('FR', '57000', 'Metz', 49.1193, 6.1757),
  city('FR', '54000', 'Nancy', 48.6921, 6.1844),
  city('FR', '62000', 'Arras', 50.291, 2.7775),
  city('FR', '21000', 'Dijon', 47.322, 5.0415),
  city('FR', '69002', 'Lyon', 45.7485, 4.8262),
];

/** What Belgian towns are called across the language border, where that differs. */
const OTHER_NAMES: Record<string, string> = {
  Aalst: 'Alost',
  Antwerpen: 'Anvers',
  Brugge: 'Bruges',
  Brussel: 'Bruxelles',
  Dendermonde: 'Termonde',
  Diksmuide: 'Dixmude',
  'De Panne': 'La Panne',
  Gent: 'Gand',
  Geraardsbergen: 'Grammont',
  Halle: 'Hal',
  Ieper: 'Ypres',
  Kortrijk: 'Courtrai',
  Leuven: 'Louvain',
  Lier: 'Lierre',
  Mechelen: 'Malines',
  Oostende: 'Ostende',
  Oudenaarde: 'Audenarde',
  Roeselare: 'Roulers',
  'Sint-Amandsberg': 'Mont-Saint-Amand',
  'Sint-Niklaas': 'Saint-Nicolas',
  'Sint-Truiden': 'Saint-Trond',
  Tienen: 'Tirlemont',
  Tongeren: 'Tongres',
  Vilvoorde: 'Vilvorde',

  Arlon: 'Aarlen',
  Ath: 'Aat',
  Bastogne: 'Bastenaken',
  Forest: 'Vorst',
  Huy: 'Hoei',
  Ixelles: 'Elsene',
  Laeken: 'Laken',
  Liège: 'Luik',
  'Molenbeek-Saint-Jean': 'Sint-Jans-Molenbeek',
  Mons: 'Bergen',
  Mouscron: 'Moeskroen',
  Namur: 'Namen',
  Nivelles: 'Nijvel',
  'Saint-Gilles': 'Sint-Gillis',
  Schaerbeek: 'Schaarbeek',
  Soignies: 'Zinnik',
  Tournai: 'Doornik',
  Uccle: 'Ukkel',
  Wavre: 'Waver',
};

/** In that language first, then across the border. English has the town's own. */
function namesOf({ name, speaks }: City, language: Language): readonly [string, string] {
  const other = OTHER_NAMES[name] ?? name;
  return language === 'en' || language === speaks ? [name, other] : [other, name];
}

export const nameCity = (town: City, language: Language) => namesOf(town, language)[0];

/** Belgian towns by the beginning of their name in either language, or of their postal code. */
export const searchCities = (search: string, language: Language) =>
  CITIES.filter(({ country }) => country === 'BE').flatMap((town) => {
    const { postcode } = town;
    const names = namesOf(town, language);
    const found = postcode.startsWith(search.trim())
      ? names[0]
      : names.find((each) => begins(each, search));
    return found ? [{ postcode, name: found }] : [];
  });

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

const plain = (name: string) =>
  name.trim().normalize('NFD').replace(/\p{M}/gu, '').replaceAll('’', "'").toLowerCase();

export const isSameName = (one: string, other: string) => plain(one) === plain(other);

export const begins = (name: string, search: string) => plain(name).startsWith(plain(search));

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
