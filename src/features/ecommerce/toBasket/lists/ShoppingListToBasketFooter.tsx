/*
 * Draws the two buttons under the summary of a list. It keeps no state: the verify step decides
 * when each is disabled or busy and what a press does.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Foot } from '@/ui/bars/Foot';
import { Button } from '@/ui/buttons/Button';

type ShoppingListToBasketFooterProps = {
  /**
   * True when no entry is left that could be ordered.
   */
  isConfirmDisabled: boolean;
  /**
   * Set while a conversion runs, which is also when the verify step disables cancelling.
   */
  isConfirmLoading: boolean;
  isCancelDisabled: boolean;
  onConfirm: () => void;
  onCancel: () => void;
};

export function ShoppingListToBasketFooter({
  isConfirmDisabled,
  isConfirmLoading,
  isCancelDisabled,
  onConfirm,
  onCancel,
}: ShoppingListToBasketFooterProps) {
  const { t } = useTranslation();
  return (
    <Foot>
      <Button.Primary
        title={t('pekto:DkmListToBasket.Steps.Summary.PrimaryButton')}
        testID={makeTestID('confirmButton')}
        disabled={isConfirmDisabled}
        loading={isConfirmLoading}
        onPress={onConfirm}
      />
      <Button.Tertiary
        title={t('pekto:DkmListToBasket.Steps.Summary.TertiaryButton')}
        testID={makeTestID('cancelButton')}
        disabled={isCancelDisabled}
        onPress={onCancel}
      />
    </Foot>
  );
}
