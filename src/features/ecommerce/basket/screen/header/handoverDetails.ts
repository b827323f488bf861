/*
 * Turns a handover point and an address into what the basket header shows: name, icon and screen
 * reader hint for the place, and one line of text for the time slot. Both functions are free of
 * state and hooks.
 */
import { formatDate } from '@/app/dates/formatDate';
import { toTitleCase } from '@/app/text/casing';
import type { TextKey } from '@/i18n/textKey';
import type { IconSource } from '@/theme/icons/iconSource';
import type { PektoDeliveryAddress, PektoHandoverPoint } from '../../data/basketContext';
import { formatHomeDeliveryAddress } from '../../domain/formatHandover';
import { isHomeDeliveryService } from '../../domain/isHomeDeliveryService';

type Handover = {
  handoverPoint: PektoHandoverPoint | null | undefined;
  deliveryAddress: PektoDeliveryAddress | null | undefined;
};

/** Where the groceries are handed over. Without a name nothing has been chosen. */
export function getHandoverPlace({ handoverPoint, deliveryAddress }: Handover): {
  name?: string;
  icon: IconSource;
  hint: TextKey;
} {
  // A missing name becomes an empty string first, so the casing gets a string in either case.
  // "PIKWELL GENT" comes out as "Pikwell Gent".
  const name = toTitleCase(handoverPoint?.name ?? '');
  // The address goes before the name of the point, which steps in when the formatter gives null or
  // undefined.
  if (isHomeDeliveryService(handoverPoint?.serviceType))
    return {
      // The street keeps its number: there is room for two lines.
      name: formatHomeDeliveryAddress({ deliveryAddress, options: { multiline: true } }) ?? name,
      icon: 'FunctionalDeliveryAddress',
      hint: 'accessibility:Shops.Pekto.Basket.SelectedHomeDelivery.AccessibilityHint',
    };
  return {
    name: name || undefined,
    icon: 'FunctionalLocationPin',
    hint: handoverPoint
      ? 'accessibility:Shops.Pekto.Basket.SelectedHandoverPoint.AccessibilityHint'
      : 'accessibility:Shops.Pekto.Basket.SelectHandoverPoint.AccessibilityHint',
  };
}

/** "Tu 05 Mar | 10 - 12h" */
export function formatTimeSlot(
  handoverPoint: PektoHandoverPoint | null | undefined,
  unit: string,
): string | undefined {
  const { timeSlotDate, timeSlotStart, timeSlotEnd } = handoverPoint ?? {};
  // Half a slot gives no text; an empty string counts as missing too.
  if (!timeSlotStart || !timeSlotEnd) return undefined;
  const day = formatDate(timeSlotDate, { format: 'EEEEEE dd LLL' });
  // Takes the first two characters as the hour, so "10:00" and "12:00" with unit "h" give "10 -
  // 12h". This relies on hours written with two digits.
  return `${day} | ${timeSlotStart.slice(0, 2)} - ${timeSlotEnd.slice(0, 2)}${unit}`;
}
