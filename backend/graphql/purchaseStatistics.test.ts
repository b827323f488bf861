/** @jest-environment node */
import { changeControl, resetControl } from '../control/state.ts';
import { clearDatabase } from '../database.ts';
import { SEED_CUSTOMERS } from '../world/customers.ts';
import { localDay } from '../world/localTime.ts';
import { round } from '../world/products.ts';
import type { Context } from './context.ts';
import { documentResolvers } from './documents.ts';
import { purchaseStatisticsResolvers } from './purchaseStatistics.ts';

beforeEach(() => {
  clearDatabase();
  resetControl();
});

test.each(['2026-01-01', '2026-03-31', '2028-02-29', '2026-12-24'])(
  'on %s the statistics of each month are its receipts, to the cent',
  (today) => {
    changeControl({ clockOffset: Date.parse(`${today}T12:00Z`) - Date.now() });
    const context = { customer: SEED_CUSTOMERS[0], language: 'en' } as Context;
    const { total, statistics } = purchaseStatisticsResolvers.purchaseStatistics({}, context);
    const receipts = documentResolvers.digitalReceipts({}, context);
    const add = (amounts: number[]) => round(amounts.reduce((all, amount) => all + amount, 0));

    const thisMonth = new Date(localDay().slice(0, 7));
    total.forEach(({ amount, count }, back) => {
      const start = new Date(thisMonth);
      start.setUTCMonth(start.getUTCMonth() - back);
      const month = start.toISOString().slice(0, 7);
      const found = receipts.filter(({ receiptDate }) =>
        localDay(new Date(receiptDate)).startsWith(month),
      );
      expect({ month, amount, count }).toEqual({
        month,
        amount: add(found.map(({ totalPrice }) => totalPrice)),
        count: found.length,
      });
      for (const parent of [null, '100', '200', '105']) {
        const of = (ids: typeof statistics) => add(ids.map(({ totalV2 }) => totalV2[back]!.amount));
        expect(of(statistics.filter(({ parentId }) => parentId === parent))).toBe(
          parent ? of(statistics.filter(({ id }) => id === parent)) : amount,
        );
      }
    });
    expect(total[4]).toMatchObject({ amount: 0, count: 0 });
    expect(statistics.some(({ totalV2 }) => totalV2.some(({ amount }) => amount < 0))).toBe(true);
  },
);
