import type {
  GetMobilityRecentTransactionsQuery,
  GetMobilityTransactionsHistoryQuery,
} from '@/api/schema';

/** One time that the customer has fuelled or charged. */
export type MobilityTransaction = NonNullable<
  GetMobilityRecentTransactionsQuery['mobilityRecentTransactions']
>[number];

export type MobilityMonth = NonNullable<
  GetMobilityTransactionsHistoryQuery['mobilityTransactionsHistory']
>[number];

export type MobilityMonthSection = { title: string; data: MobilityTransaction[] };

/** In the order of the server, without months in which nothing happened. Those of other years say which. */
export const getMonthlyTransactions = (
  history: readonly MobilityMonth[],
  now = new Date(),
): MobilityMonthSection[] =>
  history
    .map(({ period, transactions }) => ({
      title: nameMonth(period, now),
      data: transactions ?? [],
    }))
    .filter(({ data }) => data.length > 0);

function nameMonth(period: MobilityMonth['period'], now: Date): string {
  const { monthLabel, year } = period ?? {};
  const shownYear = year === now.getFullYear() ? undefined : year;
  return [monthLabel, shownYear].filter(Boolean).join(' ');
}
