import { type ReactNode, useLayoutEffect } from 'react';
import { openChangesOf, provideChangeKinds, sendChangesWith } from '@/app/cache/changes/wiring';
import { useSendOperation } from '@/app/cache/useRequest';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';

provideChangeKinds(() => import('./changeKinds'));

/** Opens what the customer has changed and the server hasn't answered yet, before the cache is restored. */
export function PersistedMutationsResumer({ children }: { children: ReactNode }) {
  const send = useSendOperation();
  useLayoutEffect(() => {
    openChangesOf(useEncryptedStore.getState().platformID);
    sendChangesWith(send);
  }, [send]);
  return children;
}
