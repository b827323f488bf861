import { type DocumentFilter, FilterType } from '../digital/documentFilter';
import { readTypedAmount } from '../typedAmount';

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
  const least = minAmount ? readTypedAmount(minAmount) : undefined;
  const most = maxAmount ? readTypedAmount(maxAmount) : undefined;
  if (Number.isNaN(least)) errors.minAmount = 'MinAmount.Type';
  if (Number.isNaN(most)) errors.maxAmount = 'MaxAmount.Type';
  if (least !== undefined && most !== undefined && least > most)
    errors.maxAmount = 'MaxAmount.MinGreaterThanMaxAmount';
  return errors;
}
