import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PektoBasketItem } from '@/features/ecommerce/basket';
import { usePektoBasketActions } from '@/features/ecommerce/toBasket';
import { HORIZONTAL_TILE_MIN_HEIGHT } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { findRow } from '@/ui/keyboard/findRow';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { EmptyState } from '@/ui/states/EmptyState';
import { PektoMissedPromoProductTile } from './PektoMissedPromoProductTile';
import { StepIntroduction } from './StepIntroduction';
import { useLinesWithMissedOffer } from './useLinesWithMissedOffer';

/** `children`: the way to the next step. */
export function PektoCheckoutMissedPromotions({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const lines = useLinesWithMissedOffer();
  const [activeProductId, setActiveProductId] = useState<string>();
  const closeSheet = () => setActiveProductId(undefined);
  const { handleDeleteItemFromBasket, handleUpdateItemInBasket } = usePektoBasketActions({
    shouldUpdateBasketPrice: true,
    onErrorAddToBasket: closeSheet,
  });
  const renderLine = ({ item: line, index }: { item: PektoBasketItem; index: number }) => {
    const where = { productList: 'promotions', productPosition: index };
    return (
      <PektoMissedPromoProductTile
        productInBasket={line}
        isUpdatingProduct={activeProductId === line.productId}
        onPressActionButton={() => setActiveProductId(line.productId)}
        onCloseActionSheet={closeSheet}
        onDeleteProductFromBasket={() =>
          handleDeleteItemFromBasket({
            productInBasket: line,
            tracking: { ...where, cartMethod: 'click: trashcan' },
          })
        }
        onUpdateItemInBasket={(quantity, orderUnit, { cartMethod }) =>
          handleUpdateItemInBasket({
            productInBasket: line,
            quantity,
            orderUnit,
            tracking: { ...where, cartMethod },
          })
        }
      />
    );
  };
  return (
    <>
      <View style={styles.step}>
        {lines.length > 0 ? (
          <KeyboardAwareFlashList
            data={lines}
            extraData={activeProductId}
            scrollIndex={findRow(lines, (line) => line.productId === activeProductId)}
            renderItem={renderLine}
            keyExtractor={getKey}
            estimatedItemSize={HORIZONTAL_TILE_MIN_HEIGHT}
            bounces={false}
            ListHeaderComponent={
              <StepIntroduction
                title={t('pekto:Checkout.MissedPromotions.InfoText.Title')}
                subtitle={t('pekto:Checkout.MissedPromotions.InfoText.Subtitle')}
              />
            }
          />
        ) : (
          <EmptyState
            title={t('pekto:Checkout.MissedPromotions.EmptyState.HeroMessage')}
            body={t('pekto:Checkout.MissedPromotions.EmptyState.BodyCopy')}
          />
        )}
      </View>
      {children}
    </>
  );
}

const getKey = ({ orderItemId, productId }: PektoBasketItem) => orderItemId || productId;

const styles = StyleSheet.create({ step: { flex: 1 } });
