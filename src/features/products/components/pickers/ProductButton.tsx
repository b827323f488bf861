import type { Unit } from '@/api/schema';
import { formatQuantityAmount } from '@/app/numbers/formatQuantity';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ActionIconButton } from '@/ui/buttons/ActionIconButton';
import { ActionInfoButton } from '@/ui/buttons/ActionInfoButton';

export type ProductButtonProps = {
  isExistingListItem?: boolean;
  isChecked?: boolean;
  /** Of the list item. */
  quantity?: number | null;
  unit?: Unit | null;
  /** The quantity was pressed. */
  onPressProductButton?: () => void;
  /** Makes it a button that swaps. */
  handleSwapProduct?: () => void;
  onCreate?: () => void;
  /** Of the swap button. */
  isDisabled?: boolean;
};

/** Ties a product to a list: how much of it is there, or a way to swap or add it. */
export function ProductButton({
  isExistingListItem = false,
  isChecked = false,
  quantity,
  unit,
  onPressProductButton,
  handleSwapProduct,
  onCreate,
  isDisabled = false,
}: ProductButtonProps) {
  const { t } = useTranslation();
  if (isExistingListItem && !isChecked) {
    const title =
      quantity && unit
        ? `${formatQuantityAmount(quantity)} ${t(`Global.ListUnits.${unit}`, { count: quantity })}`
        : '';
    return (
      <ActionInfoButton
        title={title}
        disabled={Boolean(handleSwapProduct)}
        testID={makeTestID('productButton')}
        onPress={onPressProductButton}
      />
    );
  }
  if (handleSwapProduct) {
    return (
      <ActionIconButton
        iconSource="FunctionalSwap"
        disabled={isDisabled}
        accessibilityLabel={t('accessibility:Products.List.Swap')}
        testID={makeTestID('swapProductButton')}
        onPress={handleSwapProduct}
      />
    );
  }
  if (!onCreate) return null;
  return (
    <ActionIconButton
      accessibilityLabel={t('accessibility:Products.List.Add')}
      testID={makeTestID('createButton')}
      onPress={onCreate}
    />
  );
}
