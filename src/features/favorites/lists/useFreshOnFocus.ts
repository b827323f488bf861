import { useQueryClient } from '@tanstack/react-query';
import { isNotFoundClientError } from '@/app/server/clientError';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';

/**
 * Hearts are pressed all over the app: whoever comes to the list sees it as it is by now. That of a collection which
 * has been deleted, on another device for instance, closes.
 */
export function useFreshOnFocus(queryKey: readonly unknown[]) {
  const client = useQueryClient();
  const leaveScreen = useLeaveScreen();

  async function refresh() {
    await client.invalidateQueries({ queryKey });
    const queries = client.getQueryCache().findAll({ queryKey, type: 'active' });
    if (queries.some(({ state }) => isNotFoundClientError(state.error))) leaveScreen();
  }
  useScreenFocusEvent(() => void refresh());
}
