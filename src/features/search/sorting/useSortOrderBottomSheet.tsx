import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import type { SortingOption } from './sortingOptions';

type Lists<Option extends string> = {
  /** Holds for everybody. */
  sortingOptions?: readonly SortingOption<Option>[];
  /** For customers without an account, and for those with one. */
  productBaseSortOptions?: readonly SortingOption<Option>[];
  productSortOptions?: readonly SortingOption<Option>[];
  /** Where to start. */
  sortingOptionIndex?: number;
};

/** The order of a list of products, for as long as its screen is open, and the sheet to choose another. */
export function useSortOrderBottomSheet<Option extends string>({
  sortingOptions,
  productBaseSortOptions = [],
  productSortOptions = [],
  sortingOptionIndex = 0,
}: Lists<Option>) {
  const { t } = useTranslation();
  const isRegistered = useIsUserRegistered();
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  const options = sortingOptions ?? (isRegistered ? productSortOptions : productBaseSortOptions);
  const describe = ({ translationKey }: SortingOption) => ({
    title: t(translationKey),
    accessibilityLabel: t(translationKey),
    accessibilityHint: t('accessibility:Products.Sorting.AccessibilityHint'),
  });

  // The option itself is kept, not its place: the list grows when the customer signs in.
  const [selected, setSelected] = useState(() => options[sortingOptionIndex]!);

  return {
    selectedSort: {
      sortOption: selected.sortOption,
      sortOrder: selected.sortOrder,
      ...describe(selected),
    },
    showSortOrderBottomSheet(onSelect?: (sortOption: Option, index: number) => void) {
      showBottomSheet({
        menuItems: options.map((each, place) => ({
          ...describe(each),
          onPress() {
            setSelected(each);
            closeBottomSheet();
            onSelect?.(each.sortOption, place);
          },
        })),
        props: { draggable: false },
      });
    },
  };
}
