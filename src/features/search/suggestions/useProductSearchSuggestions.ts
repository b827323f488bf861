/*
 * Turns what is typed into suggestions from one of two sources, chosen by isWebShop. The term
 * first passes through useSettled and then goes into both queries, of which only the chosen one is
 * enabled. Suggestions, progress and failure are all read from that same query.
 */
import { keepPreviousData } from '@tanstack/react-query';
import { EnsignCountryCode } from '@/api/schema/enums';
import { mapAnswer } from '@/app/cache/answer';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useSettled } from '@/app/helpers/useSettled';
import { PEKTO_PRODUCT_SEARCH_KEYS, useBasketCatalogue } from '@/features/ecommerce/basket';
import { PRODUCT_KEYS } from '@/features/products';
import {
  pektoProductSearchSuggestionsDocument,
  productSearchSuggestionsDocument,
} from '../operations';

/**
 * One array for all empty answers, so that readers get the same reference on each drawing.
 */
const NONE: string[] = [];

type Search = {
  searchTerm?: string;
  /** Asks the customer's web shop; all other searches ask the main brand. */
  isWebShop?: boolean;
};

/** What others search for that begins like the term. */
export function useProductSearchSuggestions({ searchTerm = '', isWebShop = false }: Search) {
  // Lags behind searchTerm while someone types. As long as it is undefined, both queries get the
  // variables marked unknown instead of a term.
  const settledTerm = useSettled(searchTerm);
  const catalogue = useBasketCatalogue();
  const store = useCreateQuery({
    document: productSearchSuggestionsDocument,
    queryKey: PRODUCT_KEYS.productSearchSuggestions,
    variables:
      settledTerm === undefined
        ? { is: 'unknown' }
        : { searchTerm: settledTerm, ensignCountryCodes: [EnsignCountryCode.HarvelBelgium] },
    enabled: !isWebShop,
    // The list would go blank with each word.
    placeholderData: keepPreviousData,
  });
  const webShop = useCreateQuery({
    document: pektoProductSearchSuggestionsDocument,
    queryKey: PEKTO_PRODUCT_SEARCH_KEYS.pektoProductSearchSuggestions,
    variables:
      settledTerm === undefined
        ? { is: 'unknown' }
        : mapAnswer(catalogue, ({ catalogId, serviceType }) => ({
            searchTerm: settledTerm,
            catalogId,
            serviceType,
          })),
    enabled: isWebShop,
    placeholderData: keepPreviousData,
  });
  // While the settled term differs from the typed one, isSearching is true even before a request
  // starts, because the suggestions may still belong to the older term.
  const { isFetching, isError } = isWebShop ? webShop : store;
  return {
    suggestions:
      (isWebShop
        ? webShop.data?.pektoProductSearchSuggestions
        : store.data?.productSearchSuggestions) ?? NONE,
    isSearching: settledTerm !== searchTerm || isFetching,
    isError,
  };
}
