import { memo, useEffect } from 'react';
import { type ToastRecord, useToastActions } from './toastStore';

/**
 * While it is mounted, all toasts of the app start from its properties: a screen with a bar at the bottom
 * lifts them with `offset`. Of several the last one counts: a screen that stays under others mounts it while it has the focus.
 */
export const ToastDefaults = memo(function ToastDefaults(defaults: Partial<ToastRecord>) {
  const { addToastDefaults } = useToastActions();
  useEffect(() => addToastDefaults(defaults), [defaults, addToastDefaults]);
  return null;
});
