import { useMutation, useQueryClient } from '@tanstack/react-query';
import { RefusedError } from '@/app/cache/changes/judge';
import { doOnce } from '@/app/cache/doOnce';
import { useRequest } from '@/app/cache/useRequest';
import { mobilityPromoCodeDocument, requestMobilityPromoCodeUpdateDocument } from '../operations';
import { MOBILITY_PROMOCODE_KEYS } from './queryKeys';

/** Asks for a code. It counts once the server has looked at it, and no other can be asked for until then. */
export function useRequestPromoCode() {
  const client = useQueryClient();
  const request = useRequest(requestMobilityPromoCodeUpdateDocument);
  const read = useRequest(mobilityPromoCodeDocument);
  const { mobilityPromoCode, requestMobilityPromoCodeUpdate } = MOBILITY_PROMOCODE_KEYS;
  return useMutation({
    mutationKey: requestMobilityPromoCodeUpdate,
    mutationFn: (promoCode: string) =>
      doOnce(
        async () => {
          const answer = await request({ promoCode });
          if (answer.requestMobilityPromoCodeUpdate?.result === false) throw new RefusedError();
          return true;
        },
        async () => {
          const known = (await read(undefined)).mobilityPromoCode;
          const codes = [known?.promoCode, known?.pendingPromoCodeInfo?.promoCode];
          // The server writes them in capitals.
          return codes.some((code) => code?.toUpperCase() === promoCode.toUpperCase()) || undefined;
        },
      ),
    onSuccess: () => client.invalidateQueries({ queryKey: mobilityPromoCode }),
  });
}
