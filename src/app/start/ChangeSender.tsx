import { useLayoutEffect } from 'react';
import { provideChangeKinds } from '@/app/cache/changes/kinds';
import { openChangesOf, sendChangesWith } from '@/app/cache/changes/wiring';
import { useSendUnchecked } from '@/app/cache/useRequest';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';

provideChangeKinds(() => import('./changeKinds'));

/**
 * Opens what the customer has changed and the server hasn't answered yet. It stands inside the provider of the cache:
 * its effect then comes first, and the restored cache shows the changes from the beginning.
 */
export function ChangeSender() {
  const send = useSendUnchecked();
  useLayoutEffect(() => {
    openChangesOf(useEncryptedStore.getState().platformID);
    sendChangesWith(send);
  }, [send]);
  return null;
}
