import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { getUncheckedItems, useShoppingListItems } from '@/features/lists';
import { getStoreLogoIcon } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import { useThemedStyles } from '@/theme/themedStyles';
import type { Brand } from '../brand';

/** Puts the brand's sign and the way to its list into the header. It draws nothing itself. */
export function BrandHeader({ brand }: { brand: Brand }) {
  const { t } = useTranslation();
  const { spacing } = useThemedStyles().theme;
  const navigation = useNavigation();
  const hasLists = useFeatureFlag('lists');
  const { name, storeType, listId, list } = brand;
  const { preferredStoreID } = brand.preferredStore;
  const { items } = useShoppingListItems({ listId, listSubType: list.subType });
  const openItems = getUncheckedItems(items).length;

  useNavHeader(
    useMemo(
      () => ({
        title: t(name === 'dkm' ? 'GlobalComponents.Store.Harvel' : 'GlobalComponents.Store.Rilo'),
        divider: false,
        iconSource: getStoreLogoIcon(storeType, 'freeform'),
        navHeaderIconSize: spacing.xl,
        navButtons: hasLists
          ? [
              {
                icon: listId ? ('MainNavListsActive' as const) : ('MainNavCreateList' as const),
                badgeValue: openItems || undefined,
                accessibilityLabel: t(
                  'accessibility:Stores.DKM.Landing.NavButtons.List.AccessibilityLabel',
                ),
                action() {
                  if (!preferredStoreID) return;
                  navigation.navigate(
                    name === 'dkm'
                      ? 'DKM_SHOPPING_LIST_ITEMS_SCREEN'
                      : 'RILO_SHOPPING_LIST_ITEMS_SCREEN',
                  );
                },
              },
            ]
          : undefined,
      }),
      [hasLists, listId, name, navigation, openItems, preferredStoreID, spacing, storeType, t],
    ),
  );
  return null;
}
