import type { NotificationStyle } from '@/ui/banners/Notification';

type EditorialNotification = { uuid?: string | null; messageType?: string | null };

/** The most urgent first. */
const STYLES = new Map<string, NotificationStyle>([
  ['Error', 'error'],
  ['Warning', 'warning'],
  ['Info', 'info'],
]);
const ORDER = [...STYLES.keys()];

export const getNotificationStyleFromMessageType = (type?: string | null) => STYLES.get(type ?? '');

/** Kinds that nobody knows come last. */
const getRank = ({ messageType }: EditorialNotification) => {
  const rank = ORDER.indexOf(messageType ?? '');
  return rank === -1 ? ORDER.length : rank;
};

/** What the customer hasn't closed yet, the most urgent first. */
export const sortAEMNotificationsByMessageType = <Of extends EditorialNotification>(
  notifications: readonly (Of | null)[] | null | undefined,
  closed: readonly string[],
): Of[] =>
  (notifications ?? [])
    .filter((one): one is Of => one !== null && !closed.includes(one.uuid ?? ''))
    .toSorted((a, b) => getRank(a) - getRank(b));
