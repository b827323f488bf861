import { isNotNullish } from '../helpers/values';
import { formatPriceAmount } from './formatPrice';

/** What isn't known isn't free. */
export const formatSum = (amount?: number | null): string =>
  isNotNullish(amount) ? formatPriceAmount({ amount }) : '€ –';
