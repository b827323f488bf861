import type { ProductItemFragment } from '@/api/schema';
import { translate } from '@/i18n/engine';

type Lifestyles = ProductItemFragment['lifestyle'];
type Allergens = NonNullable<ProductItemFragment['allergenAttributes']>['contains'];

export type SuitabilityRow = {
  type: string;
  label: string;
  /** The customer has said that it matters to them. */
  isMatched: boolean;
};

export const toLifestyleRows = (lifestyles: Lifestyles | undefined) =>
  sortByLabel(
    (lifestyles ?? []).flatMap(({ lifestyle, isUserLifestyle }) =>
      lifestyle
        ? {
            type: lifestyle,
            label: translate(`ProductDetail.Lifestyle.${lifestyle}`),
            isMatched: isUserLifestyle === true,
          }
        : [],
    ),
  );

export const toAllergenRows = (allergens: Allergens | undefined) =>
  sortByLabel(
    (allergens ?? []).flatMap(({ allergen, isUserAllergy }) =>
      allergen
        ? {
            type: allergen,
            label: translate(`ProductDetail.Allergen.${allergen}`),
            isMatched: isUserAllergy === true,
          }
        : [],
    ),
  );

const sortByLabel = (rows: SuitabilityRow[]) =>
  rows.toSorted((one, other) => one.label.localeCompare(other.label));
