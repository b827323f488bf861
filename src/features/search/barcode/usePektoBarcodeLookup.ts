/*
 * Finds a scanned or typed barcode in the catalogue of the current basket, and gives the caller
 * the product's id with that of the catalogue. The shared barcode hook drives the steps defined
 * here, and its handleBarcode is held back until the basket context has finished loading.
 */
import { useRequest } from '@/app/cache/useRequest';
import { useOnceReady } from '@/app/helpers/useOnceReady';
import { isNotFoundClientError } from '@/app/server/clientError';
import { useBasketCatalogue, usePektoBasketContext } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { pektoProductSearchByBarcodeDocument } from '../operations';
import { useBarcodeLookup } from './useBarcodeLookup';
import type { BarcodeSearchMethod } from './useStoreBarcodeLookup';

/** It stays that of the shop where it was found. */
type Found = { id: string; catalogId: string };
type Options = { searchMethod: BarcodeSearchMethod; onFound: (product: Found) => void };

/** Among what the web shop delivers to the customer's pick-up point, on their day. */
export function usePektoBarcodeLookup({ searchMethod, onFound }: Options) {
  const { t } = useTranslation();
  const request = useRequest(pektoProductSearchByBarcodeDocument);
  const catalogue = useBasketCatalogue();
  const { isLoading } = usePektoBasketContext();
  const { handleBarcode, ...lookup } = useBarcodeLookup<Found>({
    async find(barcode) {
      // Throwing keeps an unknown catalogue apart from a product that isn't there. The plain Error
      // is no 404 from the server, so describeError words it as a failed request.
      if (catalogue.is !== 'some') throw new Error('No catalogue to look in');
      const { pektoProductSearchByBarcode: found } = await request({ ...catalogue.value, barcode });
      // Both the request and this id use the catalogue of the same render, so they agree even if
      // the basket changes while the answer is on its way. An answer without an id counts as
      // nothing found.
      return found?.id ? { id: found.id, catalogId: catalogue.value.catalogId } : null;
    },
    onFound(product, barcode) {
      Analytics.trackEvent({
        event_name: 'search',
        search_category: 'product',
        search_results: 1,
        search_term: barcode,
        search_method: searchMethod,
        search_term_unaltered: barcode,
      });
      onFound(product);
    },
    describeError: (error) => ({
      status: isNotFoundClientError(error) ? 404 : undefined,
      message: t(
        isNotFoundClientError(error)
          ? 'errors:Pekto.BarcodeScanner.Product.NotFound'
          : 'errors:Pekto.BarcodeScanner.Product.RequestFailed',
      ),
    }),
  });
  // Who comes by a link can scan before the shop is known.
  const [lookUp, isWaiting] = useOnceReady(!isLoading, handleBarcode);
  // The last field must come after the spread to replace the hook's own isFetching: a barcode that
  // still waits for the shop then counts as busy too.
  return { ...lookup, handleBarcode: lookUp, isFetching: lookup.isFetching || isWaiting };
}
