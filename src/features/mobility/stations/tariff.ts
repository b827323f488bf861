import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { isNotNullish } from '@/app/helpers/values';
import type { useTranslation } from '@/i18n/useTranslation';
import { formatLocalNumber } from './formatLocalNumber';

type Measured = { amount?: number | null; unit: string };

/** "22 Kw" */
export const formatPower = (power?: Measured | null): string | null =>
  isNotNullish(power?.amount) ? `${formatLocalNumber(power.amount, 1)} ${power.unit}` : null;

/** "€ 0,49/Kwh" */
export const formatPricePerUnit = (
  price?: (Measured & { currency?: string | null }) | null,
): string | null =>
  isNotNullish(price?.amount)
    ? `${formatPriceAmount({ amount: price.amount, currency: price.currency })}/${price.unit}`
    : null;

type Rate = {
  /** The rate holds up to so many kilowatt-hours or hours. */
  limit?: number | null;
};

type TitleOptions = {
  t: ReturnType<typeof useTranslation>['t'];
  type: 'KWH' | 'HOUR';
  rates: readonly Rate[];
  index: number;
};

/** What a price of a tariff in tiers is for. Empty for a tier of which nobody knows where it begins. */
export function getRateListItemTitle({ t, type, rates, index }: TitleOptions): string {
  const kind = type === 'KWH' ? 'KwhRates' : 'HourRates';
  const key = `EnergyStationFinder.ChargingConnectorDetail.${kind}` as const;
  if (rates.length === 1) return t(`${key}.SingleRate`);

  const ownLimit = index === 0 ? rates[0]?.limit : undefined;
  const limit = ownLimit ?? rates[index - 1]?.limit;
  if (!isNotNullish(limit)) return '';
  return t(`${key}.${isNotNullish(ownLimit) ? 'MultipleRatesFirst' : 'MultipleRatesOther'}`, {
    formattedKwhLimit: formatPower({
      amount: limit,
      unit: t('EnergyStationFinder.EnergyUnits.Kwh'),
    }),
    formattedHourLimit: formatHours(limit, t('Global.TimeUnit')),
  });
}

/** "1h30", "2h" */
function formatHours(hours: number, unit: string): string {
  const minutes = Math.floor((hours % 1) * 60);
  return `${Math.floor(hours)}${unit}${minutes || ''}`;
}
