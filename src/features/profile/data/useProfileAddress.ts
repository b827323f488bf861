import { useSelectProfile } from './useSelectProfile';

/** Nothing while the profile isn't there. */
export function useProfileAddress() {
  const { data: address, isLoading } = useSelectProfile({
    select: (data) => data.profile?.address,
  });
  return { address, isLoading };
}
