import { useCallback } from 'react';
import { DEFAULT_TOAST_DURATION } from '@/app/configuration/appConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { type ToastRequest, useToast } from '@/ui/toasts/useToast';
import type { ChangeKind, MadeChange } from './defineChange';

type UndoToast = Omit<ToastRequest, 'onPress' | 'autoClose'>;

/**
 * Makes a change that shows at once, and offers to take it back for as long as the toast stands. Only then it is sent.
 * Several can wait at a time, and each undo takes back its own.
 */
export function useUndoableChange<Input, Reply>(change: ChangeKind<Input, Reply>) {
  const { t } = useTranslation();
  const { showToast } = useToast();
  return useCallback(
    (input: Input, toast: UndoToast): MadeChange<Reply> => {
      const made = change(input, { holdFor: DEFAULT_TOAST_DURATION });
      showToast({ actionText: t('Global.Undo'), ...toast, onPress: made.undo });
      return made;
    },
    [change, showToast, t],
  );
}
