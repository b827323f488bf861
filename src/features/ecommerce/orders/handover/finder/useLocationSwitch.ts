import { useCallback, useEffect, useMemo, useState } from 'react';
import { useForegroundStateListener } from '@/app/device/useForegroundStateListener';
import { useLocation } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useUpdateLocation } from '@/ui/map/useUpdateLocation';

/** The customer's position, which they can leave out of the list and take in again. */
export function useLocationSwitch() {
  const { t } = useTranslation();
  const { currentLocation, getLocation, loading, couldFetchLocation } = useLocation();
  const [isUnwanted, setIsUnwanted] = useState(false);
  const locationEnabled = couldFetchLocation && !isUnwanted;

  const texts = useMemo(
    () => ({
      atStart: {
        title: t('pekto:HandoverPoints.LocationPermission.AlertTitle'),
        description: t('pekto:HandoverPoints.LocationPermission.AlertBodyCopy'),
        settingsButton: t('pekto:HandoverPoints.LocationPermission.AlertPrimaryButton'),
        cancelButton: t('pekto:HandoverPoints.LocationPermission.AlertSecondaryButton'),
      },
      onPress: {
        title: t('pekto:HandoverPoints.LocationBlocked.AlertTitle'),
        description: t('pekto:HandoverPoints.LocationBlocked.AlertBodyCopy'),
        settingsButton: t('pekto:HandoverPoints.LocationBlocked.AlertPrimaryButton'),
        cancelButton: t('pekto:HandoverPoints.LocationBlocked.AlertSecondaryButton'),
        topic: 'Update location permission settings',
      },
    }),
    [t],
  );
  const locate = useCallback(() => void getLocation(), [getLocation]);
  const askAtStart = useUpdateLocation({ permissionAlert: texts.atStart, onPermitted: locate });
  const askOnPress = useUpdateLocation({
    permissionAlert: texts.onPress,
    onPermitted: () => {
      setIsUnwanted(false);
      locate();
    },
  });
  useEffect(() => void askAtStart({ isAsked: false }), [askAtStart]);
  useForegroundStateListener(locate);

  const toggleLocation = useCallback(() => {
    if (locationEnabled) setIsUnwanted(true);
    else void askOnPress({ isAsked: true });
  }, [askOnPress, locationEnabled]);
  return { currentLocation, couldFetchLocation, loading, locationEnabled, toggleLocation };
}
