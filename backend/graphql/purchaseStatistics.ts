import { DEPARTMENTS } from '../world/assortment.ts';
import { findCustomer } from '../world/customers.ts';
import { localDay } from '../world/localTime.ts';
import { round } from '../world/products.ts';
import { purchasesOf } from '../world/purchases.ts';
import { saved } from '../world/saved.ts';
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
    const months = lastMonths(12);
    const sum = (holds: (categoryId: string, departmentId: string) => boolean) =>
      months.map((month) => {
        const found = purchases
          .filter(({ at }) => localDay(new Date(at)).startsWith(month))
          .map(({ lines }) =>
            lines
              .filter(({ product }) => holds(product.shelf.id, product.department.id))
              .reduce((all, { paid }) => all + paid, 0),
          );
        return {
          amount: round(found.reduce((all, amount) => all + amount, 0)),
          count: found.filter((amount) => amount > 0).length,
          currency: 'EUR',
        };
      });
    return {
      total: sum(() => true),
      statistics: DEPARTMENTS.flatMap((department) => [
        {
          id: department.id,
          parentId: null,
          level: 1,
          category: { description: say(department.name, context) },
          totalV2: sum((_shelf, departmentId) => departmentId === department.id),
        },
        ...department.shelves.map((shelf) => ({
          id: shelf.id,
          parentId: department.id,
          level: 2,
          category: { description: say(shelf.name, context) },
          totalV2: sum((shelfId) => shelfId === shelf.id),
        })),
      ]),
    };
  },
};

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
