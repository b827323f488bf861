import { type InfiniteData, replaceEqualDeep } from '@tanstack/react-query';

/** The pages with this row in the place of its older state. A new one comes first. */
export function putIn<
  Name extends string,
  Row extends { id: string },
  Page extends Record<Name, { nodes: Row[] } | null>,
>(
  data: InfiniteData<Page>,
  name: Name,
  row: Row,
  { isNew }: { isNew: boolean },
): InfiniteData<Page> {
  const isThere = data.pages.some((page) => page[name]?.nodes.some(({ id }) => id === row.id));
  const pages = data.pages.map((page, index) => {
    const list = page[name];
    if (!list) return page;
    const nodes = list.nodes.map((each) => (each.id === row.id ? row : each));
    const isFirst = isNew && !isThere && index === 0;
    return { ...page, [name]: { ...list, nodes: isFirst ? [row, ...nodes] : nodes } };
  });
  return replaceEqualDeep(data, { ...data, pages });
}
