import { round } from './products.ts';

/** The price of a unit up to a limit, in kilowatt-hours or hours; the last one has none. */
type Rate = { amount: number; limit: number | null };

export type Tariff = {
  /** For each session. */
  start: number;
  energy: readonly Rate[];
  /** Null: only energy is paid. */
  time: readonly Rate[] | null;
};

type Plug = {
  connector: string;
  current: 'AC' | 'DC';
  /** In kilowatt. Null: nobody knows. */
  power: number | null;
  /** Null: nobody knows, and nothing is paid. */
  tariff: Tariff | null;
  /** By somebody without the app. */
  isTaken?: true;
  /** It never starts, or it refuses the first two stops. */
  fault?: 'cancels' | 'clings';
};

/** What stands at a charging location. */
export type Site = {
  operator: string;
  isOwn: boolean;
  allowsRemoteStart: boolean;
  plugs: readonly Plug[];
};

const flat = (amount: number, start = 0): Tariff => ({
  start,
  energy: [{ amount, limit: null }],
  time: null,
});

/** Whoever stays longer than an hour pays for the place. */
const FAST: Tariff = {
  start: 0.35,
  energy: [{ amount: 0.69, limit: null }],
  time: [
    { amount: 0, limit: 1 },
    { amount: 6, limit: null },
  ],
};

const TIERED: Tariff = {
  start: 1,
  energy: [
    { amount: 0.55, limit: 20 },
    { amount: 0.45, limit: null },
  ],
  time: [{ amount: 1.5, limit: null }],
};

const type2: Plug = { connector: 'IEC_62196_TYPE2', current: 'AC', power: 22, tariff: flat(0.49) };
const fast: Plug = { connector: 'COMBO_TYPE2', current: 'DC', power: 150, tariff: FAST };

const own = { operator: 'Petrava Laden', isOwn: true, allowsRemoteStart: true };

export const SITES = {
  usual: {
    ...own,
    plugs: [
      type2,
      type2,
      { ...type2, isTaken: true },
      fast,
      { ...fast, fault: 'cancels' },
      { ...fast, fault: 'clings' },
    ],
  },
  atPetrolStation: {
    ...own,
    operator: 'PETRAVA 24',
    plugs: [fast, fast, { ...fast, power: 300, tariff: flat(0.79) }],
  },
  full: { ...own, plugs: [type2, type2, fast].map((plug) => ({ ...plug, isTaken: true })) },
  tiered: {
    ...own,
    plugs: [
      { ...type2, power: 7.4, tariff: TIERED },
      { connector: 'CHADEMO', current: 'DC', power: 50, tariff: TIERED },
    ],
  },
  /** Only with the operator's own card. */
  cardOnly: {
    operator: 'Stroomweide',
    isOwn: false,
    allowsRemoteStart: false,
    plugs: [type2, fast],
  },
  unknown: {
    operator: 'Laadhoek',
    isOwn: false,
    allowsRemoteStart: true,
    plugs: [{ ...type2, power: null, tariff: null }],
  },
} satisfies Record<string, Site>;

export function costOf({ start, energy, time }: Tariff, kilowattHours: number, hours: number) {
  return round(start + inTiers(energy, kilowattHours) + inTiers(time ?? [], hours));
}

function inTiers(rates: readonly Rate[], amount: number): number {
  let from = 0;
  let cost = 0;
  for (const { amount: price, limit } of rates) {
    const to = Math.min(amount, limit ?? amount);
    cost += Math.max(0, to - from) * price;
    from = to;
  }
  return cost;
}
