import type { QueryClient } from '@tanstack/react-query';
import type { GetProfileQuery } from '@/api/schema';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { PROFILE_KEYS } from './queryKeys';

/** What names the signed-in customer in running text, as far as it is known. Crash reports leave it out. */
export function getPersonalWords(): (string | null | undefined)[] {
  // The cache reports on the network while it is being loaded itself.
  const cache: QueryClient | undefined = UNSAFE_QUERY_CLIENT_REF;
  const profile = cache?.getQueryData<GetProfileQuery>(PROFILE_KEYS.profile)?.profile;
  const [year, month, day] = profile?.dateOfBirth?.slice(0, 10).split('-') ?? [];
  return [
    profile?.lastName,
    profile?.firstName,
    profile?.address?.streetName,
    ...(day
      ? [`${year}-${month}-${day}`, `${day}/${month}/${year}`, `${day}-${month}-${year}`]
      : []),
  ];
}
