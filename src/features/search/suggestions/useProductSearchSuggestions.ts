import { keepPreviousData } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { EnsignCountryCode } from '@/api/schema/enums';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { PRODUCT_KEYS } from '@/features/products';
import { productSearchSuggestionsDocument } from '../operations';

/** How long a customer pauses before we take the term for finished. */
const PAUSE = 700;

const NONE: string[] = [];

/** What others search for that begins like the term. All searches ask the main brand. */
export function useProductSearchSuggestions({ searchTerm = '' }: { searchTerm?: string }) {
  const settledTerm = useSettled(searchTerm);
  const { data, isFetching, isError } = useCreateQuery({
    document: productSearchSuggestionsDocument,
    queryKey: PRODUCT_KEYS.productSearchSuggestions,
    variables: {
      searchTerm: settledTerm ?? '',
      ensignCountryCodes: [EnsignCountryCode.HarvelBelgium],
    },
    enabled: settledTerm !== undefined,
    // The list would go blank with each word.
    placeholderData: keepPreviousData,
  });
  return {
    suggestions: data?.productSearchSuggestions ?? NONE,
    isSearching: settledTerm !== searchTerm || isFetching,
    isError,
  };
}

/** The value once it has stood still for a while; nothing before the first time. */
function useSettled(value: string): string | undefined {
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), PAUSE);
    return () => clearTimeout(timer);
  }, [value]);
  return settled;
}
