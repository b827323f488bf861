import { INGREDIENTS, UNITS, type IngredientName, type Word } from '../world/ingredients.ts';
import { text } from '../world/language.ts';
import { NUTRIENTS } from '../world/nutrients.ts';
import { COURSES } from '../world/recipeSearch.ts';
import type { Amount, Recipe } from '../world/recipes/recipe.ts';
import { picture, say, type Context } from './context.ts';

export const answerRecipe = (recipe: Recipe, context: Context) => ({
  id: recipe.id,
  name: say(recipe.name, context),
  images: recipe.dish ? [picture(`recipes/${recipe.id}`, context)] : [],
  course: say(COURSES[recipe.course], context),
  duration: recipe.minutes,
  storeTypeV3: recipe.storeType,
});

export function answerDetail(recipe: Recipe, context: Context) {
  const ingredients = recipe.ingredients.map((amount) => answerAmount(recipe, amount, context));
  return {
    ...answerRecipe(recipe, context),
    numberOfServings: recipe.servings,
    nutriScore: recipe.nutriScore,
    nutriScoreUrl: recipe.nutriScore && `${context.origin}/scores/nutri`,
    tips: [
      ...(recipe.drink
        ? [
            {
              type: 'BEVERAGES',
              name: say(text('Lekker met', 'À boire avec', 'Good with'), context),
              description: say(recipe.drink, context),
            },
          ]
        : []),
      ...(recipe.tip
        ? [
            {
              type: 'COOKING',
              name: say(text('Tip', 'Astuce', 'Tip'), context),
              description: say(recipe.tip, context),
            },
          ]
        : []),
    ],
    nutritions: recipe.nutriScore ? answerNutrition(recipe, context) : [],
    ingredients,
    instructions: answerSteps(recipe, context),
  };
}

/** The title of a part stands with its first step. */
function answerSteps({ steps, ...recipe }: Recipe, context: Context) {
  return steps.flatMap((step, index) => {
    if ('uses' in step) return [];
    const before = steps[index - 1];
    const part = before && 'uses' in before ? before : null;
    const used = recipe.ingredients.filter(([name]) => part?.uses.includes(name));
    return {
      title: part && say(part.title, context),
      description: say(step, context),
      ingredients: used.map((amount) => answerAmount({ steps, ...recipe }, amount, context)),
    };
  });
}

function answerAmount({ id }: Recipe, [name, amount, unit]: Amount, context: Context) {
  return {
    id: `${id}-${name}`,
    amount,
    name: answerName(name, Boolean(unit), context),
    unit: unit ? answerWord(UNITS[unit], context) : null,
  };
}

const answerWord = ({ one, many }: Word, context: Context) => ({
  singular: say(one, context),
  plural: say(many, context),
});

/** French says what a measure is of: "2 gousses d’ail", "400 g de spaghettis". */
function answerName(ingredient: IngredientName, isMeasured: boolean, context: Context) {
  const { singular, plural } = answerWord(INGREDIENTS[ingredient], context);
  if (!isMeasured || context.language !== 'fr') return { singular, plural };
  const ofIt = (name: string) => (SOUNDS_OPEN.test(name) ? `d’${name}` : `de ${name}`);
  return { singular: ofIt(singular), plural: ofIt(plural) };
}

/** Begins with a vowel or a silent h. */
const SOUNDS_OPEN = /^(?:[aeiouéèêàâîôœ]|h(?!ac|ar|ou))/i;

/** In kcal, by the score: what is good for you holds less. */
const ENERGY: Record<string, number> = { A: 84, B: 118, C: 156, D: 224, E: 342 };

function answerNutrition({ id, nutriScore }: Recipe, { language }: Context) {
  const energy = (ENERGY[nutriScore ?? ''] ?? 120) + (Number(id.slice(1)) % 9) * 3;
  const values = {
    ENERGY: energy,
    FAT: energy / 26,
    SATURATED_FATS: energy / 80,
    CARBO_HYDRATES: energy / 11,
    SUGAR: energy / 50,
    FIBRES: 2.1,
    PROTEINS: energy / 20,
    SALTS: 0.4,
  };
  return Object.entries(NUTRIENTS).map(([type, { name, unit }]) => ({
    type,
    name: name[language],
    amount: values[type as keyof typeof NUTRIENTS]
      .toFixed(1)
      .replace('.', language === 'en' ? '.' : ','),
    unit,
  }));
}
