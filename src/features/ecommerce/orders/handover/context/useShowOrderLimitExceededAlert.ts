import { useCallback } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';
import {
  handlePektoReservationPopupsAnalytics,
  PektoReservationPopupActions as Action,
  PektoReservationPopupNames,
} from './reservationPopups';

const popupName = PektoReservationPopupNames.OrderLimitExceeded;

/** The basket is too heavy for what was chosen, in the server's words. */
export function useShowOrderLimitExceededAlert() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const { errorForeground } = useThemedStyles().theme.colors;
  return useCallback(
    (description: string) => {
      const text = t('pekto:HomeDelivery.Limit.Alert.PrimaryButton');
      const track = (popupAction: (typeof Action)[keyof typeof Action], buttonCopy?: string) =>
        handlePektoReservationPopupsAnalytics({ popupAction, popupName, buttonCopy });
      track(Action.ShowPopup);
      showAlert({
        title: t('pekto:HomeDelivery.Limit.OrderExceeded'),
        description,
        icon: 'FunctionalWarningCircle',
        iconColor: errorForeground,
        buttons: [
          { text, style: 'primary', onPress: () => track(Action.ActionButtonClicked, text) },
        ],
        onOverlayPress: () => track(Action.OverlayClosePopup),
      });
    },
    [errorForeground, showAlert, t],
  );
}
