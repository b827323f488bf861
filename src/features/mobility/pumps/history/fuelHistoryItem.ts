/*
 * Turns the nullable records of the history query into the plain shapes that the history screens
 * use. Missing texts become empty strings and a missing price becomes 0, so readers need no null
 * checks but can't tell a missing price from a real 0.
 */
import type { GetFuelHistoryQuery } from '@/api/schema';

type History = NonNullable<GetFuelHistoryQuery['fuelHistory']>;
type Fuelling = NonNullable<History['recentHistory']>[number];
type Month = NonNullable<History['dataPerMonth']>[number];

/**
 * Follows from the mapper, so a field added there is part of the type at once.
 */
export type FuelHistoryItem = ReturnType<typeof mapFuellingModelToData>;

export type FuelHistorySection = ReturnType<typeof toFuelHistorySection>;

export const mapFuellingModelToData = (fuelling: Fuelling) => ({
  stationName: fuelling.stationName ?? '',
  fuellingDate: fuelling.fuellingDate ?? '',
  productName: fuelling.productName ?? '',
  /** With its unit, as it is shown. */
  fuelled: fuelling.fuelled ?? '',
  paidPrice: fuelling.paidPrice ?? 0,
  paymentReference: fuelling.paymentReference ?? '',
});

/** One month, with its fuellings as files to keep. */
export const toFuelHistorySection = (entry: Month) => ({
  title: entry.monthLabel ?? '',
  data: (entry.fuelling ?? []).map(mapFuellingModelToData),
  /** Names the files. */
  month: entry.month ?? '',
  pdfDownloadLink: entry.pdfDownloadLink ?? '',
  csvDownloadLink: entry.csvDownloadLink ?? '',
});
