import type { ValidateCardNumberMutation, ValidateCardNumberMutationVariables } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { validateCardNumberDocument } from '../operations';

export const VERIFY_CARD_KEYS = {
  validateCardNumber: createQueryKey({ name: 'validateCardNumber' }),
};

/** Asks the server whether card and address belong together. The hint is the address of an account that the card has. */
export const useValidateCardNumber = () =>
  useCreateMutation<ValidateCardNumberMutation, ValidateCardNumberMutationVariables>({
    document: validateCardNumberDocument,
    mutationKey: VERIFY_CARD_KEYS.validateCardNumber,
    // It changes nothing, so it can wait for a connection.
    networkMode: 'online',
  }).mutate;
