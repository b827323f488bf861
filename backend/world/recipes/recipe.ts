import type { IngredientName, UnitName } from '../ingredients.ts';
import { text, type Text } from '../language.ts';

export type Amount = readonly [ingredient: IngredientName, amount: number | null, unit?: UnitName];

/** What the dish is served in; with its ingredients it makes the picture. */
export type Dish =
  | 'board'
  | 'bowl'
  | 'burger'
  | 'cake'
  | 'curry'
  | 'dip'
  | 'folded'
  | 'glass'
  | 'oven'
  | 'pan'
  | 'pasta'
  | 'pizza'
  | 'plate'
  | 'salad'
  | 'stack'
  | 'stew'
  | 'tart';

export type Recipe = {
  id: string;
  name: Text;
  /** Null: nobody has taken its picture yet. */
  dish: Dish | null;
  course: 'starter' | 'main' | 'soup' | 'dessert' | 'breakfast' | 'snack';
  kitchen: 'belgian' | 'french' | 'italian' | 'mediterranean' | 'asian' | 'american' | 'nordic';
  minutes: number;
  servings: number;
  nutriScore: string | null;
  storeType: 'Harvel' | 'Rilo' | 'Terravi' | 'Nordo';
  /** Filters besides the course, the kitchen and the time. */
  traits: readonly ('vegetarian' | 'budget' | 'family' | 'barbecue')[];
  drink: Text | null;
  /** For the cook. */
  tip?: Text;
  ingredients: readonly Amount[];
  steps: readonly Step[];
};

/** Or the title of a part, such as the sauce, with what goes into it. */
export type Step = Text | { title: Text; uses: readonly IngredientName[] };

export const DRINKS = {
  water: text(
    'Een fris glas bruisend water met citroen',
    'Un verre d’eau pétillante au citron',
    'A glass of sparkling water with lemon',
  ),
  tea: text('Een kop groene thee', 'Une tasse de thé vert', 'A cup of green tea'),
  white: text('Een droge witte wijn', 'Un vin blanc sec', 'A dry white wine'),
  red: text('Een soepele rode wijn', 'Un vin rouge souple', 'A smooth red wine'),
  beer: text('Een blond abdijbier', 'Une bière d’abbaye blonde', 'A blond abbey beer'),
};
