import { useQueryClient } from '@tanstack/react-query';
import { useScreenFocusEvent } from '@/navigation/focus/useScreenEvents';

/** Hearts are pressed all over the app: whoever comes to the list sees it as it is by now. */
export function useFreshOnFocus(queryKey: readonly unknown[]) {
  const client = useQueryClient();
  useScreenFocusEvent(() => void client.invalidateQueries({ queryKey }));
}
