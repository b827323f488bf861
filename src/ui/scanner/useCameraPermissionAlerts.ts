/*
 * Offers a function that explains in an alert why scanning can't start without the camera, with a
 * way to the app's settings where these can be opened.
 */
import { useCallback } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { canOpenAppSettings, openAppSettings } from '@/platform/appSettings';
import { useAlert } from '../alerts/useAlert';

export function useCameraPermissionAlerts() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  // Stays the same function while `showAlert` and `t` do, so it can stand among an effect's
  // dependencies.
  const showNoCameraPermissionForBarcodeAlert = useCallback(() => {
    const openSettings = {
      text: t('BarcodeScanner.PermissionDenied.PrimaryButton'),
      onPress: () => void openAppSettings(),
    };
    // Where the settings can't be opened, the cancel button is the only one.
    showAlert({
      icon: 'error',
      title: t('BarcodeScanner.PermissionDenied.AlertTitle'),
      description: t('BarcodeScanner.PermissionDenied.AlertBody'),
      buttons: [
        ...(canOpenAppSettings ? [openSettings] : []),
        { text: t('BarcodeScanner.PermissionDenied.TertiaryButton'), style: 'cancel' },
      ],
      tracking: { topic: 'Open camera permission settings' },
    });
  }, [showAlert, t]);
  return { showNoCameraPermissionForBarcodeAlert };
}
