/*
 * Turns a type of alert into its texts, buttons and tracking, so that callers supply just the
 * action and a tracking function.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useAlert } from '@/ui/alerts/useAlert';
import type { PopupEvent } from '../analytics/trackListPopups';

/**
 * The type is also the last part of the translation keys, so a new one needs four texts: title,
 * body and both buttons.
 */
type SharedListAlert = {
  type:
    | 'ClearSharedList'
    | 'DeleteSharedList'
    | 'LeaveSharedList'
    | 'RemoveMember'
    | 'Share'
    | 'StopSharing';
  onPress: () => void;
  trackingMethod: (event: PopupEvent) => void;
};

/** Asks before something that others will notice. */
export function useSharedShoppingListAlert() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  return ({ type, onPress, trackingMethod }: SharedListAlert) => {
    // Reported before the alert is shown.
    trackingMethod('popup impression');
    showAlert({
      title: t(`ShoppingList.Shared.AlertTitle.${type}`),
      description: t(`ShoppingList.Shared.AlertBodyCopy.${type}`),
      buttons: [
        {
          text: t(`ShoppingList.Shared.AlertPrimaryButton.${type}`),
          style: type === 'Share' ? 'default' : 'destructive',
          onPress() {
            // The press is tracked first, then the action runs, so the event is sent even if the
            // action leads away from the screen.
            trackingMethod('popup action');
            onPress();
          },
        },
        { text: t(`ShoppingList.Shared.AlertSecondaryButton.${type}`), style: 'cancel' },
      ],
      onOverlayPress: () => trackingMethod('popup close'),
    });
  };
}
