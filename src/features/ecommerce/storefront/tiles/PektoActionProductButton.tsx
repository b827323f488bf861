import type { OrderUnit } from '@/api/schema';
import { isFunction } from '@/app/helpers/functions';
import { formatQuantityAmount } from '@/app/numbers/formatQuantity';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionIconButton } from '@/ui/buttons/ActionIconButton';
import { ActionInfoButton } from '@/ui/buttons/ActionInfoButton';

type PektoActionProductButtonProps = {
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
  /** Whether the product is in the basket couldn't be found out: it has to be known before more is added. */
  onRetry?: () => unknown;
  /** Makes it a button that swaps, unless the product is in the basket. */
  onSwapProduct?: () => void;
  packSize?: number | null;
  productInBasketQuantity?: number | null;
  productInBasketUnit?: OrderUnit | null;
};

/** Puts a product into the basket, and then says how much of it is there. */
export function PektoActionProductButton({
  disabled = false,
  loading = false,
  onPress,
  onRetry,
  onSwapProduct,
  packSize,
  productInBasketQuantity: quantity,
  productInBasketUnit: unit,
}: PektoActionProductButtonProps) {
  const { t } = useTranslation();
  if (loading) {
    return (
      <ActionIconButton
        loading
        accessibilityLabel={t('pekto:ProductDetail.PromotionsAndActions.AddToBasket')}
        testID={makeTestID('loadingButton')}
      />
    );
  }
  if (onRetry) {
    return (
      <ActionIconButton
        iconSource="FunctionalRefresh"
        accessibilityLabel={t('errors:GlobalErrorScreen.GenericError.TertiaryButton')}
        testID={makeTestID('retryButton')}
        onPress={() => void onRetry()}
      />
    );
  }
  if (quantity && unit) {
    const unitName = t(`Global.OrderUnits.${unit}`, { packSize, count: quantity });
    return (
      <ActionInfoButton
        title={`${formatQuantityAmount(quantity)} ${unitName}`}
        disabled={disabled}
        testID={makeTestID('productInBasketButton')}
        onPress={onPress}
      />
    );
  }
  if (isFunction(onSwapProduct)) {
    return (
      <ActionIconButton
        iconSource="FunctionalSwap"
        disabled={disabled}
        accessibilityLabel={t('accessibility:Products.List.Swap')}
        testID={makeTestID('swapButton')}
        onPress={onSwapProduct}
      />
    );
  }
  return (
    <ActionIconButton
      disabled={disabled}
      accessibilityLabel={t('pekto:ProductDetail.PromotionsAndActions.AddToBasket')}
      testID={makeTestID('productButton')}
      onPress={onPress}
    />
  );
}
