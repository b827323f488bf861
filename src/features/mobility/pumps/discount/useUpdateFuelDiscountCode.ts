/*
 * Offers the change of a discount code as a React Query mutation. doOnce gets two functions: one
 * sends the code, the other reads the server's record and returns it only if the code is in it,
 * active or pending. The result goes straight into the cached query that useFuelDiscount reads.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { doOnce } from '@/app/cache/doOnce';
import { useRequest } from '@/app/cache/useRequest';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { MOBILITY_FUELING_KEYS } from '../../device/queryKeys';
import { getFuelDiscountCodeDocument, updateFuelDiscountCodeDocument } from '../../operations';

/** Asks for another code. The server looks at it first, so it counts later. */
export function useUpdateFuelDiscountCode() {
  const client = useQueryClient();
  const update = useRequest(updateFuelDiscountCodeDocument);
  const read = useRequest(getFuelDiscountCodeDocument);
  return useMutation({
    mutationKey: MOBILITY_FUELING_KEYS.updateFuelDiscountCode,
    mutationFn: (discountCode: string) =>
      doOnce(
        async () => {
          const technicalContext = { appSignature: getTechnicalContext() };
          return (await update({ discountCode, technicalContext })).updateFuelDiscountCodeV2;
        },
        async () => {
          const { fuelDiscountCode: known } = await read({});
          const codes = [known?.activeDiscountCode, known?.pendingDiscountCode];
          // The server writes them in capitals.
          return codes.includes(discountCode.trim().toUpperCase()) ? known : undefined;
        },
      ),
    // The cache holds the whole answer of the query, so the record is wrapped again. Stored bare,
    // it would have no fuelDiscountCode, and selectDiscount would take that for no code.
    onSuccess: (fuelDiscountCode) =>
      client.setQueryData(MOBILITY_FUELING_KEYS.fuelDiscountCode, { fuelDiscountCode }),
  });
}
