import Fuse, { type IFuseOptions } from 'fuse.js';
import { useEffect, useMemo, useState } from 'react';
import { debounce } from '@/app/helpers/debounce';
import { EMPTY_ARRAY } from '@/app/helpers/lists';

type Search = { input: string; trackSearchEvent?: (text: string) => void };

/** Finds records in a list as the customer types, with room for a mistake. Keep `options` the same. */
export function useFuse<Item>(
  list: readonly Item[] | undefined = EMPTY_ARRAY,
  options: Pick<IFuseOptions<Item>, 'keys' | 'shouldSort'>,
) {
  const [searchTerm, setSearchTerm] = useState('');
  const [applied, setApplied] = useState('');

  const [apply] = useState(() =>
    debounce(
      ({ input, trackSearchEvent }: Search) => {
        setApplied(input);
        trackSearchEvent?.(input);
      },
      700,
      { maxWait: 1_000 },
    ),
  );
  useEffect(() => apply.cancel, [apply]);
  const [onSearch] = useState(() => (search: Search) => {
    setSearchTerm(search.input);
    apply(search);
  });

  const fuse = useMemo(
    () =>
      new Fuse(list, { ...options, threshold: 0.2, includeScore: true, ignoreDiacritics: true }),
    [list, options],
  );
  const results = useMemo(
    () => (applied === '' ? list : fuse.search(applied).map(({ item }) => item)),
    [applied, fuse, list],
  );
  return { results, searchTerm, onSearch };
}
