/*
 * Watches three conditions and shows a warning sheet once they hold together: the store marks the
 * alert as due, no bottom sheet is open and no modal waits in the queue. The store's reason picks
 * the body text and the tracking name. The store's close action is handed to the sheet as
 * `onClosed`.
 */
import { useEffect, useEffectEvent } from 'react';
import { useCurrentModalInQueue } from '@/app/store/useUi';
import { useStore } from '@/app/store/useStore';
import { useTranslation } from '@/i18n/useTranslation';
import { linkTo } from '@/navigation/links/linkTo';
import { MOBILE_PAYMENT_PATH } from '@/navigation/links/paths/paymentLinks';
import { useThemedStyles } from '@/theme/themedStyles';
import { useBottomSheetState } from '@/ui/sheets/useBottomSheetState';
import { usePaymentAlert } from '../components/usePaymentAlert';

/** Tells once that mobile payment has ended on this device, as soon as nothing else asks for attention. */
export function useSeamlessPayDeactivatedAlert(): void {
  const { t } = useTranslation();
  const { theme } = useThemedStyles();
  const { isOpen } = useBottomSheetState();
  const isModalShown = useCurrentModalInQueue() !== undefined;
  const { showAlert } = usePaymentAlert();
  const isDue = useStore((state) => state.isSeamlessPayDeactivatedAlertShown);
  // Any other reason, null included, falls to the text about removed security.
  const isInvalid = useStore(
    (state) => state.seamlessPayDeactivatedReason === 'invalid configuration',
  );
  const close = useStore((state) => state.closeSeamlessPayDeactivatedAlert);

  // An effect event sees the texts, colours and reason of the latest render without being a
  // dependency. A change of language or theme therefore doesn't show the alert again.
  const tell = useEffectEvent(() =>
    showAlert({
      title: t('Profile.Payments.SeamlessPay.DeactivatedAlert.Title'),
      description: t(
        `Profile.Payments.SeamlessPay.DeactivatedAlert.BodyCopy.${isInvalid ? 'InvalidConfiguration' : 'SecurityRemoved'}`,
      ),
      icon: 'FunctionalWarningCircle',
      iconColor: theme.colors.errorForeground,
      buttons: [
        {
          text: t('Profile.Payments.SeamlessPay.DeactivatedAlert.PrimaryButton'),
          style: 'primary',
          onPress: () => linkTo(`/${MOBILE_PAYMENT_PATH}`),
        },
        {
          text: t('Profile.Payments.SeamlessPay.DeactivatedAlert.TertiaryButton'),
          style: 'cancel',
        },
      ],
      onClosed: close,
      tracking: {
        popup_name: `mobile pay on-boarding: ${isInvalid ? 'invalid configuration' : 'device not secured'}`,
        popup_type: 'warning',
        popup_style: 'bottom sheet',
      },
    }),
  );
  // If a sheet is open when the alert falls due, nothing happens yet. When `isOpen` turns false
  // the effect runs again and tells then.
  useEffect(() => {
    if (isDue && !isOpen && !isModalShown) tell();
  }, [isDue, isOpen, isModalShown]);
}
