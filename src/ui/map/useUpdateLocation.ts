import { useCallback, useLayoutEffect, useRef } from 'react';
import { useLocationPermission } from '@/app/device/useLocationPermission';
import { canOpenAppSettings, openAppSettings } from '@/platform/appSettings';
import { useAlert } from '../alerts/useAlert';

/** Translated already. */
export type PermissionAlertTexts = {
  title: string;
  description: string;
  settingsButton: string;
  cancelButton: string;
  /** The alert's name in analytics. */
  topic?: string;
};

type Options = { permissionAlert: PermissionAlertTexts; onPermitted: () => void };

/**
 * Looks whether the customer's position may be asked for, and says so if not. Who has refused for good isn't told
 * again at each map, only after pressing the locate button (`isAsked`).
 */
export function useUpdateLocation(options: Options) {
  const { validateLocationPermission } = useLocationPermission();
  const showAlert = useAlert();
  const latest = useRef(options);
  useLayoutEffect(() => {
    latest.current = options;
  });

  return useCallback(
    async ({ isAsked }: { isAsked: boolean }) => {
      const permission = await validateLocationPermission();
      const { permissionAlert, onPermitted } = latest.current;
      if (permission === 'granted' || (permission === 'blocked' && !isAsked)) {
        onPermitted();
        return;
      }
      const {
        title,
        description,
        settingsButton,
        cancelButton,
        topic = 'Open location permission settings',
      } = permissionAlert;
      showAlert({
        title,
        description,
        icon: 'error',
        tracking: { topic },
        buttons: [
          ...(canOpenAppSettings
            ? [{ text: settingsButton, onPress: () => void openAppSettings() }]
            : []),
          { text: cancelButton, style: 'cancel' },
        ],
      });
    },
    [showAlert, validateLocationPermission],
  );
}
