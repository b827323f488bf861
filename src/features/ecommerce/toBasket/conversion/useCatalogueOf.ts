/*
 * Picks the catalogue for product lookups by the same `chooseCatalogue` rule that adding them
 * follows, and lays its id over the basket's own catalogue answer.
 */
import type { PektoShopName } from '@/api/schema/enums';
import { mapAnswer } from '@/app/cache/answer';
import {
  getInitialisedContext,
  useBasketCatalogue,
  useSelectPektoBasketContext,
} from '@/features/ecommerce/basket';
import { chooseCatalogue } from './catalogue';

/** Where many products are looked up, which is where `useAddProducts` orders them. */
export function useCatalogueOf(shopName: PektoShopName | undefined) {
  const { data: catalogId } = useSelectPektoBasketContext((context) =>
    chooseCatalogue(getInitialisedContext(context), shopName),
  );
  // As long as no choice is known, the basket catalogue's own id stays in the answer.
  return mapAnswer(useBasketCatalogue(), (catalogue) => ({
    ...catalogue,
    catalogId: catalogId ?? catalogue.catalogId,
  }));
}
