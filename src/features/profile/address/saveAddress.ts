import type { AddressInput } from '@/api/schema';
import { defineProfileSave } from '../data/saveProfile';
import { updateAddressDocument } from '../operations';
import { type AddressField, getAddress, getAddressValues } from './addressFields';

type Input = {
  address: AddressInput;
  /** Only these were changed. Without them the address is new as a whole. */
  changed?: readonly AddressField[];
};

export const saveAddress = defineProfileSave({
  name: 'saveAddress',
  document: updateAddressDocument,
  async getVariables({ address, changed }: Input, readProfile) {
    if (!changed) return { address };
    const { address: stored } = await readProfile();
    return { address: mergeAddress(address, changed, stored) };
  },
});

type Stored = (Parameters<typeof getAddressValues>[0] & { countryCode?: string | null }) | null;

/** An address of another country has other fields: nothing of it stays. */
export const mergeAddress = (
  address: AddressInput,
  changed: readonly AddressField[],
  stored: Stored,
): AddressInput =>
  stored?.countryCode === address.countryCode
    ? {
        ...getAddress(address.countryCode, getAddressValues(stored)),
        ...Object.fromEntries(changed.map((field) => [field, address[field]])),
      }
    : address;
