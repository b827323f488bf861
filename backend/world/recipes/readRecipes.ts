import { INGREDIENTS, UNITS, type IngredientName, type UnitName } from '../ingredients.ts';
import { text, type Text } from '../language.ts';
import { DRINKS, type Amount, type Recipe, type Step } from './recipe.ts';

/**
 * Recipes as a cook would write them down, with a blank line between two. Each text has three lines: Dutch, French,
 * English. What comes is told by the sign before it:
 *
 * - the number and the name
 * - `:` dish, course, kitchen, minutes, servings, nutri-score, store, drink, and any traits; "-" for none
 * - `=` what it takes; for a part, what of it goes into that part
 * - `#` title of a part, such as the sauce
 * - `-` a step
 * - `!` a tip for the cook
 */
export const readRecipes = (written: string): Recipe[] =>
  written.trim().split('\n\n').map(readRecipe);

function readRecipe(paragraph: string): Recipe {
  const lines = paragraph.split('\n');
  const [, id, dutchName] = /^(R\d+) (.+)$/.exec(lines[0]!) ?? [];
  if (!id || !dutchName) throw new Error(`No recipe begins with "${lines[0]}".`);
  const textAt = (index: number): Text =>
    text(lines[index]!.slice(2), lines[index + 1]!.trim(), lines[index + 2]!.trim());

  const steps: Step[] = [];
  let tip: Text | undefined;
  // Behind the name, the facts and the ingredients.
  for (let index = 5; index < lines.length; index += 3) {
    const sign = lines[index]![0];
    if (sign === '-') steps.push(textAt(index));
    else if (sign === '!') tip = textAt(index);
    else if (sign === '#') {
      const uses = readList(lines[index + 3]!).map(readIngredient);
      steps.push({ title: textAt(index), uses });
      index += 1;
    } else throw new Error(`${id} has a line that says nothing: "${lines[index]}".`);
  }
  return {
    id,
    name: text(dutchName, lines[1]!.trim(), lines[2]!.trim()),
    ...readFacts(lines[3]!),
    ingredients: readList(lines[4]!).map(readAmount),
    steps,
    ...(tip && { tip }),
  };
}

/** Without the sign. */
const readList = (line: string) => line.slice(2).split(', ');

function readFacts(line: string) {
  const [dish, course, kitchen, minutes, servings, score, storeType, drink, ...traits] = readList(
    line,
  ).map((fact) => (fact === '-' ? null : fact));
  return {
    dish,
    course,
    kitchen,
    minutes: Number.parseInt(minutes!, 10),
    servings: Number.parseInt(servings!, 10),
    nutriScore: score,
    storeType,
    drink: drink ? DRINKS[drink as keyof typeof DRINKS] : null,
    traits,
  } as Omit<Recipe, 'id' | 'name' | 'ingredients' | 'steps' | 'tip'>;
}

/** "400 g spaghetti", "2 egg", "salt" */
function readAmount(written: string): Amount {
  const words = written.split(' ');
  const ingredient = readIngredient(words.pop()!);
  const [amount, unit] = words;
  if (!amount) return [ingredient, null];
  if (!unit) return [ingredient, Number(amount)];
  if (!Object.hasOwn(UNITS, unit)) throw new Error(`There is no measure "${unit}".`);
  return [ingredient, Number(amount), unit as UnitName];
}

function readIngredient(name: string): IngredientName {
  if (!Object.hasOwn(INGREDIENTS, name)) throw new Error(`There is no ingredient "${name}".`);
  return name as IngredientName;
}
