import { text, type Text } from './language.ts';
import { split } from './words.ts';

/** Singular and plural in each language. */
export type Word = { one: Text; many: Text };

const word = (nl: string, fr: string, en: string): Word => {
  const forms = [nl, fr, en].map((both) => both.split('/'));
  const form = (index: number) =>
    forms.map((both) => both[index] ?? both[0]!) as [string, string, string];
  return { one: text(...form(0)), many: text(...form(1)) };
};

export const UNITS = {
  g: word('g', 'g', 'g'),
  ml: word('ml', 'ml', 'ml'),
  spoon: word('eetlepel/eetlepels', 'cuillère à soupe/cuillères à soupe', 'tablespoon/tablespoons'),
  teaspoon: word(
    'koffielepel/koffielepels',
    'cuillère à café/cuillères à café',
    'teaspoon/teaspoons',
  ),
  clove: word('teentje/teentjes', 'gousse/gousses', 'clove/cloves'),
  sprig: word('takje/takjes', 'brin/brins', 'sprig/sprigs'),
} as const;

/** `find` is the Dutch name under which the stores have it; a staple is at home already. */
type Ingredient = Word & { find: string; isStaple: boolean };

const ingredient = (find: string, nl: string, fr: string, en: string): Ingredient => ({
  ...word(nl, fr, en),
  find,
  isStaple: false,
});

const staple = (find: string, nl: string, fr: string, en: string): Ingredient => ({
  ...ingredient(find, nl, fr, en),
  isStaple: true,
});

export const INGREDIENTS = {
  spaghetti: ingredient('spaghetti', 'spaghetti', 'spaghettis', 'spaghetti'),
  penne: ingredient('penne', 'volkoren penne', 'penne complètes', 'wholemeal penne'),
  tagliatelle: ingredient(
    'tagliatelle',
    'verse tagliatelle',
    'tagliatelles fraîches',
    'fresh tagliatelle',
  ),
  rice: ingredient('basmatirijst', 'basmatirijst', 'riz basmati', 'basmati rice'),
  risotto: ingredient('risottorijst', 'risottorijst', 'riz à risotto', 'risotto rice'),
  couscous: ingredient('couscous', 'couscous', 'couscous', 'couscous'),
  potato: ingredient(
    'aardappelen',
    'aardappel/aardappelen',
    'pomme de terre/pommes de terre',
    'potato/potatoes',
  ),
  mince: ingredient('gehakt', 'gemengd gehakt', 'haché porc et bœuf', 'minced meat'),
  chicken: ingredient(
    'kipfilet',
    'kipfilet/kipfilets',
    'filet de poulet/filets de poulet',
    'chicken breast/chicken breasts',
  ),
  bacon: ingredient('spekblokjes', 'spekblokjes', 'lardons', 'bacon cubes'),
  steak: ingredient('steak', 'steak/steaks', 'steak/steaks', 'steak/steaks'),
  salmon: ingredient(
    'zalmfilet',
    'zalmfilet/zalmfilets',
    'filet de saumon/filets de saumon',
    'salmon fillet/salmon fillets',
  ),
  cod: ingredient(
    'kabeljauw',
    'kabeljauwhaasje/kabeljauwhaasjes',
    'dos de cabillaud/dos de cabillaud',
    'cod loin/cod loins',
  ),
  shrimps: ingredient('garnalen', 'gepelde garnalen', 'crevettes décortiquées', 'peeled shrimps'),
  tofu: ingredient('tofu', 'tofu', 'tofu', 'tofu'),
  chickpeas: ingredient('kikkererwten', 'kikkererwten', 'pois chiches', 'chickpeas'),
  kidneyBeans: ingredient('kidneybonen', 'kidneybonen', 'haricots rouges', 'kidney beans'),
  tomato: ingredient('trostomaten', 'tomaat/tomaten', 'tomate/tomates', 'tomato/tomatoes'),
  tinnedTomatoes: ingredient(
    'gepelde tomaten',
    'gepelde tomaten',
    'tomates pelées',
    'peeled tomatoes',
  ),
  onion: ingredient('uien', 'ui/uien', 'oignon/oignons', 'onion/onions'),
  garlic: ingredient('look', 'look', 'ail', 'garlic'),
  carrot: ingredient('wortelen', 'wortel/wortelen', 'carotte/carottes', 'carrot/carrots'),
  pepper: ingredient('groene paprika', 'paprika/paprika’s', 'poivron/poivrons', 'pepper/peppers'),
  broccoli: ingredient('broccoli', 'broccoli', 'brocoli', 'broccoli'),
  mushrooms: ingredient('champignons', 'champignons', 'champignons de Paris', 'mushrooms'),
  spinach: ingredient('spinazie', 'spinazie', 'épinards', 'spinach'),
  salad: ingredient('gemengde salade', 'gemengde salade', 'salade mélangée', 'mixed salad'),
  cucumber: ingredient(
    'komkommer',
    'komkommer/komkommers',
    'concombre/concombres',
    'cucumber/cucumbers',
  ),
  avocado: ingredient('avocado', 'avocado/avocado’s', 'avocat/avocats', 'avocado/avocados'),
  basil: ingredient('basilicum', 'verse basilicum', 'basilic frais', 'fresh basil'),
  lemon: ingredient('citroenen', 'citroen/citroenen', 'citron/citrons', 'lemon/lemons'),
  apple: ingredient('jonagold', 'appel/appels', 'pomme/pommes', 'apple/apples'),
  strawberries: ingredient('aardbeien', 'aardbeien', 'fraises', 'strawberries'),
  banana: ingredient('bananen', 'banaan/bananen', 'banane/bananes', 'banana/bananas'),
  pumpkinSoup: ingredient('pompoensoep', 'pompoensoep', 'soupe au potiron', 'pumpkin soup'),
  egg: ingredient('eieren', 'ei/eieren', 'œuf/œufs', 'egg/eggs'),
  milk: ingredient('volle melk', 'volle melk', 'lait entier', 'whole milk'),
  cream: ingredient('kookroom', 'kookroom', 'crème de cuisson', 'cooking cream'),
  yoghurt: ingredient('yoghurt natuur', 'yoghurt', 'yaourt', 'yoghurt'),
  butter: ingredient('roomboter', 'boter', 'beurre', 'butter'),
  emmental: ingredient('emmentaler', 'geraspte emmentaler', 'emmental râpé', 'grated emmental'),
  mozzarella: ingredient('mozzarella', 'mozzarella', 'mozzarella', 'mozzarella'),
  goatCheese: ingredient('geitenkaas', 'geitenkaas', 'fromage de chèvre', 'goat’s cheese'),
  oats: ingredient('havermout', 'havermout', 'flocons d’avoine', 'rolled oats'),
  darkChocolate: ingredient('pure chocolade', 'pure chocolade', 'chocolat noir', 'dark chocolate'),
  bread: ingredient(
    'stokbrood',
    'stokbrood/stokbroden',
    'baguette/baguettes',
    'baguette/baguettes',
  ),
  oliveOil: staple('olijfolie', 'olijfolie', 'huile d’olive', 'olive oil'),
  flour: staple('bloem', 'bloem', 'farine', 'flour'),
  sugar: staple('suiker', 'suiker', 'sucre', 'sugar'),
  salt: staple('zeezout', 'zout', 'sel', 'salt'),
  paprika: staple('paprikapoeder', 'paprikapoeder', 'paprika en poudre', 'paprika powder'),
  herbs: staple('italiaanse kruiden', 'Italiaanse kruiden', 'herbes italiennes', 'Italian herbs'),
} as const satisfies Record<string, Ingredient>;

export type IngredientName = keyof typeof INGREDIENTS;
export type UnitName = keyof typeof UNITS;

/** "0,5 l melk" → "melk": what is bought, without how much of it. */
export function withoutAmount(line: string): string {
  const words = line.trim().split(/\s+/);
  const isAmount = (word: string) =>
    /^[\d.,/½¼¾]+[a-z]*$/i.test(word) || MEASURES.has(word.toLowerCase().replace(/\.$/, ''));
  const start = words.findIndex((word) => !isAmount(word));
  return start === -1 ? '' : words.slice(start).join(' ');
}

const MEASURES = new Set([
  ...'l dl cl kg el tl kl st liter litre litres blik boîte pak paquet pack tin cup tbsp tsp'.split(
    ' ',
  ),
  ...'van de of een beetje snufje'.split(' '),
  ...Object.values(UNITS).flatMap(({ one, many }) => [one, many].flatMap(Object.values<string>)),
]);

type Known = { ingredient: Ingredient; words: string[] };
let names: Known[] | undefined;

/** Finds the ingredient in a line such as "200 g flour", whatever the language; the longest name wins. */
export function recognise(line: string): Ingredient | undefined {
  names ??= Object.values<Ingredient>(INGREDIENTS).flatMap((ingredient) =>
    [ingredient.one, ingredient.many]
      .flatMap(Object.values<string>)
      .map((name) => ({ ingredient, words: stems(name) })),
  );
  const wanted = stems(line);
  return names
    .filter(({ words }) =>
      wanted.some((_, start) => words.every((word, index) => wanted[start + index] === word)),
    )
    .toSorted((one, other) => other.words.join('').length - one.words.join('').length)[0]
    ?.ingredient;
}

const stems = (text: string) => split(text).map(({ stem }) => stem);
