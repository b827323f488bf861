import type { QueryClient } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import {
  useShoppingListItemsPersistedMutations,
  useShoppingListPersistedMutations,
} from '@/features/lists';
import { useInboxMessagesPersistedMutations } from '@/features/privacy';

/** Says what to do with the changes that the features have made offline, before the cache brings them back. */
export function PersistedMutationsResumer({
  client,
  children,
}: {
  client: QueryClient;
  children: ReactNode;
}) {
  useShoppingListPersistedMutations(client);
  useShoppingListItemsPersistedMutations(client);
  useInboxMessagesPersistedMutations(client);
  return children;
}
