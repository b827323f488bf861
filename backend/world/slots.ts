import { now } from '../control/state.ts';
import { addDays, atLocal, localDay } from './localTime.ts';
import { findPoint, openingOn } from './places.ts';

export type ServiceType = 'Collect' | 'HomeDelivery' | 'HomeDeliveryDriver';

export type Slot = {
  date: string;
  start: string;
  end: string;
};

/** An order can be placed and changed until ten in the evening before its time slot. */
export const closingTime = ({ date }: Pick<Slot, 'date'>) => atLocal(addDays(date, -1), '22:00');

type Tier = { color: string; service: number; delivery: number };

export const LOWEST_SERVICE_COST = 5.95;
const QUIET: Tier = { color: '5BAE7C', service: LOWEST_SERVICE_COST, delivery: 7 };
const USUAL: Tier = { color: 'E8C547', service: 6.95, delivery: 7 };
const BUSY: Tier = { color: 'F0A04B', service: 7.95, delivery: 9 };

/** What the service costs, for each shop whose products are in the basket, and the way to the door. */
export const tierOf = ({ start }: Pick<Slot, 'start'>): Tier =>
  start >= '16:00' ? BUSY : start >= '12:00' ? QUIET : USUAL;

const DAYS = 10;

/**
 * Slots of two hours while the point is open. Some are full. The first day is one with slots, because the app opens on
 * it; a point that stays closed has no days.
 */
export function handoverDays(pointId: string, service: ServiceType) {
  const point = findPoint(pointId);
  const tomorrow = addDays(localDay(), 1);
  const first = now() < closingTime({ date: tomorrow }) ? tomorrow : addDays(tomorrow, 1);
  const dates = Array.from({ length: DAYS }, (_, index) => addDays(first, index));
  const days = dates.map((date, index) => {
    const periods = point ? openingOn(point, date).periods : [];
    const slots = [10, 12, 14, 16, 18]
      .map((hour) => ({ hour, slot: { date, start: `${hour}:00`, end: `${hour + 2}:00` } }))
      .filter(({ slot }) => periods.some(([from, to]) => from <= slot.start && slot.end <= to))
      .map(({ hour, slot }) => ({
        ...slot,
        available: (hour + index) % 7 !== 3,
        serviceCostFee: tierOf(slot).service,
        deliveryFee: service === 'Collect' ? null : tierOf(slot).delivery,
        colorCode: tierOf(slot).color,
        minimumOrderValue: service === 'Collect' ? null : 40,
      }));
    return { date, slots };
  });
  const opening = days.findIndex(({ slots }) => slots.length > 0);
  return opening < 0 ? [] : days.slice(opening);
}
