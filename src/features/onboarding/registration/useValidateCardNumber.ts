import type { ValidateCardNumberMutation, ValidateCardNumberMutationVariables } from '@/api/schema';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { validateCardNumberDocument } from '../operations';

export const VERIFY_CARD_KEYS = {
  validateCardNumber: createQueryKey({ name: 'validateCardNumber' }),
};

type Options = {
  /** The hint is the address of the account that the card has already. */
  onSuccess: (
    loginEmailHint: string | null | undefined,
    card: ValidateCardNumberMutationVariables,
  ) => void;
};

/** Asks the server whether card and address belong together. */
export function useValidateCardNumber({ onSuccess }: Options) {
  const { mutate } = useCreateMutation<
    ValidateCardNumberMutation,
    ValidateCardNumberMutationVariables
  >({
    document: validateCardNumberDocument,
    mutationKey: VERIFY_CARD_KEYS.validateCardNumber,
    onSuccess: (data, card) => onSuccess(data.validateCardNumber?.loginEmailHint, card),
  });
  return mutate;
}
