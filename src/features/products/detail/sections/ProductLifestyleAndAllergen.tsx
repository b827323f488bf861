import { useIsUserRegistered } from '@/identity/session/authAccessors';
import type { StoreProductRecord } from '../../domain/storeProduct';
import { ProductAllergenSection } from './ProductAllergenSection';
import { ProductLifestyleSection } from './ProductLifestyleSection';

type ProductLifestyleAndAllergenProps = Pick<
  StoreProductRecord,
  'lifestyle' | 'allergenAttributes' | 'isFood' | 'isPreferred'
>;

/** For whom a product is fit, and what in it could harm somebody. */
export function ProductLifestyleAndAllergen({
  lifestyle,
  allergenAttributes,
  isFood,
  isPreferred,
}: ProductLifestyleAndAllergenProps) {
  const isRegistered = useIsUserRegistered();
  const hasNoFoodPreferenceData = isPreferred === null && isFood === true && isRegistered;
  return (
    <>
      <ProductLifestyleSection
        hasNoFoodPreferenceData={hasNoFoodPreferenceData}
        lifestyle={lifestyle}
      />
      <ProductAllergenSection
        hasNoFoodPreferenceData={hasNoFoodPreferenceData}
        allergenData={allergenAttributes}
      />
    </>
  );
}
