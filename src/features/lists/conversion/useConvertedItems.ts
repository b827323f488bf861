import { replaceEqualDeep } from '@tanstack/react-query';
import { useLayoutEffect, useRef } from 'react';
import type { TransversalListToDkmListQuery } from '@/api/schema';
import { whenKnown } from '@/app/cache/answer';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import {
  DKM_KEYS,
  NO_STORE,
  useDKMPreferredStore,
  useDKMTransversalListConversion,
  useDKMTransversalListConversionActions,
} from '@/features/stores';
import type { ShoppingListItem } from '../domain/listTypes';
import { transversalListToDkmListDocument } from '../operations';

/**
 * What the customer's store has of a list, with what the customer changes before it moves there. The answer is asked
 * for once and copied into the store: another one meanwhile would undo those changes.
 */
export function useConvertedItems({ listId }: { listId: string }) {
  const { preferredStoreID } = useDKMPreferredStore();
  const query = useCreateQuery({
    document: transversalListToDkmListDocument,
    queryKey: (variables) => [...DKM_KEYS.transversalListToDkmList, variables],
    variables: whenKnown(preferredStoreID, (placeId = NO_STORE) => ({ listId, placeId })),
    madeFrom: listId,
    staleTime: Infinity,
    gcTime: 0,
    meta: { isPassing: true },
  });
  const answer = query.data?.transversalListToDkmList;

  const { setTransversalConversionItems } = useDKMTransversalListConversionActions();
  const copied = useRef<typeof answer>(undefined);
  // Before anything is drawn: what is in the store can be of another list.
  useLayoutEffect(() => {
    // An amount that reaches the server meanwhile makes another answer of it, but no new one.
    if (!answer || replaceEqualDeep(copied.current, answer) === copied.current) return;
    copied.current = answer;
    setTransversalConversionItems(toConversion(answer));
  }, [answer, setTransversalConversionItems]);

  const state = getAnswerState(query);
  return {
    ...useDKMTransversalListConversion(),
    ...state,
    // A server that has nothing to say of this list leaves the other one in the store.
    isError: state.isError || answer === null,
  };
}

type Answer = NonNullable<TransversalListToDkmListQuery['transversalListToDkmList']>;

/** The less the store has of a product, the less the answer says about it. */
const toConversion = ({ availableItems, unavailableItems, textItems }: Answer) =>
  ({
    availableItems: availableItems ?? [],
    unavailableItems: unavailableItems ?? [],
    textItems: textItems ?? [],
  }) as { [Group in keyof Answer]: ShoppingListItem[] };
