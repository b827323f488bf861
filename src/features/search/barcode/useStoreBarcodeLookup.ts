/*
 * Finds a store product by its barcode, for the ensign country codes that the caller names. The
 * shared barcode hook calls find for the answer and the other callbacks for what comes of it. A
 * hit is tracked before the caller gets the product, and a failure is tracked as a search without
 * results.
 */
import type { EnsignCountryCode, GetProductDetailByBarcodeQuery } from '@/api/schema';
import { useRequest } from '@/app/cache/useRequest';
import {
  isBadRequestClientError,
  isClientError,
  isNotFoundClientError,
} from '@/app/server/clientError';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { getProductDetailByBarcodeDocument } from '../operations';
import { useBarcodeLookup } from './useBarcodeLookup';

type Product = NonNullable<GetProductDetailByBarcodeQuery['productDetailByBarcode']>;

export type BarcodeSearchMethod = 'barcode scanned' | 'barcode typed';

type Options = {
  ensignCountryCodes: readonly EnsignCountryCode[];
  searchMethod: BarcodeSearchMethod;
  onFound: (product: Product) => void;
};

/** Among the products of stores. */
export function useStoreBarcodeLookup({ ensignCountryCodes, searchMethod, onFound }: Options) {
  const { t } = useTranslation();
  const request = useRequest(getProductDetailByBarcodeDocument);
  // Closes over searchMethod, so that a hit (1) and a failure (0) give events that differ in their
  // count alone.
  const track = (barcode: string, count: number) =>
    Analytics.trackEvent({
      event_name: 'search',
      search_category: 'product',
      search_results: count,
      search_term: barcode,
      search_method: searchMethod,
      search_term_unaltered: barcode,
    });
  return useBarcodeLookup<Product>({
    find: async (barcode) =>
      (await request({ barcode, ensignCountryCodes })).productDetailByBarcode,
    onFound(product, barcode) {
      track(barcode, 1);
      onFound(product);
    },
    onFailed: (barcode) => track(barcode, 0),
    // The status is that of whatever response the client error carries, while the message knows
    // two cases. A 500, for example, keeps its status but reads as a failed request; an error that
    // is no client error has no status.
    describeError: (error) => ({
      status: isClientError(error) ? error.response.status : undefined,
      message: t(
        isNotFoundClientError(error)
          ? 'errors:BarcodeScanner.Product.NotFound'
          : isBadRequestClientError(error)
            ? 'errors:BarcodeScanner.Product.InvalidBarcode'
            : 'errors:BarcodeScanner.Product.RequestFailed',
      ),
    }),
  });
}
