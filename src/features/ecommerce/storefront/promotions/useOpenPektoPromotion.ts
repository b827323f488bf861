import { useNavigation } from '@react-navigation/native';
import type { YeltoBasicProduct } from '@/features/products';

/** Shows the other products of one of a product's promotions. */
export function useOpenPektoPromotion(promotions: YeltoBasicProduct['promotions']) {
  const navigation = useNavigation();
  return (pressedId: string) => {
    const { promotionId, version, shopName } =
      promotions?.find((promotion) => promotion.promotionId === pressedId) ?? {};
    if (promotionId && version && shopName)
      navigation.navigate('PEKTO_COMBINE_PROMOTIONS_SCREEN', { promotionId, version, shopName });
  };
}
