/*
 * Turns ingredients into readable text and picks tips by their kind, without any state. The factor
 * from getServingsFactor goes into formatIngredientName, which scales, rounds, chooses the word
 * form and joins the parts.
 */
import { type RecipeIngredientFragment, RecipeTipType } from '@/api/schema';
import { LanguageType } from '@/api/schema/enums';

type Ingredient = Pick<RecipeIngredientFragment, 'amount' | 'name' | 'unit'>;
type Tip = { type?: RecipeTipType | null };

/** How many times the recipe is cooked. */
export const getServingsFactor = (servings: number, numberOfServings?: number | null) =>
  numberOfServings ? servings / numberOfServings : servings;

/** "1,5 kg potatoes", with the word forms that the language has for the amount. */
export function formatIngredientName(
  { amount, name, unit }: Ingredient,
  factor: number,
  language: LanguageType,
): string {
  // Without an amount there is nothing to scale, so the factor is ignored. An amount of 0 goes on
  // and is written as "0".
  if (amount === null || amount === undefined) return join(unit?.singular, name?.singular);
  // Rounds to two decimals: 1 times 1/3 becomes 33.33, then 33, then 0.33. The word form is chosen
  // from this rounded number, so it fits what is shown.
  const scaled = Math.round(amount * factor * 100) / 100;
  const form = isSingular(scaled, language) ? 'singular' : 'plural';
  return join(String(scaled).replace('.', ','), unit?.[form], name?.[form]);
}

const isSingular = (amount: number, language: LanguageType) =>
  (language === LanguageType.Nl && amount <= 1) || (language === LanguageType.Fr && amount < 2);

/**
 * Leaves out missing and empty parts, so no double spaces arise. The amount arrives as a string,
 * and "0" is therefore kept.
 */
const join = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(' ');

export const getRecipeBeverageTips = <Of extends Tip>(tips?: readonly (Of | null)[] | null): Of[] =>
  ofType(tips, RecipeTipType.Beverages);

export const getRecipeCookingTips = <Of extends Tip>(tips?: readonly (Of | null)[] | null): Of[] =>
  ofType(tips, RecipeTipType.Cooking);

const ofType = <Of extends Tip>(
  tips: readonly (Of | null)[] | null | undefined,
  type: RecipeTipType,
) => (tips ?? []).filter((tip): tip is Of => tip?.type === type);
