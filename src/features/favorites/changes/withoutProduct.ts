/*
 * Builds the functions that take one product, or all of them, out of the cached favourite lists.
 * Three of the lists come in pages and share leave and empty, which are given the field that holds
 * the products; the pekto list is a single answer and has its own versions. They copy what they
 * change and don't write into the cached data. When there is nothing to remove they return the
 * object they were given, so callers can tell by identity.
 */
import type { InfiniteData } from '@tanstack/react-query';
import type {
  GetDkmFavoriteProductsQuery,
  GetFavoritesQuery,
  GetPektoFavoriteProductsQuery,
  GetRiloFavoriteProductsQuery,
} from '@/api/schema';

type Node = { technicalArticleNumber?: string | null } | null;
/**
 * The least that the three paged answers have in common. The generic functions below cast to it,
 * since the field is known to them only as a key of the page.
 */
type Products = { nodes?: readonly Node[] | null; pageInfo?: { total?: number | null } | null };

/**
 * A node that is null, or has no number, counts as another product and stays.
 */
const isOther = (technicalArticleNumber: string) => (node: Node) =>
  node?.technicalArticleNumber !== technicalArticleNumber;

/**
 * The product leaves its page, and the pages stay as they are: cut anew, the next one that is fetched would begin
 * elsewhere.
 */
const leave =
  <Page extends object>(field: keyof Page) =>
  (data: InfiniteData<Page>, technicalArticleNumber: string): InfiniteData<Page> => {
    const of = (page: Page) => page[field] as Products | null | undefined;
    const isKept = isOther(technicalArticleNumber);
    // Looks through all pages before anything is copied, as one hit on any page changes the total
    // on all of them.
    if (data.pages.every((page) => (of(page)?.nodes ?? []).every(isKept))) return data;
    return {
      ...data,
      pages: data.pages.map((page) => {
        const products = of(page);
        const { pageInfo } = products ?? {};
        // The total is lowered on pages without the product too, because it speaks of the whole
        // list: two pages that both say 41 both say 40 afterwards. It stops at 0, and a missing
        // pageInfo stays missing.
        return {
          ...page,
          [field]: {
            ...products,
            nodes: products?.nodes?.filter(isKept),
            pageInfo: pageInfo && { ...pageInfo, total: Math.max(0, (pageInfo.total ?? 0) - 1) },
          },
        };
      }),
    };
  };

/**
 * Keeps the first page as a shell without nodes, so the answer still has its shape and its other
 * fields.
 */
const empty =
  <Page extends object>(field: keyof Page) =>
  (data: InfiniteData<Page>): InfiniteData<Page> => {
    const [page] = data.pages;
    const products = page?.[field] as Products | null | undefined;
    // Only the first page is asked: without nodes there, the data goes back as it is.
    if (!page || !products?.nodes?.length) return data;
    const pageInfo = products.pageInfo && { ...products.pageInfo, total: 0 };
    // React Query keeps one param for each page, so both arrays are cut to the same length: three
    // pages with three params become one with one.
    return {
      pages: [{ ...page, [field]: { ...products, nodes: [], pageInfo } }],
      pageParams: data.pageParams.slice(0, 1),
    };
  };

/** The lists of each shop without any product. */
export const withoutProducts = {
  all: empty<GetFavoritesQuery>('pagedFavoriteProducts'),
  dkm: empty<GetDkmFavoriteProductsQuery>('dkmPaginatedFavoriteProducts'),
  rilo: empty<GetRiloFavoriteProductsQuery>('riloPaginatedFavoriteProducts'),
  pekto(data: GetPektoFavoriteProductsQuery): GetPektoFavoriteProductsQuery {
    const { pektoFavoriteProducts: products } = data;
    if (!products?.nodes?.length) return data;
    const pageInfo = products.pageInfo && { ...products.pageInfo, total: 0 };
    return { pektoFavoriteProducts: { ...products, nodes: [], pageInfo } };
  },
};

/** The lists of each shop without one product; the same list when it isn't on it. */
export const withoutProduct = {
  all: leave<GetFavoritesQuery>('pagedFavoriteProducts'),
  dkm: leave<GetDkmFavoriteProductsQuery>('dkmPaginatedFavoriteProducts'),
  rilo: leave<GetRiloFavoriteProductsQuery>('riloPaginatedFavoriteProducts'),
  // Not paged, so the total can be set to the number of nodes that are left: five nodes without
  // one give 4, whatever the total said before.
  pekto(
    data: GetPektoFavoriteProductsQuery,
    technicalArticleNumber: string,
  ): GetPektoFavoriteProductsQuery {
    const { pektoFavoriteProducts: products } = data;
    const nodes = products?.nodes?.filter(isOther(technicalArticleNumber));
    // The same length means that nothing was filtered out. Without products or nodes there is
    // nothing to filter, and the data is returned as well.
    if (!products || !nodes || nodes.length === products.nodes?.length) return data;
    const pageInfo = products.pageInfo && { ...products.pageInfo, total: nodes.length };
    return { pektoFavoriteProducts: { ...products, nodes, pageInfo } };
  },
};
