import type { QueryClient } from '@tanstack/react-query';
import { type ReactNode, useLayoutEffect } from 'react';
import { openChangesOf, provideChangeKinds, sendChangesWith } from '@/app/cache/changes/wiring';
import { useSendOperation } from '@/app/cache/useRequest';
import {
  useShoppingListItemsPersistedMutations,
  useShoppingListPersistedMutations,
} from '@/features/lists';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';

provideChangeKinds(() => import('./changeKinds'));

/** Opens what the customer has changed and the server hasn't answered yet, before the cache is restored. */
export function PersistedMutationsResumer({
  client,
  children,
}: {
  client: QueryClient;
  children: ReactNode;
}) {
  const send = useSendOperation();
  useLayoutEffect(() => {
    openChangesOf(useEncryptedStore.getState().platformID);
    sendChangesWith(send);
  }, [send]);
  useShoppingListPersistedMutations(client);
  useShoppingListItemsPersistedMutations(client);
  return children;
}
