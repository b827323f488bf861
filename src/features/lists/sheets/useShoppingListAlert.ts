/*
 * Maps a type of change to a confirming alert with two buttons, where only the primary one carries
 * the action.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { useAlert } from '@/ui/alerts/useAlert';

type ListAlert = {
  /**
   * Becomes the end of four translation keys, such as AlertTitle.Clear.
   */
  type: 'Reset' | 'Clear' | 'ClearChecked' | 'Delete';
  /**
   * Handed to the alert as data, so there are no tracking callbacks here as in the alert for
   * shared lists.
   */
  trackingTopic: string;
  onPress: () => void;
};

/** Asks before much is changed in a list that nobody else sees. */
export function useShoppingListAlert() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  return ({ type, trackingTopic, onPress }: ListAlert) =>
    void showAlert({
      title: t(`ShoppingLists.AddList.AlertTitle.${type}`),
      description: t(`ShoppingLists.AddList.AlertBodyCopy.${type}`),
      buttons: [
        { text: t(`ShoppingLists.AddList.AlertPrimaryButton.${type}`), style: 'default', onPress },
        { text: t(`ShoppingLists.AddList.AlertSecondaryButton.${type}`), style: 'cancel' },
      ],
      tracking: { topic: trackingTopic },
    });
}
