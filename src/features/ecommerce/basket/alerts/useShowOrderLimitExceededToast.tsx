import { useCallback } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { useThemedStyles } from '@/theme/themedStyles';
import { useToast } from '@/ui/toasts/useToast';

/** The basket has become too heavy or too large for its handover. */
export function useShowOrderLimitExceededToast() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { colorNeutral000 } = useThemedStyles().theme.colors;
  return useCallback(
    () =>
      showToast({
        variant: 'warning',
        text: t('pekto:HomeDelivery.Limit.OrderExceeded'),
        renderLeftText: <Icon source="FunctionalWarningCircle" color={colorNeutral000} />,
        tracking: { topic: 'order limit exceeded' },
      }),
    [colorNeutral000, showToast, t],
  );
}
