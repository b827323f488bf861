import { useMutation } from '@tanstack/react-query';
import { useSetUserError } from '@/app/store/useUserError';
import { useSaveProfile } from '@/features/profile';
import { updateIsPrivacyDocument } from '../operations';

/** From now on the purchases of the customer belong to the account. */
export function useUpdatePrivacyUser() {
  const setUserError = useSetUserError();
  const saveProfile = useSaveProfile(updateIsPrivacyDocument);
  const { mutate, isPending } = useMutation({
    mutationFn: () => saveProfile({ isPrivacyUser: false }),
    onError: (error) => setUserError({ error }),
  });
  return { isUpdatingPrivacyUser: isPending, handleUpdatePrivacy: () => mutate() };
}
