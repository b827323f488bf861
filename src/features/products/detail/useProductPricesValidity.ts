import { TIME_ONE_HOUR } from '@/app/configuration/appConstants';

/** Prices change: those that came more than an hour ago, or never, aren't shown. */
export const useProductPricesValidity = ({ dataUpdatedAt }: { dataUpdatedAt?: number }) => ({
  arePricesOutdated: Date.now() > (dataUpdatedAt || 0) + TIME_ONE_HOUR,
});
