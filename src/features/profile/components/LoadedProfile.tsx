import type { ReactNode } from 'react';
import type { GetProfileQuery } from '@/api/schema';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { useSelectProfile } from '../data/useSelectProfile';

type Profile = NonNullable<GetProfileQuery['profile']>;

/** For forms, which begin with what is stored: begun too early, they would wipe it when they are saved. */
export function LoadedProfile({ children }: { children: (profile: Profile) => ReactNode }) {
  const {
    data: profile,
    isFetching,
    refetch,
  } = useSelectProfile({ select: (data) => data.profile });
  if (profile) return children(profile);
  return isFetching ? <ActivityIndicator /> : <FailureState onRetry={refetch} />;
}
