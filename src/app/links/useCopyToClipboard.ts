import { setStringAsync } from 'expo-clipboard';
import { useCallback } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useToast } from '@/ui/toasts/useToast';

export function useCopyToClipboard() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const copyToClipboard = useCallback(
    async (text: string): Promise<void> => {
      const isCopied = await setStringAsync(text).catch(() => false);
      if (!isCopied) return;
      showToast({
        text: t('accessibility:Clipboard.Copied'),
        variant: 'default',
        withHapticFeedback: true,
        tracking: { topic: 'copy value to clipboard' },
      });
    },
    [showToast, t],
  );
  return { copyToClipboard };
}
