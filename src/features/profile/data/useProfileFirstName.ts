/*
 * Gives the first name from the shared profile query, with undefined in place of null.
 */
import type { GetProfileQuery } from '@/api/schema';
import { useSelectProfile } from './useSelectProfile';

export function useProfileFirstName() {
  const { data } = useSelectProfile({ select: selectFirstName });
  return { firstName: data ?? undefined };
}

const selectFirstName = ({ profile }: GetProfileQuery) => profile?.firstName;
