/*
 * Turns the handover's time slot and address into text for the customer, and its day into a search
 * parameter. Missing parts become empty text, so callers get a shorter result instead of the word
 * "null" or "undefined".
 */
import { formatDate } from '@/app/dates/formatDate';
import { isValidString } from '@/app/text/isString';
import { toTitleCase } from '@/app/text/casing';

type TimeSlot = {
  timeSlotDate?: string | null;
  /** "16:00" */
  timeSlotStart?: string | null;
  timeSlotEnd?: string | null;
};

type Options = {
  dateFormat?: string;
  /** Short: whole hours with this unit behind them. */
  useTimeUnit?: string;
};

/** "Tu 05 Mar 10:00 - 12:00", with the unit "h" "Tu 05 Mar 10-12h". */
export function formatHandoverPointDateTime(
  handoverPoint: TimeSlot | null | undefined,
  { dateFormat, useTimeUnit }: Options = {},
): string {
  if (!handoverPoint) return '';
  const { timeSlotDate, timeSlotStart, timeSlotEnd } = handoverPoint;
  // `||` lets an empty format fall back to the default too.
  const day = formatDate(timeSlotDate, { format: dateFormat || 'EEEEEE dd LLL' });
  // Half a time slot is not shown: without a start or an end only the day remains.
  if (!timeSlotStart || !timeSlotEnd) return day;
  // Cutting at two characters relies on hours with a leading zero: "09:30" gives "09", but "9:30"
  // would give "9:".
  return useTimeUnit
    ? `${day} ${timeSlotStart.slice(0, 2)}-${timeSlotEnd.slice(0, 2)}${useTimeUnit}`
    : `${day} ${timeSlotStart} - ${timeSlotEnd}`;
}

/** "20240305": products and promotions are asked for the day of the handover. */
export const formatHandoverPointDateAsSearchParam = (
  handoverPoint: Pick<TimeSlot, 'timeSlotDate'> | null | undefined,
): string | undefined =>
  formatDate(handoverPoint?.timeSlotDate, { format: 'yyyyMMdd' }) || undefined;

type Address = {
  zipCode?: string | null;
  city?: string | null;
  /** House number, letter box, street. */
  addressLines?: readonly (string | null)[] | null;
};

/** "Kerkstraat 12/b 1000 Brussel" */
export function formatHomeDeliveryAddress({
  deliveryAddress,
  options,
}: {
  deliveryAddress: Address | null | undefined;
  options?: { multiline?: boolean };
}): string | null {
  if (!deliveryAddress) return null;
  const { addressLines, zipCode, city } = deliveryAddress;
  // The parts are known only by their place in the list, so a missing one must still hold its
  // place.
  const [houseNumber, letterBox, street] = addressLines ?? [];
  // The slash appears only with a letter box: "12" and "B" give "12/B", which the title casing
  // below turns into "12/b".
  const door = isValidString(letterBox) ? `${houseNumber ?? ''}/${letterBox}` : (houseNumber ?? '');
  const home = `${street ?? ''} ${door}`;
  const town = `${zipCode ?? ''} ${city ?? ''}`;
  // Only the multiline form is trimmed, so that a missing street doesn't indent the first line.
  return toTitleCase(options?.multiline ? `${home}\n${town}`.trim() : `${home} ${town}`);
}
