import { useEffect, useEffectEvent, useState } from 'react';
import { useShoppingListActions } from '@/features/lists';
import type { Brand } from '../brand';

/** A brand's shop needs the customer's list of that brand. Whoever has none gets one. */
export function useRequiredList({
  listId,
  isListLoading,
  hasListFailed,
  refetchList,
  list,
}: Brand) {
  const [status, setStatus] = useState<'created' | 'failed'>();
  const { handleCreateOrUpdateList } = useShoppingListActions({ listId });
  // Only an answer without a list says that there is none: a second one would stay for ever.
  const isMissing = !listId && !isListLoading && !hasListFailed;

  const create = () =>
    void handleCreateOrUpdateList(
      list.name,
      list.subType,
      () => setStatus('created'),
      () => setStatus('failed'),
    );
  const createOnce = useEffectEvent(create);
  useEffect(() => {
    if (isMissing) createOnce();
  }, [isMissing]);

  const hasFailed = !listId && (hasListFailed || status === 'failed');
  return {
    status: hasFailed ? 'failed' : status,
    isCreating: !listId && !hasFailed,
    createList() {
      setStatus(undefined);
      if (hasListFailed) void refetchList();
      else create();
    },
  };
}
