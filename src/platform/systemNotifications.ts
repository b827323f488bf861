/** What a notification leads to when it is opened: a link, or no place in particular. */
export type OpenedNotification = { id: string; url: string | null };

export type SystemNotification = OpenedNotification & {
  title: string;
  message: string;
};

/** Phones show what their push service delivers, for which a build needs the vendor's own adapter. */
export async function showNotification(_notification: SystemNotification): Promise<void> {}

/** Takes away all that are shown. */
export async function hideNotifications(): Promise<void> {}

/** Tells each notification that the customer opens. Returns how to stop. */
export const followOpenedNotifications =
  (_tell: (notification: OpenedNotification) => void): (() => void) =>
  () => {};
