import { setStringAsync } from 'expo-clipboard';
import { useCallback } from 'react';
import { useToast } from '@/ui/toasts/useToast';

/** For the developer tools, which is why the confirmation is in English. */
export function useCopyToClipboard() {
  const { showToast } = useToast();
  const copyToClipboard = useCallback(
    async (text: string): Promise<void> => {
      const isCopied = await setStringAsync(text).catch(() => false);
      if (!isCopied) return;
      showToast({
        text: 'Copied to clipboard',
        variant: 'default',
        withHapticFeedback: true,
        tracking: { topic: 'copy value to clipboard' },
      });
    },
    [showToast],
  );
  return { copyToClipboard };
}
