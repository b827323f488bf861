/*
 * Asks whether the brand's list may be emptied, with a destructive button to go ahead and a plain
 * one to go back. It decides nothing and changes no list: both answers go to the caller.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, DestructivePrimaryButton } from '@/ui/buttons/Button';
import { InfoBottomSheet } from '@/ui/sheets/InfoBottomSheet';

/**
 * Neither handler is wrapped here, so closing the sheet after a confirmation is up to whoever
 * passes them.
 */
type Props = { onConfirmButtonPress: () => void; onClose: () => void };

const TEXTS = 'dkm:TransversalListToDKMList.MaxItemsBottomSheet';

/** The brand's list has no room: what is on it would go. */
export function ShoppingListDkmConversionBottomSheet({ onConfirmButtonPress, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <InfoBottomSheet
      title={t(`${TEXTS}.Title`)}
      description={t(`${TEXTS}.Body`)}
      buttons={
        <>
          <DestructivePrimaryButton
            title={t(`${TEXTS}.PrimaryButton`)}
            testID={makeTestID('addToListButton')}
            onPress={onConfirmButtonPress}
          />
          <Button.Tertiary
            title={t(`${TEXTS}.TertiaryButton`)}
            testID={makeTestID('backToListButton')}
            onPress={onClose}
          />
        </>
      }
    />
  );
}
