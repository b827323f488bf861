/*
 * Searches the recipes by term, filters, warehouse or ids, and counts what each filter would
 * leave. readTerm first drops little words and mends typing errors with the vocabulary of all
 * recipes. distance then rates each recipe that passed the warehouse and the filters, where
 * Infinity means that it drops out. The words of the recipes are read once and shared by both
 * steps. One table of filters serves the search as well as the counts, so the two can't disagree
 * on what a filter means.
 */
import { INGREDIENTS, type IngredientName } from './ingredients.ts';
import { text, type Text } from './language.ts';
import { findRecipe, RECIPES } from './recipes.ts';
import type { Recipe } from './recipes/recipe.ts';
import { begins, ends, has as hasWord, mend, split, type Word } from './words.ts';

export type Warehouse = 'dkm' | 'pektoTerravi' | 'pektoDkm' | 'rilo' | 'nordo';

/**
 * All fields are optional, and those given have to hold together.
 */
export type Search = {
  keyword?: string;
  /**
   * Ids from all groups of FILTERS in one flat list. An id that no group knows has no effect.
   */
  filterBy?: string[];
  warehouse?: Warehouse;
  /**
   * Left out, it means all recipes; empty, it means none. An id given twice gives its recipe
   * twice.
   */
  recipeIds?: string[];
};

/** Named recipes come as they are named, others the newest first; a term puts those before them that are called so. */
export function searchRecipes({ keyword, filterBy = [], warehouse, recipeIds }: Search): Recipe[] {
  // Without a term there are no words to find. Each recipe then has distance 0 and the order stays
  // as it was.
  const wanted = readTerm(keyword ?? '');
  // Of each group one filter has to hold, as with shelves in a library.
  const groups = FILTERS.map(({ filters }) => filters.filter(({ id }) => filterBy.includes(id)));
  // Ids that don't exist are dropped silently, so the result can be shorter than the list asked
  // for.
  const named = recipeIds?.map(findRecipe).filter((recipe) => recipe !== undefined);
  // Within a group one chosen filter is enough, between groups all have to agree: main, soup and
  // budget together give cheap dishes that are a main course or a soup. The sort is stable, so
  // recipes at the same distance keep the order they came in.
  return (named ?? RECIPES)
    .filter(isFor(warehouse))
    .filter((recipe) =>
      groups.every((chosen) => chosen.length === 0 || chosen.some(({ holds }) => holds(recipe))),
    )
    .map((recipe) => ({ recipe, far: distance(recipe, wanted) }))
    .filter(({ far }) => far < Infinity)
    .toSorted((one, other) => one.far - other.far)
    .map(({ recipe }) => recipe);
}

/** How many recipes each filter leaves, beside what is chosen in the other groups. */
export const countFilters = (search: Search) =>
  FILTERS.map(({ id, label, filters }) => {
    // Leaves out the choices of the group itself. With main chosen, the count for soup would
    // otherwise be 0, although choosing soup as well would add dishes.
    const elsewhere = search.filterBy?.filter(
      (chosen) => !filters.some((own) => own.id === chosen),
    );
    // One search serves the whole group. The term, the warehouse and the ids keep counting.
    const found = searchRecipes({ ...search, filterBy: elsewhere });
    return {
      id,
      label,
      entry: filters.map((filter) => ({
        id: filter.id,
        count: found.filter(filter.holds).length,
      })),
    };
  });

/** Each shop cooks what its own kitchen has thought up, and whatever else suits it. */
export const isFor = (warehouse?: Warehouse) => (recipe: Recipe) => {
  // Only the two warehouses with Harvel recipes are limited to their own. The others also take
  // what has a certain trait or is quick enough, so one recipe can belong to several: a vegetarian
  // budget dish of Harvel suits pektoTerravi and rilo too.
  switch (warehouse) {
    case 'dkm':
    case 'pektoDkm':
      return recipe.storeType === 'Harvel';
    case 'pektoTerravi':
      return recipe.storeType === 'Terravi' || recipe.traits.includes('vegetarian');
    case 'rilo':
      return recipe.storeType === 'Rilo' || recipe.traits.includes('budget');
    case 'nordo':
      // Twenty minutes itself still counts as quick.
      return recipe.storeType === 'Nordo' || recipe.minutes <= 20;
    default:
      return true;
  }
};

/** What customers call a whole family of ingredients. */
const FAMILIES: Record<string, readonly IngredientName[]> = {
  'pasta pâtes': ['spaghetti', 'penne', 'tagliatelle', 'lasagne'],
  'vis poisson fish': ['salmon', 'cod', 'smokedSalmon', 'tuna'],
  'schaaldieren fruits mer seafood': ['mussels', 'shrimps', 'brownShrimps'],
  'vlees viande meat': ['mince', 'steak', 'bacon', 'beef', 'pork', 'sausages', 'burger'],
  'gevogelte volaille poultry': ['chicken', 'chickenLegs', 'turkey'],
  'kaas fromage cheese': ['emmental', 'mozzarella', 'goatCheese', 'feta', 'parmesan', 'ricotta'],
  'bonen légumineuses beans': ['kidneyBeans', 'chickpeas', 'lentils'],
};

/**
 * Kept apart because distance rates a word from the name better than one from the ingredients.
 */
type Words = { name: Word[]; ingredients: Word[] };

/** Read from the recipes at the first search. */
let wordsOfRecipes: Map<Recipe, Words> | undefined;

/**
 * Looks up by the object itself, not by its id. A recipe has to come from RECIPES, directly or
 * through findRecipe; a copy would give undefined despite the exclamation mark.
 */
function wordsOf(recipe: Recipe): Words {
  // Fills the map for all recipes at the first call. Doing so while the module loads would fail at
  // this place, as KITCHENS and COURSES are declared further down and have no value yet.
  wordsOfRecipes ??= new Map(
    RECIPES.map((one) => {
      const used = one.ingredients.map(([ingredient]) => ingredient);
      // One member is enough: a dish with penne gets the words pasta and pâtes, so a customer
      // finds it without naming the kind.
      const families = Object.entries(FAMILIES).filter(([, members]) =>
        members.some((member) => used.includes(member)),
      );
      const names = used.map((name) => Object.values(INGREDIENTS[name].many).join(' '));
      // Kitchen and course count as part of the name, in each language. Who types Italiaans or
      // soup thus gets those dishes at distance 0, even if the word isn't in their title.
      return [
        one,
        {
          name: split(
            [one.name, KITCHENS[one.kitchen], COURSES[one.course]]
              .flatMap(Object.values<string>)
              .join(' '),
          ),
          ingredients: split([...names, ...families.map(([family]) => family)].join(' ')),
        },
      ];
    }),
  );
  return wordsOfRecipes.get(recipe)!;
}

/** Says nothing about a dish: "kip met rijst", "gratin de chicons". */
const LITTLE_WORDS = new Set(
  'met en van de het een in uit op zonder avec et au aux a la le les l de du des d un une sans with and of the'.split(
    ' ',
  ),
);

/** The words that count, one typing error in each put right. */
function readTerm(term: string): Word[] {
  // A term of nothing but little words becomes empty and, like no term at all, leaves every recipe
  // in.
  const typed = split(term).filter(({ written }) => !LITTLE_WORDS.has(written));
  // Names and ingredients of all recipes together, whatever the filters. A word is therefore also
  // understood if the dishes that have it are filtered out later.
  const vocabulary = RECIPES.flatMap((recipe) => Object.values(wordsOf(recipe)).flat());
  // The start or end of a known word counts as understood. Mending it could turn a word that is
  // still being typed into a different one.
  const answers = (word: Word) => begins(vocabulary, word) || ends(vocabulary, word);
  // A word that can't be mended stays as it was typed. It isn't dropped, because the search would
  // then give dishes as if it had not been asked for.
  return typed.map((word) =>
    hasWord(vocabulary, word) || answers(word) ? word : (mend(vocabulary, word) ?? word),
  );
}

/** 0 for a dish that is called so, more for each word that is only, or only nearly, among its ingredients. */
const distance = (recipe: Recipe, wanted: readonly Word[]) => {
  const { name, ingredients } = wordsOf(recipe);
  const holds = (words: Word[], word: Word) =>
    hasWord(words, word) || begins(words, word) || ends(words, word);
  // Tries the best match first. A term of two words, one in the name and one written exactly so
  // among the ingredients, gives 0 + 1 = 1; if the second only matches loosely, the dish comes to
  // 2 and ends up lower.
  const far = (word: Word) => {
    if (holds(name, word)) return 0;
    if (ingredients.some(({ written }) => written === word.written)) return 1;
    return holds(ingredients, word) ? 2 : Infinity;
  };
  // One word that is nowhere makes the whole sum Infinity, so a dish has to answer to every word.
  return wanted.reduce((sum, word) => sum + far(word), 0);
};

/**
 * The keys double as filter ids, and their order is that of the filters. The labels are search
 * words as well, so changing one changes what a term finds.
 */
export const COURSES: Record<Recipe['course'], Text> = {
  starter: text('Voorgerecht', 'Entrée', 'Starter'),
  main: text('Hoofdgerecht', 'Plat principal', 'Main course'),
  soup: text('Soep', 'Soupe', 'Soup'),
  dessert: text('Dessert', 'Dessert', 'Dessert'),
  breakfast: text('Ontbijt', 'Petit-déjeuner', 'Breakfast'),
  snack: text('Hapje', 'Amuse-bouche', 'Snack'),
};

/**
 * Used like COURSES, for filters and search words. The type demands a label for each kitchen that
 * a recipe can have.
 */
const KITCHENS: Record<Recipe['kitchen'], Text> = {
  belgian: text('Belgisch', 'Belge', 'Belgian'),
  french: text('Frans', 'Française', 'French'),
  italian: text('Italiaans', 'Italienne', 'Italian'),
  mediterranean: text('Mediterraan', 'Méditerranéenne', 'Mediterranean'),
  asian: text('Aziatisch', 'Asiatique', 'Asian'),
  american: text('Amerikaans', 'Américaine', 'American'),
  nordic: text('Scandinavisch', 'Scandinave', 'Scandinavian'),
};

type Filter = { id: string; label: Text; holds: (recipe: Recipe) => boolean };

/**
 * Built while the module loads, so COURSES and KITCHENS have to stand above it. Ids must differ
 * between groups too, since a search names them without their group.
 */
export const FILTERS: { id: string; label: Text; filters: Filter[] }[] = [
  {
    id: 'course',
    label: text('Gang', 'Type de plat', 'Course'),
    filters: Object.entries(COURSES).map(([id, label]) => ({
      id,
      label,
      holds: ({ course }) => course === id,
    })),
  },
  {
    id: 'kitchen',
    label: text('Keuken', 'Cuisine', 'Cuisine'),
    filters: Object.entries(KITCHENS).map(([id, label]) => ({
      id,
      label,
      holds: ({ kitchen }) => kitchen === id,
    })),
  },
  {
    id: 'time',
    label: text('Bereidingstijd', 'Temps de préparation', 'Preparation time'),
    filters: [15, 30, 60].map((minutes) => ({
      id: `time-${minutes}`,
      label: text(
        `Tot ${minutes} minuten`,
        `Jusqu’à ${minutes} minutes`,
        `Up to ${minutes} minutes`,
      ),
      // The limits overlap: a dish of 10 minutes counts under 15, 30 and 60. Choosing 15 and 60
      // together therefore gives the same as 60 alone.
      holds: (recipe) => recipe.minutes <= minutes,
    })),
  },
  {
    id: 'trait',
    label: text('Kenmerken', 'Caractéristiques', 'Features'),
    filters: [
      {
        id: 'vegetarian',
        label: text('Vegetarisch', 'Végétarien', 'Vegetarian'),
        holds: has('vegetarian'),
      },
      {
        id: 'budget',
        label: text('Voordelig', 'Petit budget', 'Good value'),
        holds: has('budget'),
      },
      {
        id: 'family',
        label: text('Voor het hele gezin', 'Pour toute la famille', 'For the whole family'),
        holds: has('family'),
      },
      {
        // Comes back in summer.
        id: 'barbecue',
        label: text('Voor de barbecue', 'Pour le barbecue', 'For the barbecue'),
        holds: has('barbecue'),
      },
    ],
  },
];

/**
 * Has to remain a function declaration. FILTERS calls it while the module loads, before this line
 * is reached, and a const would have no value by then.
 */
export function has(trait: Recipe['traits'][number]) {
  return ({ traits }: Recipe) => traits.includes(trait);
}
