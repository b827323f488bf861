/*
 * Sorts spending into a tree of categories and finds the category of a supermarket shelf. The tree
 * is kept as a flat list in which a category points to its parent by id, and `withinCategory`
 * walks it downwards to gather a category with everything below it. Shelves are written per
 * category, then turned round once at load for quick lookup.
 */
import { text, type Text } from './language.ts';

/** What customers spend their money on. Up to three levels; the app knows an icon for each id. */
export type SpendingCategory = { id: string; parentId: string | null; level: number; name: Text };

/**
 * Derives the level from the parent: none gives 0 + 1 = 1, so food is 1, drinks 2 and '152' 3. As
 * the parent is passed as an object, it has to exist first, which rules out loops that would keep
 * `withinCategory` from ending.
 */
const category = (
  id: string,
  parent: SpendingCategory | null,
  ...names: [string, string, string]
) =>
  ({
    id,
    parentId: parent?.id ?? null,
    level: (parent?.level ?? 0) + 1,
    name: text(...names),
  }) satisfies SpendingCategory;

const food = category('100', null, 'Voeding', 'Alimentation', 'Food');
/**
 * Has a name of its own because '151' and '152' need it as their parent. The ids don't show the
 * nesting, only `parentId` does.
 */
const drinks = category('105', food, 'Dranken', 'Boissons', 'Drinks');
const nonFood = category('200', null, 'Non-food', 'Non-alimentaire', 'Non-food');
const energy = category('300', null, 'Energie', 'Énergie', 'Energy');

/**
 * Parents come before their children. For '100', `withinCategory` finds nine children here, two
 * more under '105' and the id itself: twelve ids. Keep '400', since `getSpendingCategory` falls
 * back on it.
 */
export const SPENDING: readonly SpendingCategory[] = [
  food,
  category('101', food, 'Babyvoeding', 'Alimentation bébé', 'Baby food'),
  category('102', food, 'Brood en ontbijt', 'Pain et petit-déjeuner', 'Bread and breakfast'),
  category('103', food, 'Diepvries', 'Surgelés', 'Frozen'),
  drinks,
  category('151', drinks, 'Zonder alcohol', 'Sans alcool', 'Without alcohol'),
  category('152', drinks, 'Met alcohol', 'Avec alcool', 'With alcohol'),
  category(
    '106',
    food,
    'Droge voeding en conserven',
    'Épicerie et conserves',
    'Dried and tinned food',
  ),
  category('107', food, 'Groenten en fruit', 'Fruits et légumes', 'Fruit and vegetables'),
  category('108', food, 'Koekjes en chips', 'Biscuits et chips', 'Biscuits and crisps'),
  category('109', food, 'Vlees en vis', 'Viande et poisson', 'Meat and fish'),
  category('110', food, 'Zuivel en eieren', 'Produits laitiers et œufs', 'Dairy and eggs'),
  nonFood,
  category('202', nonFood, 'Babyverzorging', 'Soins de bébé', 'Baby care'),
  category('204', nonFood, 'Kleding', 'Vêtements', 'Clothing'),
  category('206', nonFood, 'Speelgoed en hobby', 'Jouets et loisirs', 'Toys and hobbies'),
  category('207', nonFood, 'Tuin en huisdieren', 'Jardin et animaux', 'Garden and pets'),
  category('208', nonFood, 'Lichaamsverzorging', 'Soins du corps', 'Personal care'),
  category('209', nonFood, 'Wonen en schoonmaken', 'Maison et entretien', 'Home and cleaning'),
  energy,
  category('301', energy, 'Brandstof', 'Carburant', 'Fuel'),
  category('400', null, 'Andere', 'Autres', 'Other'),
];

/**
 * The keys are written as numbers, but object keys are strings, so they match the ids in
 * `SPENDING`. Clothing, toys and fuel have no shelf here, so `getSpendingCategory` doesn't return
 * them.
 */
const SHELVES: Record<string, readonly string[]> = {
  101: ['1922'],
  102: ['1701', '1702', '1703'],
  103: ['1781', '1782', '1783'],
  106: ['1801', '1802', '1803', '1821', '1822', '1823'],
  107: ['1676', '1677', '1678'],
  108: ['1841', '1861', '1862'],
  109: ['1741', '1742', '1761', '1762', '1763'],
  110: ['1721', '1722', '1723', '1724'],
  151: ['1881', '1882', '1883'],
  152: ['1884', '1901'],
  202: ['1921'],
  207: ['1981'],
  208: ['1941'],
  209: ['1961', '1962'],
};

/**
 * Turns the table round: '1901' leads to '152'. A shelf listed under two categories would silently
 * end up with the later one, so list it once.
 */
const categoryOfShelf = new Map(
  Object.entries(SHELVES).flatMap(([id, shelves]) => shelves.map((shelf) => [shelf, id] as const)),
);

/** Of an article in the supermarket. */
export const getSpendingCategory = (shelfId: string) => categoryOfShelf.get(shelfId) ?? '400';

/** A category, its children and theirs. */
export const withinCategory = (id: string): Set<string> =>
  new Set([
    id,
    ...SPENDING.filter(({ parentId }) => parentId === id).flatMap((child) => [
      ...withinCategory(child.id),
    ]),
  ]);
