import { findCustomer } from '../world/customers.ts';
import { localDay } from '../world/localTime.ts';
import { round } from '../world/products.ts';
import { purchasesOf } from '../world/purchases.ts';
import { saved } from '../world/saved.ts';
import { SPENDING, withinCategory } from '../world/spending.ts';
import { registered, say, type Context } from './context.ts';

export const purchaseStatisticsResolvers = {
  purchaseStatisticsActivationStatus: (_: object, context: Context) =>
    statistics.get(registered(context).sub).isActive,
  activatePurchaseStatistics: (_: object, context: Context) => {
    statistics.set(registered(context).sub, { isActive: true });
    return true;
  },
  purchaseStatistics: (_: object, context: Context) => {
    const purchases = purchasesOf(registered(context).sub);
    if (purchases.length === 0) return { total: [], statistics: [] };
    const byMonth = Map.groupBy(purchases, ({ at }) => localDay(new Date(at)).slice(0, 7));
    const months = lastMonths(12).map((month) => byMonth.get(month) ?? []);
    return {
      total: months.map((found) => sum(found.map(({ total }) => total))),
      statistics: SPENDING.map(({ id, parentId, level, name }) => {
        const categories = withinCategory(id);
        return {
          id,
          parentId,
          level,
          category: { description: say(name, context) },
          totalV2: months.map((found) =>
            sum(
              found
                .map(({ lines }) => lines.filter(({ category }) => categories.has(category)))
                .filter((lines) => lines.length > 0)
                .map((lines) => lines.reduce((all, { paid }) => all + paid, 0)),
            ),
          ),
        };
      }),
    };
  },
};

const sum = (amounts: readonly number[]) => ({
  amount: round(amounts.reduce((all, amount) => all + amount, 0)),
  count: amounts.length,
  currency: 'EUR',
});

const statistics = saved<{ isActive: boolean }>('statistics', (sub) => ({
  isActive: findCustomer(sub)?.state === 'complete',
}));

function lastMonths(count: number): string[] {
  const today = new Date(localDay());
  return Array.from({ length: count }, (_, back) =>
    new Date(Date.UTC(today.getUTCFullYear(), today.getUTCMonth() - back, 1))
      .toISOString()
      .slice(0, 7),
  );
}
