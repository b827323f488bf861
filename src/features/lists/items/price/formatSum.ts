import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { isNotNullish } from '@/app/helpers/values';

/** What isn't known isn't free. */
export const formatSum = (amount?: number | null): string =>
  isNotNullish(amount) ? formatPriceAmount({ amount }) : '€ –';
