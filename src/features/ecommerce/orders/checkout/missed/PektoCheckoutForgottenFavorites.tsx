import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  PektoProductsListItem,
  PektoProductTilesProvider,
  usePektoProductTiles,
} from '@/features/ecommerce/storefront';
import { HORIZONTAL_TILE_MIN_HEIGHT, type YeltoBasicProduct } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { findRow } from '@/ui/keyboard/findRow';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { StepIntroduction } from './StepIntroduction';
import { usePektoForgottenFavorites } from './usePektoForgottenFavorites';

/** `children`: the way to the next step. */
export const PektoCheckoutForgottenFavorites = ({ children }: { children: ReactNode }) => (
  <PektoProductTilesProvider shouldUpdateBasketPrice>
    <View style={styles.step}>
      <Favorites />
    </View>
    {children}
  </PektoProductTilesProvider>
);

function Favorites() {
  const { t } = useTranslation();
  const { forgottenFavorites } = usePektoForgottenFavorites();
  const { activeProductId } = usePektoProductTiles();
  return (
    <KeyboardAwareFlashList
      data={forgottenFavorites}
      renderItem={renderProduct}
      keyExtractor={getKey}
      estimatedItemSize={HORIZONTAL_TILE_MIN_HEIGHT}
      scrollIndex={findRow(forgottenFavorites, ({ id }) => id === activeProductId)}
      ListHeaderComponent={
        <StepIntroduction
          title={t('pekto:Checkout.ForgottenFavorites.InfoText.Title')}
          subtitle={t('pekto:Checkout.ForgottenFavorites.InfoText.Subtitle')}
        />
      }
    />
  );
}

const getKey = ({ id }: YeltoBasicProduct, index: number) => `${id}_${index}`;

const renderProduct = ({ item, index }: { item: YeltoBasicProduct; index: number }) => (
  <PektoProductsListItem
    product={item}
    position={index}
    trackedProductList="favorites"
    arePromotionsClickable={false}
    showCombineText={false}
    hidePreviouslyBought
  />
);

const styles = StyleSheet.create({ step: { flex: 1 } });
