/*
 * Hands out a callback that shows a translated toast, tracked as an added voucher, and keeps its
 * identity between renders.
 */
import { useCallback } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useToast } from '@/ui/toasts/useToast';

export function useTellAdded() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  return useCallback(
    () =>
      showToast({ text: t('Profile.GiftCards.Toast.Title'), tracking: { topic: 'voucher added' } }),
    [showToast, t],
  );
}
