import { formatPriceAmount } from '@/app/numbers/formatPrice';

/** "€ 12,50"; empty where no price was kept. */
export const formatTotal = (total?: { amount: number | null; currency: string | null } | null) =>
  total?.amount == null
    ? ''
    : formatPriceAmount({ amount: total.amount, currency: total.currency });
