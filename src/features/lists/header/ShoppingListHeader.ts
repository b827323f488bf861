/*
 * Draws nothing itself: it renders null and works through hooks that set the status bar, the title
 * and the navigation header. The list without its items gives the title, and its sub type and
 * member count go into a memoised header object. That object depends on a few plain values and on
 * callbacks that stay the same, so a new list object with equal values doesn't set the header
 * again.
 */
import { useMemo } from 'react';
import type { SortOption } from '@/api/schema/enums';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader, useNavTitle } from '@/navigation/header/useNavHeader';
import { brandThemes } from '@/theme/colorSets';
import { useLightStatusBar } from '@/theme/statusBar';
import type { HeaderNavButton } from '@/ui/headers/HeaderNavButtons';
import { useShoppingListWithoutItems } from '../data/shoppingList';
import { getListTitle } from '../domain/getListTitle';
import { useShareListBottomSheet } from '../sharing/useShareListBottomSheet';
import { getListBar, ON_BAR } from './getListBar';
import { useShoppingListHeaderBottomSheet } from './useShoppingListHeaderBottomSheet';

type List = { listId: string; sortOption?: SortOption };

/**
 * The bar above every list: its name on the brand's colour, who shares it, and what can be done to it. It follows much
 * that the rows don't care about, and so is a component of its own.
 */
export function ShoppingListHeader({ listId, sortOption }: List) {
  const { t } = useTranslation();
  const { shoppingList: list } = useShoppingListWithoutItems({ listId });
  useLightStatusBar({ isTranslucent: true });
  useNavTitle(list ? getListTitle(list, t) : '');

  // They change with every tick, for which the header needn't be drawn again.
  const share = useLatestCallback(useShareListBottomSheet({ listId }));
  const sheet = useShoppingListHeaderBottomSheet({ listId, sortOption });
  const showMenu = useLatestCallback(sheet.showListMenuBottomSheet);

  // A boolean and not the list goes into the memo, since the list may be a new object after each
  // change.
  const isLoaded = list !== undefined;
  const subType = list?.subType;
  // One value says two things: undefined is a list that isn't shared, a number is a shared one. A
  // shared list without a count gives 0, so it still gets the active icon.
  const membersCount = list?.isShared ? (list.membersCount ?? 0) : undefined;
  const header = useMemo(() => {
    const isShared = membersCount !== undefined;
    const navButtons: HeaderNavButton[] = [
      {
        icon: isShared ? 'FunctionalShareUserActive' : 'FunctionalShareUser',
        iconColor: ON_BAR,
        accessibilityLabel: t('accessibility:ShoppingLists.AddUser.NavButton.AccessibilityLabel'),
        accessibilityValue: isShared ? { text: String(membersCount) } : undefined,
        badgeValue: membersCount,
        badgeStyle: { backgroundColor: BLACK },
        badgeTextStyle: { color: ON_BAR },
        testID: makeTestID('optionsAddUserNavButton'),
        // The wrapper keeps the arguments of the press away from share.
        action: () => share(),
      },
      {
        icon: 'FunctionalOtherMenu',
        iconColor: ON_BAR,
        accessibilityLabel: t('accessibility:ShoppingLists.AddList.NavButton.AccessibilityLabel'),
        testID: makeTestID('optionsNavButton'),
        action: showMenu,
      },
    ];
    // Until the list is there the bar has no buttons, and without a sub type it takes the yelto
    // colour.
    return {
      ...getListBar(subType),
      navButtons: isLoaded ? navButtons : undefined,
    };
  }, [isLoaded, membersCount, share, showMenu, subType, t]);
  useNavHeader(header);
  return null;
}

/**
 * It may stand below the component because it is read only on render, when the module has run to
 * its end.
 */
const BLACK = brandThemes.yelto.black;
