/*
 * Defines how a discount code is sent and how to find out whether the server already has it. Both
 * send and find give the server's record of active and pending codes. showIn puts that record into
 * the cached answer that useFuelDiscount reads, and leaves the answer as it is when there is no
 * record.
 */
import type { GetFuelDiscountCodeQuery } from '@/api/schema';
import { defineSave } from '@/app/cache/defineSave';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { MOBILITY_FUELING_KEYS } from '../../device/queryKeys';
import { getFuelDiscountCodeDocument, updateFuelDiscountCodeDocument } from '../../operations';

type Codes = GetFuelDiscountCodeQuery['fuelDiscountCode'];

/** Asks for another code. The server looks at it first, so it counts later. */
export const saveFuelDiscountCode = defineSave<{ code: string }, Codes>({
  name: 'mobility.saveFuelDiscountCode',
  async send({ code }, { request }) {
    const technicalContext = { appSignature: getTechnicalContext() };
    const variables = { discountCode: code, technicalContext };
    return (await request(updateFuelDiscountCodeDocument, variables)).updateFuelDiscountCodeV2;
  },
  // A new code may still be pending, so both places are searched. An input of ' abc1 ' is compared
  // as 'ABC1', and undefined means that neither place holds it.
  async find({ code }, { request }) {
    const { fuelDiscountCode: known } = await request(getFuelDiscountCodeDocument, {});
    const codes = [known?.activeDiscountCode, known?.pendingDiscountCode];
    // The server writes them in capitals.
    return codes.includes(code.trim().toUpperCase()) ? known : undefined;
  },
  outdates: () => [MOBILITY_FUELING_KEYS.fuelDiscountCode],
}).showIn(MOBILITY_FUELING_KEYS.fuelDiscountCode, (data, _input, saved) =>
  saved ? { fuelDiscountCode: saved } : data,
);
