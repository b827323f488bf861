import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useProductFilterContext } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import type { ShoppingListItem } from '../../domain/listTypes';

/** What is looked for. */
export function useSwapTitle({ description: searchTerm }: ShoppingListItem): void {
  const { t } = useTranslation();
  useNavTitle(t('dkm:Stores.Assortment.Search.Swap.NavHeader', { searchTerm }));
}

/** The filter of the search, which the second brand's doesn't know. */
export function useSwapFilter({ description: searchTerm }: ShoppingListItem): void {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { activeNumberOfFiltersEnabled: filters } = useProductFilterContext();
  useNavHeader(
    useMemo(
      () => ({
        divider: false,
        navButtons: [
          {
            icon: 'FunctionalFilter',
            badgeValue: filters || undefined,
            accessibilityLabel: t(
              'accessibility:ShoppingLists.AddList.NavButton.AccessibilityLabel',
            ),
            hitSlop: { top: 30, left: 30, right: 30, bottom: 10 },
            action: () =>
              navigation.navigate('MODAL_NAVIGATOR', {
                screen: 'MODAL_DKM_PRODUCT_FILTER_NAVIGATOR',
                params: { screen: 'DKM_PRODUCT_FILTER_SCREEN', params: { searchTerm } },
              }),
          },
        ],
      }),
      [filters, navigation, searchTerm, t],
    ),
  );
}
