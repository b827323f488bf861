/*
 * Takes one row out of cached list pages without changing them in place: a page that has the row
 * is copied with its other fields, and the rest are reused.
 */
import type { InfiniteData } from '@tanstack/react-query';

type List = { nodes: { id: string }[] } | null;

/** The pages without this row; the same object when it isn't there. */
export function takeOut<Name extends string, Page extends Record<Name, List>>(
  data: InfiniteData<Page>,
  name: Name,
  id: string,
): InfiniteData<Page> {
  // A null list counts as not having the row, which is why the assertion in the filter below
  // holds.
  const isIn = (page: Page) => page[name]?.nodes.some((each) => each.id === id);
  if (!data.pages.some(isIn)) return data;
  const pages = data.pages.map((page) =>
    isIn(page)
      ? {
          ...page,
          [name]: { ...page[name], nodes: page[name]!.nodes.filter((each) => each.id !== id) },
        }
      : page,
  );
  return { ...data, pages };
}
