import { hasHistory } from './customers.ts';
import { FUEL_PRICE, KWH_PRICE, STATIONS, type Station } from './energy.ts';
import { daysAgo } from './localTime.ts';
import { round } from './products.ts';

export type PastSession = {
  kind: Station['kind'];
  station: Station;
  at: string;
  /** Litres or kilowatt-hours. */
  quantity: number;
  unitPrice: number;
  total: number;
  /** Only charging takes long enough to be told. */
  duration: string | null;
};

/** Every twelve days a fuelling or a charging session, for half a year; the latest first. */
export function pastSessions(sub: string): PastSession[] {
  if (!hasHistory(sub)) return [];
  return Array.from({ length: 15 }, (_, index) => {
    const kind = index % 3 === 1 ? 'CHARGE' : 'FUEL';
    const isCharging = kind === 'CHARGE';
    const quantity = round((isCharging ? 18.4 : 34.2) + index);
    const unitPrice = isCharging ? KWH_PRICE : FUEL_PRICE;
    return {
      kind,
      station: STATIONS.filter((station) => station.kind === kind)[index % 4]!,
      at: daysAgo(2 + index * 12),
      quantity,
      unitPrice,
      total: round(quantity * unitPrice),
      duration: isCharging ? `1:${10 + index}:00` : null,
    };
  });
}
