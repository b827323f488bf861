import type { HandoverWindow, TimeSlot } from './chosenWindow';

/** The time that is reserved at a point. */
type Reservation = {
  timeSlotDate?: string | null;
  timeSlotStart?: string | null;
  timeSlotEnd?: string | null;
};

/** What the customer has pressed: a day, then a time. */
export type Tap = { date: string; start?: string; end?: string };

const findWindow = (windows: readonly HandoverWindow[], date: string | null | undefined) =>
  windows.find((window) => window.date === date);

const findSlot = (
  window: HandoverWindow | undefined,
  { start, end }: { start?: string | null; end?: string | null },
): TimeSlot | null =>
  window?.timeSlots?.find((slot) => slot?.start === start && slot?.end === end) ?? null;

/**
 * The day and the time that show as chosen: what was pressed, or else what is reserved, or else the first day. A time
 * that has sold out since it was pressed is no choice any more.
 */
export function findChoice(
  windows: readonly HandoverWindow[],
  reserved: Reservation | null | undefined,
  tap: Tap | undefined,
): { window: HandoverWindow | undefined; slot: TimeSlot | null } {
  const tapped = tap && findWindow(windows, tap.date);
  if (tapped) {
    const slot = findSlot(tapped, tap);
    return { window: tapped, slot: slot?.available ? slot : null };
  }
  const window = findWindow(windows, reserved?.timeSlotDate);
  return {
    window: window ?? windows[0],
    slot: findSlot(window, { start: reserved?.timeSlotStart, end: reserved?.timeSlotEnd }),
  };
}
