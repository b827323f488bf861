import { INGREDIENTS } from './ingredients.ts';
import { text, type Text } from './language.ts';
import { RECIPES, type Recipe } from './recipes.ts';

export type Warehouse = 'dkm' | 'pektoTerravi' | 'pektoDkm' | 'rilo' | 'nordo';

export type Search = {
  keyword?: string;
  filterBy?: string[];
  warehouse?: Warehouse;
  recipeIds?: string[];
};

export function searchRecipes({ keyword, filterBy = [], warehouse, recipeIds }: Search): Recipe[] {
  const words = (keyword ?? '').toLowerCase().split(/\s+/).filter(Boolean);
  // Of each group one filter has to hold, as with shelves in a library.
  const groups = FILTERS.map(({ filters }) => filters.filter(({ id }) => filterBy.includes(id)));
  return RECIPES.filter(isFor(warehouse))
    .filter(({ id }) => !recipeIds || recipeIds.includes(id))
    .filter((recipe) => words.every((word) => searchable(recipe).includes(word)))
    .filter((recipe) =>
      groups.every((chosen) => chosen.length === 0 || chosen.some(({ holds }) => holds(recipe))),
    );
}

export const isFor = (warehouse?: Warehouse) => (recipe: Recipe) => {
  const brands = {
    dkm: 'Harvel',
    pektoDkm: 'Harvel',
    pektoTerravi: 'Terravi',
    rilo: 'Rilo',
    nordo: '',
  };
  // The main brand's kitchen cooks with everything.
  return !warehouse || brands[warehouse] === 'Harvel' || recipe.storeType === brands[warehouse];
};

const searchable = ({ name, ingredients }: Recipe) =>
  [name, ...ingredients.map(([ingredient]) => INGREDIENTS[ingredient].one)]
    .flatMap((words) => Object.values(words))
    .join(' ')
    .toLowerCase();

export const COURSES: Record<Recipe['course'], Text> = {
  starter: text('Voorgerecht', 'Entrée', 'Starter'),
  main: text('Hoofdgerecht', 'Plat principal', 'Main course'),
  soup: text('Soep', 'Soupe', 'Soup'),
  dessert: text('Dessert', 'Dessert', 'Dessert'),
  breakfast: text('Ontbijt', 'Petit-déjeuner', 'Breakfast'),
};

type Filter = { id: string; label: Text; holds: (recipe: Recipe) => boolean };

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
    id: 'time',
    label: text('Bereidingstijd', 'Temps de préparation', 'Preparation time'),
    filters: [15, 30, 60].map((minutes) => ({
      id: `time-${minutes}`,
      label: text(
        `Tot ${minutes} minuten`,
        `Jusqu’à ${minutes} minutes`,
        `Up to ${minutes} minutes`,
      ),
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
    ],
  },
];

export function has(trait: Recipe['traits'][number]) {
  return ({ traits }: Recipe) => traits.includes(trait);
}
