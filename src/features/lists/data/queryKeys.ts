import type { InfiniteData } from '@tanstack/react-query';
import type {
  GetListShareQuery,
  GetShoppingListQuery,
  GetShoppingListsQuery,
  IsParticipantLimitReachedQuery,
  ListPriceByProductsQuery,
} from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';

const inLanguageWith =
  <Data>(name: string) =>
  (variables?: object) =>
    createQueryKey<Data>({ name, languageAware: true, variables });

/** Called without variables, a key stands for every entry of its kind. */
export const SHOPPINGLISTS_KEYS = {
  shoppinglists: inLanguageWith<InfiniteData<GetShoppingListsQuery>>('shoppinglists'),
  shoppinglist: inLanguageWith<GetShoppingListQuery>('shoppinglist'),
  shoppinglistMembers: inLanguageWith<GetListShareQuery>('shoppinglistMembers'),
  isParticipantLimitReached: inLanguageWith<IsParticipantLimitReachedQuery>(
    'isParticipantLimitReached',
  ),
  listPriceByProducts: inLanguageWith<ListPriceByProductsQuery>('listPriceByProducts'),
  acceptShareListInvitation: createQueryKey({ name: 'acceptShareListInvitation' }),
};
