import { useAppLifecycle } from '@/app/device/appLifecycle';
import { isPermissionGranted } from '@/app/device/permissionTests';
import { useLocationPermission } from '@/app/device/useLocationPermission';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useLocation } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { canOpenAppSettings, openAppSettings } from '@/platform/appSettings';
import { useAlert } from '@/ui/alerts/useAlert';
import { closedBy } from './closedBy';

/** Where the customer stands. It is looked at anew whenever the screen comes to the front: they may have driven on. */
export function useFuellingLocation() {
  const { validateLocationPermission } = useLocationPermission();
  const { getLocation, ...location } = useLocation('highest', { isFresh: true });
  const showPermissionAlert = usePermissionAlert();

  const checkPermission = useOneAtATime(async () => {
    const permission = await validateLocationPermission();
    if (permission && isPermissionGranted(permission)) await getLocation();
    else showPermissionAlert();
  });
  useFrontEffect(useAppLifecycle() === 'active', () => void checkPermission());
  return { ...location, refetch: getLocation };
}

function usePermissionAlert() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const leaveScreen = useLeaveScreen();
  const texts = 'Profile.Fuelling.NearStation.LocationPermission';
  return () =>
    showAlert({
      icon: 'error',
      title: t(`${texts}.AlertTitle`),
      description: t(`${texts}.AlertBodyCopy`),
      buttons: [
        ...(canOpenAppSettings
          ? [{ text: t(`${texts}.AlertPrimaryButton`), onPress: () => void openAppSettings() }]
          : []),
        { text: t(`${texts}.AlertSecondaryButton`), style: 'cancel', onPress: leaveScreen },
      ],
      ...closedBy(leaveScreen),
      tracking: { topic: 'Open location permission settings' },
    });
}
