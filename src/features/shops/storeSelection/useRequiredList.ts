import { useEffect, useEffectEvent, useState } from 'react';
import { useShoppingListActions } from '@/features/lists';
import type { Brand } from '../brand';

/** A brand's shop needs the customer's list of that brand. Whoever has none gets one. */
export function useRequiredList({ listId, isListLoading, list }: Brand) {
  const [status, setStatus] = useState<'created' | 'failed'>();
  const { handleCreateOrUpdateList } = useShoppingListActions({ listId });
  const isMissing = !listId && !isListLoading;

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

  return {
    status,
    isCreating: !listId && status === undefined,
    createList() {
      setStatus(undefined);
      create();
    },
  };
}
