/*
 * Tells whether the profile lacks an address, by running isAddressNeeded as the selector of the
 * shared profile query.
 */
import { isAddressNeeded } from '../domain/missingData';
import { useSelectProfile } from './useSelectProfile';

/** Undefined while the profile isn't there. */
export function useProfileShouldUpdateAddress() {
  const { data: shouldUpdateAddress } = useSelectProfile({
    select: (data) => isAddressNeeded(data.profile?.address),
  });
  return { shouldUpdateAddress };
}
