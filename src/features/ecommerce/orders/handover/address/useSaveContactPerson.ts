import { useQueryClient } from '@tanstack/react-query';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { PEKTO_BASKET_CONTEXT_KEYS } from '@/features/ecommerce/basket';
import {
  pektoCreateContactPersonDocument,
  pektoUpdateContactPersonByNicknameDocument,
} from '../../operations';
import { PEKTO_CONTACT_PERSON_KEY } from '../queryKeys';

type Options = { onSuccess?: () => void };

/** Changes only what it is given. The promise is for who waits for the answer; it fails with the server. */
export function usePektoUpdateContactPerson(options: Options = {}) {
  return useCreateMutation({
    document: pektoUpdateContactPersonByNicknameDocument,
    mutationKey: PEKTO_CONTACT_PERSON_KEY.updatePektoContactPerson,
    onSuccess: useAfterSaving(options),
  }).mutateAsync;
}

export function usePektoCreateContactPerson(options: Options = {}) {
  return useCreateMutation({
    document: pektoCreateContactPersonDocument,
    mutationKey: PEKTO_CONTACT_PERSON_KEY.createPektoContactPerson,
    onSuccess: useAfterSaving(options),
  }).mutateAsync;
}

function useAfterSaving({ onSuccess }: Options) {
  const client = useQueryClient();
  return () => {
    void client.invalidateQueries({ queryKey: PEKTO_CONTACT_PERSON_KEY.pektoContactPerson });
    // It has the address that the groceries go to.
    void client.invalidateQueries({ queryKey: PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext });
    onSuccess?.();
  };
}
