import type { GetProfileQuery } from '@/api/schema';
import { useSelectProfile } from '@/features/profile';

/** The customer as the bank knows them. Nothing while the profile loads. */
export const usePayer = () => useSelectProfile({ select: selectPayer }).data;

const selectPayer = ({ profile }: GetProfileQuery) => ({
  firstName: profile?.firstName,
  lastName: profile?.lastName,
  dateOfBirth: profile?.dateOfBirth,
});
