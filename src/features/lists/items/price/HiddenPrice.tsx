import { View } from 'react-native';
import { PriceLoader } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import type { ListBrand } from '../storeList/listBrands';

/** Stands for a sum that only customers with an account get to see. */
export function HiddenPrice({ brand }: { brand: ListBrand }) {
  const { t } = useTranslation();
  const accessibilityLabel = t(
    `ShoppingList.${brand.textSegment}.MenuCardTitle.Unregistered.Subtext`,
  );
  return (
    <View {...accessibilityProps({ accessible: true, accessibilityLabel }, 'img')}>
      <PriceLoader />
    </View>
  );
}
