import { createUUID } from '@/app/helpers/createUUID';
import type { SliceCreator } from '@/app/store/slice';

/** The push message that the customer has opened and the app has not yet acted upon. */
export type OpenedNotification =
  | { notificationType: 'deeplink'; url: string }
  | { notificationType: 'other' };

/** Since the app was started. In a browser each tab runs one of its own, and all share what is stored. */
const THIS_RUN = createUUID();

export type NotificareSlice = {
  initialNotification: (OpenedNotification & { run?: string }) | null;
  /** For the app that runs here; other tabs only keep it. */
  setInitialNotification(notification: OpenedNotification | null): void;
  resetNotificareSlice(): void;
};

export const notificareSlice: SliceCreator<NotificareSlice> = (set) => ({
  initialNotification: null,
  setInitialNotification: (notification) =>
    set({ initialNotification: notification && { ...notification, run: THIS_RUN } }),
  resetNotificareSlice: () => set({ initialNotification: null }),
});

export const isForThisRun = (notification: { run?: string }) => notification.run === THIS_RUN;
