import { useNavigation } from '@react-navigation/native';
import { memo, useCallback } from 'react';
import { MAX_PREVIEW_ITEMS } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { Profiler } from '@/identity/tracing/Profiler';
import { usePektoFrequentlyPurchasedProducts } from '../data/usePektoFrequentlyPurchasedProducts';
import { PektoProductsSwimlane } from '../lists/PektoProductsSwimlane';

export const PektoHomeFrequentlyPurchasedProducts = memo(
  function PektoHomeFrequentlyPurchasedProducts() {
    const { t } = useTranslation();
    const navigation = useNavigation();
    const { frequentlyPurchasedProducts, isLoading } = usePektoFrequentlyPurchasedProducts();
    const showAll = useCallback(
      () =>
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'MODAL_PEKTO_ASSORTMENT_NAVIGATOR',
          params: { screen: 'PEKTO_FREQUENTLY_PURCHASED_PRODUCTS_SCREEN' },
        }),
      [navigation],
    );
    return (
      <Profiler
        name="PEKTO_HOME_FREQUENTLY_PURCHASED_PRODUCTS_SWIMLANE"
        interactive={!isLoading}
        updateProps={{ frequentlyPurchasedProducts, isLoading }}
      >
        <PektoProductsSwimlane
          isLoading={isLoading}
          title={t('pekto:Lists.FrequentlyPurchasedProducts.Title')}
          products={frequentlyPurchasedProducts}
          numberOfProductsToShow={MAX_PREVIEW_ITEMS}
          trackedProductList="thematic swimlane"
          onPressHeader={showAll}
        />
      </Profiler>
    );
  },
);
