import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { InfoBottomSheet } from '@/ui/sheets/InfoBottomSheet';

/** The server takes no more than so many products at once. */
export function ItemsToBasketMaxQuantityBottomSheet({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <InfoBottomSheet
      title={t('pekto:ItemsToBasketMaxQuantityBottomSheet.MaxQuantityBottomSheet.Title')}
      description={t('pekto:ItemsToBasketMaxQuantityBottomSheet.MaxQuantityBottomSheet.Body')}
      buttons={
        <Button.Tertiary
          title={t(
            'pekto:ItemsToBasketMaxQuantityBottomSheet.MaxQuantityBottomSheet.TertiaryButton',
          )}
          testID={makeTestID('maxQuantityButton')}
          onPress={onClose}
        />
      }
    />
  );
}
