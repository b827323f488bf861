import { memo } from 'react';
import { View } from 'react-native';
import { PektoShopName } from '@/api/schema/enums';
import { usePektoBasketContextShopName, useSetSelectedShop } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { DIMENSIONS, Metrics } from '@/theme/metrics';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { SegmentedControl } from '@/ui/choices/SegmentedControl';
import { Skeleton } from '@/ui/loaders/Skeleton';

const SHOPS = [PektoShopName.Reduz, PektoShopName.Tervbe];

/** Switches between the main brand's products and the organic ones. A refused choice takes itself back. */
export const PektoAssortmentToggle = memo(function PektoAssortmentToggle({
  isLoading,
}: {
  isLoading: boolean;
}) {
  const { t } = useTranslation();
  const shopName = usePektoBasketContextShopName();
  const selectShop = useSetSelectedShop();
  if (isLoading) return <PektoAssortmentToggleLoader />;
  const selectedIndex = shopName === PektoShopName.Tervbe ? 1 : 0;
  return (
    <SegmentedControl
      values={[t('GlobalComponents.Store.Harvel'), t('GlobalComponents.Store.Terravi')]}
      selectedIndex={selectedIndex}
      containerStyle={INSET}
      onChange={({ nativeEvent }) => {
        const chosen = SHOPS[nativeEvent.selectedSegmentIndex];
        if (chosen && nativeEvent.selectedSegmentIndex !== selectedIndex)
          selectShop({ shopName: chosen });
      }}
    />
  );
});

function PektoAssortmentToggleLoader() {
  return (
    <View {...accessibilityProps({ accessibilityState: { busy: true } })} style={INSET}>
      <Skeleton width={WIDTH} height={HEIGHT} shapes={SHAPES} />
    </View>
  );
}

/** As wide as the search below it. */
const INSET = { paddingHorizontal: DIMENSIONS.spacing.m };
const WIDTH = Metrics.width - 2 * DIMENSIONS.spacing.m;
const HEIGHT = 5 * Metrics.gridSize;
const SHAPES = [{ x: 0, y: 0, width: WIDTH, height: HEIGHT, radius: 10 }];
