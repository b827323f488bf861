import { useMemo } from 'react';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useTranslation } from '@/i18n/useTranslation';
import type { HeaderNavButton } from '@/ui/headers/HeaderNavButtons';
import { usePektoProductActiveNumberOfFiltersEnabled } from './productFilterStore';

type FilterButtonOptions = { onPress: () => void; iconColor?: string; isShown?: boolean };

/** For the header of a list that can be filtered; it counts the filters that are on. */
export function useFilterButton({ onPress, iconColor, isShown = true }: FilterButtonOptions) {
  const { t } = useTranslation();
  const badge = usePektoProductActiveNumberOfFiltersEnabled();
  const open = useLatestCallback(onPress);
  return useMemo(
    (): HeaderNavButton[] =>
      isShown
        ? [
            {
              icon: 'FunctionalFilter',
              iconColor,
              badgeValue: badge,
              accessibilityLabel: t(
                'accessibility:Shops.Pekto.Assortment.NavButtons.Filters.AccessibilityLabel',
              ),
              action: open,
            },
          ]
        : [],
    [badge, iconColor, isShown, open, t],
  );
}
