/*
 * Looks up towns and streets while the customer types an address. The live values of three form
 * fields are copied into a search state once typing has paused, and only that state drives the
 * queries, so not every keystroke asks the server. Towns are looked up twice, by name and by
 * postal code, and each result gets labels that begin with what was searched for. Until the search
 * has caught up with the fields, the whole result counts as loading.
 */
import { useEffect, useState } from 'react';
import { type Control, useWatch } from 'react-hook-form';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { citiesDocument, streetsDocument } from '../operations';
import type { AddressValues } from './addressFields';

/** In milliseconds without a change. */
const PAUSE = 700;
const SHORTEST_SEARCH = 2;

/** Belgian towns and streets that fit what the customer has typed. */
export function useAddressAutoSuggest(control: Control<AddressValues>) {
  // Begins empty even when the form has a stored address, so no query is enabled until the first
  // pause is over.
  const [search, setSearch] = useState({ postalCode: '', locationName: '', streetName: '' });
  const [postalCode, locationName, streetName] = useWatch({
    control,
    name: ['postalCode', 'locationName', 'streetName'],
  });
  useEffect(() => {
    // Each change clears the timer of the one before. Typing 'Gent' with 200 ms between the
    // letters sets the search once, 700 ms after the 't'.
    const timer = setTimeout(() => setSearch({ postalCode, locationName, streetName }), PAUSE);
    return () => clearTimeout(timer);
  }, [postalCode, locationName, streetName]);

  const byName = useCities(search.locationName);
  const byCode = useCities(search.postalCode);
  const streets = useStreets(search);
  // With 'Gen' searched and 'Gent' typed, the lists still belong to 'Gen', although no query may
  // be running.
  const isAheadOfSearch =
    search.postalCode !== postalCode ||
    search.locationName !== locationName ||
    search.streetName !== streetName;
  return {
    // What was found for an earlier text says nothing about this one.
    isLoading: isAheadOfSearch || byName.isLoading || byCode.isLoading || streets.isLoading,
    hasCity: locationName !== '',
    isStreetUnknown: streets.isUnknown,
    cities: byName.cities.map((city) => ({ ...city, label: `${city.name}, ${city.postcode}` })),
    postalCodes: byCode.cities.map((city) => ({
      ...city,
      label: `${city.postcode}, ${city.name}`,
    })),
    streets: streets.streets.map((label) => ({ label })),
  };
}

function useCities(search: string) {
  const variables = { search };
  // The search text is part of the key, so each text has its own cache entry. A single character
  // such as '9' asks nothing; '90' does.
  const { data, isLoading } = useCreateQuery({
    document: citiesDocument,
    variables,
    queryKey: createQueryKey({ name: 'addressCities', languageAware: true, variables }),
    enabled: search.length >= SHORTEST_SEARCH,
  });
  return { isLoading, cities: data?.cities?.list ?? [] };
}

type Street = Pick<AddressValues, 'postalCode' | 'locationName' | 'streetName'>;

function useStreets({ postalCode: postcode, locationName: town, streetName: search }: Street) {
  const variables = { search, town, postcode };
  // A street is looked up within a town, so besides two characters of its name both the town and
  // the postal code must be filled in.
  const { data, isLoading } = useCreateQuery({
    document: streetsDocument,
    variables,
    queryKey: createQueryKey({ name: 'addressStreets', languageAware: true, variables }),
    enabled: search.length >= SHORTEST_SEARCH && town !== '' && postcode !== '',
  });
  // An answer without a list counts as one that found nothing.
  const found = data?.streets?.list ?? [];
  // Without an answer, nobody knows.
  return { isLoading, streets: found, isUnknown: data !== undefined && found.length === 0 };
}
