import { useState } from 'react';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, DestructivePrimaryButton } from '@/ui/buttons/Button';
import { InfoBottomSheet } from '@/ui/sheets/InfoBottomSheet';
import { handlePopupAnalytics } from '../analytics/handlePopupAnalytics';

type Props = {
  /** Products are left out. Otherwise there are only words, which go along. */
  leavesOut: boolean;
  onConfirmAsync: () => Promise<unknown>;
  onCancel: () => void;
};

const TEXTS = 'dkm:TransversalListToDKMList.Steps.Confirm.UnavailableProducts.ConfirmAlert';
const TEXTS_FOR_WORDS = 'dkm:TransversalListToDKMList.Steps.Confirm.TextItems.ConfirmAlert';

/** Not everything has become a product of the store. */
export function TransversalListToDkmListStepsConfirmUnavailableBottomSheet({
  leavesOut,
  onConfirmAsync,
  onCancel,
}: Props) {
  const { t } = useTranslation();
  const [isConfirming, setIsConfirming] = useState(false);
  const confirm = t(`${TEXTS}.PrimaryButton`);
  const cancel = t(`${TEXTS}.TertiaryButton`);
  return (
    <InfoBottomSheet
      title={t(`${leavesOut ? TEXTS : TEXTS_FOR_WORDS}.Title`)}
      description={t(`${leavesOut ? TEXTS : TEXTS_FOR_WORDS}.Body`)}
      buttons={
        <>
          <DestructivePrimaryButton
            title={confirm}
            testID={makeTestID('confirmButton')}
            loading={isConfirming}
            disabled={isConfirming}
            onPress={() => {
              trackAnswer('action', confirm);
              setIsConfirming(true);
              void onConfirmAsync().finally(() => setIsConfirming(false));
            }}
          />
          <Button.Tertiary
            title={cancel}
            testID={makeTestID('cancelButton')}
            // What has been sent can't be taken back.
            disabled={isConfirming}
            onPress={() => {
              trackAnswer('close', cancel);
              onCancel();
            }}
          />
        </>
      }
    />
  );
}

const trackAnswer = (eventName: 'action' | 'close', buttonCopy: string) =>
  handlePopupAnalytics({
    popupName: 'continue without unavailable products',
    eventName,
    buttonCopy,
  });
