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
  stalk: word('stengel/stengels', 'branche/branches', 'stalk/stalks'),
  slice: word('sneetje/sneetjes', 'tranche/tranches', 'slice/slices'),
  handful: word('handvol/handenvol', 'poignée/poignées', 'handful/handfuls'),
  pinch: word('snufje/snufjes', 'pincée/pincées', 'pinch/pinches'),
  kg: word('kg', 'kg', 'kg'),
} as const;

/** `find` is the Dutch name under which the stores have it, null if they don't; a staple is at home already. */
type Ingredient = Word & { find: string | null; isStaple: boolean };

const ingredient = (find: string, nl: string, fr: string, en: string): Ingredient => ({
  ...word(nl, fr, en),
  find,
  isStaple: false,
});

const staple = (find: string, nl: string, fr: string, en: string): Ingredient => ({
  ...ingredient(find, nl, fr, en),
  isStaple: true,
});

const unsold = (nl: string, fr: string, en: string): Ingredient => ({
  ...word(nl, fr, en),
  find: null,
  isStaple: false,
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
    'vastkokende aardappelen',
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
  leek: ingredient('prei', 'prei', 'poireau/poireaux', 'leek/leeks'),
  chicory: ingredient(
    'witloof',
    'stronk witloof/stronken witloof',
    'chicon/chicons',
    'chicory head/chicory heads',
  ),
  courgette: ingredient(
    'courgettes',
    'courgette/courgettes',
    'courgette/courgettes',
    'courgette/courgettes',
  ),
  cauliflower: ingredient(
    'bloemkool',
    'bloemkool/bloemkolen',
    'chou-fleur/choux-fleurs',
    'cauliflower/cauliflowers',
  ),
  squash: ingredient(
    'butternutpompoen',
    'butternutpompoen/butternutpompoenen',
    'courge butternut/courges butternut',
    'butternut squash',
  ),
  sweetPotato: ingredient(
    'zoete aardappelen',
    'zoete aardappel/zoete aardappelen',
    'patate douce/patates douces',
    'sweet potato/sweet potatoes',
  ),
  celery: ingredient('bleekselder', 'bleekselder', 'céleri', 'celery'),
  sprouts: ingredient('spruitjes', 'spruitjes', 'choux de Bruxelles', 'Brussels sprouts'),
  greenBeans: ingredient(
    'prinsessenboontjes',
    'prinsessenboontjes',
    'haricots verts',
    'green beans',
  ),
  sugarSnaps: ingredient('sugarsnaps', 'sugarsnaps', 'pois croquants', 'sugar snap peas'),
  peas: ingredient('erwtjes', 'fijne erwtjes', 'petits pois', 'garden peas'),
  aubergine: ingredient(
    'aubergine',
    'aubergine/aubergines',
    'aubergine/aubergines',
    'aubergine/aubergines',
  ),
  corn: ingredient('maïs', 'maïs', 'maïs doux', 'sweetcorn'),
  ginger: ingredient('verse gember', 'verse gember', 'gingembre frais', 'fresh ginger'),
  lambsLettuce: ingredient('veldsla', 'veldsla', 'mâche', 'lamb’s lettuce'),
  olives: ingredient('gemarineerde olijven', 'olijven', 'olives', 'olives'),
  parsley: ingredient('bladpeterselie', 'bladpeterselie', 'persil plat', 'flat-leaf parsley'),
  mint: ingredient('verse munt', 'verse munt', 'menthe fraîche', 'fresh mint'),
  coriander: ingredient(
    'verse koriander',
    'verse koriander',
    'coriandre fraîche',
    'fresh coriander',
  ),
  chives: ingredient('bieslook', 'bieslook', 'ciboulette', 'chives'),
  pear: ingredient('peer conference', 'peer/peren', 'poire/poires', 'pear/pears'),
  orange: ingredient(
    'sinaasappelen',
    'sinaasappel/sinaasappelen',
    'orange/oranges',
    'orange/oranges',
  ),
  lime: ingredient('limoenen', 'limoen/limoenen', 'citron vert/citrons verts', 'lime/limes'),
  mango: ingredient('mango', 'mango/mango’s', 'mangue/mangues', 'mango/mangoes'),
  peach: ingredient('perziken', 'perzik/perziken', 'pêche/pêches', 'peach/peaches'),
  pineapple: ingredient('ananas', 'ananas', 'ananas', 'pineapple/pineapples'),
  kiwi: ingredient('kiwi’s', 'kiwi/kiwi’s', 'kiwi/kiwis', 'kiwi/kiwis'),
  grapes: ingredient('witte druiven', 'witte druiven', 'raisins blancs', 'white grapes'),
  blueberries: ingredient('blauwe bessen', 'blauwe bessen', 'myrtilles', 'blueberries'),
  redFruit: ingredient(
    'rood fruit',
    'diepgevroren rood fruit',
    'fruits rouges surgelés',
    'frozen mixed berries',
  ),
  chickenLegs: ingredient(
    'kippenbouten',
    'kippenbout/kippenbouten',
    'cuisse de poulet/cuisses de poulet',
    'chicken leg/chicken legs',
  ),
  turkey: ingredient(
    'kalkoenlapje',
    'kalkoenlapje/kalkoenlapjes',
    'escalope de dinde/escalopes de dinde',
    'turkey escalope/turkey escalopes',
  ),
  beef: ingredient('stoofvlees', 'stoofvlees', 'carbonades de bœuf', 'stewing beef'),
  pork: ingredient(
    'varkenshaasje',
    'varkenshaasje/varkenshaasjes',
    'filet mignon de porc/filets mignons de porc',
    'pork tenderloin/pork tenderloins',
  ),
  sausages: ingredient(
    'braadworsten',
    'braadworst/braadworsten',
    'saucisse/saucisses',
    'sausage/sausages',
  ),
  ham: ingredient('gekookte ham', 'gekookte ham', 'jambon cuit', 'cooked ham'),
  smokedSalmon: ingredient('gerookte zalm', 'gerookte zalm', 'saumon fumé', 'smoked salmon'),
  mussels: ingredient('mosselen', 'mosselen', 'moules', 'mussels'),
  brownShrimps: ingredient(
    'grijze garnalen',
    'grijze garnalen',
    'crevettes grises',
    'brown shrimps',
  ),
  tuna: ingredient('tonijn', 'tonijn uit blik', 'thon en boîte', 'tinned tuna'),
  falafel: ingredient('falafel', 'falafels', 'falafels', 'falafel'),
  hummus: ingredient('hummus', 'hummus', 'houmous', 'hummus'),
  feta: ingredient('feta', 'feta', 'feta', 'feta'),
  parmesan: ingredient('parmezaan', 'geraspte parmezaan', 'parmesan râpé', 'grated parmesan'),
  ricotta: ingredient('ricotta', 'ricotta', 'ricotta', 'ricotta'),
  mascarpone: ingredient('mascarpone', 'mascarpone', 'mascarpone', 'mascarpone'),
  matureCheese: ingredient('belegen kaas', 'belegen kaas', 'fromage affiné', 'mature cheese'),
  whippingCream: ingredient('slagroom', 'slagroom', 'crème à fouetter', 'whipping cream'),
  iceCream: ingredient('vanille-ijs', 'vanille-ijs', 'glace vanille', 'vanilla ice cream'),
  wholemealBread: ingredient('volkorenbrood', 'volkorenbrood', 'pain complet', 'wholemeal bread'),
  tortilla: ingredient(
    'tortillawraps',
    'tortillawrap/tortillawraps',
    'tortilla/tortillas',
    'tortilla wrap/tortilla wraps',
  ),
  pitta: ingredient(
    'pitabroodjes',
    'pitabroodje/pitabroodjes',
    'pain pita/pains pita',
    'pitta bread/pitta breads',
  ),
  bun: ingredient(
    'hamburgerbroodjes',
    'hamburgerbroodje/hamburgerbroodjes',
    'pain à hamburger/pains à hamburger',
    'burger bun/burger buns',
  ),
  burger: ingredient(
    'rundsburgers',
    'rundsburger/rundsburgers',
    'hamburger de bœuf/hamburgers de bœuf',
    'beef burger/beef burgers',
  ),
  lasagne: ingredient(
    'lasagnevellen',
    'lasagnevel/lasagnevellen',
    'feuille de lasagne/feuilles de lasagne',
    'lasagne sheet/lasagne sheets',
  ),
  noodles: ingredient('rijstnoedels', 'rijstnoedels', 'nouilles de riz', 'rice noodles'),
  quinoa: ingredient('quinoa', 'quinoa', 'quinoa', 'quinoa'),
  lentils: ingredient('rode linzen', 'rode linzen', 'lentilles corail', 'red lentils'),
  puffPastry: ingredient(
    'bladerdeeg',
    'rol bladerdeeg/rollen bladerdeeg',
    'rouleau de pâte feuilletée/rouleaux de pâte feuilletée',
    'puff pastry roll/puff pastry rolls',
  ),
  breadcrumbs: ingredient('paneermeel', 'paneermeel', 'chapelure', 'breadcrumbs'),
  coconutMilk: ingredient('kokosmelk', 'kokosmelk', 'lait de coco', 'coconut milk'),
  tomatoPuree: ingredient('tomatenpuree', 'tomatenpuree', 'concentré de tomates', 'tomato purée'),
  pesto: ingredient('groene pesto', 'groene pesto', 'pesto vert', 'green pesto'),
  soySauce: ingredient('sojasaus', 'sojasaus', 'sauce soja', 'soy sauce'),
  honey: ingredient('bloemenhoning', 'honing', 'miel', 'honey'),
  nuts: ingredient('gemengde noten', 'gemengde noten', 'mélange de noix', 'mixed nuts'),
  peanutButter: ingredient('pindakaas', 'pindakaas', 'beurre de cacahuètes', 'peanut butter'),
  speculoos: ingredient('speculaas', 'speculaas', 'spéculoos', 'speculoos'),
  coffee: ingredient('gemalen koffie', 'sterke koffie', 'café fort', 'strong coffee'),
  beer: ingredient(
    'abdijbier blond',
    'blond abdijbier',
    'bière d’abbaye blonde',
    'blond abbey beer',
  ),
  whiteWine: ingredient('witte wijn', 'droge witte wijn', 'vin blanc sec', 'dry white wine'),
  oatDrink: ingredient('haverdrank', 'haverdrank', 'boisson à l’avoine', 'oat drink'),
  mustard: staple('mosterd', 'mosterd', 'moutarde', 'mustard'),
  vinegar: staple('rode wijnazijn', 'wijnazijn', 'vinaigre de vin', 'wine vinegar'),
  mayonnaise: staple('mayonaise', 'mayonaise', 'mayonnaise', 'mayonnaise'),
  stock: staple(
    'groentebouillon',
    'blokje bouillon/blokjes bouillon',
    'cube de bouillon/cubes de bouillon',
    'stock cube/stock cubes',
  ),
  curry: staple('kerriepoeder', 'kerriepoeder', 'curry en poudre', 'curry powder'),
  cinnamon: staple('gemalen kaneel', 'kaneel', 'cannelle', 'cinnamon'),
  bakingPowder: staple('bakpoeder', 'bakpoeder', 'levure chimique', 'baking powder'),
  vanillaSugar: staple('vanillesuiker', 'vanillesuiker', 'sucre vanillé', 'vanilla sugar'),
  saffron: unsold('saffraan', 'safran', 'saffron'),
  lemongrass: unsold(
    'stengel citroengras/stengels citroengras',
    'tige de citronnelle/tiges de citronnelle',
    'lemongrass stalk/lemongrass stalks',
  ),
  capers: unsold('kappertjes', 'câpres', 'capers'),
  bayLeaf: unsold(
    'blaadje laurier/blaadjes laurier',
    'feuille de laurier/feuilles de laurier',
    'bay leaf/bay leaves',
  ),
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

/** "5 appels" → 5. Of what is measured, such as "2 teentjes look", nobody buys that many. */
export function readCount(line: string): number | undefined {
  const [, count, rest] = /^([\d.,]+) (.+)/.exec(line) ?? [];
  const isMeasured = [...MEASURES].some((measure) => rest?.startsWith(`${measure} `));
  return count && !isMeasured ? Number(count.replace(',', '.')) : undefined;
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
