import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { Button } from '@/ui/buttons/Button';
import { InfoBottomSheet } from '@/ui/sheets/InfoBottomSheet';

type SheetProps = {
  onProceed: () => void;
  onPressMoreInfo: () => void;
};

/** Before the list becomes a basket: the web shop has prices of its own. */
export function DKMConvertToPektoBasketSheet({ onProceed, onPressMoreInfo }: SheetProps) {
  const { t } = useTranslation();
  const proceed = t(`${TEXTS}.Button.Proceed`);
  const moreInfo = t(`${TEXTS}.Button.MoreInfo`);
  return (
    <InfoBottomSheet
      title={t(`${TEXTS}.Title`)}
      description={t(`${TEXTS}.Details`)}
      buttons={
        <>
          <Button.Primary
            title={proceed}
            testID={makeTestID('confirmButton')}
            onPress={() => {
              onProceed();
              trackPress(proceed);
              trackExport();
            }}
          />
          <Button.Tertiary
            title={moreInfo}
            testID={makeTestID('cancelButton')}
            onPress={() => {
              onPressMoreInfo();
              trackPress(moreInfo);
            }}
          />
        </>
      }
    />
  );
}

const TEXTS = 'ShoppingList.Dkm.Header.OrderOnPekto.BottomSheet';

const trackPress = (buttonTitle: string) =>
  Analytics.trackEvent({
    event_name: 'popup action',
    popup_name: 'list export: start',
    popup_type: 'information',
    popup_style: 'bottom sheet',
    popup_action_name: 'click: button',
    popup_action_details1: buttonTitle,
  });

const trackExport = () =>
  Analytics.trackEvent({
    event_name: 'interaction',
    interaction_name: 'click: list export',
    interaction_details1: 'shopping list',
    interaction_details2: 'pikwell basket',
  });
