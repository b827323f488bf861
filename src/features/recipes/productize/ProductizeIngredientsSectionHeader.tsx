/*
 * Puts a translated title above a group of ingredients, chosen by the type of the section.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import type { IngredientsSection } from './productizedIngredients';

/**
 * Needs an entry for each type of `IngredientsSection`, or the lookup below doesn't compile.
 */
const TITLES = {
  notFound: 'Recipe.Detail.Tabs.Ingredients.AddToList.Steps.Verify.Sections.NotFound',
  available: 'Recipe.Detail.Tabs.Ingredients.AddToList.Steps.Verify.Sections.Available',
  pantryStaple: 'Recipe.Detail.Tabs.Ingredients.AddToList.Steps.Verify.Sections.PantryStaple',
} as const;

/**
 * Only the type is asked for, so sections with any kind of row fit.
 */
type Props = { section: Pick<IngredientsSection<unknown>, 'type'> };

export function ProductizeIngredientsSectionHeader({ section }: Props) {
  const { t } = useTranslation();
  return <SectionHeader title={t(TITLES[section.type])} />;
}
