import { useStore } from '@/app/store/useStore';

/** Whether the customer still has to hear that mobile payment was switched off on this device. */
export const useSeamlessPayDeactivatedNotificationState = () =>
  useStore((state) => ({
    isVisible: state.isSeamlessPayDeactivatedNotificationShown,
    closeNotification: state.closeSeamlessPayDeactivatedNotification,
  }));
