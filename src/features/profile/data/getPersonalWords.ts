import type { GetProfileQuery } from '@/api/schema';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { PROFILE_KEYS } from './queryKeys';

/** What names the signed-in customer in running text, as far as it is known. Crash reports leave it out. */
export function getPersonalWords(): (string | null | undefined)[] {
  const profile = UNSAFE_QUERY_CLIENT_REF.getQueryData<GetProfileQuery>(
    PROFILE_KEYS.profile,
  )?.profile;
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
