import type { CreateOrUpdateListItemsMutation } from '@/api/schema';
import type { generateTemporaryShoppingListItem } from './temporaryListItem';

type Sent = ReturnType<typeof generateTemporaryShoppingListItem>;
type Answer = CreateOrUpdateListItemsMutation['createOrUpdateListItems'];

/** The names of what isn't on the list. Without an answer that is everything. */
export function getFailedIngredients(sent: readonly Sent[], answer: Answer | undefined): string[] {
  const listed = new Set(answer?.items?.map(({ description }) => description));
  const refused = new Set(
    answer?.unprocessedItems?.map(({ technicalArticleNumber }) => technicalArticleNumber),
  );
  return sent
    .filter(({ description, product: { technicalArticleNumber } }) => {
      if (!answer) return true;
      // The server tells words apart from products, but not from each other.
      const isRefused = refused.has(technicalArticleNumber);
      return technicalArticleNumber ? isRefused : isRefused && !listed.has(description);
    })
    .map(({ description }) => description);
}
