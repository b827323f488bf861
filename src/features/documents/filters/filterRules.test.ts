/** @jest-environment node */
import { type DocumentFilter, FilterType } from '../digital/documentFilter';
import { type FilterErrors, getFilterErrors } from './filterRules';

const { RECEIPTS, WARRANTIES } = FilterType;

// A row holds the type, the filter and the errors expected. An amount that can't be read gives its
// 'Type' error alone: for '0x10' with '5' the minimum is NaN, and NaN > 5 is false, so no second
// error follows.
test.each<[FilterType, DocumentFilter, FilterErrors]>([
  [RECEIPTS, {}, {}],
  [RECEIPTS, { fromDate: '2026-03-05T00:00', toDate: '2026-03-05T00:00' }, {}],
  [RECEIPTS, { fromDate: '2026-03-06T00:00', toDate: '2026-03-05T00:00' }, { toDate: 'ToDate' }],
  [
    WARRANTIES,
    { startDate: '2026-03-06T00:00', endDate: '2026-03-05T00:00' },
    { endDate: 'ToDate' },
  ],
  [RECEIPTS, { minAmount: '9,50', maxAmount: 10 }, {}],
  [
    RECEIPTS,
    { minAmount: '10,01', maxAmount: 10 },
    { maxAmount: 'MaxAmount.MinGreaterThanMaxAmount' },
  ],
  [RECEIPTS, { minAmount: '20' }, {}],
  [RECEIPTS, { minAmount: '0x10', maxAmount: '5' }, { minAmount: 'MinAmount.Type' }],
  [RECEIPTS, { maxAmount: 'Infinity' }, { maxAmount: 'MaxAmount.Type' }],
  [RECEIPTS, { minAmount: '1,000,5' }, { minAmount: 'MinAmount.Type' }],
  [WARRANTIES, { minAmount: 'much' }, {}],
])('%s with %j', (filterType, filter, errors) => {
  // Compares the whole object, so an unexpected extra error fails the row too.
  expect(getFilterErrors(filter, filterType)).toEqual(errors);
});
