import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import {
  PektoBasketPreview,
  usePektoBasketContextBasketItemsProductImages,
} from '@/features/ecommerce/basket';
import { Profiler } from '@/identity/tracing/Profiler';

/** What lies in the basket. */
export const PektoHomeBasketPreview = memo(function PektoHomeBasketPreview() {
  const navigation = useNavigation();
  const images = usePektoBasketContextBasketItemsProductImages();
  if (!images?.length) return null;
  return (
    <Profiler name="PEKTO_HOME_BASKET_PREVIEW" updateProps={{ images }}>
      <PektoBasketPreview
        basketItemImages={images}
        onPress={() => navigation.navigate('PEKTO_BASKET_SCREEN')}
      />
    </Profiler>
  );
});
