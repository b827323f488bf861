import { useQueryClient } from '@tanstack/react-query';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { MOBILITY_FUELING_KEYS } from '../../device/queryKeys';
import { updateFuelDiscountCodeDocument } from '../../operations';

/** Asks for another code. The server looks at it first, so it counts later. */
export function useUpdateFuelDiscountCode() {
  const client = useQueryClient();
  return useCreateMutation({
    document: updateFuelDiscountCodeDocument,
    mutationKey: MOBILITY_FUELING_KEYS.updateFuelDiscountCode,
    getVariables: (discountCode: string) => ({
      discountCode,
      technicalContext: { appSignature: getTechnicalContext() },
    }),
    onSuccess: ({ updateFuelDiscountCodeV2 }) =>
      client.setQueryData(MOBILITY_FUELING_KEYS.fuelDiscountCode, {
        fuelDiscountCode: updateFuelDiscountCodeV2,
      }),
  });
}
