import { handlePopupAnalytics } from '@/features/lists';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';

/** The two questions before a list is ordered, or isn't. */
export function useExportAlerts({ isDkmList }: { isDkmList: boolean }) {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const showAlert = useAlert();

  const ask = (
    popupName: Parameters<typeof handlePopupAnalytics>[0]['popupName'],
    texts: { title: string; description: string },
    onConfirm: () => void,
  ) => {
    const answer = (eventName: 'action' | 'close', buttonCopy: string) =>
      handlePopupAnalytics({ eventName, popupName, buttonCopy });
    const confirm = t('pekto:DkmListToBasket.Steps.Summary.PrimaryButton');
    const cancel = t('pekto:DkmListToBasket.Steps.Summary.TertiaryButton');
    handlePopupAnalytics({ eventName: 'impression', popupName });
    showAlert({
      ...texts,
      icon: 'FunctionalWarningCircle',
      iconColor: colors.errorForeground,
      buttons: [
        {
          text: confirm,
          style: 'destructive',
          onPress() {
            answer('action', confirm);
            onConfirm();
          },
        },
        { text: cancel, style: 'cancel', onPress: () => answer('close', cancel) },
      ],
    });
  };

  return {
    askToLeave: (onConfirm: () => void) =>
      ask(
        'cancel',
        {
          title: t('pekto:DkmListToBasket.Steps.Summary.CancelAlert.Title'),
          description: t(
            isDkmList
              ? 'pekto:DkmListToBasket.Steps.Summary.CancelAlert.Body'
              : 'pekto:ShoppingListToBasket.Steps.Summary.CancelAlert.Body',
          ),
        },
        onConfirm,
      ),
    askToLeaveOut: (onConfirm: () => void) =>
      ask(
        'continue without unavailable products',
        {
          title: t('pekto:DkmListToBasket.Steps.Summary.UnavailableProducts.Alert.Title'),
          description: t(
            isDkmList
              ? 'pekto:DkmListToBasket.Steps.Summary.UnavailableProducts.Alert.Body'
              : 'pekto:ShoppingListToBasket.Steps.Summary.UnavailableProducts.Alert.Body',
          ),
        },
        onConfirm,
      ),
  };
}
