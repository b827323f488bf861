/*
 * Searches a paged list one request at a time and stops at the first match.
 */
import { getNextPage } from '../manualPages';

export type Page<Item> = {
  nodes: readonly Item[];
  pageInfo: { total: number; page: number };
} | null;

/** Looks through a list of the server, page by page. */
export async function findInPages<Item>(
  fetchPage: (page: number) => Promise<Page<Item>>,
  isWanted: (item: Item) => boolean,
  page = 1,
): Promise<Item | undefined> {
  const answer = await fetchPage(page);
  const found = answer?.nodes.find(isWanted);
  const next = answer && getNextPage(answer.pageInfo);
  // An answer of null ends the search with undefined, just as the last page does.
  return found || !next ? found : findInPages(fetchPage, isWanted, next.page);
}
