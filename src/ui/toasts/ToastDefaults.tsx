import { memo, useEffect } from 'react';
import { type ToastRecord, useToastActions } from './toastStore';

/**
 * While it is mounted, all toasts of the app start from its properties: a screen with a bar at the bottom
 * lifts them with `offset`. There is one set of defaults: whichever goes away clears it.
 */
export const ToastDefaults = memo(function ToastDefaults(defaults: Partial<ToastRecord>) {
  const { setToastDefaults } = useToastActions();
  useEffect(() => {
    setToastDefaults(defaults);
    return () => setToastDefaults(undefined);
  }, [defaults, setToastDefaults]);
  return null;
});
