import { readAmount } from '@/app/numbers/readAmount';
import { type DocumentFilter, FilterType } from '../digital/documentFilter';
import { isPlainAmount } from '../isPlainAmount';

/** The field that is wrong, with the end of the key of its message. */
export type FilterErrors = {
  toDate?: 'ToDate';
  endDate?: 'ToDate';
  minAmount?: 'MinAmount.Type';
  maxAmount?: 'MaxAmount.Type' | 'MaxAmount.MinGreaterThanMaxAmount';
};

/** Dates compare as texts, and the same day is fine. Warranties have no amounts to filter by. */
export function getFilterErrors(filter: DocumentFilter, filterType: FilterType): FilterErrors {
  const { fromDate, toDate, startDate, endDate, minAmount, maxAmount } = filter;
  const errors: FilterErrors = {};
  if (fromDate && toDate && fromDate > toDate) errors.toDate = 'ToDate';
  if (filterType === FilterType.WARRANTIES) {
    if (startDate && endDate && startDate > endDate) errors.endDate = 'ToDate';
    return errors;
  }
  if (minAmount && !isPlainAmount(String(minAmount))) errors.minAmount = 'MinAmount.Type';
  if (maxAmount && !isPlainAmount(String(maxAmount))) errors.maxAmount = 'MaxAmount.Type';
  const isReadable = !errors.minAmount && !errors.maxAmount;
  if (minAmount && maxAmount && isReadable && read(minAmount) > read(maxAmount))
    errors.maxAmount = 'MaxAmount.MinGreaterThanMaxAmount';
  return errors;
}

const read = (amount: string | number) => readAmount(amount, true);
