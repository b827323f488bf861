import type { AllergenType } from '@/api/schema';
import type { IconSource } from '@/theme/icons/iconSource';

const ICONS: Record<AllergenType, IconSource> = {
  Celery: 'FoodPreferencesSelder',
  Crustacean: 'FoodPreferencesSchaaldier',
  Eggs: 'FoodPreferencesEi',
  Fish: 'FoodPreferencesVis',
  Gluten: 'FoodPreferencesGluten',
  Lactose: 'FoodPreferencesLactose',
  Lupin: 'FoodPreferencesLupine',
  Milk: 'FoodPreferencesMelk',
  Molluscs: 'FoodPreferencesWeekdieren',
  Mustard: 'FoodPreferencesMosterd',
  Peanuts: 'FoodPreferencesPinda',
  Sesameseeds: 'FoodPreferencesSesamzaad',
  Soy: 'FoodPreferencesSoja',
  Sulphites: 'FoodPreferencesSulfiet',
  Treenuts: 'FoodPreferencesNoten',
};

/** Nothing for an allergen that this app doesn't know yet. */
export const mapAllergenTypeToIconSource = (allergen: string): IconSource | undefined =>
  ICONS[allergen as AllergenType];
