/*
 * Sends an address to the server and then marks the cached profile as outdated. The order matters:
 * invalidated before the mutation is done, the profile could be fetched with the old address. A
 * failed mutation rejects and leaves the cache alone.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { AddressInput } from '@/api/schema';
import { useCreateMutation } from '@/app/cache/useCreateMutation';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { PROFILE_KEYS } from '../data/queryKeys';
import { updateAddressDocument } from '../operations';

/** Saves the address of the profile. It has arrived everywhere once the promise is kept. */
export function useUpdateAddress() {
  const client = useQueryClient();
  const { mutateAsync } = useCreateMutation({ document: updateAddressDocument });
  return async (address: AddressInput) => {
    await mutateAsync({
      address,
      updatedAt: new Date().toISOString(),
      technicalContext: { appSignature: getTechnicalContext() },
    });
    await client.invalidateQueries({ queryKey: PROFILE_KEYS.profile });
  };
}
