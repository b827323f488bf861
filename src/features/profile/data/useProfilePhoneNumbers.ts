import type { GetProfileQuery } from '@/api/schema';
import { useSelectProfile } from './useSelectProfile';

/** None as long as the profile isn't known. */
export function useProfilePhoneNumbers() {
  const { data } = useSelectProfile({ select: selectPhones });
  return { phoneNumbers: data ?? undefined };
}

const selectPhones = ({ profile }: GetProfileQuery) => profile?.phone;
