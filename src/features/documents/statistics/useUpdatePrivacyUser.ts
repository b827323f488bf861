import { useMutation } from '@tanstack/react-query';
import { useSetUserError } from '@/app/store/useUserError';
import { defineProfileSave } from '@/features/profile';
import { updateIsPrivacyDocument } from '../operations';

const saveIsPrivacy = defineProfileSave({
  name: 'saveIsPrivacy',
  document: updateIsPrivacyDocument,
  getVariables: (isPrivacyUser: boolean) => ({ isPrivacyUser }),
  isIn: (profile, isPrivacyUser) => profile.isPrivacyUser === isPrivacyUser,
});

/** From now on the purchases of the customer belong to the account. */
export function useUpdatePrivacyUser() {
  const setUserError = useSetUserError();
  const { mutate, isPending } = useMutation({
    mutationFn: () => saveIsPrivacy(false),
    onError: (error) => setUserError({ error }),
  });
  return { isUpdatingPrivacyUser: isPending, handleUpdatePrivacy: () => mutate() };
}
