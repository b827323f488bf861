import { type ReactNode, useState } from 'react';
import type { GetProfileQuery } from '@/api/schema';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { useSelectProfile } from '../data/useSelectProfile';

type Profile = NonNullable<GetProfileQuery['profile']>;

/**
 * For forms, which begin with what is stored. Begun too early, they would show what the customer has just changed on
 * another phone as it was.
 */
export function LoadedProfile({ children }: { children: (profile: Profile) => ReactNode }) {
  const { styles } = useThemedStyles(themedStyles);
  const {
    data: profile,
    isFetching,
    isStale,
    refetch,
  } = useSelectProfile({ select: (data) => data.profile });
  const [hasBegun, setHasBegun] = useState(false);
  if (profile && (hasBegun || !isStale || !isFetching)) {
    if (!hasBegun) setHasBegun(true);
    return children(profile);
  }
  return isFetching ? (
    <ActivityIndicator style={styles.page} />
  ) : (
    <FailureState onRetry={refetch} />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
