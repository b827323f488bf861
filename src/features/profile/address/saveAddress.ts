import type { AddressInput } from '@/api/schema';
import { DELIVERY_ADDRESS_KEYS } from '../data/queryKeys';
import { defineProfileSave } from '../data/saveProfile';
import { updateAddressDocument } from '../operations';
import { getStoredAddress, isSameAddress } from './addressFields';

type Input = {
  address: AddressInput;
  /** The customer has changed nothing. */
  isUntouched?: boolean;
};

/**
 * An address is one value: half of what this form says and half of what another phone has saved since would be a place
 * that doesn't exist. Who has changed nothing keeps the newer one.
 */
export const saveAddress = defineProfileSave({
  name: 'saveAddress',
  document: updateAddressDocument,
  async getVariables({ address, isUntouched }: Input, readProfile) {
    const stored = isUntouched && getStoredAddress((await readProfile()).address);
    return { address: stored || address };
  },
  isIn: ({ address: stored }, { address, isUntouched }) =>
    isUntouched || isSameAddress(getStoredAddress(stored), address),
  outdates: Object.values(DELIVERY_ADDRESS_KEYS),
});
