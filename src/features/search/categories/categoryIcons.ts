/*
 * Maps the category types of the server's schema to icons of the theme. The lookup treats a
 * missing type as CategoryType.None, so null gives 'FunctionalOther', just as None itself does.
 */
import { CategoryType } from '@/api/schema/enums';
import type { IconSource } from '@/theme/icons/iconSource';

/**
 * Partial, so that the compiler doesn't ask for an entry for each type. The price is that a lookup
 * can give undefined, which callers have to allow for. Some types share an icon, so the type can't
 * be told from it.
 */
const ICONS: Partial<Record<CategoryType, IconSource>> = {
  [CategoryType.Baby]: 'CategoryBaby',
  [CategoryType.BodyCarePerfumery]: 'CategoryHygiene',
  [CategoryType.BreadBreakfast]: 'CategoryBreakfast',
  [CategoryType.Canned]: 'CategoryTins',
  [CategoryType.ChipsSnacks]: 'CategorySnacks',
  [CategoryType.HarvelButchery]: 'CategoryButchery',
  [CategoryType.HarvelMeat]: 'CategoryMeat',
  [CategoryType.CookiesChocolateCandy]: 'CategoryCandy',
  [CategoryType.Dairy]: 'CategoryDairy',
  [CategoryType.DietSupplements]: 'FunctionalWeight',
  [CategoryType.Drinks]: 'CategorySoda',
  [CategoryType.Frozen]: 'CategoryFreezer',
  [CategoryType.Housekeeping]: 'CategoryCleaning',
  [CategoryType.DryFood]: 'CategoryDryfood',
  [CategoryType.NonFood]: 'CategoryNonFood',
  [CategoryType.None]: 'FunctionalOther',
  [CategoryType.Pets]: 'CategoryPets',
  [CategoryType.PreparationsCharcuterieFishVeggie]: 'ToolsRecipes',
  [CategoryType.Seasonal]: 'FunctionalOther',
  [CategoryType.VegetablesAndFruit]: 'CategoryVegetables',
  [CategoryType.Wine]: 'CategoryWine',
};

/** Nothing for a kind that the server has learnt since. */
export const getCategoryIcon = (type?: CategoryType | null) => ICONS[type ?? CategoryType.None];
