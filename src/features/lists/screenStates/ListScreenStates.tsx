import type { ReactNode } from 'react';
import { useQueryClient, type UseQueryResult } from '@tanstack/react-query';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { Offline } from '@/ui/states/Offline';
import { findShownList, findSummary } from '../data/findShownList';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import { KnownHeader } from './KnownHeader';
import { ShoppingListErrorView } from './ShoppingListErrorView';
import { ShoppingListItemsScreenContentLoader } from './ShoppingListItemsScreenContentLoader';
import { useLeaveGoneList } from './useLeaveGoneList';
import { useOthersChanges } from './useOthersChanges';

type ListScreenStatesProps = {
  listId?: string | null;
  /** What the screen shows: the list, or its items. */
  query: Pick<
    UseQueryResult,
    'error' | 'isLoading' | 'isLoadingError' | 'isRefetchError' | 'isSuccess' | 'refetch'
  >;
  /** The screen waits for something else as well. */
  isLoading?: boolean;
  /** Drawn once there is an answer, however old it is. */
  children: ReactNode;
};

/** What every screen of a list shows until it has the list. */
export function ListScreenStates({ listId, query, isLoading, children }: ListScreenStatesProps) {
  const { isInternetReachable } = useInternetStatus();
  const client = useQueryClient();
  useOthersChanges({
    queryKey: SHOPPINGLISTS_KEYS.shoppinglist({ id: listId ?? '' }),
    isShared: () => findShownList(client, listId ?? '')?.isShared,
  });
  const isGone = useLeaveGoneList(listId, query.error);
  const isWaiting = isLoading || query.isLoading || isGone;
  if (!isWaiting && (query.isSuccess || query.isRefetchError)) return children;
  const summary = findSummary(client, listId ?? '');
  const failure = isInternetReachable ? (
    query.isLoadingError && <ShoppingListErrorView onRetry={query.refetch} />
  ) : (
    <Offline.State />
  );
  return (
    <>
      {summary && <KnownHeader summary={summary} />}
      {isWaiting ? <ShoppingListItemsScreenContentLoader /> : failure}
    </>
  );
}
