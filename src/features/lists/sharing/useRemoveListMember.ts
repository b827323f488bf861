/*
 * Removes a member from a list and tracks it once `removeMember` has succeeded. A failure becomes
 * a user error whose retry repeats the removal with the same `member`. The promise resolves in
 * both cases, so a caller can't tell from it whether the member is gone.
 */
import { useSetUserError } from '@/app/store/useUserError';
import { Analytics } from '@/identity/analytics/analytics';
import { removeMember } from '../changes/sharing';

type Member = { listId: string; memberId: string };

export function useRemoveListMember() {
  const setUserError = useSetUserError();

  /** A failure is told to the customer, who can try again. */
  async function handleRemoveListMember(member: Member): Promise<void> {
    try {
      await removeMember(member);
      Analytics.trackEvent({
        event_name: 'interaction',
        interaction_name: 'click: remove user from shared shopping list',
        event_details1: 'Remove',
      });
    } catch (error) {
      setUserError({
        error,
        tracking: {
          topic:
            'something went wrong while remove yourself from the list or stop sharing the list',
        },
        retryAction: () => void handleRemoveListMember(member),
      });
    }
  }
  return { handleRemoveListMember };
}
