import type { SliceCreator } from '@/app/store/slice';

/** The push message that the customer has opened and the app has not yet acted upon. */
export type OpenedNotification =
  | { notificationType: 'deeplink'; url: string }
  | { notificationType: 'other' };

export type NotificareSlice = {
  initialNotification: OpenedNotification | null;
  setInitialNotification(notification: OpenedNotification | null): void;
  resetNotificareSlice(): void;
};

export const notificareSlice: SliceCreator<NotificareSlice> = (set) => ({
  initialNotification: null,
  setInitialNotification: (initialNotification) => set({ initialNotification }),
  resetNotificareSlice: () => set({ initialNotification: null }),
});
