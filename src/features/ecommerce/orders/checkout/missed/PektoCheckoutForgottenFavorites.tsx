import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PektoProductsListItem, PektoProductTilesProvider } from '@/features/ecommerce/storefront';
import { HORIZONTAL_TILE_MIN_HEIGHT, type YeltoBasicProduct } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { StepIntroduction } from './StepIntroduction';
import { usePektoForgottenFavorites } from './usePektoForgottenFavorites';

/** `children`: the way to the next step. */
export function PektoCheckoutForgottenFavorites({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const { forgottenFavorites } = usePektoForgottenFavorites();
  return (
    <PektoProductTilesProvider shouldUpdateBasketPrice>
      <View style={styles.step}>
        <KeyboardAwareFlashList
          data={forgottenFavorites}
          renderItem={renderProduct}
          keyExtractor={getKey}
          estimatedItemSize={HORIZONTAL_TILE_MIN_HEIGHT}
          ListHeaderComponent={
            <StepIntroduction
              title={t('pekto:Checkout.ForgottenFavorites.InfoText.Title')}
              subtitle={t('pekto:Checkout.ForgottenFavorites.InfoText.Subtitle')}
            />
          }
        />
      </View>
      {children}
    </PektoProductTilesProvider>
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
  />
);

const styles = StyleSheet.create({ step: { flex: 1 } });
