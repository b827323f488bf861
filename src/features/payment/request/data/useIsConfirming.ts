import { useIsMutating } from '@tanstack/react-query';
import { PAYMENTS_SEAMLESS_PAY_KEYS } from '../../data/queryKeys';

/** The customer's signature is on its way to the back end. */
export const useIsConfirming = (): boolean =>
  useIsMutating({ mutationKey: PAYMENTS_SEAMLESS_PAY_KEYS.authorizeSeamlessPayTransaction }) > 0;
